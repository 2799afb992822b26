import {useEffect, useRef} from 'react';
import {CONST} from '@/CONST';
import {useIsReportFullyVisible} from '@/hooks/chat/useIsReportFullyVisible';
import {usePaginatedReportActions} from '@/hooks/chat/usePaginatedReportActions';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {moveReportDraftComment} from '@/libs/actions/Report';
import {getExpenseShownIn, getLinkedTransactionID} from '@/libs/model/ReportActionsUtils';
import {getDisplayedReportID} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import {useSetOwnParams} from './useSetOwnParams';

/** An expense that is being moved to a report may yet be refused there, and says so on its own page. */
const isOnItsWay = (reportID: string) => getExpenseShownIn(getReport(reportID))?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD;

/** The arrows of the panel lead from one expense to the next, whatever reports they are in. */
function isPagedThrough(reportID: string): boolean {
    const transactionID = getLinkedTransactionID(getExpenseShownIn(getReport(reportID)));
    return !!transactionID && !!Korund.get(KORUNDKEYS.TRANSACTION_THREAD_NAVIGATION_TRANSACTION_IDS)?.includes(transactionID);
}

/**
 * An expense that is alone in its report is read and answered on the report's page, with one draft and one unread line. So notifications
 * and links to the expense's own thread lead there too. Whoever reads the thread already when the other expenses go stays where they are.
 */
export function useGoToReport(reportID: string, linkedReportActionID: string | undefined, isOpening: boolean): void {
    const setParams = useSetOwnParams();
    const {isInNarrowPaneModal} = useResponsiveLayout();
    const displayedID = useComputed(
        () => (isInNarrowPaneModal && isPagedThrough(reportID) ? reportID : getDisplayedReportID(reportID)),
        [reportID, isInNarrowPaneModal],
    );
    const isSettled = useComputed(() => !isOnItsWay(reportID), [reportID]);
    const isElsewhere = displayedID !== reportID;
    // The report shows only the newest page of the thread.
    const {linkedAction, hasNewerActions} = usePaginatedReportActions(isElsewhere ? reportID : undefined, linkedReportActionID);
    const isLinkThere = !linkedReportActionID || (linkedAction ? !hasNewerActions : !isOpening);

    const hasOpened = useRef(false);
    useEffect(() => {
        if (!hasOpened.current && isSettled && isElsewhere && isLinkThere) {
            setParams({reportID: displayedID});
        }
        // The answer may be the first to tell of the report.
        hasOpened.current ||= isSettled && !isOpening;
    }, [isOpening, isSettled, isElsewhere, isLinkThere, displayedID, setParams]);
}

/** What was begun in the thread of an expense while others stood beside it goes on in the report. */
export function useDraftOfThread(reportID: string, threadID: string | undefined): void {
    // They may be writing in the thread still, in a panel over the report or in another window.
    const isVisible = useIsReportFullyVisible();
    const isShownHere = useComputed(() => !!threadID && getDisplayedReportID(threadID) === reportID, [reportID, threadID]);
    useEffect(() => {
        if (threadID && isShownHere && isVisible) {
            moveReportDraftComment(threadID, reportID);
        }
    }, [threadID, reportID, isShownHere, isVisible]);
}
