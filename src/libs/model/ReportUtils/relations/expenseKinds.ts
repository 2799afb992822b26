import {isSentMoneyReportAction, isTrackExpenseAction, isTransactionThread} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {getExpenseShownIn, getOneTransactionThreadReportID} from '@/libs/model/ReportActionsUtils/relations/oneTransaction';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils/facts/states';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, Report, ReportAction} from '@/types';
import {isExpenseReport, isMoneyRequestReport, isSelfDM, isThread} from '../facts/kinds';
import {getParentReport, getReport, getReportTransactions, getThreadParentAction} from './lookups';

/** The thread of one expense, wherever that is kept. */
export function isReportTransactionThread(report: Maybe<Report>): boolean {
    return isTransactionThread(getThreadParentAction(report));
}

/** The thread of one expense of an expense report or an IOU report. */
export function isMoneyRequest(report: Maybe<Report>): boolean {
    return isReportTransactionThread(report) && isMoneyRequestReport(getParentReport(report));
}

/** The thread of one expense of an expense report. */
export function isExpenseRequest(report: Maybe<Report>): boolean {
    return isReportTransactionThread(report) && isExpenseReport(getParentReport(report));
}

export function isTrackExpenseReportNew(report: Maybe<Report>, parentReport: Maybe<Report>, parentReportAction: Maybe<ReportAction>): boolean {
    return isThread(report) && isSelfDM(parentReport) && isTrackExpenseAction(parentReportAction);
}

/** The thread of an expense that the user only keeps track of, in their own space. */
export function isTrackExpenseReport(report: Maybe<Report>): boolean {
    return isTrackExpenseReportNew(report, getParentReport(report), getThreadParentAction(report));
}

function getOnlyExpenseThreadID(report: Maybe<Report>): string | undefined {
    return report ? getOneTransactionThreadReportID(report, getReport(report.chatReportID), getAllReportActions(report.reportID)) : undefined;
}

/** The thread of a report's only expense. The report shows it, so it is never listed or opened by itself. */
export function isOneTransactionThread(report: Maybe<Report>, parentReport: Maybe<Report>, parentReportAction: Maybe<ReportAction>): boolean {
    return !!report?.reportID && report.reportID === getOnlyExpenseThreadID(parentReport) && !isSentMoneyReportAction(parentReportAction);
}

/** Goes by the server's count, which is right also before the expenses have been loaded. */
export function isOneTransactionReport(report: Maybe<Report>): boolean {
    if (!report || !isMoneyRequestReport(report)) {
        return false;
    }
    return (report.transactionCount ?? getReportTransactions(report.reportID).filter((transaction) => !isTransactionPendingDelete(transaction)).length) === 1;
}

/** Goes by the report's actions. */
export function isOneTransactionReportDeprecated(report: Maybe<Report>): boolean {
    return isMoneyRequestReport(report) && !!getOnlyExpenseThreadID(report);
}

/** The report on whose page this one is seen. A report may have more expenses than this device knows. */
export function getDisplayedReportID(reportID: string): string {
    const report = getReport(reportID);
    const parent = getParentReport(report);
    return parent && isOneTransactionThread(report, parent, getThreadParentAction(report)) && getExpenseShownIn(parent) ? parent.reportID : reportID;
}
