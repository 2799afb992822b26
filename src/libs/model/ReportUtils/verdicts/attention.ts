import {CONST} from '@/CONST';
import {getIOUReportIDFromReportActionPreview, getOriginalMessageOfType, listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isActionableCardFraudAlert, isReportPreviewAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {getActionableJoinRequestPendingReportAction} from '@/libs/model/ReportActionsUtils/relations/lookups';
import {isLedgerraCardTransaction} from '@/libs/model/TransactionUtils/facts/kinds';
import {isPending} from '@/libs/model/TransactionUtils/facts/states';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import type {Maybe, Report, ReportAction, ValueOf} from '@/types';
import {isUnreadWithMention} from '../facts/activity';
import {isAdminRoom, isExpenseReport, isInvoiceRoom} from '../facts/kinds';
import {isOpenTaskReport} from '../facts/tasks';
import {getReportTransactions, isReportIDArchived} from '../relations/lookups';
import {isHiddenForCurrentUser, isReportManager} from '../relations/people';
import {hasMissingInvoiceBankAccount} from '../relations/totals';
import {canApproveIOU, canIOUBePaid, getIOUReportActionToApproveOrPay} from '../rights/approveAndPay';

const REASONS = CONST.REQUIRES_ATTENTION_REASONS;

export type ReasonAndReportActionThatRequiresAttention = {reason: ValueOf<typeof REASONS>; reportAction?: ReportAction};

function findAction(reportID: string | undefined, test: (action: ReportAction) => boolean): ReportAction | undefined {
    return listActions(getAllReportActions(reportID)).find(test);
}

export function getUnresolvedCardFraudAlertAction(reportID: string | undefined): ReportAction | undefined {
    return findAction(
        reportID,
        (action) => isActionableCardFraudAlert(action) && !getOriginalMessageOfType(action, CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_CARD_FRAUD_ALERT)?.resolution,
    );
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function hasUnresolvedCardFraudAlert(report: Maybe<Report>): boolean {
    return !!getUnresolvedCardFraudAlertAction(report?.reportID);
}

export function isJoinRequestInAdminRoom(report: Maybe<Report>): boolean {
    return isAdminRoom(report) && !!getActionableJoinRequestPendingReportAction(report?.reportID);
}

/** The report is an open task of the user's, or a chat that holds one. Only the chat calls for the tasks of the first days, which are many. */
export function isWaitingForAssigneeToCompleteAction(report: Maybe<Report>, parentReportAction: Maybe<ReportAction>): boolean {
    return !!report?.hasOutstandingChildTask || (isOpenTaskReport(report, parentReportAction) && isReportManager(report) && !isHiddenForCurrentUser(report));
}

/** Card charges that the bank has not booked yet, in a workspace that pays nothing back: there is nothing to do about them. */
function holdsOnlyPendingCharges(chat: Report, preview: ReportAction | undefined): boolean {
    if (getPolicy(chat.policyID)?.reimbursementChoice !== CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO) {
        return false;
    }
    const expenses = getReportTransactions(getIOUReportIDFromReportActionPreview(preview));
    return expenses.length > 0 && expenses.every((expense) => isLedgerraCardTransaction(expense) && isPending(expense));
}

/** The customer has paid through the app, and the money has nowhere to go. What was paid elsewhere has come already. */
function waitsForInvoiceBankAccount(reportID: string | undefined): boolean {
    return hasMissingInvoiceBankAccount(reportID) && getReport(reportID)?.stateNum === CONST.REPORT.STATE_NUM.BILLING;
}

/** An approver need not be in the owner's chat, and it closes when the owner leaves. Then only the report itself can tell that it waits. */
function waitsOutsideOfChat(report: Report): boolean {
    if (!isExpenseReport(report) || (getReport(report.chatReportID) && !isReportIDArchived(report.chatReportID))) {
        return false;
    }
    const policy = getPolicy(report.policyID);
    return canApproveIOU(report, policy) || canIOUBePaid(report, undefined, policy);
}

/** Why a report has the green dot, and the action that shows it. The first reason that holds is the one. */
export function getReasonAndReportActionThatRequiresAttention(
    report: Maybe<Report>,
    parentReportAction?: Maybe<ReportAction>,
    isReportArchived = false,
): ReasonAndReportActionThatRequiresAttention | null {
    if (!report) {
        return null;
    }
    const {reportID} = report;
    const fraudAlert = getUnresolvedCardFraudAlertAction(reportID);
    if (fraudAlert) {
        return {reason: REASONS.HAS_UNRESOLVED_CARD_FRAUD_ALERT, reportAction: fraudAlert};
    }
    if (isReportArchived) {
        return null;
    }
    if (isJoinRequestInAdminRoom(report)) {
        return {reason: REASONS.HAS_JOIN_REQUEST, reportAction: getActionableJoinRequestPendingReportAction(reportID)};
    }
    if (isUnreadWithMention(report)) {
        return {reason: REASONS.IS_UNREAD_WITH_MENTION};
    }
    if (isWaitingForAssigneeToCompleteAction(report, parentReportAction)) {
        return {
            reason: REASONS.IS_WAITING_FOR_ASSIGNEE_TO_COMPLETE_ACTION,
            reportAction: findAction(reportID, ({childType}) => childType === CONST.REPORT.TYPE.TASK),
        };
    }
    const waitingPreview = getIOUReportActionToApproveOrPay(report);
    if ((report.hasOutstandingChildRequest || waitingPreview || waitsOutsideOfChat(report)) && !holdsOnlyPendingCharges(report, waitingPreview)) {
        return {reason: REASONS.HAS_CHILD_REPORT_AWAITING_ACTION, reportAction: waitingPreview};
    }
    const invoicePreview = isInvoiceRoom(report)
        ? findAction(reportID, (action) => isReportPreviewAction(action) && waitsForInvoiceBankAccount(action.childReportID))
        : undefined;
    return invoicePreview || waitsForInvoiceBankAccount(reportID) ? {reason: REASONS.HAS_MISSING_INVOICE_BANK_ACCOUNT, reportAction: invoicePreview} : null;
}

export function requiresAttentionFromCurrentUser(report: Maybe<Report>, parentReportAction?: Maybe<ReportAction>, isReportArchived = false): boolean {
    return !!getReasonAndReportActionThatRequiresAttention(report, parentReportAction, isReportArchived);
}
