import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {areTransactionsEligibleForMerge} from '@/libs/model/MergeTransactionUtils/relations/eligibility';
import {isPolicyAdmin, isPolicyMember} from '@/libs/model/PolicyUtils/facts/roles';
import {isInstantSubmitEnabled, isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {isExpenseReport, isSelfDM} from '@/libs/model/ReportUtils/facts/kinds';
import {isOpenReport} from '@/libs/model/ReportUtils/facts/states';
import {isAwaitingFirstLevelApproval} from '@/libs/model/ReportUtils/relations/approval';
import {hasOnlyNonReimbursableTransactions} from '@/libs/model/ReportUtils/relations/expenses';
import {isCurrentUserSubmitter, isReportManager} from '@/libs/model/ReportUtils/relations/people';
import {getTransactionDetails} from '@/libs/model/ReportUtils/relations/transactionDetails';
import {isBoundByDebt, isMoneyRequestReportEligibleForMerge} from '@/libs/model/ReportUtils/rights/expenseReports';
import {getOriginalTransactionWithSplitInfo} from '@/libs/model/TransactionUtils/facts/kinds';
import {hasReceipt, isPending, isReceiptBeingScanned, wasNeverMade} from '@/libs/model/TransactionUtils/facts/states';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getTransaction} from '@/libs/records/transactions';
import type {Maybe, Policy, Report, Transaction} from '@/types';

type Expenses = readonly Transaction[];

/** Nothing is left to approve or to pay, so the report is done as soon as it is made. */
function isDoneAtOnce(report: Report, policy: Maybe<Policy>): boolean {
    return isSubmitAndClose(policy) && isInstantSubmitEnabled(policy) && hasOnlyNonReimbursableTransactions(report.reportID);
}

function canBeSplit(expense: Transaction, original: Maybe<Transaction>): boolean {
    const isUnsettled = isPending(expense) || (hasReceipt(expense) && isReceiptBeingScanned(expense)) || !isEmptyObject(expense.errors ?? {});
    // Whoever sees a single part isn't told of the whole, and can't divide it anew.
    const isWholeHidden = !!original && !getTransactionDetails(original)?.amount;
    return !isUnsettled && !isWholeHidden && !!getTransactionDetails(expense)?.amount && !getOriginalTransactionWithSplitInfo(expense, original).isBillSplit;
}

export function isSplitAction(report: Maybe<Report>, expenses: Expenses, originalTransaction?: Maybe<Transaction>, policy?: Maybe<Policy>): boolean {
    const [expense] = expenses;
    if (!report || !expense || expenses.length > 1 || !isExpenseReport(report) || (report.statusNum ?? 0) >= CONST.REPORT.STATUS_NUM.CLOSED) {
        return false;
    }
    const original = originalTransaction ?? getTransaction(expense.comment?.originalTransactionID ?? undefined);
    if (
        !canBeSplit(expense, original) ||
        isDoneAtOnce(report, policy) ||
        isBoundByDebt(report) ||
        !policy?.isPolicyExpenseChatEnabled ||
        !isPolicyMember(policy, getCurrentUserEmail())
    ) {
        return false;
    }
    const isSubmitter = isCurrentUserSubmitter(report);
    return isPolicyAdmin(policy) || (isOpenReport(report) ? isSubmitter : isReportManager(report) || (isSubmitter && isAwaitingFirstLevelApproval(report)));
}

function allowsMerging(report: Report, policy: Maybe<Policy>): boolean {
    return !isDoneAtOnce(report, policy) && isMoneyRequestReportEligibleForMerge(report, isPolicyAdmin(policy));
}

export function isMergeAction(report: Report, expenses: Expenses, policy?: Maybe<Policy>): boolean {
    const isUnsettled = (expense: Transaction) => isReceiptBeingScanned(expense) || wasNeverMade(expense);
    return expenses.length <= 2 && !expenses.some(isUnsettled) && (isSelfDM(report) || allowsMerging(report, policy));
}

export function isMergeActionForSelectedTransactions(
    expenses: Expenses,
    reports: ReadonlyArray<Maybe<Report>>,
    policies: ReadonlyArray<Maybe<Policy>>,
    accountID: number = getCurrentUserAccountID(),
): boolean {
    const [first, second] = expenses;
    if (!first || [expenses, reports, policies].some((list) => list.length > 2)) {
        return false;
    }
    const findOwner = ({reportID}: Transaction) =>
        reportID === CONST.REPORT.UNREPORTED_REPORT_ID ? accountID : reports.find((report) => report?.reportID === reportID)?.ownerAccountID;
    const findPolicy = ({policyID}: Report) => policies.find((policy) => policy?.id === policyID);
    return (
        reports.every((report) => !report?.policyID || allowsMerging(report, findPolicy(report))) &&
        (!second || (findOwner(first) === findOwner(second) && areTransactionsEligibleForMerge(first, second)))
    );
}
