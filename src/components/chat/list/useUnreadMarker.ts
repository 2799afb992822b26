import {useEffect, useEffectEvent, useState} from 'react';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {untracked} from '@/korund';
import {subscribeToReportEvent} from '@/libs/actions/Report';
import {getOptionData} from '@/libs/model/SidebarUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import {getDBTimeWithSkew} from '@/libs/text/DateUtils';
import type {ReportAction} from '@/types';
import {moveUnreadMarker, type UnreadMarker} from './unreadMarker';

type UnreadMarkerOptions = {
    reportID: string;
    actions: readonly ReportAction[];
    /** Up to when the chat had been read as it was opened. */
    readUntil: string;
    isWatching: boolean;
    hasOlderActions: boolean;
};

/** In a chat that was never read all is new, if its row is bold. Somebody who only looks in has missed nothing. */
export function getReadUntil(reportID: string): string {
    const report = getReport(reportID);
    return report?.lastReadTime || (getOptionData(report)?.isBold ? '' : getDBTimeWithSkew());
}

/** The ID of the row that the unread line stands above. */
export function useUnreadMarker({reportID, actions, readUntil, isWatching, hasOlderActions}: UnreadMarkerOptions): string | undefined {
    const accountID = useComputed(getCurrentUserAccountID, []);
    const [awayUntil, setAwayUntil] = useState(() => untracked(getDBTimeWithSkew));
    useNetwork({onReconnect: () => setAwayUntil(getDBTimeWithSkew())});

    // The line moves with the rows, and never because the chat has been marked read.
    const move = (before: UnreadMarker) =>
        untracked(() =>
            moveUnreadMarker(before, actions, {accountID, lastReadTime: getReport(reportID)?.lastReadTime, isWatching, awayUntil, hasOlderActions}),
        );
    const [marker, setMarker] = useState(() => move({actions, time: readUntil}));
    if (marker.actions !== actions) {
        setMarker(move(marker));
    }

    const moveTo = useEffectEvent((time: string) => setMarker(move({actions, time})));
    useEffect(() => subscribeToReportEvent('unreadAction_', reportID, moveTo), [reportID]);
    useEffect(() => subscribeToReportEvent('readNewestAction_', reportID, moveTo), [reportID]);

    return marker.reportActionID;
}
