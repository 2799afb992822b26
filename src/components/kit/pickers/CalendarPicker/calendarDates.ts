import {addDays} from 'date-fns/addDays';
import {format} from 'date-fns/format';
import {isSameDay} from 'date-fns/isSameDay';
import {isValid} from 'date-fns/isValid';
import {parseISO} from 'date-fns/parseISO';
import {setYear} from 'date-fns/setYear';
import {startOfDay} from 'date-fns/startOfDay';
import {startOfWeek} from 'date-fns/startOfWeek';
import {CONST} from '@/CONST';

export type DateLimits = {
    minDate: Date;
    maxDate: Date;
    /** With it only these days can be chosen. */
    selectableDates?: readonly string[];
};

export const getDefaultMinDate = (): Date => setYear(new Date(), CONST.CALENDAR_PICKER.MIN_YEAR);
export const getDefaultMaxDate = (): Date => setYear(new Date(), CONST.CALENDAR_PICKER.MAX_YEAR);

export const formatDay = (date: Date): string => format(date, CONST.DATE.FNS_FORMAT_STRING);

/** A day written as text is a day of the local calendar. Nothing for a text that is no date. */
export function parseDay(value: string | Date | undefined): Date | undefined {
    const date = typeof value === 'string' ? parseISO(value) : value;
    return date && isValid(date) ? date : undefined;
}

/** The month that a calendar opens with: that of its value, as far as the limits allow. */
export function getFirstDateInView(value: string | Date | undefined, {minDate, maxDate}: DateLimits): Date {
    const date = parseDay(value) ?? new Date();
    if (maxDate < date) {
        return maxDate;
    }
    return minDate > date ? minDate : date;
}

export function isDaySelectable(date: Date, {minDate, maxDate, selectableDates}: DateLimits): boolean {
    if (date < startOfDay(minDate) || date > startOfDay(maxDate)) {
        return false;
    }
    return !selectableDates || selectableDates.some((selectable) => isSameDay(parseISO(selectable), date));
}

/** "March 2026", "mars 2026" */
export const getMonthTitle = (date: Date, locale: string | undefined): string => new Intl.DateTimeFormat(locale, {month: 'long', year: 'numeric'}).format(date);

export type Weekday = {short: string; long: string};

export function getWeekdays(locale: string | undefined): Weekday[] {
    const firstDay = startOfWeek(new Date(), {weekStartsOn: CONST.WEEK_STARTS_ON});
    const short = new Intl.DateTimeFormat(locale, {weekday: 'short'});
    const long = new Intl.DateTimeFormat(locale, {weekday: 'long'});
    return Array.from({length: 7}, (_day, index) => addDays(firstDay, index)).map((day) => ({short: short.format(day), long: long.format(day)}));
}
