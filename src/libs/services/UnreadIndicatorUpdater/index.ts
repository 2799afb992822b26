import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, Computation, Korund} from '@/korund';
import {reportStates} from '@/libs/KorundDerived';
import {shouldUseBoldText} from '@/libs/model/OptionsListUtils';
import {getReportNotificationPreference, isReportIDArchived, isStoredReportUnread, shouldReportBeInOptionList} from '@/libs/model/ReportUtils';
import {getMember} from '@/libs/records/getMember';
import {getReport} from '@/libs/records/reports';
import {addBecameActiveListener} from '@/platform/appState';
import {updateUnread} from '@/platform/unreadIndicator';
import type {Report} from '@/types';

const {REPORT, REPORT_DRAFT_COMMENT} = KORUNDKEYS.COLLECTION;

/** The chats whose rows are bold. */
function isUnreadAndHeard(report: Report): boolean {
    const isUnread = reportStates.get(report.reportID)?.isUnread ?? isStoredReportUnread(report);
    return isUnread && shouldUseBoldText({isUnread, notificationPreference: getReportNotificationPreference(report)});
}

function isListed(report: Report, currentReportID?: string, draftComment?: string): boolean {
    return shouldReportBeInOptionList({
        report,
        chatReport: getReport(report.chatReportID),
        currentReportId: currentReportID,
        betas: [],
        doesReportHaveViolations: false,
        isInFocusMode: false,
        excludeEmptyChats: false,
        isReportArchived: isReportIDArchived(report.reportID),
        draftComment,
    });
}

/** The chats that the app's icon counts: unread ones that are listed, and neither hidden nor muted. */
export function getUnreadReportsForUnreadIndicator(reports: Collection<Report> = {}, currentReportID?: string, draftComment?: string): Report[] {
    return Object.values(reports).filter((report) => isUnreadAndHeard(report) && isListed(report, currentReportID, draftComment));
}

/** For an unread chat, whether it is listed wherever the user is. Only the few others have to be looked at for each count. */
const unreadChats = Korund.computeEach(REPORT, (report) => (isUnreadAndHeard(report) ? isListed(report) : undefined));

type UnreadIndicatorSources = {
    /** The report on screen. */
    getCurrentReportID: () => string | undefined;
    addNavigationListener: (listener: () => void) => void;
};

/** Keeps the count on the app's icon up to date for as long as the app runs. */
export function startUnreadIndicator({getCurrentReportID, addNavigationListener}: UnreadIndicatorSources): void {
    const listed = new Set<string>();
    const unlisted = new Set<string>();
    let cancelCounting = () => {};

    const count = () => {
        const reportID = getCurrentReportID();
        const doubtful = Object.fromEntries([...unlisted].flatMap((id) => getReport(id) ?? []).map((report) => [report.reportID, report]));
        updateUnread(listed.size + getUnreadReportsForUnreadIndicator(doubtful, reportID, getMember(REPORT_DRAFT_COMMENT, reportID)).length);
    };
    const triggerCount = () => {
        cancelCounting();
        cancelCounting = startTimer(count, CONST.TIMING.UNREAD_UPDATE_DEBOUNCE_TIME);
    };

    const place = (reportID: string, isAlwaysListed?: boolean) => {
        listed.delete(reportID);
        unlisted.delete(reportID);
        if (isAlwaysListed !== undefined) {
            (isAlwaysListed ? listed : unlisted).add(reportID);
        }
    };

    // Most chats are read, and nothing is kept of those.
    const watched = new Map<string, () => void>();
    const watch = (reportID: string) => {
        const chat = new Computation(() => unreadChats.get(reportID));
        const stop = chat.watch(() => {
            place(reportID, chat.get());
            triggerCount();
        });
        watched.set(reportID, stop);
        place(reportID, chat.get());
    };
    reportStates.subscribe((changes) => {
        for (const [reportID, state] of changes) {
            if (!state?.isUnread) {
                watched.get(reportID)?.();
                watched.delete(reportID);
                place(reportID);
            } else if (!watched.has(reportID)) {
                watch(reportID);
            }
        }
        triggerCount();
    });
    addNavigationListener(triggerCount);
    addBecameActiveListener(triggerCount);
}
