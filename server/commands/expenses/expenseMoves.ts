/*
 * Moves expenses between reports or off them, deletes them, and pages through those on no report.
 * moveToReport holds the checks and moveToPlace the writing, so a caller that goes straight to
 * moveToPlace has to check for itself. Both read the old report before the move, because tidying
 * it and telling of the departure need it afterwards. Deleting can take the emptied report and its
 * preview along.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate} from '@/korund/types';
import {getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import type {Report, Transaction} from '@/types';
import {isDeleted, markAsRead, updateLastMessage} from '../../records/chats/chats';
import {reopen} from '../../records/chats/closedChats';
import {moveExpense} from '../../records/reports/expenseReports';
import {getStoredAmount, isMoneyReport, toStoredAmount} from '../../records/reports/moneyReports';
import {refreshWaitingMark} from '../../records/reports/refreshExpenseReport';
import {addFollowers} from '../../records/reports/reportPlaces';
import {describeAncestors, describeReport, describeTransactions} from '../../records/views';
import {type Call, command} from '../command';
import {flag, id, mapOf, number, optional, record, textList} from '../parameters';
import {Refusal} from '../Refusal';
import {requireHomeOf} from './cardExpenses';
import {answerAbout, findThreadID, removeExpense, removeReport, tellInThread, tellOfDeletion, tellOfLeaving, tidyPlace, unlinkDuplicates} from './changeSteps';
import {requireConvertible, requireOwable} from './expenseAmounts';
import {findExpense, requireOpenForExpenses, requireWorkspaceMember} from './expenseRights';

const {ACTIONS, UNREPORTED_PAGE_SIZE, UNREPORTED_REPORT_ID} = CONST.REPORT;

/** The caller has checked that it may go there. */
export function moveToPlace(call: Call, {transactionID, reportID: fromID = ''}: Transaction, reportID: string, reportActionID?: string): void {
    const from = call.store.getReport(fromID);
    // Links between duplicates hold within one workspace. Going from a workspace report to no
    // report counts as a change too, since the missing report has no policyID.
    if (from?.policyID !== call.store.getReport(reportID)?.policyID) {
        unlinkDuplicates(call, transactionID);
    }
    // There is no report to follow when the expense goes to none.
    if (call.store.getReport(reportID)) {
        // An admin who brings it there, as by rejecting it, need not be in that chat, and has it before them from now on.
        addFollowers(call.records, reportID, [call.accountID]);
    }
    moveExpense(call.records, transactionID, reportID, call.now, reportActionID);
    // Follows the move, so that the old report is tidied without the expense on it.
    tidyPlace(call, transactionID, from);
    reopen(call.records, findThreadID(call, transactionID) ?? '');
    // Asked after the move, because the action may lie in another chat than reportID names: an
    // expense on no report has its action in a chat, not in a report. The given ID is just the
    // fallback.
    const placeID = call.store.findActionOfExpense(transactionID)?.reportID ?? reportID;
    updateLastMessage(call.records, placeID);
    // Somebody who moves an expense without being a member there has no read mark to set.
    if (call.store.isReportMember(placeID, call.accountID)) {
        markAsRead(call, placeID);
    }
}

/**
 * To another report of the same person that still takes expenses, or to none.
 *
 * @returns the ID of the report that it has left
 */
export function moveToReport(call: Call, transactionID: string, reportID: string, reportActionID?: string): string | undefined {
    const {transaction, report} = findExpense(call, transactionID, 'edit');
    // Nothing is moved or checked further, and undefined tells the caller that no report was left,
    // so that no message about a move is written.
    if (transaction.reportID === reportID) {
        // The app has shown it arriving, not knowing that it was there.
        if (reportActionID) {
            const placeID = call.store.findActionOfExpense(transactionID)?.reportID ?? reportID;
            // Takes back the action the device drew under its own ID, by telling the asker alone.
            call.records.tell(call.accountID, mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, placeID), {[reportActionID]: null}));
        }
        return undefined;
    }
    // Taking an expense off its report skips the checks below, which all concern the target.
    if (reportID !== UNREPORTED_REPORT_ID) {
        const target = call.records.report(reportID);
        const ownerID = call.store.getTransactionOwner(transactionID);
        // On an IOU report the expense may belong to either side, so its owner can be the report's
        // owner or its manager.
        const isTheirs = target.ownerAccountID === ownerID || (target.type === CONST.REPORT.TYPE.IOU && target.managerID === ownerID);
        if (!isMoneyReport(target) || !isTheirs) {
            throw Refusal.notAllowed(`Expense "${transactionID}" cannot go to report "${reportID}".`);
        }
        requireOpenForExpenses(call, target);
        requireWorkspaceMember(call, target);
        requireHomeOf([transaction], target);
        // The amount is read by the report that the expense is still on, and then tested against
        // the target.
        requireOwable(target, toStoredAmount(report, getStoredAmount(transaction)));
        requireConvertible(target, getCurrency(transaction));
    }
    moveToPlace(call, transaction, reportID, reportActionID);
    tellOfLeaving(call, report, transaction, CONST.REPORT.LEAVING_CAUSE.MOVED, reportID);
    // Must still be the record as read before the move, since it has to name the old report.
    return transaction.reportID;
}

