/*
 * Folds several entries of what may be one expense into a single one, or settles suspected
 * duplicates without folding them. The merge command and the list of candidates share one test,
 * canTakeIn, so what is offered and what is accepted rest on the same conditions. Two of the
 * duplicate commands run through keepOne, which edits the expense that stays and hands back the
 * IDs of the rest, to be removed in one case and put on hold in the other. Dismissing only leaves
 * a mark and a message. Refusals over the chosen entries come before the first write.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {areMergeableKinds} from '@/libs/model/MergeTransactionUtils/facts/pairs';
import {isManagedCardTransaction} from '@/libs/model/TransactionUtils/facts/kinds';
import {findPicture} from '@/libs/model/TransactionUtils/facts/pictures';
import type {Report, Transaction} from '@/types';
import {createID} from '../../records/builders';
import {type Call, command} from '../command';
import {amount, anyText, currency, day, flag, html, id, optional, type Parameter, textList} from '../parameters';
import {Refusal} from '../Refusal';
import {answerAbout, findDuplicateIDs, removeExpense, tellInThread, unlinkDuplicates} from './changeSteps';
import {applyEdit, type Edit, replaceStops} from './expenseEdits';
import {attendeeList} from './expenseFields';
import {holdExpense} from './expenseHolds';
import {moveToReport} from './expenseMoves';
import {findExpense, isApproverOf, isForwarded} from './expenseRights';

// Several entries of what may be one expense.

const {ACTIONS, STATUS_NUM, TYPE} = CONST.REPORT;

/** Left out it stays as it is, and empty it is cleared. */
const clearable = (parameter: Parameter<string>): Parameter<string | undefined> => ({
    ...parameter,
    // An empty string skips the parameter's own reader, so '' arrives as "clear this" while a
    // value left out goes through optional and changes nothing.
    read: (sent) => (sent === '' ? '' : optional(parameter).read(sent)),
});

/**
 * The handlers gather these with a rest pattern into the edit, so a field added here reaches
 * applyEdit without a change to them. Merchant and tax code are not clearable, unlike comment,
 * category and tag.
 */
const chosenFields = {
    merchant: optional(anyText),
    comment: clearable(html),
    category: clearable(anyText),
    tag: clearable(anyText),
    billable: optional(flag),
    reimbursable: optional(flag),
    taxCode: optional(anyText),
    taxAmount: optional(amount),
};

/** Its owner changes nothing any more that one approver has agreed to. */
const isOutOfReach = (call: Call, report: Report) => !isApproverOf(call, report) && isForwarded(call, report);

/** An expense of the same person that the asker sees and that still may be changed. A card's booking can take in another one, but never go itself. */
function canTakeIn(call: Call, target: Transaction, source: Transaction): boolean {
    // Reading is checked for the source alone, because the callers have already found the target
    // with the right to edit. An entry on no report passes the report test, and a report without a
    // status counts as 0. The original of a split, which is kept under SPLIT_REPORT_ID, is turned
    // down.
    const {accountID, records, store} = call;
    const ownerID = store.getTransactionOwner(source.transactionID);
    const reports = [target, source].map(({reportID = ''}) => store.getReport(reportID));
    return (
        source.transactionID !== target.transactionID &&
        source.reportID !== CONST.REPORT.SPLIT_REPORT_ID &&
        ownerID === store.getTransactionOwner(target.transactionID) &&
        (ownerID === accountID || records.canRead(source.reportID ?? '')) &&
        reports.every(
            (report) => !report || (report.type === TYPE.EXPENSE && (report.statusNum ?? 0) <= STATUS_NUM.SUBMITTED && !isOutOfReach(call, report)),
        ) &&
        areMergeableKinds(target, source)
    );
}

/**
 * Adds two conditions to canTakeIn: the asker must have the right to edit the source, and the
 * source may not be a managed card transaction.
 */
function findSource(call: Call, target: Transaction, sourceID: string) {
    const found = findExpense(call, sourceID, 'edit');
    if (!canTakeIn(call, target, found.transaction) || isManagedCardTransaction(found.transaction)) {
        throw Refusal.notAllowed(`Expense "${sourceID}" cannot be merged into "${target.transactionID}".`);
    }
    return found;
}

