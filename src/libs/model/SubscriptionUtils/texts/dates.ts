import {addMonths, startOfMonth} from 'date-fns';
import {CONST} from '@/CONST';
import {formatWithUTCTimeZone} from '@/libs/text/DateUtils';

const {MONTH_DAY_YEAR_ABBR_FORMAT, MONTH_DAY_YEAR_FORMAT} = CONST.DATE;

/** The calendar day on this device, whatever its zone. */
function formatFirstOfMonth(monthsAhead: number, pattern: string): string {
    const day = startOfMonth(addMonths(new Date(), monthsAhead));
    return formatWithUTCTimeZone(`${day.getFullYear()}-${String(day.getMonth() + 1).padStart(2, '0')}-01`, pattern);
}

/** The end of a term, which is a day without a time: the same one everywhere. */
export const formatSubscriptionEndDate = (endDate: string | undefined): string =>
    endDate ? formatWithUTCTimeZone(endDate.slice(0, 10), MONTH_DAY_YEAR_ABBR_FORMAT) : '';

/** From when on a term that begins now would be renewed. */
export const getNewSubscriptionRenewalDate = (): string => formatFirstOfMonth(12, MONTH_DAY_YEAR_ABBR_FORMAT);

/** When the next bill comes. */
export const getNextBillingDate = (): string => formatFirstOfMonth(1, MONTH_DAY_YEAR_FORMAT);
