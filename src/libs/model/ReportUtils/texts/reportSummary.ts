import {CONST} from '@/CONST';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Report} from '@/types';
import {getShownState} from '../facts/states';
import {getMoneyRequestSpendBreakdown} from '../relations/totals';
import {getPendingTotalText} from './pendingAmounts';
import {getReportStatusTranslation} from './status';

/** What tells a report from the others of its day, whose names are alike: its total, and how far it has come. */
export function getReportSummary(report: Report): string {
    const total = getPendingTotalText(report) ?? convertToDisplayString(getMoneyRequestSpendBreakdown(report).totalDisplaySpend, report.currency);
    const status = getReportStatusTranslation({...getShownState(report), translate: translateLocal});
    return [total, status].filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `);
}
