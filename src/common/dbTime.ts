/**
 * A time as the records hold it: "2026-01-31 09:05:07.123", in UTC. Such texts sort by time.
 *
 * @param time milliseconds since the epoch or a date text; the current time when there is none
 */
export function getDBTime(time: number | string = ''): string {
    const date = time === '' ? new Date() : new Date(time);
    return date.toISOString().replace('T', ' ').replace('Z', '');
}
