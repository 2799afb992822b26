/** The moment that a stored text stands for. Texts without a zone are in UTC, as the server writes them. */
export function parseStoredTime(datetime: string): Date {
    const hasOwnZone = /(Z|[+-]\d{2}:?\d{2})$/.test(datetime) && datetime.includes(':');
    const isWithoutTime = /^\d{4}-\d{2}-\d{2}$/.test(datetime);
    return new Date(hasOwnZone || isWithoutTime ? datetime.replace(' ', 'T') : `${datetime.replace(' ', 'T')}Z`);
}

/**
 * A time as the records hold it: "2026-01-31 09:05:07.123", in UTC. Such texts sort by time.
 *
 * @param time milliseconds since the epoch or a date text; the current time when there is none
 */
export function getDBTime(time: number | string = ''): string {
    const date = time === '' ? new Date() : typeof time === 'string' ? parseStoredTime(time) : new Date(time);
    return date.toISOString().replace('T', ' ').replace('Z', '');
}
