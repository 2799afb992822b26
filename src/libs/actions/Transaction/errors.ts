import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {isIOUReport} from '@/libs/model/ReportUtils';
import {isExpenseUnreported} from '@/libs/model/TransactionUtils';
import {getReport} from '@/libs/records/reports';
import type {Maybe, OriginalMessageModifiedExpense, Transaction} from '@/types';

const {TRANSACTION} = KORUNDKEYS.COLLECTION;

/** Closes the errors of an expense, those of its route and of refused edits among them. */
export function clearError(transactionID: string): void {
    Korund.merge(memberKey(TRANSACTION, transactionID), {errors: null, errorFields: null});
}

/** Puts back the amount and the currency from before an edit that has failed. */
export function revert(transaction: Maybe<Transaction>, edit: Maybe<OriginalMessageModifiedExpense>): void {
    if (!transaction || !edit?.oldAmount || !edit.oldCurrency || !('amount' in edit) || !('currency' in edit)) {
        return;
    }
    const report = getReport(transaction.reportID);
    // The sign of the first amount would mislead for a refund.
    const isNegated = report ? !isIOUReport(report) : transaction.amount < 0 || isExpenseUnreported(transaction);
    Korund.merge(memberKey(TRANSACTION, transaction.transactionID), {
        modifiedAmount: isNegated ? -edit.oldAmount : edit.oldAmount,
        modifiedCurrency: edit.oldCurrency,
    });
}
