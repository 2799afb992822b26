/*
 * Finds the unread chats in the store, gives them one shared read time at once, and sends their
 * IDs to the server in a single command. The same builder makes the optimistic update and the one
 * for a refusal. Anonymous users and a store with nothing unread cause no request.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeCollectionUpdate} from '@/korund';
import {isStoredReportUnread} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {getDBTimeWithSkew} from '@/libs/text/DateUtils';
import type {Report} from '@/types';
import {isAnonymousUser} from '../Session/sessionState';

const {REPORT} = KORUNDKEYS.COLLECTION;

/** Marks every unread chat as read up to now. */
export function markAllMessagesAsRead(): void {
    if (isAnonymousUser()) {
        return;
    }
    const unreadReports = Object.values(Korund.getAll(REPORT)).filter((report) => report?.reportID && isStoredReportUnread(report));
    if (unreadReports.length === 0) {
        return;
    }
    const lastReadTime = getDBTimeWithSkew();
    // After a refusal, null takes the new time off a chat that had none before.
    const updateWith = (getTime: (report: Report) => string | null) =>
        mergeCollectionUpdate(REPORT, Object.fromEntries(unreadReports.map((report) => [memberKey(REPORT, report.reportID), {lastReadTime: getTime(report)}])));
    write(
        WRITE_COMMANDS.MARK_ALL_MESSAGES_AS_READ,
        {reportIDList: unreadReports.map(({reportID}) => reportID)},
        {optimisticData: [updateWith(() => lastReadTime)], failureData: [updateWith((report) => report.lastReadTime ?? null)]},
    );
}
