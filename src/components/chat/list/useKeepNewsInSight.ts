import type {LegendListRef} from '@legendapp/list/react-native';
import {type RefObject, useLayoutEffect, useRef, useState} from 'react';
import {useNetwork} from '@/hooks/store/useNetwork';
import {untracked} from '@/korund';
import {getDBTimeWithSkew} from '@/libs/text/DateUtils';
import type {ReportAction} from '@/types';
import {isUnsent} from './unreadMarker';

type NewsOptions = {
    list: RefObject<LegendListRef | null>;
    oldestFirst: readonly ReportAction[];
    /** The row that the unread line stands above. */
    markerID: string | undefined;
    isFullyVisible: boolean;
    /** How much of what was read stands above the line. */
    contextHeight: number;
};

/**
 * A list at its end follows what comes, also under another page, in a hidden window, or when the connection is back after a night. So it could
 * carry the unread line out of sight before anybody has seen it. Then it goes back to the line and is held there, as on a first visit, until the
 * reader comes to the end.
 */
export function useKeepNewsInSight({list, oldestFirst, markerID, isFullyVisible, contextHeight}: NewsOptions) {
    const [heldID, setHeldID] = useState<string>();
    const hasLeftEnd = useRef(false);
    const newest = oldestFirst.findLast((action) => !isUnsent(action))?.created ?? '';
    const newestTime = useRef(newest);
    const unwatchedSince = useRef<string>(undefined);

    // What was written before the reader came back can still arrive a moment afterwards, all at once.
    const awayUntil = useRef('');
    const wasVisible = useRef(isFullyVisible);
    const noteReturn = () => {
        awayUntil.current = untracked(getDBTimeWithSkew);
    };
    const {isOffline} = useNetwork({onReconnect: noteReturn});

    // Only now has the list been told not to follow.
    useLayoutEffect(() => {
        hasLeftEnd.current = false;
        if (heldID) {
            list.current?.scrollToKey({key: heldID, viewOffset: contextHeight, animated: false});
        }
    }, [heldID, list, contextHeight]);

    /** To be called whenever the list has changed. */
    const look = () => {
        if (isFullyVisible && !wasVisible.current) {
            noteReturn();
        }
        wasVisible.current = isFullyVisible;
        const state = list.current?.getState();
        const firstNews = oldestFirst.find((action) => action.created > newestTime.current && !isUnsent(action));
        if (firstNews) {
            const isUnwatched = state?.isFollowingEnd && (!isFullyVisible || isOffline || firstNews.created <= awayUntil.current);
            unwatchedSince.current = isUnwatched ? (unwatchedSince.current ?? firstNews.created) : undefined;
            newestTime.current = newest;
        }

        if (state && heldID) {
            hasLeftEnd.current ||= state.distanceFromEnd > 1;
            if (hasLeftEnd.current && state.distanceFromEnd <= 1) {
                setHeldID(undefined);
            }
        } else if (state?.isFollowingEnd && unwatchedSince.current) {
            const marked = oldestFirst.slice(0, state.start + 1).findLast(({reportActionID}) => reportActionID === markerID);
            if (marked && marked.created >= unwatchedSince.current) {
                unwatchedSince.current = undefined;
                setHeldID(markerID);
            }
        }
    };
    const release = () => {
        unwatchedSince.current = undefined;
        setHeldID(undefined);
    };
    return {isHeldAtNews: !!heldID, look, release};
}
