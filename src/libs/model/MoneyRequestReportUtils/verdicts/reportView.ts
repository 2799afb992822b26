import {CONST} from '@/CONST';
import {getLinkedTransactionID, getOriginalMessage} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isCreatedAction, isMoneyRequestAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isInvoiceReport, isMoneyRequestReport} from '@/libs/model/ReportUtils/facts/kinds';
import {isOneTransactionReport, isReportTransactionThread} from '@/libs/model/ReportUtils/relations/expenseKinds';
import {hasHeldExpenses, hasOnlyHeldExpenses} from '@/libs/model/ReportUtils/relations/expenses';
import {getMoneyRequestSpendBreakdown, getNonHeldAndFullAmount, hasUpdatedTotal} from '@/libs/model/ReportUtils/relations/totals';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils/facts/states';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import type {Maybe, Policy, Report, ReportAction, ReportMetadata, Transaction} from '@/types';

export {getAllNonDeletedTransactions} from '@/libs/model/TransactionUtils/relations/lists';

const {CREATE, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;

export function isSingleTransactionReport(report: Maybe<Report>, transactions: readonly Transaction[]): boolean {
    return transactions.length === 1 && transactions[0]?.reportID === report?.reportID;
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function shouldDisplayReportTableView(report: Maybe<Report>, transactions: readonly Transaction[]): boolean {
    return !isReportTransactionThread(report) && !isSingleTransactionReport(report, transactions);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getThreadReportIDsForTransactions(reportActions: readonly ReportAction[], transactions: readonly Transaction[]): string[] {
    // From the end, so that the first action about an expense is the one that stays.
    const threadIDs = new Map([...reportActions].reverse().map((action) => [getLinkedTransactionID(action), action.childReportID]));
    return transactions.flatMap((transaction) => (!isTransactionPendingDelete(transaction) && threadIDs.get(transaction.transactionID)) || []);
}

/** What a row of the search opens. A report with one expense shows that expense itself. */
export function getReportIDForTransaction({reportID, report}: {reportID?: string; report?: Maybe<Report>}, threadReportID?: string): string | undefined {
    const showsExpense = reportID !== CONST.REPORT.UNREPORTED_REPORT_ID && isOneTransactionReport(report);
    return showsExpense || !threadReportID ? reportID : threadReportID;
}

/** Expenses are rows of the report's table, and not among its messages. */
export function isActionVisibleOnMoneyRequestReport(action: ReportAction, shouldShowCreatedAction = false): boolean {
    if (!isMoneyRequestAction(action)) {
        return shouldShowCreatedAction || !isCreatedAction(action);
    }
    const original = getOriginalMessage(action);
    return !!original && original.type !== CREATE && original.type !== TRACK;
}

export function shouldWaitForTransactions(report: Maybe<Report>, transactions: Maybe<readonly Transaction[]>, metadata: Maybe<ReportMetadata>): boolean {
    const isMadeHere = report?.pendingFields?.createReport === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD;
    if (isMadeHere || !(isMoneyRequestReport(report) || isInvoiceReport(report))) {
        return false;
    }
    const isFirstLoad = !!metadata?.isLoadingInitialReportActions && !metadata.hasOnceLoadedReportActions;
    return !transactions || (transactions.length === 0 && (isFirstLoad || !!report?.total));
}

/** The amount on a preview's button. To pay, it is what is owed and not on hold. */
export function getTotalAmountForIOUReportPreviewButton(report: Maybe<Report>, policy: Maybe<Policy>, action: string): string {
    const {totalDisplaySpend, reimbursableSpend} = getMoneyRequestSpendBreakdown(report);
    if (action !== CONST.REPORT.REPORT_PREVIEW_ACTIONS.PAY) {
        return convertToDisplayString(totalDisplaySpend, report?.currency);
    }
    if (hasOnlyHeldExpenses(report?.reportID)) {
        return '';
    }
    const {nonHeldAmount, hasValidNonHeldAmount} = getNonHeldAndFullAmount(report, true);
    const isPartlyHeld = hasValidNonHeldAmount && hasHeldExpenses(report?.reportID) && hasUpdatedTotal(report, policy);
    return isPartlyHeld ? nonHeldAmount : convertToDisplayString(reimbursableSpend, report?.currency);
}
