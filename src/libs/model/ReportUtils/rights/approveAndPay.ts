import {CONST} from '@/CONST';
import {isPaidGroupPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {arePaymentsEnabled, isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isReportPreviewAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isDeletedAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {isPending, isPendingCardOrScanningTransaction, isReceiptBeingScanned, isScanning} from '@/libs/model/TransactionUtils/facts/states';
import {allHavePendingRTERViolation, hasAnyTransactionWithoutRTERViolation} from '@/libs/model/TransactionUtils/relations/cardMatching';
import type {ViolationSource} from '@/libs/model/TransactionUtils/relations/violations';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, Policy, Report, ReportAction, ReportNameValuePairs, Transaction} from '@/types';
import {isApprovalRequired, wasSubmittedForApproval} from '../facts/approval';
import {isPayAtEndExpenseReport} from '../facts/expenses';
import {isExpenseReport, isInvoiceReport, isIOUReport, isValidReport} from '../facts/kinds';
import {isArchivedReport, isClosedReport, isOpenExpenseReport, isOpenInvoiceReport, isPaid, isProcessingReport, isReportApproved} from '../facts/states';
import {getReportOrDraftReport, getReportTransactions, isReportIDArchived} from '../relations/lookups';
import {isBarredAsDelegate, isCurrentUserInvoiceReceiver, isReportManager, isReportOwner} from '../relations/people';
import {getMoneyRequestSpendBreakdown} from '../relations/totals';
import {isPayer, isReportFinished} from './expenseReports';

type GivenTransactions = Maybe<readonly Transaction[]>;

export function canApproveIOU(report: Maybe<Report>, policy: Maybe<Policy>, givenTransactions?: GivenTransactions): boolean {
    const isUsersTurn = isExpenseReport(report) && isReportManager(report) && !isOpenExpenseReport(report) && !isReportFinished(report);
    const needsNobody = isSubmitAndClose(policy) && !wasSubmittedForApproval(report);
    if (!isUsersTurn || !isPaidGroupPolicy(policy) || needsNobody || isReportIDArchived(report?.reportID) || isBarredAsDelegate(report, policy)) {
        return false;
    }
    const transactions = givenTransactions ?? getReportTransactions(report?.reportID);
    // What a receipt comes to would be added after the approval.
    return !transactions.some(isScanning) && !transactions.every(isPending) && !isPayAtEndExpenseReport(report, transactions);
}

/** Nothing stands between the report and its payment any more. */
export function isReadyForPayment(report: Report, policy: Maybe<Policy>, isChatArchived: boolean): boolean {
    const isAgreedTo = isReportApproved({report}) || isClosedReport(report) || (isProcessingReport(report) && !isApprovalRequired(policy, report));
    // Whoever has left the workspace is still owed what it has agreed to.
    const isPlaceClosed = isChatArchived && !(isExpenseReport(report) && policy);
    return isAgreedTo && !report.isWaitingOnBankAccount && arePaymentsEnabled(policy) && !isPlaceClosed;
}

/** Whether the user pays the report, and all of it is known: what a receipt comes to would be added after the payment. */
export function isPayerOfKnownTotal(report: Report, policy: Maybe<Policy>, expenses: readonly Transaction[], onlyShowPayElsewhere = false): boolean {
    const user = {email: getCurrentUserEmail(), accountID: getCurrentUserAccountID()};
    return isPayer(user, report, onlyShowPayElsewhere, policy) && !expenses.some(isReceiptBeingScanned);
}

/** @param onlyShowPayElsewhere asks whether the user may note a payment that was made outside the app */
export function canIOUBePaid(
    report: Maybe<Report>,
    chatReport: Maybe<Report>,
    policy: Maybe<Policy>,
    transactions?: GivenTransactions,
    onlyShowPayElsewhere = false,
    chatNameValuePairs?: Maybe<ReportNameValuePairs>,
    invoiceReceiverPolicy?: Maybe<Policy>,
): boolean {
    if (!report || !isValidReport(report) || isPaid(report)) {
        return false;
    }
    const paysNothing = policy?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO;
    if (paysNothing && !(onlyShowPayElsewhere && report.statusNum === CONST.REPORT.STATUS_NUM.SUBMITTED)) {
        return false;
    }
    const isChatArchived = chatNameValuePairs ? isArchivedReport(chatNameValuePairs) : isReportIDArchived(chatReport?.reportID);
    if (isInvoiceReport(report)) {
        return isCurrentUserInvoiceReceiver(chatReport, invoiceReceiverPolicy) && !isChatArchived && !isOpenInvoiceReport(report);
    }
    const expenses = transactions ?? getReportTransactions(report.reportID);
    if (!isPayerOfKnownTotal(report, policy, expenses, onlyShowPayElsewhere)) {
        return false;
    }
    const {reimbursableSpend} = getMoneyRequestSpendBreakdown(report);
    if (isIOUReport(report) && reimbursableSpend > 0) {
        return true;
    }
    return (
        isReadyForPayment(report, policy, isChatArchived) &&
        (reimbursableSpend > 0 || (reimbursableSpend < 0 && onlyShowPayElsewhere)) &&
        !isPayAtEndExpenseReport(report, expenses)
    );
}

export function canSubmitReport(
    report: Maybe<Report>,
    policy: Maybe<Policy>,
    transactions: readonly Transaction[],
    violations: ViolationSource,
    isReportArchived: boolean,
    currentUserEmail: string,
): boolean {
    if (isReportArchived || !isOpenExpenseReport(report) || !(isReportOwner(report) || isReportManager(report) || isPolicyAdmin(policy))) {
        return false;
    }
    const viewer = [currentUserEmail, getCurrentUserAccountID(), report, policy] as const;
    return (
        !transactions.every(isPendingCardOrScanningTransaction) &&
        !allHavePendingRTERViolation(transactions, violations, ...viewer) &&
        hasAnyTransactionWithoutRTERViolation(transactions, violations, ...viewer)
    );
}

/**
 * The first preview in a chat whose report waits for the user's approval or payment.
 * @param updatedReport a report as it is about to be stored
 */
export function getIOUReportActionToApproveOrPay(chatReport: Maybe<Report>, updatedReport?: Maybe<Report>): ReportAction | undefined {
    return listActions(getAllReportActions(chatReport?.reportID)).find((action) => {
        if (!isReportPreviewAction(action) || isDeletedAction(action)) {
            return false;
        }
        const report = updatedReport && updatedReport.reportID === action.childReportID ? updatedReport : getReportOrDraftReport(action.childReportID);
        const policy = getPolicy(report?.policyID);
        return canIOUBePaid(report, chatReport, policy) || canApproveIOU(report, policy);
    });
}
