import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {withRejection} from '@/libs/model/ViolationsUtils/facts/marks';
import type {Report, Transaction} from '@/types';
import {createExpenseReport} from '../../records/reports/expenseReports';
import {getReasonOfState} from '../../records/reports/moneyReports';
import {refreshExpenseReport} from '../../records/reports/refreshExpenseReport';
import {type Call, command} from '../command';
import {html, id, mapOf, optional, type ParametersOf, record} from '../parameters';
import {Refusal} from '../Refusal';
import {
    answerAbout,
    changeExpense,
    changeViolations,
    ensureThread,
    giveReason,
    newThreadIDs,
    removeViolation,
    tellInThread,
    tellOfLeaving,
} from './changeSteps';
import {moveToPlace} from './expenseMoves';
import {findExpense, isApproverOf, requireWorkspaceMember} from './expenseRights';

// What keeps an expense from going on with its report, and what lets it go on again.

const {ACTIONS, STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;
const OPEN = {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN};

export function holdExpense(call: Call, transaction: Transaction, reportActionID: string): void {
    changeExpense(call, transaction, {comment: {hold: reportActionID}});
    tellInThread(call, transaction.transactionID, ACTIONS.TYPE.HOLD, 'held this expense', reportActionID);
}

const holdIDs = {reportActionID: id, commentReportActionID: id, ...newThreadIDs};

export function holdWithReason(
    call: Call,
    transactionID: string,
    comment: string,
    {reportActionID, commentReportActionID, ...thread}: ParametersOf<typeof holdIDs>,
): void {
    const {transaction, report} = findExpense(call, transactionID, 'hold');
    // A second hold would let its holder end the first, and an invoice is paid or not.
    if (!report || report.type === TYPE.INVOICE || transaction.comment?.hold) {
        throw Refusal.notAllowed(`Expense "${transactionID}" is held already, or on no report that one could hold.`);
    }
    ensureThread(call, transactionID, thread);
    holdExpense(call, transaction, reportActionID);
    giveReason(call, transactionID, comment, commentReportActionID);
}

/** Between two people a hold is its holder's to end. In a workspace it is also any approver's. */
function mayUnhold(call: Call, {comment}: Transaction, report: Report | undefined): boolean {
    const holderID = comment?.hold ? call.store.actions.get(comment.hold)?.action.actorAccountID : undefined;
    if (report?.type === TYPE.EXPENSE) {
        // The holder's name goes with the thread of a deleted part, and the other parts are still held.
        return !comment?.hold || holderID === call.accountID || isApproverOf(call, report);
    }
    return holderID === undefined || holderID === call.accountID;
}

const rejectionIDs = {rejectedActionReportActionID: id, rejectedCommentReportActionID: id};

function findReportToReject(call: Call, reportID: string): Report {
    const report = call.records.report(reportID);
    if (report.type !== TYPE.EXPENSE || report.debtorAccountID || !isApproverOf(call, report)) {
        throw Refusal.notAllowed(`It is not for you to reject expenses of report "${reportID}".`);
    }
    requireWorkspaceMember(call, report);
    if (report.statusNum !== STATUS_NUM.SUBMITTED) {
        throw Refusal.notAllowed(`Report "${reportID}" doesn't wait for approval.`, getReasonOfState(report));
    }
    return report;
}

function markRejected(call: Call, {reportID}: Report, transactionID: string, reason: string, ids: ParametersOf<typeof rejectionIDs>): void {
    if (call.records.transaction(transactionID).reportID !== reportID) {
        throw Refusal.notAllowed(`Expense "${transactionID}" is not on report "${reportID}".`);
    }
    changeViolations(call, transactionID, (violations) => withRejection(violations, call.account.login, reason));
    tellInThread(call, transactionID, ACTIONS.TYPE.REJECTEDTRANSACTION_THREAD, 'rejected this expense', ids.rejectedActionReportActionID);
    giveReason(call, transactionID, reason, ids.rejectedCommentReportActionID);
}

function sendBack(call: Call, {reportID}: Report): void {
    call.records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), OPEN);
    refreshExpenseReport(call.records, reportID, call.now);
}

const returnIDs = {rejectedToReportID: optional(id), createdIOUReportActionID: optional(id), reportPreviewReportActionID: optional(id)};

/** The open report of the submitter that takes what is rejected. */
function findReturnReport(call: Call, from: Report, sent: ParametersOf<typeof returnIDs>): Report {
    const {chatReportID = '', currency = CONST.CURRENCY.USD, ownerAccountID = 0} = from;
    const known = call.store.getReport(sent.rejectedToReportID ?? '');
    const chat = call.store.getReport(chatReportID);
    if (!chat || (known && (known.type !== TYPE.EXPENSE || known.chatReportID !== chatReportID || known.statusNum !== STATUS_NUM.OPEN))) {
        throw Refusal.notAllowed(`What is rejected of report "${from.reportID}" cannot go to report "${sent.rejectedToReportID}".`);
    }
    return (
        known ??
        createExpenseReport(call.records, {
            chat,
            currency,
            ownerAccountID,
            managerID: from.managerID ?? call.accountID,
            created: call.now,
            reportID: sent.rejectedToReportID,
            createdActionID: sent.createdIOUReportActionID,
            previewActionID: sent.reportPreviewReportActionID,
        })
    );
}

