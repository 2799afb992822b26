import {createTransactionThreadReport} from '@/libs/actions/Report/threads';
import {getLinkedTransactionID, getOriginalMessage, isMoneyRequestAction} from '@/libs/model/ReportActionsUtils';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {ROUTES} from '@/ROUTES';
import type {Maybe, ReportAction} from '@/types';

/** The thread of the expense that an action stands for. It is made when there is none yet. */
export function ensureExpenseThreadID(action: Maybe<ReportAction>): string | undefined {
    if (action?.childReportID || !isMoneyRequestAction(action) || !action.reportActionID || !getLinkedTransactionID(action)) {
        return action?.childReportID;
    }
    return createTransactionThreadReport(getReport(getOriginalMessage(action)?.IOUReportID), action)?.reportID;
}

/** Shows the expense that an action stands for. */
export function openExpense(action: Maybe<ReportAction>, {inPanel = false}: {inPanel?: boolean} = {}): void {
    const reportID = ensureExpenseThreadID(action);
    if (!reportID) {
        return;
    }
    const backTo = Navigation.getActiveRoute();
    Navigation.navigate(inPanel ? ROUTES.SEARCH_REPORT.getRoute({reportID, backTo}) : ROUTES.REPORT_WITH_ID.getRoute(reportID, undefined, undefined, backTo));
}
