import {addMonths, startOfMonth} from 'date-fns';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {formatWithUTCTimeZone} from '@/libs/text/DateUtils';
import {isInTrial} from '../facts/trial';

const {MONTH_DAY_YEAR_ABBR_FORMAT, MONTH_DAY_YEAR_FORMAT} = CONST.DATE;

/** The calendar day on this device, whatever its zone. */
function getFirstOfMonth(monthsAhead: number): string {
    const day = startOfMonth(addMonths(new Date(), monthsAhead));
    return `${day.getFullYear()}-${String(day.getMonth() + 1).padStart(2, '0')}-01`;
}

/** The end of a term, which is a day without a time: the same one everywhere. */
export const formatSubscriptionEndDate = (endDate: string | undefined): string =>
    endDate ? formatWithUTCTimeZone(endDate.slice(0, 10), MONTH_DAY_YEAR_ABBR_FORMAT) : '';

/** From when on a term that begins now would be renewed. */
export const getNewSubscriptionRenewalDate = (): string => formatWithUTCTimeZone(getFirstOfMonth(12), MONTH_DAY_YEAR_ABBR_FORMAT);

/** When the next bill comes. Each is for the month before, which costs nothing when it has begun in the time of trial. */
export function getNextBillingDate(): string {
    const began = Korund.get(KORUNDKEYS.NVP_PRIVATE_FIRST_POLICY_CREATED_DATE);
    let monthsAhead = 1;
    while (isInTrial(began, getFirstOfMonth(monthsAhead - 1))) {
        monthsAhead++;
    }
    return formatWithUTCTimeZone(getFirstOfMonth(monthsAhead), MONTH_DAY_YEAR_FORMAT);
}