export const expenseHoldCommands = [
    command({
        name: WRITE_COMMANDS.HOLD_MONEY_REQUEST,
        parameters: {transactionID: id, comment: html, ...holdIDs},
        isDecision: true,
        run: (call, {transactionID, comment, ...ids}) => {
            holdWithReason(call, transactionID, comment, ids);
            return answerAbout(call, [transactionID]);
        },
    }),

    command({
        name: WRITE_COMMANDS.UNHOLD_MONEY_REQUEST,
        parameters: {transactionID: id, reportActionID: id},
        isDecision: true,
        run: (call, {transactionID, reportActionID}) => {
            const {transaction, report} = findExpense(call, transactionID, 'hold');
            if (!mayUnhold(call, transaction, report)) {
                throw Refusal.notAllowed(`Somebody else holds expense "${transactionID}".`);
            }
            changeExpense(call, transaction, {comment: {hold: null}});
            tellInThread(call, transactionID, ACTIONS.TYPE.UNHOLD, 'unheld this expense', reportActionID);
            return answerAbout(call, [transactionID]);
        },
    }),

    /** The only expense of a report goes back with it. One of several goes to an open report, and the rest goes on. */
    command({
        name: WRITE_COMMANDS.REJECT_MONEY_REQUEST,
        parameters: {transactionID: id, reportID: id, comment: html, movedReportActionID: optional(id), ...rejectionIDs, ...returnIDs, ...newThreadIDs},
        isDecision: true,
        run: (call, {transactionID, reportID, comment, movedReportActionID, ...ids}) => {
            const report = findReportToReject(call, reportID);
            const {transaction} = findExpense(call, transactionID, 'edit');
            ensureThread(call, transactionID, ids);
            markRejected(call, report, transactionID, comment, ids);
            const isLast = report.transactionCount === 1;
            if (ids.rejectedToReportID || !isLast) {
                const {reportID: returnID} = findReturnReport(call, report, ids);
                moveToPlace(call, transaction, returnID, movedReportActionID);
                tellOfLeaving(call, report, transaction, CONST.REPORT.LEAVING_CAUSE.REJECTED, returnID);
            }
            if (isLast) {
                sendBack(call, report);
            }
            return answerAbout(call, [transactionID], reportID);
        },
    }),

    command({
        name: WRITE_COMMANDS.REJECT_MONEY_REQUEST_IN_BULK,
        parameters: {reportID: id, comment: html, transactionIDToRejectReportAction: mapOf(record(rejectionIDs))},
        isDecision: true,
        run: (call, {reportID, comment, transactionIDToRejectReportAction: rejected}) => {
            const report = findReportToReject(call, reportID);
            for (const [transactionID, ids] of rejected) {
                markRejected(call, report, transactionID, comment, ids);
            }
            sendBack(call, report);
            return answerAbout(call, call.store.listTransactionsOfReport(reportID), reportID);
        },
    }),

    command({
        name: WRITE_COMMANDS.MARK_TRANSACTION_VIOLATION_AS_RESOLVED,
        parameters: {transactionID: id, markedAsResolvedReportActionID: id},
        run: (call, {transactionID, markedAsResolvedReportActionID: reportActionID}) => {
            findExpense(call, transactionID, 'describe');
            removeViolation(call, transactionID, CONST.VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE);
            tellInThread(call, transactionID, ACTIONS.TYPE.REJECTED_TRANSACTION_MARKASRESOLVED, 'marked the rejection reason as resolved', reportActionID);
            return answerAbout(call, [transactionID]);
        },
    }),

    /** The person says that a card's booking for this expense will not come. */
    command({
        name: WRITE_COMMANDS.MARK_AS_CASH,
        parameters: {transactionID: id, reportActionID: id},
        run: (call, {transactionID, reportActionID}) => {
            findExpense(call, transactionID, 'describe');
            const violationName = CONST.VIOLATIONS.RTER;
            removeViolation(call, transactionID, violationName);
            call.records.mergeExpense(transactionID, {comment: {dismissedViolations: {[violationName]: {[call.account.login]: call.now}}}});
            tellInThread(call, transactionID, ACTIONS.TYPE.DISMISSED_VIOLATION, 'marked the expense as cash', reportActionID, {
                reason: 'manual',
                violationName,
            });
            return answerAbout(call, [transactionID]);
        },
    }),
];
