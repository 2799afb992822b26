import type {Maybe, Report} from '@/types';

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
