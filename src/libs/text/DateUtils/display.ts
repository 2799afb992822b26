import {TZDate, tzOffset} from '@date-fns/tz';
import {format} from 'date-fns/format';
import {formatDistanceToNow} from 'date-fns/formatDistanceToNow';
import {formatRelative} from 'date-fns/formatRelative';
import {CONST} from '@/CONST';
import {joinByCommas} from '@/common/joinTexts';
import {IntlStore, type Translate} from '@/languages';
import {extractDate} from './localTexts';
import {doesDateBelongToAPastYear, parseStoredTime} from './storedTimes';
import {getKnownTimezone, getZoneAbbreviation} from './timezones';

const MINUTE_MS = 60_000;
const HOUR_MS = 3_600_000;
const DAY_MS = 86_400_000;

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

/** A record may lack its time or hold nonsense. The platform's formatters throw then, and would take the page with them. */
const isReadable = (date: Date) => !Number.isNaN(date.getTime());

/** "9:15", unless it goes on with "AM" or "PM". */
const SINGLE_HOUR = /\b\d:\d\d(?!\s?[AP]M)/;

/** Writes a date as the current language does. Dates that belong to a zone are written in it. */
function formatDate(date: Date, style: DateStyle, timezone = date instanceof TZDate ? date.timeZone : undefined): string {
    if (!isReadable(date)) {
        return '';
    }
    // "Today at 09:15" is written by another library, and stands beside these. Asked for two digits, some phones still write one.
    return getFormatter(style, timezone).format(date).replace(SINGLE_HOUR, '0$&');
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
    if (!isReadable(date)) {
        return '';
    }
    const style = LOCALISED_PATTERNS[pattern];
    return style ? formatDate(date, style) : format(date, pattern);
}

/** The day of an expense, a report or a payment: "Mar 1", and "Mar 1, 2024" when that year is over. */
export function formatDay(datetime: string | undefined): string {
    if (!datetime) {
        return '';
    }
    return formatWithUTCTimeZone(datetime, doesDateBelongToAPastYear(datetime) ? CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT : CONST.DATE.MONTH_DAY_ABBR_FORMAT);
}

/** A stored time, or now, as a date whose hours and days are those of a zone: the device's own when none is given or it doesn't know it. */
export function getLocalDateFromDatetime(datetime?: string, timezone?: string): Date {
    const date = datetime ? parseStoredTime(datetime) : new Date();
    return getKnownTimezone(timezone) ? new TZDate(date, timezone) : date;
}

/** "3 days ago" */
export function datetimeToRelative(datetime: string): string {
    const date = parseStoredTime(datetime);
    return isReadable(date) ? formatDistanceToNow(date, {addSuffix: true}) : '';
}

/** A date whose UTC parts are what the clock of a zone shows. Much quicker than a `TZDate`, which matters where a chat draws its messages. */
function toClockTime(date: Date, timezone: string | undefined): Date {
    const offsetInMinutes = timezone ? tzOffset(timezone, date) : -date.getTimezoneOffset();
    return new Date(date.getTime() + offsetInMinutes * MINUTE_MS);
}

/**
 * The time of a message as people say it: "Today at 5:05 PM", "Jan 31, 5:05 PM", and with the year when it is another one.
 *
 * @param isLowercase for use within a sentence
 */
export function datetimeToCalendarTime(datetime: string, userTimezone: string | undefined, shouldShowTimezone = false, isLowercase = false): string {
    const date = parseStoredTime(datetime);
    if (!isReadable(date)) {
        return '';
    }
    const timezone = getKnownTimezone(userTimezone);
    const [clock, clockNow] = [toClockTime(date, timezone), toClockTime(new Date(), timezone)];
    const daysAgo = Math.floor(clockNow.getTime() / DAY_MS) - Math.floor(clock.getTime() / DAY_MS);

    let text: string;
    if (Math.abs(daysAgo) <= 1) {
        text = formatRelative(getLocalDateFromDatetime(datetime, timezone), getLocalDateFromDatetime(undefined, timezone));
        text = isLowercase ? text : text.charAt(0).toLocaleUpperCase() + text.slice(1);
    } else {
        text = formatDate(date, clock.getUTCFullYear() === clockNow.getUTCFullYear() ? 'monthDayAndTime' : 'monthDayYearAndTime', timezone);
    }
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

/** When a card was charged: "Jan. 31 - 5:05PM". Other languages write it as they write any time. */
export function formatChargeTime(date: Date): string {
    const isInEnglish = (IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT) === CONST.LOCALES.EN;
    return isInEnglish && isReadable(date) ? format(date, 'MMM. d - h:mma') : formatDate(date, 'monthDayAndTime');
}

/** The days of a trip: "Jan 31, 2026", or both ends of it. */
export function getFormattedDateRangeForPerDiem(start: string, end: string): string {
    const [from, to] = [start, end].map((datetime) => formatWithUTCTimeZone(extractDate(datetime), CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT));
    return from === to || !to ? (from ?? '') : `${from} - ${to}`;
}

/** "2 hours, 30 minutes" */
export function getFormattedDurationBetweenDates(translate: Translate, start: Date, end: Date): string {
    const duration = Math.max(end.getTime() - start.getTime(), 0);
    const [days, hours, minutes] = [Math.floor(duration / DAY_MS), Math.floor((duration % DAY_MS) / HOUR_MS), Math.floor((duration % HOUR_MS) / MINUTE_MS)];
    const parts = [
        days && translate('common.dayCount', {count: days}),
        hours && translate('common.hourCount', {count: hours}),
        minutes && translate('common.minuteCount', {count: minutes}),
    ];
    // Japanese and Chinese have no comma within one duration.
    return joinByCommas(parts.flatMap((part) => part || [])).replaceAll('、', ' ');
}
