/*
 * Splits an expense into parts and later changes, adds or removes them. splitExpense settles which
 * record is the original, checks the parts against its amount, and then writes entry by entry. On
 * the first split the original's thread goes to the first part, and the original moves under
 * SPLIT_REPORT_ID, where it remains the measure for later changes. Parts that the request doesn't
 * mention stay, but count towards the sum.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {sumAmounts} from '@/libs/model/IOURequestUtils/facts/billShares';
import {getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {
    apportionTax,
    buildPart,
    changePart,
    getAmountToSplit,
    getModelOfParts,
    isSplitOriginal,
    pickThreadFields,
} from '@/libs/model/TransactionUtils/facts/splitParts';
import type {Report, Transaction} from '@/types';
import {updateLastMessage} from '../../records/chats/chats';
import {provideSelfChat} from '../../records/chats/selfChat';
import {addExpense, buildTrackAction} from '../../records/reports/expenseReports';
import {getStoredAmount, toStoredAmount} from '../../records/reports/moneyReports';
import {describeTransactions} from '../../records/views';
import type {Answer, Call} from '../command';
import {amount, anyText, currency, day, html, id, listOf, optional, type ParametersOf, record, textList} from '../parameters';
import {Refusal} from '../Refusal';
import {answerAbout, changeExpense, findThreadID, removeExpense} from './changeSteps';
import {requireConvertible, requireOwable, requirePayable} from './expenseAmounts';
import {findExpense} from './expenseRights';

// An expense that is split is kept aside, and tells what its parts have to make up.

const {REPORT, TRANSACTION} = KORUNDKEYS.COLLECTION;
const {SPLIT_REPORT_ID, TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;

/** One for each day of a year. */
const MOST_PARTS = 366;

const PART = {
    transactionID: id,
    amount,
    created: day,
    merchant: optional(anyText),
    description: optional(html),
    category: optional(anyText),
    tag: optional(anyText),
    /** Only of a part that is new. */
    reportActionID: optional(id),
};

/**
 * Amount and currency state what the sender took the expense to be; they are compared with the
 * original and not written. reportID picks the report through which a later change is made.
 */
export const splitParameters = {
    transactionID: id,
    amount: optional(amount),
    currency: optional(currency),
    splits: listOf(record(PART)),
    reportID: optional(id),
    removedTransactionIDList: optional(textList),
};

type SentPart = ParametersOf<typeof PART>;
type SentSplit = ParametersOf<typeof splitParameters>;

/** The original, and the report that takes new parts: its own, later that of a part which the asker may change. */
function findOriginal(call: Call, {transactionID, reportID = UNREPORTED_REPORT_ID}: SentSplit, parts: Transaction[]) {
    const stored = call.store.getTransaction(transactionID);
    const original = stored && isSplitOriginal(stored) ? stored : undefined;
    // On a first split the right is checked on the expense itself. Later it is checked on the part
    // lying on the given report, and that report takes the new parts. With reportID left out, a
    // part on no report is sought; if none matches, the original's ID is used.
    const byRight = original ? parts.find((part) => part.reportID === reportID)?.transactionID : transactionID;
    const {transaction, report} = findExpense(call, byRight ?? transactionID, 'edit');
    // Taken from the original and not from the part that gave the right, because a part refers to
    // an original and would be refused below.
    const {comment, receipt, status} = original ?? transaction;
    const isUnsettled = receipt?.state === CONST.IOU.RECEIPT_STATE.SCANNING || status === CONST.TRANSACTION.STATUS.PENDING;
    if (comment?.originalTransactionID || comment?.splits || isUnsettled || (report && report.type !== TYPE.EXPENSE)) {
        throw Refusal.notAllowed(`Expense "${transactionID}" cannot be split.`);
    }
    return {original: original ?? transaction, report};
}

/** Parts that the app has not named count too: somebody else may have made them meanwhile. */
function checkEntries(original: Transaction, splits: SentPart[], unnamed: Array<{amount: number}>): void {
    const whole = getAmountToSplit(original);
    const total = sumAmounts([...splits, ...unnamed]);
    // A first split needs two parts, while a later request may name a single one. Unnamed parts
    // don't help to reach this minimum.
    const fewest = isSplitOriginal(original) ? 1 : 2;
    const isEachOnce = new Set(splits.map(({transactionID}) => transactionID)).size === splits.length;
    if (splits.length < fewest || splits.length > MOST_PARTS || !isEachOnce || splits.some((part) => part.amount === 0)) {
        throw new Refusal(`A split has ${fewest} to ${MOST_PARTS} different parts, and none of them is zero.`);
    }
    // The product shows whether the signs agree, so refunds work too: -40 and -60 of -100 give a
    // positive product and pass. Of 100, parts of 60 and 30 pass with 90, 60 and 50 fail with 110,
    // and 60 and -60 fail with zero.
    if (total * whole <= 0 || Math.abs(total) > Math.abs(whole)) {
        throw new Refusal('The parts cannot be more than the expense.');
    }
    // For a card, 60 and 30 of 100 are refused, although they would pass without one.
    if (original.managedCard && total !== whole) {
        throw new Refusal('The parts of what a card has paid have to make up all of it.');
    }
    // A credit among them could go elsewhere, and what it had balanced would be asked for.
    if (original.managedCard && splits.some((part) => part.amount * whole < 0)) {
        // 120 and -20 make up 100 exactly, yet -20 * 100 is below zero, so the split is refused.
        throw new Refusal('No part can be more than what a card has paid.');
    }
}

