import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, setUpdate} from '@/korund';
import {mergeActionUpdate, mergeReportUpdate, optimisticReportLastData} from '@/libs/actions/Report/actionUpdates';
import {notifyNewAction} from '@/libs/actions/Report/reportEvents';
import {getOriginalMessage, getTrackExpenseActionableWhisper} from '@/libs/model/ReportActionsUtils';
import {
    buildActionFrame,
    buildOptimisticCreatedReportAction,
    buildOptimisticHoldReportActionComment,
    buildTransactionThread,
    findSelfDMReportID,
    getDisplayedReportID,
    isIOUReport,
} from '@/libs/model/ReportUtils';
import {isExpenseUnreported, negate} from '@/libs/model/TransactionUtils';
import {listDuplicateIDs, withoutDuplicate, withoutViolations} from '@/libs/model/ViolationsUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import {addMillisecondsFromDateTime} from '@/libs/text/DateUtils';
import {Parser} from '@/libs/text/Parser';
import type {Report, ReportAction, Transaction} from '@/types';
import type {Ledger} from './Ledger';
import {findPlace, findSpender, isDebt} from './place';

// What several commands do to an expense. Each is entered into the command's ledger.

const {REPORT} = KORUNDKEYS.COLLECTION;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {CREATE, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;

export type ThreadIDs = {transactionThreadReportID?: string; createdReportActionIDForThread?: string};

/** The thread of an expense. One that nobody has opened yet is made. */
export function ensureThread(ledger: Ledger, transaction: Transaction, knownThreadID?: string): ThreadIDs {
    const {placeID, action} = findPlace(transaction);
    if (knownThreadID || action?.childReportID || !action || !placeID) {
        return {transactionThreadReportID: knownThreadID || action?.childReportID};
    }
    const thread = buildTransactionThread(action, getReport(placeID));
    const start = buildOptimisticCreatedReportAction(getCurrentUserEmail());
    ledger.change(setUpdate(memberKey(REPORT, thread.reportID), thread), mergeActionUpdate(placeID, action.reportActionID, {childReportID: thread.reportID}));
    ledger.addAction(thread.reportID, start);
    return {transactionThreadReportID: thread.reportID, createdReportActionIDForThread: start.reportActionID};
}

/** Tells of a step in the expense's thread, and why it was taken. Gives the ID of the reason. */
export function tellWithReason(ledger: Ledger, threadID: string | undefined, event: ReportAction, html: string): string {
    const comment = buildOptimisticHoldReportActionComment(html, addMillisecondsFromDateTime(event.created, 1));
    if (threadID) {
        ledger.addAction(threadID, event);
        ledger.addAction(threadID, {...comment, message: [{type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html, text: Parser.htmlToText(html)}]});
    }
    return comment.reportActionID;
}

/** Lets the page that shows a thread go to its end. */
export function revealNewestIn(threadID: string | undefined): void {
    notifyNewAction(threadID && getDisplayedReportID(threadID), getCurrentUserAccountID());
}

/** The expense is no longer a duplicate of any other, nor they of it. */
export function unlinkDuplicates(ledger: Ledger, transactionID: string): void {
    const violations = ledger.getViolations(transactionID);
    for (const duplicateID of listDuplicateIDs(violations)) {
        ledger.putViolations(duplicateID, withoutDuplicate(ledger.getViolations(duplicateID), transactionID));
    }
    ledger.putViolations(transactionID, withoutViolations(violations, [CONST.VIOLATIONS.DUPLICATED_TRANSACTION]));
}

/** Takes the expense's action from where it stands. The assistant's question about a tracked one has its answer then. */
export function leavePlace(ledger: Ledger, transaction: Transaction, change: {pendingAction: typeof DELETE} | null): void {
    const {placeID, action} = findPlace(transaction);
    if (!placeID || !action) {
        return;
    }
    const question = isExpenseUnreported(transaction) ? getTrackExpenseActionableWhisper(transaction.transactionID, placeID) : undefined;
    if (question) {
        const resolution = CONST.REPORT.ACTIONABLE_TRACK_EXPENSE_WHISPER_RESOLUTION.NOTHING;
        ledger.change(mergeActionUpdate(placeID, question.reportActionID, {originalMessage: {resolution}}));
    }
    ledger.change(mergeActionUpdate(placeID, action.reportActionID, change));
    ledger.onSuccess(mergeActionUpdate(placeID, action.reportActionID, null));
    if (isExpenseUnreported(transaction)) {
        const gone = {[action.reportActionID]: null, ...(question && {[question.reportActionID]: null})};
        ledger.change(mergeReportUpdate(placeID, optimisticReportLastData(placeID, gone)));
    }
}

/** The expense goes, with its action and its thread. Offline it is shown struck through. */
export function removeExpense(ledger: Ledger, transaction: Transaction): void {
    const threadID = findPlace(transaction).action?.childReportID;
    unlinkDuplicates(ledger, transaction.transactionID);
    ledger.putExpense({...transaction, pendingAction: DELETE});
    leavePlace(ledger, transaction, {pendingAction: DELETE});
    if (threadID && getReport(threadID)) {
        ledger.change(setUpdate(memberKey(REPORT, threadID), null));
    }
}

function withSignOf(target: Report | undefined, transaction: Transaction): Transaction {
    if (isDebt(transaction) === isIOUReport(target)) {
        return transaction;
    }
    const {amount, modifiedAmount, taxAmount} = transaction;
    return {
        ...transaction,
        amount: negate(amount),
        modifiedAmount: modifiedAmount && negate(Number(modifiedAmount)),
        taxAmount: taxAmount && negate(taxAmount),
    };
}

/**
 * Puts an expense on another report, or on none, and takes its thread along.
 *
 * @param newThreadID a thread that the same command makes
 * @returns the ID of its action in the new place
 */
export function moveExpense(ledger: Ledger, transaction: Transaction, target: Report | undefined, newThreadID?: string): string {
    const {transactionID} = transaction;
    const {reportActionID, created, pendingAction} = buildActionFrame();
    const {action} = findPlace(transaction);
    const reportID = target?.reportID ?? CONST.REPORT.UNREPORTED_REPORT_ID;
    if (!target && findSpender(transaction) !== getCurrentUserAccountID()) {
        // It goes to its owner's personal space, where nobody else sees it.
        removeExpense(ledger, transaction);
        return reportActionID;
    }
    if (!target || isIOUReport(target)) {
        unlinkDuplicates(ledger, transactionID);
        ledger.putViolations(transactionID, []);
    }
    ledger.putPendingExpense({...withSignOf(target, transaction), reportID, ...(!target && {comment: {...transaction.comment, hold: undefined}})});
    leavePlace(ledger, transaction, null);

    const placeID = target?.reportID ?? findSelfDMReportID();
    const childReportID = action?.childReportID ?? newThreadID;
    if (action && placeID) {
        const originalMessage = {...getOriginalMessage(action), type: target ? CREATE : TRACK, IOUReportID: target?.reportID};
        ledger.addAction(placeID, {...action, reportActionID, created, pendingAction, originalMessage, childReportID, reportID: undefined, errors: undefined});
    }
    if (placeID && childReportID && (!action?.childReportID || getReport(childReportID))) {
        const below = {parentReportID: placeID, chatReportID: placeID, parentReportActionID: reportActionID, policyID: target?.policyID ?? null};
        ledger.change(mergeReportUpdate(childReportID, below));
    }
    return reportActionID;
}
