import {addHours} from 'date-fns/addHours';
import {addMinutes} from 'date-fns/addMinutes';
import {endOfDay} from 'date-fns/endOfDay';
import {endOfWeek} from 'date-fns/endOfWeek';
import {format} from 'date-fns/format';
import {isValid} from 'date-fns/isValid';
import {startOfDay} from 'date-fns/startOfDay';
import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';

/**
 * Dates that people choose in forms (a status's end, the days of a trip) are texts of the local clock, "2026-01-31 17:30:00":
 * the same day wherever it is read. Times of records are another matter, see storedTimes.ts.
 */
const LOCAL_FORMAT = 'yyyy-MM-dd HH:mm:ss';
const MINUTE_MS = 60_000;

const parseLocalText = (text: string) => new Date(text.replace(' ', 'T'));

export function getStartOfToday(): string {
    return format(startOfDay(new Date()), LOCAL_FORMAT);
}

export function getEndOfToday(): string {
    return format(endOfDay(new Date()), LOCAL_FORMAT);
}

export function getOneHourFromNow(): string {
    return format(addHours(new Date(), 1), LOCAL_FORMAT);
}

/** When a status with this choice ends. */
export function getDateFromStatusType(type: string): string {
    switch (type) {
        case CONST.CUSTOM_STATUS_TYPES.THIRTY_MINUTES:
            return format(addMinutes(new Date(), 30), LOCAL_FORMAT);
        case CONST.CUSTOM_STATUS_TYPES.ONE_HOUR:
            return getOneHourFromNow();
        case CONST.CUSTOM_STATUS_TYPES.AFTER_TODAY:
            return getEndOfToday();
        case CONST.CUSTOM_STATUS_TYPES.AFTER_WEEK:
            return format(endOfWeek(new Date(), {weekStartsOn: CONST.WEEK_STARTS_ON}), LOCAL_FORMAT);
        default:
            return CONST.CUSTOM_STATUS_TYPES.NEVER;
    }
}

/** The day of a date-time text, as date fields hold it. */
export function extractDate(datetime: string): string {
    return datetime.slice(0, 'yyyy-MM-dd'.length);
}

/** The clock time in a text: of a whole date-time, or as the time picker gives it, "09:30 PM". */
function extractTime(text: string): string {
    const [, hours = '0', minutes = '00', seconds = '00', period] = /(\d{1,2}):(\d{2})(?::(\d{2}))?(?:\.\d+)?\s*([AP]M)?/i.exec(text) ?? [];
    const shift = period?.toUpperCase() === 'PM' ? 12 : 0;
    const hour = period ? (Number(hours) % 12) + shift : Number(hours);
    return `${String(hour).padStart(2, '0')}:${minutes}:${seconds}`;
}

/** Takes the time from one text and the day from another. Without a day it is today. */
export function combineDateAndTime(time: string, date: string): string {
    return `${extractDate(date) || extractDate(getStartOfToday())} ${extractTime(time)}`;
}

/** The moment of a local text, for records that end at the same time on every device, whatever its zone. An empty text stays one. */
export function toMoment(localText: string): string {
    const time = parseLocalText(localText);
    return isValid(time) ? time.toISOString() : '';
}

/** A stored moment on the clock of this device. */
export function fromMoment(moment: string): string {
    const time = parseLocalText(moment);
    return isValid(time) ? format(time, LOCAL_FORMAT) : '';
}

export function isValidStartEndTimeRange({startTime, endTime}: {startTime: string; endTime: string}): boolean {
    const [start, end] = [parseLocalText(startTime), parseLocalText(endTime)];
    return isValid(start) && isValid(end) && start < end;
}

export function isTimeAtLeastOneMinuteInFuture({dateTimeString}: {dateTimeString: string}): boolean {
    return parseLocalText(dateTimeString).getTime() >= Date.now() + MINUTE_MS;
}

/** The error of a day that is over, for times that have to lie ahead. */
export function getDayValidationErrorKey(date: Date): PlainTranslationKey | '' {
    return startOfDay(date) < startOfDay(new Date()) ? 'common.error.invalidDateShouldBeFuture' : '';
}

/** The error of a time that is not at least a minute ahead. */
export function getTimeValidationErrorKey(date: Date): PlainTranslationKey | '' {
    return date.getTime() < Date.now() + MINUTE_MS ? 'common.error.invalidTimeShouldBeFuture' : '';
}
