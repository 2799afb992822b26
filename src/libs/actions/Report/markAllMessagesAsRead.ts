import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, Korund, memberKey, mergeCollectionUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {getDBTimeWithSkew} from '@/libs/network/NetworkConnection';
import {getOneTransactionThreadReportID} from '@/libs/ReportActionsUtils';
import {isUnread} from '@/libs/ReportUtils';
import type {Report, ReportActions} from '@/types';
import {isAnonymousUser} from '../Session/sessionState';

const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;

let allReports: Collection<Report> = {};
let allReportActions: Collection<ReportActions> = {};

Korund.connectWithoutView({
    key: REPORT,
    waitForCollectionCallback: true,
    callback: (reports) => {
        allReports = reports;
    },
});
Korund.connectWithoutView({
    key: REPORT_ACTIONS,
    waitForCollectionCallback: true,
    callback: (reportActions) => {
        allReportActions = reportActions;
    },
});

/** A report with a single expense is read together with that expense's own thread. */
function isReportUnread(report: Report): boolean {
    const chatReport = report.chatReportID ? allReports[memberKey(REPORT, report.chatReportID)] : undefined;
    const threadID = getOneTransactionThreadReportID(report, chatReport, allReportActions[memberKey(REPORT_ACTIONS, report.reportID)]);
    return isUnread(report, threadID ? allReports[memberKey(REPORT, threadID)] : undefined);
}

/** Marks every unread chat as read up to now. */
export function markAllMessagesAsRead(): void {
    if (isAnonymousUser()) {
        return;
    }
    const unreadReports = Object.values(allReports).filter((report) => report?.reportID && isReportUnread(report));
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
