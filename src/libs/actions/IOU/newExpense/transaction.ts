/*
 * Turns the entered expense into the transaction that is stored, with signs that fit its report. A
 * new expense is the builder's result with its tax, comment and routes added. A moved one starts
 * from the tracked transaction and takes over the confirmed fields, so its ID and receipt stay.
 */
import {CONST} from '@/CONST';
import {isIOUReport} from '@/libs/model/ReportUtils';
import {buildOptimisticTransaction, describeTaxRate, negate} from '@/libs/model/TransactionUtils';
import type {Report, Transaction} from '@/types';
import type {NewExpenseOptions} from './types';

const {OPEN, SCAN_READY} = CONST.IOU.RECEIPT_STATE;

/** The expense as its report stores it. Only a debt between people has the sign that it was entered with. */
export function buildTransaction({destination, expense, moved, transactionID}: NewExpenseOptions, report: Report | undefined): Transaction {
    const {comment, routes, receipt, ...fields} = expense;
    const isDebt = isIOUReport(report);
    // 2500 spent is stored as 2500 in a debt and as -2500 in an expense report, where a refund of
    // -2500 becomes 2500. A missing tax amount counts as 0.
    const toStored = (spent = 0) => (isDebt ? spent : negate(spent));
    // A receipt without a state is ready to scan when the amount is zero or missing, and open
    // otherwise. A debt is reimbursable whatever was entered.
    const built = buildOptimisticTransaction({
        existingTransactionID: moved?.transaction.transactionID ?? transactionID,
        transactionParams: {
            ...fields,
            reportID: report?.reportID ?? CONST.REPORT.UNREPORTED_REPORT_ID,
            amount: toStored(expense.amount),
            taxAmount: toStored(expense.taxAmount),
            reimbursable: isDebt || expense.reimbursable,
            receipt: receipt && {...receipt, state: receipt.state ?? (expense.amount ? OPEN : SCAN_READY)},
        },
    });
    const tax = describeTaxRate(destination.policy, built.taxCode);
    if (!moved) {
        return {...built, ...tax, comment: {comment: '', ...comment}, ...(routes && {routes})};
    }
    // What was confirmed on the way here takes the place of earlier edits.
    const {modifiedAmount, modifiedCreated, modifiedCurrency, modifiedMerchant, modifiedAttendees, errors, ...tracked} = moved.transaction;
    const {reportID, amount, currency, created, merchant, category, tag, taxAmount, taxCode, billable, reimbursable} = built;
    // A pending action that is already there stays, so an expense that is still being created
    // isn't marked as a mere update.
    return {
        ...tracked,
        reportID,
        amount,
        currency,
        created,
        merchant,
        category,
        tag,
        taxAmount,
        taxCode,
        billable,
        reimbursable,
        ...tax,
        comment: {...tracked.comment, ...comment},
        pendingAction: tracked.pendingAction ?? CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE,
    };
}
