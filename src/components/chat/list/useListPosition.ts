import type {LegendListRef} from '@legendapp/list/react-native';
import {type RefObject, useEffect, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useScrollEventEmitter} from '@/hooks/layout/useScrollEventEmitter';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import type {Page, ReportAction} from '@/types';

const {ACTION_VISIBLE_THRESHOLD, LATEST_MESSAGES_PILL_SCROLL_OFFSET_THRESHOLD} = CONST.REPORT.ACTIONS;

type ListPositionOptions = {
    list: RefObject<LegendListRef | null>;
    oldestFirst: readonly ReportAction[];
    opensAtEnd: boolean;
    hasNewerActions: boolean;
    onRest: (pageInSight: Page | undefined) => void;
};

/** Where the list stands, counted from its newest end. */
export function useListPosition({list, oldestFirst, opensAtEnd, hasNewerActions, onRest}: ListPositionOptions) {
    const offsetRef = useRef(0);
    const [isNearEnd, setIsNearEnd] = useState(opensAtEnd);
    const [isFarFromEnd, setIsFarFromEnd] = useState(false);
    /** The newest row may not be drawn, and the keyboard must still find its way into the list. */
    const [tabStopID, setTabStopID] = useState<string>();

    const measure = useStableCallback(() => {
        const state = list.current?.getState();
        const offset = !state || (state.isFollowingEnd && !hasNewerActions) ? 0 : Math.max(0, state.distanceFromEnd);
        offsetRef.current = offset;
        setIsNearEnd(offset < ACTION_VISIBLE_THRESHOLD);
        setIsFarFromEnd(offset > LATEST_MESSAGES_PILL_SCROLL_OFFSET_THRESHOLD);
    });

    const noteScrolling = useScrollEventEmitter(() => {
        const state = list.current?.getState();
        const inSight = state ? [state.end, state.start].flatMap((index) => oldestFirst[index]?.reportActionID ?? []) : [];
        if (inSight.length > 0) {
            onRest(state?.isFollowingEnd && !hasNewerActions ? undefined : inSight);
            setTabStopID(offsetRef.current < ACTION_VISIBLE_THRESHOLD ? undefined : inSight[0]);
        }
    });

    // Whoever waits at the foot of the loaded rows for the last page wants to read on, and not to be taken to the end of that page.
    const [canFollow, setCanFollow] = useState(!hasNewerActions);
    useEffect(() => {
        if (canFollow === !hasNewerActions) {
            return;
        }
        const frame = requestAnimationFrame(() => {
            list.current?.cancelScroll();
            setCanFollow(!hasNewerActions);
        });
        return () => cancelAnimationFrame(frame);
    }, [canFollow, hasNewerActions, list]);

    return {offsetRef, isNearEnd, isFarFromEnd, tabStopID, shouldFollow: canFollow && !hasNewerActions, measure, noteScrolling};
}