function addPart(call: Call, transaction: Omit<Transaction, 'reportID'>, report: Report | undefined, ownerID: number, reportActionID?: string): void {
    const {now, records, store} = call;
    // The ID comes from the sender, and an existing record must not be overwritten by a new part.
    if (store.getTransaction(transaction.transactionID)) {
        throw Refusal.duplicateRecord();
    }
    requireConvertible(report, transaction.currency);
    if (report) {
        addExpense(records, report, ownerID, {transaction, created: now, reportActionID});
        return;
    }
    // Without a report the part goes to the self chat of the expense's owner, who need not be the
    // asker. Owner, record, action and last message are then written here one by one, whereas
    // addExpense is relied on for a part on a report.
    const chatID = provideSelfChat(records, ownerID, now);
    store.setTransactionOwner(transaction.transactionID, ownerID);
    records.merge(memberKey(TRANSACTION, transaction.transactionID), {...transaction, reportID: UNREPORTED_REPORT_ID, inserted: now});
    records.addAction(chatID, buildTrackAction(now, ownerID, transaction, reportActionID));
    updateLastMessage(records, chatID);
}

/**
 * Has to run before putAside, while the original still has its action. Both actions and the
 * thread's parent change together, or the thread would name a parent that doesn't lead back to it.
 * Without a thread, or if either action is missing, nothing is changed.
 */
function handOverThread(call: Call, originalID: string, partID: string): void {
    const threadID = findThreadID(call, originalID);
    const [from, to] = [originalID, partID].map((transactionID) => call.store.findActionOfExpense(transactionID));
    if (threadID && from && to) {
        call.records.mergeAction(to, pickThreadFields(from.action));
        call.records.mergeAction(from, {childReportID: null});
        call.records.merge(memberKey(REPORT, threadID), {parentReportActionID: to.action.reportActionID});
    }
}

function putAside(call: Call, original: Transaction, report: Report | undefined, ownerID: number): void {
    const {transactionID} = original;
    // Removal comes first and the record is then written back from the copy in hand; the other way
    // round, the removal would take the kept original with it.
    removeExpense(call, transactionID, report);
    call.store.setTransactionOwner(transactionID, ownerID);
    call.records.merge(memberKey(TRANSACTION, transactionID), {...original, reportID: SPLIT_REPORT_ID});
    // Those who saw the expense on its old report learn where it is now.
    for (const accountID of call.store.listReportMembers(report?.reportID ?? '')) {
        call.records.tell(accountID, ...describeTransactions(call.store, accountID, [transactionID]));
    }
}

export function splitExpense(call: Call, sent: SentSplit): Answer {
    const {store} = call;
    const {transactionID, splits, removedTransactionIDList: removedIDs = []} = sent;
    const parts = store.listPartsOf(transactionID);
    const {original, report} = findOriginal(call, sent, parts);
    // Parts may be less than their expense, so the rest of one that has grown meanwhile would be dropped without a word.
    if ((sent.amount ?? getAmountToSplit(original)) !== getAmountToSplit(original) || (sent.currency ?? getCurrency(original)) !== getCurrency(original)) {
        throw new Refusal(`Expense "${transactionID}" comes to another amount by now.`, {reason: CONST.REFUSAL_REASON.AMOUNT_CHANGED});
    }
    const ownerID = store.getTransactionOwner(transactionID) ?? call.accountID;
    const reportOf = (part: Transaction) => store.getReport(part.reportID ?? '');
    // IDs that belong to no part of this expense are passed over.
    const removed = parts.filter((part) => removedIDs.includes(part.transactionID));
    const unnamed = parts.filter((part) => !removed.includes(part) && !splits.some((entry) => entry.transactionID === part.transactionID));
    // Each unnamed part is read by its own report, so that its amount can be added to the sent
    // ones.
    checkEntries(
        original,
        splits,
        unnamed.map((part) => ({amount: toStoredAmount(reportOf(part), getStoredAmount(part))})),
    );

    // Matched to the entries by index, so splits must keep its order until the loop is done.
    const taxes = apportionTax(original, splits, parts);
    const model = getModelOfParts(original, parts);
    for (const [index, entry] of splits.entries()) {
        const tax = taxes[index] ?? 0;
        const part = parts.find((known) => known.transactionID === entry.transactionID);
        // Nothing comes back for a part that stays as it is, and it then needs neither a payable
        // amount nor the right to edit it.
        const changed = part && changePart({original, part, entry, tax, isDebt: reportOf(part)?.type === TYPE.IOU});
        if (changed || !part) {
            requirePayable(entry.amount, getCurrency(original));
        }
        if (changed) {
            requireOwable(findExpense(call, part.transactionID, 'edit').report, entry.amount);
            // Earlier modified values are emptied, as they would otherwise stand beside the new
            // amount, date and merchant.
            changeExpense(call, part, {...changed, modifiedAmount: null, modifiedCreated: null, modifiedMerchant: null});
        } else if (!part && entry.reportActionID) {
            // An action ID marks a part as new. Without one an unknown ID is refused, so a part
            // that somebody has removed meanwhile is not made again by accident.
            addPart(call, buildPart(model, entry, tax), report, ownerID, entry.reportActionID);
        } else if (!part) {
            throw Refusal.notFound('expense', entry.transactionID);
        }
    }
    for (const part of removed) {
        // Each removal needs the right to edit that part, not just the one through which the split
        // was opened.
        removeExpense(call, part.transactionID, findExpense(call, part.transactionID, 'edit').report);
    }
    // Runs on the first split alone, after the loop, because the first part must exist before it
    // can take over the thread.
    if (!isSplitOriginal(original)) {
        handOverThread(call, transactionID, splits[0]?.transactionID ?? '');
        putAside(call, original, report, ownerID);
    }
    return answerAbout(
        call,
        splits.map((entry) => entry.transactionID),
        ...removed.map((part) => part.reportID),
    );
}
