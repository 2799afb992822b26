import {getDBTime, parseStoredTime} from '@/common/dbTime';

export {getDBTime, parseStoredTime} from '@/common/dbTime';

/** Moves a stored time on. Records that belong in an order are a millisecond apart. */
export function addMillisecondsFromDateTime(datetime: string, milliseconds: number): string {
    return getDBTime(parseStoredTime(datetime).getTime() + milliseconds);
}

export function subtractMillisecondsFromDateTime(datetime: string, milliseconds: number): string {
    return addMillisecondsFromDateTime(datetime, -milliseconds);
}

/** True for a text that can be read as a date. */
export function isValidDateString(text: string): boolean {
    return !Number.isNaN(Date.parse(text));
}

/** Whole days from a date until now. Dates to come give a negative number. */
export function getDifferenceInDaysFromNow(date: Date): number {
    return Math.trunc((Date.now() - date.getTime()) / 86_400_000);
}

/** Whether lists have to show the year with a stored date. */
export function doesDateBelongToAPastYear(datetime: string): boolean {
    return parseStoredTime(datetime).getUTCFullYear() < new Date().getFullYear();
}
