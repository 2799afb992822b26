import {type RefObject, useEffect, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useIsReportFullyVisible} from '@/hooks/chat/useIsReportFullyVisible';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {readNewestAction} from '@/libs/actions/Report';

type ViewableItem = {index: number | null | undefined};

type ScrollTrackingOptions<ScrollEvent> = {
    reportID: string;
    /** From the newest end. */
    currentVerticalScrollingOffsetRef: RefObject<number>;
    /** Marking the chat read has been held back until the reader comes to the unread line. */
    readActionSkippedRef: RefObject<boolean>;
    onTrackScrolling: (event: ScrollEvent) => void;
    /** -1 without a line. */
    unreadMarkerReportActionIndex: number;
    /** Index 0 is the newest row. */
    isInverted: boolean;
};

/** Follows where the reader is: shows the pill while the unread line, or else the end, lies far below, and marks the chat read at the line. */
export function useReportUnreadMessageScrollTracking<ScrollEvent>({
    reportID,
    currentVerticalScrollingOffsetRef,
    readActionSkippedRef,
    onTrackScrolling,
    unreadMarkerReportActionIndex: markerIndex,
    isInverted,
}: ScrollTrackingOptions<ScrollEvent>) {
    const [isFloatingMessageCounterVisible, setIsFloatingMessageCounterVisible] = useState(false);
    const isFocused = useIsReportFullyVisible();
    const previous = useRef<{reportID: string; viewableItems: readonly ViewableItem[]}>(undefined);

    const onViewableItemsChanged = useStableCallback(({viewableItems}: {viewableItems: readonly ViewableItem[]}) => {
        if (!isFocused) {
            return;
        }
        previous.current = {reportID, viewableItems};
        const indexes = viewableItems.flatMap(({index}) => index ?? []);
        if (indexes.length === 0) {
            return;
        }
        const isReached = markerIndex !== -1 && (isInverted ? markerIndex >= Math.min(...indexes) : markerIndex <= Math.max(...indexes));
        if (markerIndex !== -1) {
            setIsFloatingMessageCounterVisible(!isReached);
        }
        if (isReached && readActionSkippedRef.current) {
            readActionSkippedRef.current = false;
            readNewestAction(reportID);
        }
    });

    // biome-ignore lint/correctness/useExhaustiveDependencies: a line that moves under the rows in sight is judged at once
    useEffect(() => {
        if (previous.current?.reportID === reportID) {
            onViewableItemsChanged(previous.current);
        }
    }, [markerIndex, reportID, onViewableItemsChanged]);

    const trackVerticalScrolling = useStableCallback((event?: ScrollEvent) => {
        if (event) {
            onTrackScrolling(event);
        }
        const beyond = currentVerticalScrollingOffsetRef.current - CONST.REPORT.ACTIONS.LATEST_MESSAGES_PILL_SCROLL_OFFSET_THRESHOLD;
        if (markerIndex === -1 && beyond !== 0 && beyond > 0 !== isFloatingMessageCounterVisible) {
            setIsFloatingMessageCounterVisible(beyond > 0);
        }
    });

    return {isFloatingMessageCounterVisible, setIsFloatingMessageCounterVisible, trackVerticalScrolling, onViewableItemsChanged};
}
