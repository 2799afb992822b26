/*
 * Decides for one action at a time whether it may be offered, from the report, its expenses, the
 * workspace and the export history. The functions don't rank the actions: several can hold at
 * once, and getReportPrimaryAction chooses by its own order. They change nothing, but some read
 * the current user or the stored expenses, so an answer holds just for that moment. Paying and
 * exporting are tied together by hasExportFailed: a failed export takes the main button away from
 * paying.
 */
import {CONST} from '@/CONST';
import {getValidConnectedIntegration, hasIntegrationAutoSync} from '@/libs/model/PolicyUtils/facts/connections';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {isPreferredExporter} from '@/libs/model/PolicyUtils/relations/lookups';
import {type ActionsOrList, getLinkedTransactionID, listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isApprovalRequired} from '@/libs/model/ReportUtils/facts/approval';
import {hasExportError, hasReachedBooks} from '@/libs/model/ReportUtils/facts/exports';
import {isExpenseReport, isInvoiceReport, isIOUReport} from '@/libs/model/ReportUtils/facts/kinds';
import {getCreationReportErrors, isArchivedReport, isOpenExpenseReport, isOpenReport, isProcessingReport} from '@/libs/model/ReportUtils/facts/states';
import {hasOnlyHeldExpenses} from '@/libs/model/ReportUtils/relations/expenses';
import {getParentReport} from '@/libs/model/ReportUtils/relations/lookups';
import {isBarredAsDelegate, isCurrentUserInvoiceReceiver, isCurrentUserSubmitter, isReportManager} from '@/libs/model/ReportUtils/relations/people';
import {getMoneyRequestSpendBreakdown} from '@/libs/model/ReportUtils/relations/totals';
import {isPayerOfKnownTotal, isReadyForPayment} from '@/libs/model/ReportUtils/rights/approveAndPay';
import {canAddTransaction, isReportFinished} from '@/libs/model/ReportUtils/rights/expenseReports';
import {isPending, isScanning} from '@/libs/model/TransactionUtils/facts/states';
import {isDuplicate} from '@/libs/model/TransactionUtils/relations/duplicates';
import {getTransactionViolations, hasLumireadFailedViolation, readViolations, type ViolationSource} from '@/libs/model/TransactionUtils/relations/violations';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getReportTransactions} from '@/libs/records/transactions';
import type {Maybe, Policy, Report, ReportAction, ReportNameValuePairs, Transaction, TransactionViolations} from '@/types';
import {getHoldRights, isBarredFromSubmitting, lacksAmount} from './situation';

// When each action may be the main button. The menu has rules of its own under some of the same names.

type Expenses = readonly Transaction[];

/**
 * For an expense report that is still empty. The caller can switch the offer off with
 * isSuppressed, whatever the report allows.
 */
export function isAddExpenseAction(report: Report, expenses: Expenses, isSuppressed = false): boolean {
    return !isSuppressed && isExpenseReport(report) && expenses.length === 0 && canAddTransaction(report);
}

/**
 * Email and account ID fall back on the current user at the time of each call. They matter for
 * reading violations; whether the user is the submitter is asked of the report.
 */
export function isSubmitAction(
    report: Report,
    expenses: Expenses,
    policy?: Maybe<Policy>,
    nameValuePairs?: Maybe<ReportNameValuePairs>,
    violations?: ViolationSource,
    email = getCurrentUserEmail(),
    accountID = getCurrentUserAccountID(),
): boolean {
    // every is true for an empty list, so a report without expenses stops here too. With one
    // pending expense out of two, it goes on.
    if (
        !isOpenExpenseReport(report) ||
        getCreationReportErrors(report) ||
        !isCurrentUserSubmitter(report) ||
        isArchivedReport(nameValuePairs) ||
        expenses.every(isPending)
    ) {
        return false;
    }
    // A single unfinished expense holds back the whole report: two that are complete and one that
    // is still scanning give false.
    const isUnfinished = (expense: Transaction) =>
        isScanning(expense) || lacksAmount(expense) || hasLumireadFailedViolation(expense, violations, email, accountID, report, policy);
    return !expenses.some(isUnfinished) && !isBarredFromSubmitting(report, policy);
}

/**
 * The report has to wait for this very user, in a workspace where approval is required. Pending
 * expenses are tolerated as long as one is not pending, but a single scanning one is enough to
 * refuse. An empty report is refused as well, since every holds for no expenses.
 */
export function isApproveAction(report: Report, expenses: Expenses, policy?: Maybe<Policy>): boolean {
    const isUsersTurn = isExpenseReport(report) && isProcessingReport(report) && isReportManager(report) && isApprovalRequired(policy, report);
    return isUsersTurn && !expenses.every(isPending) && !expenses.some(isScanning) && !isBarredAsDelegate(report, policy);
}

/**
 * An error counts until the report has reached the books. After that, an older error in the
 * history no longer matters.
 */
export function hasExportFailed(report: Report, actions: ActionsOrList): boolean {
    return hasExportError(actions, report) && !hasReachedBooks(actions, report);
}

