import {TZDate} from '@date-fns/tz';
import {differenceInCalendarDays, format, formatDistanceToNow, formatRelative, intervalToDuration} from 'date-fns';
import {CONST} from '@/CONST';
import {IntlStore, type Translate} from '@/languages';
import {extractDate} from './localTexts';
import {parseStoredTime} from './storedTimes';
import {getZoneAbbreviation} from './timezones';

const DATE_OPTIONS = {
    monthAndDay: {month: 'short', day: 'numeric'},
    monthDayAndTime: {month: 'short', day: 'numeric', hour: 'numeric', minute: '2-digit'},
    monthDayAndYear: {year: 'numeric', month: 'short', day: 'numeric'},
    monthDayYearAndTime: {year: 'numeric', month: 'short', day: 'numeric', hour: 'numeric', minute: '2-digit'},
    longDate: {year: 'numeric', month: 'long', day: 'numeric'},
    longDateWithWeekday: {weekday: 'long', year: 'numeric', month: 'long', day: 'numeric'},
    weekdayDateAndTime: {weekday: 'long', month: 'short', day: 'numeric', hour: 'numeric', minute: '2-digit'},
    weekday: {weekday: 'long'},
    time: {hour: 'numeric', minute: '2-digit'},
} as const satisfies Record<string, Intl.DateTimeFormatOptions>;

type DateStyle = keyof typeof DATE_OPTIONS;

const formatters = new Map<string, Intl.DateTimeFormat>();

/** Chats draw many dates at once and making a formatter is slow, so each is made once. */
function getFormatter(style: DateStyle, timeZone: string | undefined): Intl.DateTimeFormat {
    const locale = IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT;
    const key = `${locale} ${style} ${timeZone}`;
    let formatter = formatters.get(key);
    if (!formatter) {
        formatter = new Intl.DateTimeFormat(locale, {...DATE_OPTIONS[style], timeZone});
        formatters.set(key, formatter);
    }
    return formatter;
}

/** Writes a date as the current language does. Dates that belong to a zone are written in it. */
function formatDate(date: Date, style: DateStyle): string {
    return getFormatter(style, date instanceof TZDate ? date.timeZone : undefined).format(date);
}

/** The patterns whose order of day, month and year depends on the language. */
const LOCALISED_PATTERNS: Readonly<Record<string, DateStyle>> = {
    [CONST.DATE.MONTH_DAY_ABBR_FORMAT]: 'monthAndDay',
    [CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT]: 'monthDayAndYear',
    [CONST.DATE.MONTH_DAY_YEAR_FORMAT]: 'longDate',
    [CONST.DATE.LONG_DATE_FORMAT_WITH_WEEKDAY]: 'longDateWithWeekday',
    [CONST.DATE.LOCAL_TIME_FORMAT]: 'time',
};

/** A stored date in one of the `CONST.DATE` formats, without moving it into a zone. Empty when it cannot be read. */
export function formatWithUTCTimeZone(datetime: string, pattern: string = CONST.DATE.FNS_FORMAT_STRING): string {
    const date = new TZDate(parseStoredTime(datetime), 'UTC');
    if (Number.isNaN(date.getTime())) {
        return '';
    }
    const style = LOCALISED_PATTERNS[pattern];
    return style ? formatDate(date, style) : format(date, pattern);
}

/** A stored time, or now, as a date whose hours and days are those of a zone: the device's own when none is given. */
export function getLocalDateFromDatetime(datetime?: string, timezone?: string): Date {
    const date = datetime ? parseStoredTime(datetime) : new Date();
    return timezone ? new TZDate(date, timezone) : date;
}

/** "3 days ago" */
export function datetimeToRelative(datetime: string): string {
    return formatDistanceToNow(parseStoredTime(datetime), {addSuffix: true});
}

/**
 * The time of a message as people say it: "Today at 5:05 PM", "Jan 31, 5:05 PM", and with the year when it is another one.
 *
 * @param isLowercase for use within a sentence
 */
export function datetimeToCalendarTime(datetime: string, timezone: string | undefined, shouldShowTimezone = false, isLowercase = false): string {
    const date = getLocalDateFromDatetime(datetime, timezone);
    const now = getLocalDateFromDatetime(undefined, timezone);
    const isNear = Math.abs(differenceInCalendarDays(date, now)) <= 1;
    const time = isNear ? formatRelative(date, now) : formatDate(date, date.getFullYear() === now.getFullYear() ? 'monthDayAndTime' : 'monthDayYearAndTime');
    const text = isNear && !isLowercase ? time.charAt(0).toLocaleUpperCase() + time.slice(1) : time;
    return shouldShowTimezone && timezone ? `${text} ${getZoneAbbreviation(date, timezone)}` : text;
}

/** "Saturday, January 31, 2026" */
export function formatToLongDateWithWeekday(datetime: string | Date): string {
    return formatDate(typeof datetime === 'string' ? parseStoredTime(datetime) : datetime, 'longDateWithWeekday');
}

/** "Saturday" */
export function formatToDayOfWeek(date: Date): string {
    return formatDate(date, 'weekday');
}

/** "5:05 PM" */
export function formatToLocalTime(date: Date): string {
    return formatDate(date, 'time');
}

/** The time of a flight, a stay or a ride: "Saturday, Jan 31, 5:05 PM" */
export function formatTravelDate(date: Date): string {
    return formatDate(date, 'weekdayDateAndTime');
}

/** The days of a trip: "Jan 31, 2026", or both ends of it. */
export function getFormattedDateRangeForPerDiem(start: string, end: string): string {
    const [from, to] = [start, end].map((datetime) => formatWithUTCTimeZone(extractDate(datetime), CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT));
    return from === to || !to ? (from ?? '') : `${from} - ${to}`;
}

/** "2 hours, 30 minutes" */
export function getFormattedDurationBetweenDates(translate: Translate, start: Date, end: Date): string {
    const {days = 0, hours = 0, minutes = 0} = intervalToDuration({start, end});
    const parts = [
        days && translate('common.dayCount', {count: days}),
        hours && translate('common.hourCount', {count: hours}),
        minutes && translate('common.minuteCount', {count: minutes}),
    ];
    return parts.filter(Boolean).join(', ');
}
