import {CONST} from '@/CONST';
import type {Transaction} from '@/types';
import type {Step} from '../commands/command';
import {findThreadID, removeExpense} from '../commands/expenses/changeSteps';
import {askAboutPurchase, findCharge, findReceipt, type Purchase} from '../records/cards/samePurchase';
import {refreshExpenseReport} from '../records/reports/refreshExpenseReport';

const {ACTIONS, STATUS_NUM} = CONST.REPORT;

/** What its owner has said of a receipt, as far as the charge says nothing else. */
function describeReceipt(receipt: Transaction, charge: Transaction): Partial<Transaction> {
    const {billable, category, comment, modifiedAttendees, tag, taxAmount, taxCode, taxName, taxValue} = receipt;
    const attendees = modifiedAttendees ?? comment?.attendees;
    const note = comment?.comment;
    return {
        ...(category && !charge.category && {category}),
        ...(tag && !charge.tag && {tag}),
        ...(taxCode && !charge.taxCode && {taxAmount, taxCode, taxName, taxValue}),
        ...(billable && {billable}),
        comment: {...(note && !charge.comment?.comment && {comment: note}), ...(attendees && !charge.comment?.attendees && {attendees})},
    };
}

/**
 * The receipt goes to the charge that was there before it. Once that has been approved it takes the picture and nothing else. Where the shops have
 * other names, or people have talked about the receipt, they can merge the two themselves.
 */
function join(step: Step, {receipt, charge, isCertain}: Purchase): boolean {
    const {now, records, store} = step;
    const threadID = findThreadID(step, receipt.transactionID);
    if (!isCertain || (threadID && store.actions.listNamed(threadID, ACTIONS.TYPE.ADD_COMMENT).length > 0)) {
        askAboutPurchase(records, {receipt, charge}, now);
        return false;
    }
    const isApproved = (store.getReport(charge.reportID ?? '')?.statusNum ?? STATUS_NUM.OPEN) > STATUS_NUM.SUBMITTED;
    const picture = {receipt: receipt.receipt, filename: receipt.filename, hasEReceipt: false};
    records.mergeExpense(charge.transactionID, {...picture, ...(!isApproved && describeReceipt(receipt, charge))});
    removeExpense(step, receipt.transactionID, store.getReport(receipt.reportID ?? ''));
    refreshExpenseReport(records, charge.reportID ?? '', now);
    return true;
}

/** What a receipt says is known. @returns whether its charge was there, and has it now */
export function joinCharge(step: Step, transactionID: string): boolean {
    const claim = step.store.getTransaction(transactionID);
    // The parts of a claim share the receipt of the whole.
    const receipt = step.store.getTransaction(claim?.comment?.originalTransactionID ?? '') ?? claim;
    const purchase = receipt && findCharge(step.store, step.accountID, receipt);
    return !!purchase && join(step, purchase);
}

/** The bank has booked a charge with another amount. Where that is due to a tip, only now does the receipt say the same. */
export function joinReceipt(step: Step, transactionID: string): void {
    const charge = step.store.getTransaction(transactionID);
    const purchase = charge && !charge.receipt?.source ? findReceipt(step.store, step.accountID, charge) : undefined;
    if (purchase) {
        join(step, purchase);
    }
}
