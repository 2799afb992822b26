import {addYears} from 'date-fns/addYears';
import {format} from 'date-fns/format';
import {isValid} from 'date-fns/isValid';
import {isWithinInterval} from 'date-fns/isWithinInterval';
import {parse} from 'date-fns/parse';
import {startOfDay} from 'date-fns/startOfDay';
import {subYears} from 'date-fns/subYears';
import {CONST} from '@/CONST';
import {translateLocal} from '@/libs/text/Localize';

/** Years around now beyond which a date is a slip of the finger. */
const REACH_YEARS = 1000;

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