/**
 * Meant to be asked once the expense is gone, hence zero and not one. Comments count unless
 * deleted, and a report without comments passes, as every holds for an empty list. Other kinds of
 * action don't keep a report.
 */
function isBare({store}: Call, {reportID}: Report): boolean {
    return store.listTransactionsOfReport(reportID).length === 0 && store.actions.listNamed(reportID, ACTIONS.TYPE.ADD_COMMENT).every(isDeleted);
}

function removeBareReport(call: Call, report: Report): void {
    const {records, store} = call;
    // Looked up while the report is still there, then removed after it. Without a preview the chat
    // needs none of the follow-up below.
    const preview = store.actions.get(report.parentReportActionID ?? '');
    removeReport(call, report.reportID);
    if (preview) {
        const chatKey = memberKey(KORUNDKEYS.COLLECTION.REPORT, preview.reportID);
        records.removeAction(preview);
        // The chat may point to a newer report by now, and that pointer has to stay.
        if (store.get(chatKey)?.iouReportID === report.reportID) {
            records.merge(chatKey, {iouReportID: null});
        }
        // Recomputed after the preview is gone, or the chat could go on showing it as its last
        // message.
        updateLastMessage(records, preview.reportID);
        refreshWaitingMark(records, report);
    }
}

/** @param shouldDeleteReport its report goes too, when nothing else is on it */
export function deleteExpense(call: Call, transactionID: string, shouldDeleteReport = false): {korundData: KorundUpdate[]} {
    // The copies read here serve the message about the deletion, which is sent after the expense
    // has been removed.
    const {transaction, report} = findExpense(call, transactionID, 'delete');
    removeExpense(call, transactionID, report);
    tellOfDeletion(call, report, transaction);
    if (!report || !shouldDeleteReport) {
        return answerAbout(call, [], report?.reportID);
    }
    if (isBare(call, report)) {
        removeBareReport(call, report);
        return answerAbout(call, [], report.chatReportID);
    }
    // Something has reached the report that the device didn't know of when it let it go.
    const {accountID, store} = call;
    // Sends the report and its ancestors in full, so that the device gets back what it had already
    // taken away.
    return {korundData: [...describeReport(store, accountID, report.reportID), ...describeAncestors(store, accountID, report.reportID)]};
}

export const expenseMoveCommands = [
    command({
        name: READ_COMMANDS.OPEN_UNREPORTED_EXPENSES_PAGE,
        parameters: {offset: optional(number)},
        run: ({accountID, store}, {offset = 0}) => {
            const transactionIDs = store.listUnreportedTransactions(accountID);
            // With 70 expenses and a page size of 50, an offset of 50 gives 20, and 70 > 50 + 20
            // is false, so no more are announced. An offset beyond the end gives an empty page and
            // false as well.
            const page = transactionIDs.slice(offset, offset + UNREPORTED_PAGE_SIZE);
            return {
                korundData: describeTransactions(store, accountID, page),
                hasMoreUnreportedTransactionsResults: transactionIDs.length > offset + page.length,
            };
        },
    }),

    command({
        name: WRITE_COMMANDS.CHANGE_TRANSACTIONS_REPORT,
        parameters: {
            transactionList: textList,
            reportID: id,
            transactionIDToReportActionAndThreadData: optional(mapOf(record({reportActionID: optional(id), movedReportActionID: optional(id)}))),
        },
        run: (call, {transactionList, reportID, transactionIDToReportActionAndThreadData: sentIDs = []}) => {
            const idsOf = new Map(sentIDs);
            const actionName = reportID === UNREPORTED_REPORT_ID ? ACTIONS.TYPE.UNREPORTED_TRANSACTION : ACTIONS.TYPE.MOVED_TRANSACTION;
            const leftIDs = transactionList.map((transactionID) => {
                // The IDs are optional as a whole and for each expense; without them the actions
                // are made without an ID from the device.
                const {reportActionID, movedReportActionID} = idsOf.get(transactionID) ?? {};
                const fromReportID = moveToReport(call, transactionID, reportID, reportActionID);
                // Empty when the expense was already there, in which case its thread gets no
                // message.
                if (fromReportID) {
                    tellInThread(call, transactionID, actionName, 'moved this expense', movedReportActionID, {fromReportID});
                }
                return fromReportID;
            });
            return answerAbout(call, transactionList, ...leftIDs);
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_MONEY_REQUEST,
        parameters: {transactionID: id, shouldDeleteReport: optional(flag)},
        run: (call, {transactionID, shouldDeleteReport}) => deleteExpense(call, transactionID, shouldDeleteReport),
    }),
];
