import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {followCollection, memberKey, mergeCollectionUpdate} from '@/korund';
import {getOneTransactionThreadReport} from '@/libs/model/ReportActionsUtils';
import {isUnread} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {getDBTimeWithSkew} from '@/libs/network/NetworkConnection';
import type {Report} from '@/types';
import {isAnonymousUser} from '../Session/sessionState';

const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;

const getReports = followCollection(REPORT);
const getReportActions = followCollection(REPORT_ACTIONS);

/** Marks every unread chat as read up to now. */
export function markAllMessagesAsRead(): void {
    if (isAnonymousUser()) {
        return;
    }
    const reports = getReports();
    const unreadReports = Object.values(reports).filter(
        (report) => report?.reportID && isUnread(report, getOneTransactionThreadReport(report, reports, getReportActions())),
    );
    if (unreadReports.length === 0) {
        return;
    }
    const lastReadTime = getDBTimeWithSkew();
    const updateWith = (getTime: (report: Report) => string | null) =>
        mergeCollectionUpdate(REPORT, Object.fromEntries(unreadReports.map((report) => [memberKey(REPORT, report.reportID), {lastReadTime: getTime(report)}])));
    write(
        WRITE_COMMANDS.MARK_ALL_MESSAGES_AS_READ,
        {reportIDList: unreadReports.map(({reportID}) => reportID)},
        {optimisticData: [updateWith(() => lastReadTime)], failureData: [updateWith((report) => report.lastReadTime ?? null)]},
    );
}
