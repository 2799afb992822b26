import type {LegendListRef} from '@legendapp/list/react-native';
import {type RefObject, useEffect, useEffectEvent, useMemo, useRef} from 'react';
import {useScrollEventEmitter} from '@/hooks/layout/useScrollEventEmitter';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {subscribeToNewActionEvent} from '@/libs/actions/Report';
import {Navigation} from '@/libs/Navigation';
import {isReportTopmostSplitNavigator} from '@/libs/Navigation/helpers/isReportTopmostSplitNavigator';
import type {ReportAction} from '@/types';
import {type Chat, getLowestSeen, getOffset, isReading, isWatching, type Order, type Place, type PlaceEvent} from './place';
import {useReadMarking} from './useReadMarking';
import {useReportUnreadMessageScrollTracking} from './useReportUnreadMessageScrollTracking';

type ProgressOptions = {
    reportID: string;
    list: RefObject<LegendListRef | null>;
    place: Place;
    chat: Chat;
    tell: (event: PlaceEvent) => readonly Order[];
};

/** How far the reader has come: what counts as read, and whether the pill has to tell of more. */
export function useReadingProgress({reportID, list, place, chat, tell}: ProgressOptions) {
    const {actions} = chat;
    const markerID = place.mark.reportActionID;
    const markerIndex = useMemo(() => (markerID ? actions.findIndex(({reportActionID}) => reportActionID === markerID) : -1), [actions, markerID]);
    const readActionSkippedRef = useRef(false);
    const allowReading = useReadMarking({reportID, isWatching: isReading(place, chat), lineTime: actions[markerIndex]?.created, readActionSkippedRef});

    const noteRest = useScrollEventEmitter(() => {
        const sight = list.current?.getState();
        if (sight) {
            tell({type: 'rested', sight});
        }
    });
    const offsetRef = useRef(0);
    const pill = useReportUnreadMessageScrollTracking({
        reportID,
        currentVerticalScrollingOffsetRef: offsetRef,
        readActionSkippedRef,
        onTrackScrolling: noteRest,
        // Counted from the oldest row: what comes to the end must not move what is in sight.
        unreadMarkerReportActionIndex: place.isProvisional || markerIndex < 0 ? -1 : actions.length - 1 - markerIndex,
        isInverted: false,
    });

    /** To be called whenever the list has moved or changed. */
    const lookAround = useStableCallback((scrollEvent?: object) => {
        const sight = list.current?.getState();
        if (sight && place.isThere) {
            tell({type: 'looked', sight});
            offsetRef.current = getOffset(sight, chat);
            pill.trackVerticalScrolling(scrollEvent);
            pill.onViewableItemsChanged({viewableItems: [{index: sight.start}, {index: getLowestSeen(sight)}]});
        }
    });

    /** Whoever is taken to the end of the chat by this has read what comes before. */
    const goOn = useStableCallback((event: PlaceEvent) => {
        if (tell(event).some((order) => order.do === 'showEnd')) {
            pill.setIsFloatingMessageCounterVisible(false);
            allowReading();
        }
    });
    const showWritten = useEffectEvent((isFromCurrentUser: boolean, action?: ReportAction) => {
        if (isFromCurrentUser && (isReportTopmostSplitNavigator() || Navigation.getReportRHPActiveRoute())) {
            goOn({type: 'written', action});
        }
    });
    useEffect(() => subscribeToNewActionEvent(reportID, showWritten), [reportID]);

    // A list that follows what was missed is about to go back to it.
    const isLineBelow = pill.isFloatingMessageCounterVisible && markerIndex !== -1 && !place.isCatchingUp;
    return {lookAround, goOn, hasNewMessages: isLineBelow && !isWatching(place, chat)};
}
