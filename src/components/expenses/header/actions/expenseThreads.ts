/*
 * Handles holds, duplicates, cash marks and resolved rejections for the expenses of a report. Each
 * exported function picks the expenses it concerns, gets the thread of each through ensureThread,
 * and passes that thread's ID to the action or route. Calling one of them can therefore create a
 * thread as a side effect.
 */
import {markAsCash, markRejectViolationAsResolved, unholdRequest} from '@/libs/actions/IOU';
import {createTransactionThreadReport} from '@/libs/actions/Report';
import {getIOUActionForReportID, getLinkedTransactionID} from '@/libs/model/ReportActionsUtils';
import {getAllExpensesToHoldIfApplicable} from '@/libs/model/ReportPrimaryActionUtils';
import {isDuplicate, isOnHold} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import {ROUTES} from '@/ROUTES';
import type {Report, Transaction} from '@/types';

// Actions of the report's header that leave their note in the thread of an expense.

type Expenses = readonly Transaction[];

/** An expense that nobody has opened has no thread yet. */
function ensureThread(report: Report, transactionID: string): string | undefined {
    const action = getIOUActionForReportID(report.reportID, transactionID);
    // An existing thread is reused, and creation runs only when the action has no childReportID.
    // The result is undefined if creation returns no report, so callers have to allow for that.
    return action?.childReportID ?? createTransactionThreadReport(report, action)?.reportID;
}

export function removeHolds(report: Report, expenses: Expenses): void {
    const releasable = getAllExpensesToHoldIfApplicable(report, getAllReportActions(report.reportID), expenses, getPolicy(report.policyID));
    // A single expense is judged by its own hold, which gives one ID or none. For several, the IDs
    // come from the report actions that were picked above, and a linked ID may be missing.
    const ids =
        expenses.length === 1 ? expenses.filter(isOnHold).map(({transactionID}) => transactionID) : releasable.map((one) => getLinkedTransactionID(one));
    for (const transactionID of ids) {
        // A missing ID stops here, before a thread would be created for it. An expense without a
        // thread is skipped and the loop goes on to the next.
        const threadID = transactionID && ensureThread(report, transactionID);
        if (transactionID && threadID) {
            unholdRequest(transactionID, threadID);
        }
    }
}

export function reviewDuplicates(report: Report, expenses: Expenses): void {
    // Only the first duplicate is opened, even if several expenses are duplicates. If there is
    // none, no thread is created and nothing opens.
    const first = expenses.find((expense) => isDuplicate(expense, getCurrentUserEmail(), getCurrentUserAccountID(), report, getPolicy(report.policyID)));
    const threadID = first && ensureThread(report, first.transactionID);
    if (threadID) {
        Navigation.navigate(ROUTES.TRANSACTION_DUPLICATE_REVIEW_PAGE.getRoute(threadID, Navigation.getReportRHPActiveRoute() || undefined));
    }
}

/**
 * Takes the first expense of the list, so callers should pass a list of one. An empty list does
 * nothing.
 */
export function markOnlyAsCash(report: Report, [only]: Expenses): void {
    if (only) {
        markAsCash(only.transactionID, ensureThread(report, only.transactionID));
    }
}

export function markOnlyAsResolved(report: Report, [only]: Expenses): void {
    if (only) {
        markRejectViolationAsResolved(only.transactionID, ensureThread(report, only.transactionID));
    }
}
