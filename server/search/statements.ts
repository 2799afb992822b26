import {CONST} from '@/CONST';
import type {CardFeedSettings} from '@/types';

const {LAST_BUSINESS_DAY_OF_MONTH} = CONST.COMPANY_CARDS.STATEMENT_CLOSE_DATE;

/** The day of a month on which a feed closes its statement. Without a day of its own that is the last. */
function getClosingDay(year: number, month: number, closes: CardFeedSettings['statementPeriodEndDay']): string {
    const last = new Date(Date.UTC(year, month + 1, 0));
    if (Number(closes)) {
        last.setUTCDate(Number(closes));
    } else if (closes === LAST_BUSINESS_DAY_OF_MONTH) {
        // Sunday is the first day of a week, and Saturday the last.
        last.setUTCDate(last.getUTCDate() - ({0: 2, 6: 1}[last.getUTCDay()] ?? 0));
    }
    return last.toISOString().slice(0, 10);
}

/** Where a day lies: on the last statement that has been closed (0), before it (-1) or after it (1). */
export function compareWithLastStatement(day: string, closes: CardFeedSettings['statementPeriodEndDay'], today: string): number {
    const [year = 0, month = 0] = today.split('-').map(Number);
    const closingDays = [-3, -2, -1].map((monthsAgo) => getClosingDay(year, month + monthsAgo, closes));
    const [begins = '', ends = ''] = closingDays.filter((closingDay) => closingDay < today).slice(-2);
    return day <= begins ? -1 : day <= ends ? 0 : 1;
}
