import type {LegendListMetrics, LegendListRef} from '@legendapp/list/react-native';
import {type RefObject, useEffect, useEffectEvent, useInsertionEffect, useLayoutEffect, useReducer, useRef} from 'react';
import {runAfterPaint} from '@/common/runAfterPaint';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useNetwork} from '@/hooks/store/useNetwork';
import {untracked} from '@/korund';
import {subscribeToReportEvent} from '@/libs/actions/Report';
import {getServerTime} from '@/libs/text/DateUtils';
import type {Page} from '@/types';
import {type Opening, READ_CONTEXT_HEIGHT} from './opening';
import {type Chat, getShownActions, isBehind, movePlace, type Order, openPlace, type Place, type PlaceEvent} from './place';
import type {ReadingPlace} from './readingPlaces';
import {getReadUntil, useMarkings, useReading} from './useUnreadMarker';

type PlaceOptions = {
    reportID: string;
    list: RefObject<LegendListRef | null>;
    opening: Opening;
    /** As it is now. The list may still show the rows that it began with. */
    latestChat: Chat;
    loadOlderChats: () => void;
    loadNewerChats: () => void;
    onRest: (pageInSight: Page | undefined) => void;
    onJumpToEnd: () => void;
    onReopen: () => void;
    onLeave: (place: ReadingPlace | undefined) => void;
    highlight: (reportActionID: string) => void;
};

/** The reader's place in a chat. This tells `movePlace` what happens, and has the list do what that orders. */
export function usePlace({reportID, list, opening, latestChat, highlight, ...handlers}: PlaceOptions) {
    const reading = useReading(reportID);
    const [place, dispatch] = useReducer(
        (before: Place, {event, chat}: {event: PlaceEvent; chat: Chat}) => untracked(() => movePlace(before, event, chat).place),
        undefined,
        () => untracked(() => openPlace(opening, latestChat, getReadUntil(reportID, latestChat.actions), reading)),
    );
    const chat = {...latestChat, actions: getShownActions(place, latestChat.actions)};
    // The unread line comes in the same picture as its message.
    if (isBehind(place, chat)) {
        dispatch({event: {type: 'rows', reading}, chat});
    }

    const obey = (order: Order) => {
        switch (order.do) {
            case 'showEnd':
                return order.isMissing ? handlers.onJumpToEnd() : list.current?.scrollToEnd({animated: false});
            case 'showRow':
                return setTimeout(() => list.current?.scrollToKey({key: order.key, viewPosition: 0.5}), order.afterMs);
            case 'highlight':
                return highlight(order.key);
            case 'scrollTo':
                return list.current?.scrollToOffset({offset: order.offset, animated: false});
            case 'scrollToEnd':
                return list.current?.scrollToEnd({animated: false});
            case 'stopScrolling':
                return list.current?.cancelScroll();
            case 'hold':
                return list.current?.anchorVisibleContent();
            case 'loadOlder':
                return handlers.loadOlderChats();
            case 'loadNewer':
                return handlers.loadNewerChats();
            case 'openAnew':
                return handlers.onReopen();
            case 'noteRows':
                return handlers.onRest(order.rows);
        }
    };
    // Several things can happen before the list is drawn again.
    const latestPlace = useRef(place);
    useInsertionEffect(() => {
        latestPlace.current = place;
    }, [place]);
    const tell = useStableCallback((event: PlaceEvent): readonly Order[] => {
        const {place: next, orders} = movePlace(latestPlace.current, event, chat);
        if (next !== latestPlace.current) {
            latestPlace.current = next;
            dispatch({event, chat});
        }
        orders.forEach(obey);
        return orders;
    });
    const getSight = () => list.current?.getState();

    const {isThere, isDrawnThere, isProvisional, canFollow, heldID, hasHistoryPlace, settledID} = place;
    const {isLoading, hasNewerActions, isHistoryMissing, isFullyVisible} = chat;
    const oldestID = chat.actions.at(-1)?.reportActionID;

    useEffect(() => {
        if (isProvisional && !isLoading) {
            tell({type: 'answered'});
        }
    }, [isProvisional, isLoading, tell]);
    useEffect(() => (isThere && !isDrawnThere ? runAfterPaint(() => tell({type: 'thereDrawn'})) : undefined), [isThere, isDrawnThere, tell]);
    useEffect(() => {
        const frame = canFollow === hasNewerActions ? requestAnimationFrame(() => tell({type: 'newestDrawn'})) : 0;
        return () => cancelAnimationFrame(frame);
    }, [canFollow, hasNewerActions, tell]);
    const noteHistory = useStableCallback(() => tell({type: 'historyDrawn', sight: getSight()}));
    useEffect(
        () => (isDrawnThere && hasHistoryPlace !== isHistoryMissing ? runAfterPaint(noteHistory) : undefined),
        [isDrawnThere, hasHistoryPlace, isHistoryMissing, noteHistory],
    );
    useEffect(
        () => (isDrawnThere && settledID !== oldestID ? runAfterPaint(() => tell({type: 'olderDrawn'})) : undefined),
        [isDrawnThere, settledID, oldestID, tell],
    );
    const noteSettled = useStableCallback(() => {
        const sight = getSight();
        if (sight) {
            tell({type: 'olderSettled', sight});
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: this is the occasion
    useEffect(() => runAfterPaint(noteSettled), [settledID, noteSettled]);

    // Only now has the list been told not to follow.
    useLayoutEffect(() => {
        if (heldID) {
            list.current?.scrollToKey({key: heldID, viewOffset: READ_CONTEXT_HEIGHT, animated: false});
        }
    }, [heldID, list]);

    useNetwork({onReconnect: () => tell({type: 'reconnected', now: getServerTime()})});
    // biome-ignore lint/correctness/useExhaustiveDependencies: this is the occasion
    useEffect(() => {
        tell({type: 'sightChanged', now: getServerTime()});
    }, [isFullyVisible, tell]);

    useMarkings(reportID, (time) => tell({type: 'marked', time, reading}));
    const {lastReadTime} = reading;
    useEffect(() => {
        tell({type: 'read', time: lastReadTime});
    }, [lastReadTime, tell]);
    const noteEditing = useEffectEvent((reportActionID: string) => {
        const sight = getSight();
        if (sight) {
            tell({type: 'editing', reportActionID, sight});
        }
    });
    useEffect(() => subscribeToReportEvent('editReportAction_', reportID, noteEditing), [reportID]);

    const noteLeaving = useStableCallback(() => {
        const anchor = isThere && !getSight()?.isFollowingEnd ? list.current?.anchorVisibleContent({hold: false}) : undefined;
        handlers.onLeave(anchor && {reportActionID: anchor.key, top: -anchor.offset});
    });
    useLayoutEffect(() => noteLeaving, [noteLeaving]);

    return {
        place,
        chat,
        tell,
        onLoad: () => tell({type: 'there', sight: getSight()}),
        onUserScroll: () => tell({type: 'scrolledByHand'}),
        onMetricsChange: ({headerSize}: LegendListMetrics) => tell({type: 'headerMeasured', size: headerSize}),
    };
}
