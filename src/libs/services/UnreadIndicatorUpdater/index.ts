import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, followCollection, Korund, memberKey} from '@/korund';
import {memoize} from '@/libs/base/memoize';
import {getOneTransactionThreadReport} from '@/libs/model/ReportActionsUtils';
import {getReportNotificationPreference, isArchivedReport, isHiddenForCurrentUser, isUnread, shouldReportBeInOptionList} from '@/libs/model/ReportUtils';
import {addBecameActiveListener} from '@/platform/appState';
import {updateUnread} from '@/platform/unreadIndicator';
import type {Report} from '@/types';

const {REPORT, REPORT_ACTIONS, REPORT_DRAFT_COMMENT, REPORT_NAME_VALUE_PAIRS} = KORUNDKEYS.COLLECTION;

/** Going back and forth between a few chats counts each of them once. */
const KEPT_COUNTS = 5;

const getNameValuePairs = followCollection(REPORT_NAME_VALUE_PAIRS);
const getReportActions = followCollection(REPORT_ACTIONS);
const getDraftComments = followCollection(REPORT_DRAFT_COMMENT);

/** The chats that the app's icon counts: unread ones that are listed, and neither hidden nor muted. */
export function getUnreadReportsForUnreadIndicator(reports: Collection<Report> = {}, currentReportID?: string, draftComment?: string): Report[] {
    return Object.values(reports).filter((report) => {
        const preference = getReportNotificationPreference(report);
        if (isHiddenForCurrentUser(preference) || preference === CONST.REPORT.NOTIFICATION_PREFERENCE.MUTE) {
            return false;
        }
        const chatReport = report.chatReportID ? reports[memberKey(REPORT, report.chatReportID)] : undefined;
        const isReportArchived = isArchivedReport(getNameValuePairs()[memberKey(REPORT_NAME_VALUE_PAIRS, report.reportID)]);
        return (
            isUnread(report, getOneTransactionThreadReport(report, reports, getReportActions()), isReportArchived) &&
            shouldReportBeInOptionList({
                report,
                chatReport,
                currentReportId: currentReportID,
                betas: [],
                doesReportHaveViolations: false,
                isInFocusMode: false,
                excludeEmptyChats: false,
                isReportArchived,
                draftComment,
            })
        );
    });
}

const getCountedReports = memoize(getUnreadReportsForUnreadIndicator, {maxArgs: 3, maxSize: KEPT_COUNTS, equality: 'shallow'});

type UnreadIndicatorSources = {
    /** The report on screen. */
    getCurrentReportID: () => string | undefined;
    addNavigationListener: (listener: () => void) => void;
};

/** Keeps the count on the app's icon up to date for as long as the app runs. */
export function startUnreadIndicator({getCurrentReportID, addNavigationListener}: UnreadIndicatorSources): void {
    let allReports: Collection<Report> = {};
    let cancelCounting = () => {};

    const count = () => {
        const reportID = getCurrentReportID();
        const draftComment = reportID ? getDraftComments()[memberKey(REPORT_DRAFT_COMMENT, reportID)] : undefined;
        updateUnread(getCountedReports(allReports, reportID, draftComment).length);
    };
    const triggerCount = () => {
        cancelCounting();
        cancelCounting = startTimer(count, CONST.TIMING.UNREAD_UPDATE_DEBOUNCE_TIME);
    };

    Korund.connectWithoutView({
        key: REPORT,
        waitForCollectionCallback: true,
        callback: (reports) => {
            allReports = reports;
            triggerCount();
        },
    });
    addNavigationListener(triggerCount);
    addBecameActiveListener(triggerCount);
}
