import {isSelfDM} from '@/libs/model/ReportUtils';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Report, ReportAction} from '@/types';
import {deleteMoneyRequest, prepareToCleanUpMoneyRequest} from './deleteMoneyRequest';

type ReportRoute = ReturnType<typeof ROUTES.REPORT_WITH_ID.getRoute>;

/** Where to go when the page in front goes with the expense. Nothing when it stays. Ask before deleting. */
export function getNavigationUrlOnMoneyRequestDelete(
    transactionID: string | undefined,
    reportAction: Maybe<ReportAction>,
    iouReport: Maybe<Report>,
    isSingleTransactionView = false,
): ReportRoute | undefined {
    if (!transactionID || !iouReport) {
        return undefined;
    }
    const {shouldDeleteIOUReport, shouldDeleteTransactionThread} = prepareToCleanUpMoneyRequest(transactionID, reportAction, iouReport);
    if (shouldDeleteIOUReport) {
        return iouReport.chatReportID ? ROUTES.REPORT_WITH_ID.getRoute(iouReport.chatReportID) : undefined;
    }
    return isSingleTransactionView && shouldDeleteTransactionThread ? ROUTES.REPORT_WITH_ID.getRoute(iouReport.reportID) : undefined;
}

export type TrackedExpenseToDelete = {
    chatReportID: string | undefined;
    chatReport: Maybe<Report>;
    transactionID: string | undefined;
    reportAction: Maybe<ReportAction>;
    iouReport?: Maybe<Report>;
    /** The expense's own thread is in front. */
    isSingleTransactionView?: boolean;
};

export function getNavigationUrlAfterTrackExpenseDelete(expense: TrackedExpenseToDelete): ReportRoute | undefined {
    const {chatReportID, chatReport, transactionID, reportAction, iouReport, isSingleTransactionView} = expense;
    if (!chatReportID || !transactionID) {
        return undefined;
    }
    if (!isSelfDM(chatReport)) {
        return getNavigationUrlOnMoneyRequestDelete(transactionID, reportAction, iouReport, isSingleTransactionView);
    }
    return isSingleTransactionView ? ROUTES.REPORT_WITH_ID.getRoute(chatReportID) : undefined;
}

/** Gives the route to open afterwards, if any. */
export function deleteTrackExpense(expense: TrackedExpenseToDelete): ReportRoute | undefined {
    if (!expense.chatReportID) {
        return undefined;
    }
    const route = getNavigationUrlAfterTrackExpenseDelete(expense);
    deleteMoneyRequest(expense);
    return route;
}
