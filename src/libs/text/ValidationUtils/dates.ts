import {addYears} from 'date-fns/addYears';
import {format} from 'date-fns/format';
import {isValid} from 'date-fns/isValid';
import {isWithinInterval} from 'date-fns/isWithinInterval';
import {parse} from 'date-fns/parse';
import {parseISO} from 'date-fns/parseISO';
import {startOfDay} from 'date-fns/startOfDay';
import {subYears} from 'date-fns/subYears';
import {CONST} from '@/CONST';
import {getDayValidationErrorKey, getTimeValidationErrorKey} from '@/libs/text/DateUtils';
import {translateLocal} from '@/libs/text/Localize';

/** Years around now beyond which a date is a slip of the finger. */
const REACH_YEARS = 1000;

/** Banks have no accounts for the young, and nobody is older. */
export const MINIMUM_AGE = 18;
export const MAXIMUM_AGE = 150;

const readDay = (day: string, today: Date): Date => parse(day, CONST.DATE.FNS_FORMAT_STRING, today);

/** Whether a form's date is one, and not in another age. */
export function isValidDate(date: string | Date | null | undefined): boolean {
    if (!date) {
        return false;
    }
    const now = new Date();
    const readDate = typeof date === 'string' ? readDay(date, now) : date;
    return isValid(readDate) && readDate > subYears(now, REACH_YEARS) && readDate < addYears(now, REACH_YEARS);
}

/** What is wrong with a date of birth, for people between two ages (both included). Nothing is an empty text. */
export function getAgeRequirementError(date: string, minimumAge: number, maximumAge: number): string {
    const today = startOfDay(new Date());
    const birthday = readDay(date, today);
    if (!isValid(birthday)) {
        return translateLocal('common.error.dateInvalid');
    }
    const latest = subYears(today, minimumAge);
    const earliest = subYears(today, maximumAge);
    if (isWithinInterval(birthday, {start: earliest, end: latest})) {
        return '';
    }
    return birthday > latest
        ? translateLocal('privatePersonalDetails.error.dateShouldBeBefore', format(latest, CONST.DATE.FNS_FORMAT_STRING))
        : translateLocal('privatePersonalDetails.error.dateShouldBeAfter', format(earliest, CONST.DATE.FNS_FORMAT_STRING));
}

/** What is wrong with a day that must not be over. Nothing is an empty text. */
export function getDatePassedError(date: string): string {
    const day = new Date(`${date}T00:00:00`);
    return isValid(day) && day >= startOfDay(new Date()) ? '' : translateLocal('common.error.dateInvalid');
}

export function isValidPastDate(date: string | Date): boolean {
    const now = new Date();
    return isValidDate(date) && (typeof date === 'string' ? readDay(date, now) : date) < now;
}

/** Whether somebody born on this day may have a bank account. */
export function meetsMinimumAgeRequirement(birthday: string): boolean {
    const today = startOfDay(new Date());
    return readDay(birthday, today) <= subYears(today, MINIMUM_AGE);
}

export function meetsMaximumAgeRequirement(birthday: string): boolean {
    const today = startOfDay(new Date());
    return readDay(birthday, today) >= subYears(today, MAXIMUM_AGE);
}

/** What is wrong with a time that has to lie ahead, told apart for its two fields. */
export function validateDateTimeIsAtLeastOneMinuteInFuture(dateTime: string) {
    const time = parseISO(dateTime);
    return {
        dateValidationErrorKey: dateTime ? getDayValidationErrorKey(time) : ('' as const),
        timeValidationErrorKey: dateTime ? getTimeValidationErrorKey(time) : ('' as const),
    };
}
