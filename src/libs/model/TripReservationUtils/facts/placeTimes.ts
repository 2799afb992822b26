const WRITTEN_TIME = /^(\d{4}-\d{2}-\d{2})(?:[T ](\d{2}:\d{2})(?::\d{2}(?:\.\d+)?)?)?(Z|[+-]\d{2}:?\d{2})?$/;
const DAY_MS = 86_400_000;

/** Script engines go on counting where the calendar ends. To the phones' one the 13th month is the next January. */
function isInCalendar(day: string): boolean {
    const start = Date.parse(`${day}T00:00Z`);
    return !Number.isNaN(start) && new Date(start).toISOString().startsWith(day);
}

export type PlaceTime = {day: string; time: string | undefined};

/** What the clock and the calendar show at the place of a booking, wherever the reader is. Nothing for a text that is no time. */
export function readPlaceTime(date: string | null | undefined): PlaceTime | undefined {
    const [, day, time] = WRITTEN_TIME.exec(date ?? '') ?? [];
    return day && isInCalendar(day) && !Number.isNaN(Date.parse(`${day}T${time ?? '00:00'}Z`)) ? {day, time} : undefined;
}

/** For the order of bookings. A time without a zone counts in UTC, so that the order is the same on every device. What has none comes last. */
export function getInstant(date: string | undefined): number {
    const [text = '', day = '', time, zone] = WRITTEN_TIME.exec(date ?? '') ?? [];
    const instant = Date.parse(time && !zone ? `${text.replace(' ', 'T')}Z` : text);
    return !isInCalendar(day) || Number.isNaN(instant) ? Number.POSITIVE_INFINITY : instant;
}

/** How often the date changes between two times. Nothing when one of them isn't known. */
export function countDaysBetween(start: string | undefined, end: string | undefined): number | undefined {
    const [first, last] = [readPlaceTime(start), readPlaceTime(end)];
    return first && last && (Date.parse(last.day) - Date.parse(first.day)) / DAY_MS;
}