/** The expense that stays after a review of duplicates takes the chosen values, and a picture if it has none. Gives the IDs of the others. */
function keepOne(call: Call, transactionID: string, listed: string[], chosen: Edit, reportActionID: string | undefined): string[] {
    const {transaction, report} = findExpense(call, transactionID, 'edit');
    // Read before unlinkDuplicates below, as the checks need the links as they stood when the
    // request came.
    const duplicateIDs = findDuplicateIDs(call, transactionID);
    // Repeats and the kept expense itself drop out: with A kept, a list of A, B, B leaves just B.
    const otherIDs = [...new Set(listed)].filter((otherID) => otherID !== transactionID);
    // Somebody may have said meanwhile that they are different.
    if (otherIDs.some((otherID) => !duplicateIDs.includes(otherID))) {
        throw Refusal.notAllowed(`These are no longer duplicates of expense "${transactionID}".`);
    }
    // The company has to pay its bank in any case, and would pay the claim as well.
    if (!isManagedCardTransaction(transaction) && duplicateIDs.some((otherID) => isManagedCardTransaction(call.store.getTransaction(otherID)))) {
        // The test runs over every known duplicate and not just the listed ones, so a card charge
        // that the sender left out still blocks the request.
        throw Refusal.notAllowed(`Expense "${transactionID}" was paid with a card, whose charge is the one to keep.`);
    }
    // Writing starts here, after both refusals.
    unlinkDuplicates(call, transactionID);
    // Entries no longer in the store are passed over when looking for a picture.
    const others = otherIDs.flatMap((otherID) => call.store.getTransaction(otherID) ?? []);
    applyEdit(call, transaction, report, chosen, findPicture(transaction, others));
    tellInThread(call, transactionID, ACTIONS.TYPE.RESOLVED_DUPLICATES, 'resolved the duplicate', reportActionID);
    return otherIDs;
}

/** The IDs of the entries in the expenses' threads, in the order of the expenses. */
const actionIDList: Parameter<string[]> = {...textList, read: (sent) => textList.read(sent).map(id.read)};

const reviewParameters = {transactionID: id, transactionIDList: textList, reportActionID: optional(id), ...chosenFields};

