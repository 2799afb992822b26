import type {Report} from '@/types';

type MaybeReport = Report | null | undefined;

/** Nobody has written anything in it yet. */
export function isEmptyReport(report: MaybeReport): boolean {
    return !report?.lastMessageText && !report?.lastMessageHtml;
}

/** The newer of the two: a report with one expense is shown together with that expense's thread. */
export function getReportLastVisibleActionCreated(report: MaybeReport, oneTransactionThreadReport: MaybeReport): string | undefined {
    return [report?.lastVisibleActionCreated, oneTransactionThreadReport?.lastVisibleActionCreated].filter(Boolean).sort().at(-1);
}

export function isUnread(report: MaybeReport, oneTransactionThreadReport: MaybeReport, _isReportArchived = false): boolean {
    if (!report || isEmptyReport(report)) {
        return false;
    }
    const lastReadTime = report.lastReadTime ?? '';
    return lastReadTime < (getReportLastVisibleActionCreated(report, oneTransactionThreadReport) ?? '') || lastReadTime < (report.lastMentionedTime ?? '');
}

/** Unread, and among the unread is a mention of the current user. */
export function isUnreadWithMention(report: MaybeReport): boolean {
    return (report?.lastReadTime ?? '') < (report?.lastMentionedTime ?? '');
}
