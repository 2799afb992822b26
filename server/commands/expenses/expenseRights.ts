import {CONST} from '@/CONST';
import {isPartlyApproved} from '@/libs/model/ReportUtils/facts/approval';
import {canDeleteCardTransactionByLiabilityType} from '@/libs/model/ReportUtils/facts/expenses';
import type {RefusalReason, Report, Transaction} from '@/types';
import {isArchived} from '../../records/chats/closedChats';
import {getReasonOfState} from '../../records/reports/moneyReports';
import type {Call} from '../command';
import {Refusal} from '../Refusal';

const {SPLIT_REPORT_ID, STATUS_NUM} = CONST.REPORT;

const refuseStranger = ({reportID}: Report) =>
    Refusal.notAllowed(`Report "${reportID}" belongs to a workspace of which you are no member.`, CONST.REFUSAL_REASON.NO_MEMBER);

/** When a workspace is deleted, what it has not paid goes back to whoever has claimed it. */
const isLeftToOwner = ({accountID, store}: Call, {ownerAccountID, policyID, reportID, statusNum}: Report) =>
    ownerAccountID === accountID && statusNum === STATUS_NUM.OPEN && !store.getPolicyRole(policyID ?? '', accountID) && isArchived(store, reportID);

/** Who has left a workspace can still read their reports in it. Its money is no longer theirs to ask for, change or approve. */
export function requireWorkspaceMember(call: Call, report: Report): void {
    const {policyID} = report;
    if (policyID && !call.store.getPolicyRole(policyID, call.accountID) && !isLeftToOwner(call, report)) {
        throw refuseStranger(report);
    }
}

/** What was left to its owner can be taken elsewhere. Nothing comes of it where it is. */
export function requireWorkspace({store}: Call, report: Report): void {
    if (isArchived(store, report.reportID)) {
        throw refuseStranger(report);
    }
}

/** Somebody has agreed to it as it is, or it is closed. */
export const isClosedForExpenses = (call: Call, report: Report) => (report.statusNum ?? 0) > STATUS_NUM.SUBMITTED || isForwarded(call, report);

export function requireOpenForExpenses(call: Call, report: Report): void {
    requireWorkspace(call, report);
    if (isClosedForExpenses(call, report)) {
        throw Refusal.notAllowed(`Report "${report.reportID}" is closed for new expenses.`, getReasonOfProgress(call, report));
    }
}

export function isApproverOf({accountID, records}: Call, report: Report): boolean {
    return report.managerID === accountID || records.isAdminOf(report.policyID);
}

/** One approver has agreed to it as it is, and the next has it now. In another workspace that begins anew. */
export function isForwarded({store}: Call, report: Report): boolean {
    const {reportID, statusNum} = report;
    const {CHANGE_POLICY, FORWARDED, SUBMITTED} = CONST.REPORT.ACTIONS.TYPE;
    // What was on hold when the rest went on lies on a report without that step.
    if (isPartlyApproved(report)) {
        return true;
    }
    const steps = statusNum === STATUS_NUM.SUBMITTED ? store.actions.listNamed(reportID, FORWARDED, SUBMITTED, CHANGE_POLICY) : [];
    return steps.toSorted((one, other) => one.created.localeCompare(other.created)).at(-1)?.actionName === FORWARDED;
}

/** Why its owner can't change a report any more. */
function getReasonOfProgress(call: Call, report: Report): RefusalReason {
    return isForwarded(call, report) ? CONST.REFUSAL_REASON.REPORT_FORWARDED : getReasonOfState(report);
}

/**
 * To describe an expense is to change what doesn't decide how much is owed: its category, its tax, and so on. To correct one is to change what it
 * came to, where and when. An admin may do that until it is paid, where a report is closed without anybody's approval.
 */
type Right = 'edit' | 'correct' | 'describe' | 'hold' | 'delete';

/** An expense that this person may still change in the given way. */
export function findExpense(call: Call, transactionID: string, right: Right): {transaction: Transaction; report: Report | undefined} {
    const transaction = call.records.transaction(transactionID);
    const report = transaction.reportID ? call.store.getReport(transaction.reportID) : undefined;
    const isOwn = call.store.getTransactionOwner(transactionID) === call.accountID;
    const isApprover = report !== undefined && isApproverOf(call, report);
    // Whoever owes money to a friend, or has been sent an invoice, may not decide how much.
    const isReviewer = isApprover && (report.type === CONST.REPORT.TYPE.EXPENSE || call.records.isAdminOf(report.policyID));
    const isCorrector = isReviewer && !report.debtorAccountID;
    const isStillOwn = isOwn && !(report && isForwarded(call, report));
    const isAllowed = {
        edit: isStillOwn || isCorrector,
        correct: isStillOwn || isCorrector,
        describe: isStillOwn || isReviewer,
        hold: isOwn || isApprover,
        delete: isStillOwn,
    }[right];
    // What has been split is changed through its parts.
    if (!isAllowed || transaction.reportID === SPLIT_REPORT_ID) {
        throw Refusal.notAllowed(`It is not for you to ${right} expense "${transactionID}".`, isOwn && report ? getReasonOfProgress(call, report) : undefined);
    }
    if (right === 'delete' && !canDeleteCardTransactionByLiabilityType(transaction)) {
        throw Refusal.notAllowed(`Expense "${transactionID}" was paid with the company's card, and has to stay.`);
    }
    if (report) {
        requireWorkspaceMember(call, report);
    }
    const isLateRight = right === 'describe' || (right === 'correct' && report?.statusNum === STATUS_NUM.CLOSED);
    if ((report?.statusNum ?? 0) > STATUS_NUM.SUBMITTED && !(isLateRight && isReviewer)) {
        throw Refusal.notAllowed(`Expense "${transactionID}" is on a report that has been approved, closed or paid.`, report && getReasonOfState(report));
    }
    return {transaction, report};
}
