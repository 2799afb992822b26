import {openReportFromMessage} from '@/libs/actions/Report/openFromMessage';
import {createTransactionThreadReport} from '@/libs/actions/Report/threads';
import {getLinkedTransactionID, getOriginalMessage, isMoneyRequestAction} from '@/libs/model/ReportActionsUtils';
import {getReport} from '@/libs/records/reports';
import type {Maybe, ReportAction} from '@/types';

/** The thread of the expense that an action stands for. It is made when there is none yet. */
export function ensureExpenseThreadID(action: Maybe<ReportAction>): string | undefined {
    if (action?.childReportID || !isMoneyRequestAction(action) || !action.reportActionID || !getLinkedTransactionID(action)) {
        return action?.childReportID;
    }
    return createTransactionThreadReport(getReport(getOriginalMessage(action)?.IOUReportID), action)?.reportID;
}

/** Shows the expense that an action stands for. */
export function openExpense(action: Maybe<ReportAction>): void {
    const reportID = ensureExpenseThreadID(action);
    if (reportID) {
        openReportFromMessage(reportID);
    }
}
