import {isCreatedAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {getLastVisibleAction} from '@/libs/model/ReportActionsUtils/relations/lastAction';
import {getOneTransactionThreadReport} from '@/libs/model/ReportActionsUtils/relations/oneTransaction';
import type {Maybe, Report} from '@/types';
import {getReportLastVisibleActionCreated, isUnreadWithMention} from '../facts/activity';
import {isReportIDArchived} from '../relations/lookups';
import {canUserPerformWriteAction} from '../rights/chats';

/** Nothing has been written or has happened in it since it was made. */
export function isEmptyReport(report: Maybe<Report>, isReportArchived = false): boolean {
    if (!report) {
        return true;
    }
    if (report.lastMessageText || report.lastMessageHtml) {
        return false;
    }
    const lastAction = getLastVisibleAction(report.reportID, canUserPerformWriteAction(report, isReportArchived));
    return !lastAction || isCreatedAction(lastAction);
}

export function isUnread(report: Maybe<Report>, oneTransactionThreadReport: Maybe<Report>, isReportArchived = false): boolean {
    // An expense gets its thread when somebody opens it first. That is no news.
    const thread = isEmptyReport(oneTransactionThreadReport) ? undefined : oneTransactionThreadReport;
    const isBehind = (report?.lastReadTime ?? '') < (getReportLastVisibleActionCreated(report, thread) ?? '');
    return (isBehind || isUnreadWithMention(report)) && !isEmptyReport(report, isReportArchived);
}

/** Whether a report is unread, for callers that have nothing but the report. */
export function isStoredReportUnread(report: Report): boolean {
    return isUnread(report, getOneTransactionThreadReport(report), isReportIDArchived(report.reportID));
}