/** @param isSecondary the menu offers to pay also when the export has failed */
export function isPrimaryPayAction(
    report: Report,
    policy?: Maybe<Policy>,
    nameValuePairs?: Maybe<ReportNameValuePairs>,
    isChatArchived = false,
    invoiceReceiverPolicy?: Maybe<Policy>,
    actions?: ActionsOrList,
    isSecondary?: boolean,
): boolean {
    // With nothing to reimburse there is nothing to pay, whatever the kind of report. A negative
    // sum is dealt with further down, as the kinds differ in it.
    const {reimbursableSpend} = getMoneyRequestSpendBreakdown(report);
    if (isArchivedReport(nameValuePairs) || reimbursableSpend === 0) {
        return false;
    }
    // A function, so that the expenses are read from the store once the cheaper conditions have
    // passed. An invoice never gets to it.
    const isUserPaying = () => isPayerOfKnownTotal(report, policy, getReportTransactions(report.reportID));
    if (isExpenseReport(report)) {
        // Left out, isSecondary lets the export decide: a failed one gives false. Given as true,
        // it skips that question. A given false is taken as it is and doesn't fall through to the
        // export.
        return isReadyForPayment(report, policy, isChatArchived) && isUserPaying() && (isSecondary ?? !hasExportFailed(report, actions));
    }
    // Expense reports have returned by now. For an IOU or an invoice, a spend of -500 ends here,
    // while an expense report with the same sum was left to isReadyForPayment.
    if (isChatArchived || !isProcessingReport(report) || reimbursableSpend < 0) {
        return false;
    }
    // Who receives an invoice is written on the room above it, hence the parent. A report that is
    // neither an invoice nor an IOU gives false.
    return isInvoiceReport(report) ? isCurrentUserInvoiceReceiver(getParentReport(report), invoiceReceiverPolicy) : isIOUReport(report) && isUserPaying();
}

/**
 * Asks for a connected integration, a finished report that isn't an invoice, and money that isn't
 * waiting for a bank account.
 */
export function isExportAction(report: Report, policy?: Maybe<Policy>, actions?: ActionsOrList): boolean {
    const integration = getValidConnectedIntegration(policy);
    if (!integration || isInvoiceReport(report) || !isReportFinished(report) || report.isWaitingOnBankAccount) {
        return false;
    }
    // What is synced by itself needs a hand only when that has failed.
    const needsHand = !hasIntegrationAutoSync(policy, integration) || hasExportError(actions, report);
    // With automatic sync and no error, nobody is asked. With automatic sync and an error, an
    // admin or the preferred exporter is, until the report has reached the books.
    return (isPreferredExporter(policy) || isPolicyAdmin(policy)) && needsHand && !hasReachedBooks(actions, report);
}

/**
 * Open to the submitter and the manager while the report is open or being processed. One duplicate
 * among the expenses is enough, and an empty list gives false.
 */
export function isReviewDuplicatesAction(
    report: Report,
    expenses: Expenses,
    email: string,
    accountID: number,
    policy?: Maybe<Policy>,
    violations?: ViolationSource,
): boolean {
    return (
        (isCurrentUserSubmitter(report) || isReportManager(report)) &&
        (isOpenReport(report) || isProcessingReport(report)) &&
        expenses.some((expense) => isDuplicate(expense, email, accountID, report, policy, readViolations(expense.transactionID, violations)))
    );
}

/**
 * Missing violations count as no rejection. Being the report's manager isn't enough: it takes the
 * submitter or an admin of the workspace.
 */
export function isMarkAsResolvedAction(report: Maybe<Report>, violations: Maybe<TransactionViolations>, policy?: Maybe<Policy>): boolean {
    const wasRejected = !!violations?.some(({name}) => name === CONST.VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE);
    return !!report && wasRejected && (isCurrentUserSubmitter(report) || isPolicyAdmin(policy));
}

export function isPrimaryMarkAsResolvedAction(
    email: string,
    accountID: number,
    report: Maybe<Report>,
    expenses: Maybe<Expenses>,
    violations?: ViolationSource,
    policy?: Maybe<Policy>,
): boolean {
    // The length is tested first, so expenses[0] exists when its violations are read. With two
    // expenses, this can't be the main button even if both were rejected.
    return (
        expenses?.length === 1 &&
        isExpenseReport(report) &&
        isMarkAsResolvedAction(report, getTransactionViolations(expenses[0], violations, email, accountID, report, policy), policy)
    );
}

/** Of a report whose expenses are all on hold, the actions of those that the user may release. */
export function getAllExpensesToHoldIfApplicable(report: Maybe<Report>, actions: ActionsOrList, expenses: Expenses, policy?: Maybe<Policy>): ReportAction[] {
    // One expense that isn't on hold empties the whole result, also when the user could release
    // the others.
    if (!report || !hasOnlyHeldExpenses(report.reportID, expenses)) {
        return [];
    }
    // An action may have no linked expense. The key type allows undefined so that such an action
    // can be looked up like the others, and getHoldRights then decides without an expense.
    const byID = new Map<string | undefined, Transaction>(expenses.map((expense) => [expense.transactionID, expense]));
    return listActions(actions).filter((action) => getHoldRights(report, action, byID.get(getLinkedTransactionID(action)), policy).canUnholdRequest);
}
