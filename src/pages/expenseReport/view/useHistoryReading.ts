import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useReadMarking} from '@/components/chat/list/useReadMarking';
import {getReadUntil, useUnreadMarker} from '@/components/chat/list/useUnreadMarker';
import {useIsReportFullyVisible} from '@/hooks/chat/useIsReportFullyVisible';
import {untracked} from '@/korund';
import {subscribeToReportEvent} from '@/libs/actions/Report';
import {isActionCreator} from '@/libs/model/ReportUtils';
import type {ReportAction} from '@/types';

const {ADD_COMMENT} = CONST.REPORT.ACTIONS.TYPE;

type HistoryReadingOptions = {
    reportID: string;
    /** The newest first. */
    actions: readonly ReportAction[];
    isIncomplete: boolean;
    isOpening: boolean;
    isEndInSight: boolean;
    revealAction: (reportActionID: string) => void;
};

/** The unread line, and when the list follows the history. A report is read once it is seen, unless news wait below the table. */
export function useHistoryReading({reportID, actions, isIncomplete, isOpening, isEndInSight, revealAction}: HistoryReadingOptions) {
    const isFullyVisible = useIsReportFullyVisible();
    const [readUntil] = useState(() => untracked(() => getReadUntil(reportID, actions)));
    const markerID = useUnreadMarker({reportID, actions, readUntil, isWatching: isFullyVisible && isEndInSight, hasOlderActions: isIncomplete});

    const newest = actions[0];
    const [seenID, setSeenID] = useState<string>();
    if (isFullyVisible && isEndInSight && !isOpening && seenID !== newest?.reportActionID) {
        setSeenID(newest?.reportActionID);
    }
    // In a report that was never read all is new, but only what others have said can be missed.
    const hasNews = !!readUntil || actions.some((action) => action.actionName === ADD_COMMENT && !isActionCreator(action));
    const hasUnseenNews = hasNews && !!markerID && seenID !== newest?.reportActionID;
    // Where the news begin is known once all of the history has come.
    const mayMissNews = hasUnseenNews || (isIncomplete && !isEndInSight);
    const readActionSkippedRef = useRef(false);
    useReadMarking({reportID, isWatching: isFullyVisible && !isOpening && !mayMissNews, readActionSkippedRef});

    const followedTime = useRef(newest?.created ?? '');
    const follow = useEffectEvent(() => {
        if (!newest || newest.created <= followedTime.current) {
            return;
        }
        followedTime.current = newest.created;
        const isJustWritten = !!newest.pendingAction && newest.actionName === ADD_COMMENT && isActionCreator(newest);
        if (isJustWritten || (isEndInSight && !isOpening)) {
            revealAction(newest.reportActionID);
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: this is the occasion
    useEffect(() => follow(), [newest?.reportActionID]);

    const revealEdited = useEffectEvent(revealAction);
    useEffect(() => subscribeToReportEvent('editReportAction_', reportID, revealEdited), [reportID]);

    return {markerID, hasUnseenNews, isFullyVisible};
}
