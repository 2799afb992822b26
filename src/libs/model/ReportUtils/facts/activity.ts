import {isAddCommentAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isDeletedAction} from '@/libs/model/ReportActionsUtils/facts/states';
import type {Maybe, Report, ReportAction} from '@/types';

/** The newer of the two: a report with one expense is shown together with that expense's thread. */
export function getReportLastVisibleActionCreated(report: Maybe<Report>, oneTransactionThreadReport: Maybe<Report>): string | undefined {
    const own = report?.lastVisibleActionCreated;
    const ofThread = oneTransactionThreadReport?.lastVisibleActionCreated;
    return (ofThread ?? '') > (own ?? '') ? ofThread : own;
}

/** Unread, and among the unread is a mention of the current user. */
export function isUnreadWithMention(report: Maybe<Report>): boolean {
    return (report?.lastReadTime ?? '') < (report?.lastMentionedTime ?? '');
}

/**
 * Up to when somebody has read a chat or report in which they do something, maybe without opening it: from its card, or by adding an expense.
 * What others have written there since they last looked is still new.
 *
 * @param unread also of the chat of a report's only expense. They may have read that with the report, or by itself
 */
export function getReadTimeAfterStep(lastReadTime = '', stepTime: string, accountID: number, unread: readonly ReportAction[]): string {
    const isNews = (action: ReportAction) =>
        isAddCommentAction(action) && action.actorAccountID !== accountID && action.created > lastReadTime && !isDeletedAction(action);
    return unread.some(isNews) ? lastReadTime : stepTime;
}