export const expenseMergeCommands = [
    command({
        name: READ_COMMANDS.GET_TRANSACTIONS_FOR_MERGING,
        parameters: {transactionID: id},
        run: (call, {transactionID}) => {
            const {transaction: target} = findExpense(call, transactionID, 'edit');
            // Without a stored owner the asker's own expenses are searched. The target is in this
            // list too, and canTakeIn drops it by its ID.
            const eligibleTransactions = call.store
                .listTransactionsOfOwner(call.store.getTransactionOwner(transactionID) ?? call.accountID)
                .flatMap((otherID) => call.store.getTransaction(otherID) ?? [])
                .filter((other) => canTakeIn(call, target, other));
            return {korundData: [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.MERGE_TRANSACTION, transactionID), {eligibleTransactions})]};
        },
    }),

    /** Two entries of the same expense become one: it takes the chosen values, and the others go. */
    command({
        name: WRITE_COMMANDS.MERGE_TRANSACTION,
        parameters: {
            ...reviewParameters,
            amount: optional(amount),
            currency: optional(currency),
            created: optional(day),
            attendees: optional(attendeeList),
            receiptTransactionID: optional(id),
            routeTransactionID: optional(id),
            reportID: optional(id),
        },
        run: (call, {transactionID, transactionIDList, receiptTransactionID, routeTransactionID, reportID, reportActionID, ...chosen}) => {
            const {transaction: target, report} = findExpense(call, transactionID, 'edit');
            // Every source is looked up and checked before anything is written, so one that is
            // refused stops the merge while the target is still as it was.
            const sources = [...new Set(transactionIDList)]
                .filter((sourceID) => sourceID !== transactionID)
                .map((sourceID) => findSource(call, target, sourceID));
            // An ID that is not among the sources, the target's own included, gives undefined, and
            // the target then keeps its receipt or route.
            const sourceOf = (sourceID: string | undefined) => sources.find(({transaction}) => transaction.transactionID === sourceID)?.transaction;
            const {receipt, filename} = sourceOf(receiptTransactionID) ?? {};
            const trip = sourceOf(routeTransactionID);
            // The old receipt is emptied first, so that the chosen one does not mix with its
            // fields when applyEdit writes it.
            if (receipt?.source) {
                call.records.mergeExpense(transactionID, {receipt: null});
            }
            // Missing stops and routes become null instead of being left out, so that the target's
            // own do not survive beside the distance taken over from the trip.
            const way = trip && {
                comment: {customUnit: trip.comment?.customUnit, waypoints: replaceStops(target, trip.comment?.waypoints) ?? null},
                routes: trip.routes ?? null,
            };
            // The edit is judged against the receipt that the expense is about to have, not the
            // one it is losing.
            applyEdit(call, {...target, receipt: receipt ?? target.receipt}, report, chosen, {...(receipt && {receipt, filename}), ...way});
            for (const source of sources) {
                removeExpense(call, source.transaction.transactionID, source.report);
            }
            // Comes after the edit because moveToReport looks the expense up again and checks its
            // amount and currency against the new report.
            if (reportID) {
                moveToReport(call, transactionID, reportID, reportActionID);
            }
            return answerAbout(call, [transactionID], report?.reportID, ...sources.map((source) => source.report?.reportID));
        },
    }),

    command({
        name: WRITE_COMMANDS.MERGE_DUPLICATES,
        parameters: reviewParameters,
        run: (call, {transactionID, transactionIDList, reportActionID, ...chosen}) => {
            const reportIDs = keepOne(call, transactionID, transactionIDList, chosen, reportActionID).map((duplicateID) => {
                // Keeping one expense took the right to edit; each of the others needs the right
                // to delete. Its report is noted before the removal, so that the answer can cover
                // it.
                const {report} = findExpense(call, duplicateID, 'delete');
                removeExpense(call, duplicateID, report);
                return report?.reportID;
            });
            return answerAbout(call, [transactionID], ...reportIDs);
        },
    }),

    command({
        name: WRITE_COMMANDS.RESOLVE_DUPLICATES,
        parameters: {...reviewParameters, reportActionIDList: actionIDList},
        isDecision: true,
        run: (call, {transactionID, transactionIDList, reportActionID, reportActionIDList, ...chosen}) => {
            const duplicateIDs = keepOne(call, transactionID, transactionIDList, chosen, reportActionID);
            for (const duplicateID of duplicateIDs) {
                // The others stay in the store here, each without its links and on hold. One that
                // is already on hold keeps the hold it has.
                const {transaction} = findExpense(call, duplicateID, 'hold');
                unlinkDuplicates(call, duplicateID);
                if (!transaction.comment?.hold) {
                    // The position comes from the list as sent, since keepOne may have shortened
                    // it. For A, B, C with A kept, B is first among the duplicates, but its action
                    // ID is the second one sent. Without an ID a new one is made.
                    holdExpense(call, transaction, reportActionIDList[transactionIDList.indexOf(duplicateID)] ?? createID());
                }
            }
            return answerAbout(call, [transactionID, ...duplicateIDs]);
        },
    }),

    command({
        name: WRITE_COMMANDS.DISMISS_DUPLICATES,
        parameters: {transactionIDList: textList, reportActionIDList: actionIDList},
        run: (call, {transactionIDList, reportActionIDList}) => {
            const violationName = CONST.VIOLATIONS.DUPLICATED_TRANSACTION;
            const details = {reason: 'manual', violationName};
            for (const [index, transactionID] of transactionIDList.entries()) {
                // Called for its check alone: it throws when the asker lacks the right. The list
                // is not stripped of repeats here, so index matches the action IDs directly.
                findExpense(call, transactionID, 'describe');
                // The mark stays for whoever approves them.
                call.records.mergeExpense(transactionID, {comment: {dismissedViolations: {[violationName]: {[call.account.login]: call.now}}}});
                tellInThread(call, transactionID, ACTIONS.TYPE.DISMISSED_VIOLATION, 'resolved the duplicate', reportActionIDList[index], details);
            }
            return answerAbout(call, transactionIDList);
        },
    }),
];
