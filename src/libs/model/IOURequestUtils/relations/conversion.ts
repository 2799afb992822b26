import {getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {getReportTransactions} from '@/libs/records/transactions';
import type {Report} from '@/types';

/**
 * Whether the report's total still lacks an expense that only the server can convert.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function isIOUReportPendingCurrencyConversion(report: Report): boolean {
    return getReportTransactions(report.reportID).some((transaction) => !!transaction.pendingAction && getCurrency(transaction) !== report.currency);
}
