import {useEffect, useEffectEvent, useState} from 'react';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {untracked} from '@/korund';
import {subscribeToReportEvent} from '@/libs/actions/Report';
import {getOneTransactionThreadReport} from '@/libs/model/ReportActionsUtils';
import {getOptionData} from '@/libs/model/SidebarUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {getServerTime} from '@/libs/text/DateUtils';
import type {ReportAction} from '@/types';
import {isActionOf} from './shouldDisplayNewMarkerOnReportAction';
import {countUnread, moveUnreadMarker, type Reader, type UnreadMarker} from './unreadMarker';

type UnreadMarkerOptions = {
    reportID: string;
    actions: readonly ReportAction[];
    /** Up to when the chat had been read as it was opened. */
    readUntil: string;
    isWatching: boolean;
    hasOlderActions: boolean;
};

/**
 * In a chat that was never read all is new, if its row is bold. Somebody who only looks in has missed nothing. What the user has done to
 * a report's one expense is told in the expense's own chat, so the report's read time knows nothing of it.
 *
 * @param actions the newest first
 */
export function getReadUntil(reportID: string, actions: readonly ReportAction[]): string {
    const report = getReport(reportID);
    const time = report?.lastReadTime || (getOptionData(report)?.isBold ? '' : getServerTime());
    const threadID = getOneTransactionThreadReport(report)?.reportID;
    const unread = threadID ? actions.slice(0, countUnread(actions, time)) : [];
    const accountID = getCurrentUserAccountID();
    const firstNews = unread.findLastIndex((action) => !isActionOf(accountID, action) || !getReportAction(threadID, action.reportActionID));
    return unread[firstNews + 1]?.created ?? time;
}

/** Later than all that has been written. */
const NOT_BACK_YET = '9999';

/** When the chat was opened, or the connection came back. What was written meanwhile may come before the app knows that it has one again. */
function useAwayUntil(): string {
    const [backAt, setBackAt] = useState(() => untracked(getServerTime));
    const {isOffline} = useNetwork({onReconnect: () => setBackAt(getServerTime())});
    const [wasOffline, setWasOffline] = useState(isOffline);
    if (wasOffline !== isOffline) {
        setWasOffline(isOffline);
    }
    return isOffline || wasOffline ? NOT_BACK_YET : backAt;
}

/** What the unread line asks about its reader. */
export function useReading(reportID: string): Pick<Reader, 'accountID' | 'lastReadTime' | 'awayUntil'> {
    const accountID = useComputed(getCurrentUserAccountID, []);
    const lastReadTime = useComputed(() => getReport(reportID)?.lastReadTime, [reportID]);
    return {accountID, lastReadTime, awayUntil: useAwayUntil()};
}

/** Tells when somebody marks the chat read, or unread from a time on. */
export function useMarkings(reportID: string, onMark: (time: string) => void): void {
    const mark = useEffectEvent(onMark);
    useEffect(() => subscribeToReportEvent('unreadAction_', reportID, mark), [reportID]);
    useEffect(() => subscribeToReportEvent('readNewestAction_', reportID, mark), [reportID]);
}

/** The ID of the row that the unread line stands above, for a list that keeps no place of its own. */
export function useUnreadMarker({reportID, actions, readUntil, isWatching, hasOlderActions}: UnreadMarkerOptions): string | undefined {
    const reading = useReading(reportID);
    // The line moves with the rows, and never because the chat has been marked read.
    const move = (before: UnreadMarker) => untracked(() => moveUnreadMarker(before, actions, {...reading, isWatching, hasOlderActions}));
    const [marker, setMarker] = useState(() => move({actions, time: readUntil}));
    const [hadOlderActions, setHadOlderActions] = useState(hasOlderActions);
    // The last page may bring nothing that is shown.
    if (marker.actions !== actions || hadOlderActions !== hasOlderActions) {
        setHadOlderActions(hasOlderActions);
        setMarker(move(marker));
    }
    useMarkings(reportID, (time) => setMarker(move({actions, time})));
    return marker.reportActionID;
}
