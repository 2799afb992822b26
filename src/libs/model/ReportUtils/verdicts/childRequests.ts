import {CONST} from '@/CONST';
import {isPaidGroupPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {getIOUReportIDFromReportActionPreview, listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isDeletedAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {getTransactionViolationsOfTransaction} from '@/libs/model/TransactionUtils/relations/violations';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, Report, Transaction} from '@/types';
import {isExpenseReport, isValidReport} from '../facts/kinds';
import {isOpenReport} from '../facts/states';
import {getReportOrDraftReport, getReportTransactions} from '../relations/lookups';
import {isReportManager} from '../relations/people';
import {getMoneyRequestSpendBreakdown} from '../relations/totals';
import {canApproveIOU, canIOUBePaid, canSubmitReport} from '../rights/approveAndPay';

/**
 * What to merge into the chat of a report that has just changed. Empty when the chat stays as it is.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function getOutstandingChildRequest(report: Maybe<Report>): Pick<Report, 'hasOutstandingChildRequest'> {
    if (!isValidReport(report)) {
        return {};
    }
    if (!isExpenseReport(report)) {
        return {hasOutstandingChildRequest: isReportManager(report) && getMoneyRequestSpendBreakdown(report).reimbursableSpend !== 0};
    }
    const policy = getPolicy(report?.policyID);
    return isPaidGroupPolicy(policy) && !policy?.harvesting?.enabled && isOpenReport(report) ? {hasOutstandingChildRequest: true} : {};
}

function wasRejected({transactionID}: Transaction): boolean {
    return getTransactionViolationsOfTransaction(transactionID).some(({name}) => name === CONST.VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE);
}

function waitsForUser(report: Maybe<Report>, chatReport: Report, currentUserEmail: string): boolean {
    const policy = getPolicy(chatReport.policyID);
    const expenses = getReportTransactions(report?.reportID);
    if (canIOUBePaid(report, chatReport, policy, expenses) || canApproveIOU(report, policy, expenses)) {
        return true;
    }
    // What an approver has sent back is for its owner to submit again.
    return canSubmitReport(report, policy, expenses, undefined, false, currentUserEmail) && !(isReportManager(report) && expenses.every(wasRejected));
}

/**
 * Whether some report of a chat is the user's to submit, approve or pay.
 * @param changedReport one of them as it is about to be stored, or the ID of one to leave out
 */
export function hasOutstandingChildRequest(chatReport: Report, changedReport: Maybe<Report | string>, currentUserEmail: string): boolean {
    const changed = typeof changedReport === 'string' ? undefined : changedReport;
    return listActions(getAllReportActions(chatReport.reportID)).some((action) => {
        const reportID = getIOUReportIDFromReportActionPreview(action);
        if (!reportID || reportID === changedReport || action.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE || isDeletedAction(action)) {
            return false;
        }
        return waitsForUser(changed?.reportID === reportID ? changed : getReportOrDraftReport(reportID), chatReport, currentUserEmail);
    });
}
