import {format} from 'date-fns/format';
import {isValid} from 'date-fns/isValid';
import {parse} from 'date-fns/parse';
import {CONST} from '@/CONST';
import {formatToLocalTime} from '@/libs/text/DateUtils';
import type {ValueOf} from '@/types';

export type Period = ValueOf<typeof CONST.TIME_PERIOD>;
export type TimeTexts = {hour: string; minute: string; second: string; millisecond: string};

const STORED_FORMATS = [CONST.DATE.FNS_DB_FORMAT_STRING, CONST.DATE.FNS_DATE_TIME_FORMAT_STRING, 'yyyy-MM-dd HH:mm'];

/** Whether the language writes 21:30, and knows no morning and afternoon. */
export const hasLongClock = (): boolean => formatToLocalTime(new Date(2000, 0, 1, 13)).includes('13');

/** A date-time text on the clock of this device. Now, when there is none. */
export function readMoment(datetime: string): Date {
    return STORED_FORMATS.map((pattern) => parse(datetime, pattern, new Date())).find(isValid) ?? new Date();
}

const getPeriod = (hour: number): Period => (hour < 12 ? CONST.TIME_PERIOD.AM : CONST.TIME_PERIOD.PM);

export function readTime(datetime: string, isLongClock = false): TimeTexts & {period: Period} {
    const date = readMoment(datetime);
    return {
        hour: format(date, isLongClock ? 'HH' : 'hh'),
        minute: format(date, 'mm'),
        second: format(date, 'ss'),
        millisecond: format(date, 'SSS'),
        period: getPeriod(date.getHours()),
    };
}

/** "09:30 PM", or "09:30:15.250 PM". Hour 0 is the 12 of the short clock. */
export function writeTime({hour, minute, second, millisecond}: TimeTexts, period: Period, isFullFormat: boolean): string {
    const shownHour = hour === '00' ? '12' : hour;
    return isFullFormat ? `${shownHour}:${minute}:${second}.${millisecond} ${period}` : `${shownHour}:${minute} ${period}`;
}

/** The hour of a clock without morning and afternoon, on the short one. */
export function toShortClock(hour: string): {hour: string; period: Period} {
    return {hour: String(Number(hour) % 12 || 12).padStart(2, '0'), period: getPeriod(Number(hour))};
}
