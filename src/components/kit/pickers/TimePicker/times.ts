import {format} from 'date-fns/format';
import {isValid} from 'date-fns/isValid';
import {parse} from 'date-fns/parse';
import {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

export type Period = ValueOf<typeof CONST.TIME_PERIOD>;
export type TimeTexts = {hour: string; minute: string; second: string; millisecond: string};

const STORED_FORMATS = [CONST.DATE.FNS_DB_FORMAT_STRING, CONST.DATE.FNS_DATE_TIME_FORMAT_STRING, 'yyyy-MM-dd HH:mm'];

/** A date-time text on the clock of this device. Now, when there is none. */
export function readMoment(datetime: string): Date {
    return STORED_FORMATS.map((pattern) => parse(datetime, pattern, new Date())).find(isValid) ?? new Date();
}

export function readTime(datetime: string): TimeTexts & {period: Period} {
    const date = readMoment(datetime);
    return {
        hour: format(date, 'hh'),
        minute: format(date, 'mm'),
        second: format(date, 'ss'),
        millisecond: format(date, 'SSS'),
        period: date.getHours() < 12 ? CONST.TIME_PERIOD.AM : CONST.TIME_PERIOD.PM,
    };
}

/** "09:30 PM", or "09:30:15.250 PM". Hour 0 is the 12 of the short clock. */
export function writeTime({hour, minute, second, millisecond}: TimeTexts, period: Period, isFullFormat: boolean): string {
    const shownHour = hour === '00' ? '12' : hour;
    return isFullFormat ? `${shownHour}:${minute}:${second}.${millisecond} ${period}` : `${shownHour}:${minute} ${period}`;
}
