import {CONST} from '@/CONST';
import type {Step} from '../commands/command';
import {findThreadID, removeExpense} from '../commands/expenses/changeSteps';
import {findCharge} from '../records/cards/cardCharges';
import {refreshExpenseReport} from '../records/reports/refreshExpenseReport';

const {ADD_COMMENT} = CONST.REPORT.ACTIONS.TYPE;

/**
 * A receipt that has been read goes to the charge that was there before it, and what its owner has said of it goes along. An expense that people
 * have talked about stays: they can merge it themselves.
 */
export function joinCharge(step: Step, transactionID: string): boolean {
    const {now, records, store} = step;
    const scanned = store.getTransaction(transactionID);
    const charge = scanned && findCharge(store, scanned);
    const threadID = findThreadID(step, transactionID);
    if (!charge || (threadID && store.actions.listNamed(threadID, ADD_COMMENT).length > 0)) {
        return false;
    }
    const {billable, category, comment, filename, receipt, tag, taxAmount, taxCode, taxName, taxValue} = scanned;
    const note = comment?.comment;
    records.mergeExpense(charge.transactionID, {
        ...{receipt, filename, hasEReceipt: false},
        ...(category && !charge.category && {category}),
        ...(tag && !charge.tag && {tag}),
        ...(taxCode && !charge.taxCode && {taxAmount, taxCode, taxName, taxValue}),
        ...(billable && {billable}),
        ...(note && !charge.comment?.comment && {comment: {comment: note}}),
    });
    removeExpense(step, transactionID, store.getReport(scanned.reportID ?? ''));
    refreshExpenseReport(records, charge.reportID ?? '', now);
    return true;
}
