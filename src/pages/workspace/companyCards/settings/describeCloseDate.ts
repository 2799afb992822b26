import {CONST} from '@/CONST';
import type {Translate} from '@/languages';

const {LAST_BUSINESS_DAY_OF_MONTH, LAST_DAY_OF_MONTH} = CONST.COMPANY_CARDS.STATEMENT_CLOSE_DATE;

/** "Last day of the month" or "Day 15 of the month". Empty while nobody has chosen one. */
export function describeCloseDate(closeDate: number | string | undefined, translate: Translate): string {
    switch (closeDate) {
        case LAST_DAY_OF_MONTH:
            return translate('workspace.companyCards.settings.lastDayOfMonth');
        case LAST_BUSINESS_DAY_OF_MONTH:
            return translate('workspace.companyCards.settings.lastBusinessDayOfMonth');
        default:
            return Number(closeDate) ? translate('workspace.companyCards.settings.dayOfMonth', {day: Number(closeDate)}) : '';
    }
}
