import {LegendList, type LegendListRef} from '@legendapp/list/react-native';
import {useEffect, useEffectEvent, useMemo, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ReportActionsListItemRenderer} from '@/components/chat/rows';
import {ActionSheetAwareView} from '@/components/kit/wrappers/ActionSheetAwareScrollView';
import {useIsReportFullyVisible} from '@/hooks/chat/useIsReportFullyVisible';
import {useScrollEventEmitter} from '@/hooks/layout/useScrollEventEmitter';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {untracked} from '@/korund';
import {isConsecutiveActionMadeByPreviousActor, isConsecutiveHoravelAutomaticTimerAction, isCreatedAction} from '@/libs/model/ReportActionsUtils';
import {chatIncludesHoravelWithID} from '@/libs/model/ReportUtils';
import {getReport, getReportMetadata} from '@/libs/records/reports';
import {markOpenReportEnd} from '@/libs/services/telemetry';
import {getDBTimeWithSkew} from '@/libs/text/DateUtils';
import type {Page, ReportAction} from '@/types';
import {FloatingMessageCounter} from './FloatingMessageCounter';
import {ListBoundaryLoader} from './ListBoundaryLoader';
import {MessageAnnouncer} from './MessageAnnouncer';
import type {Opening} from './opening';
import {useHighlight, useScrollAfterOwnAction} from './useOwnActions';
import {useReadMarking} from './useReadMarking';
import {useReportUnreadMessageScrollTracking} from './useReportUnreadMessageScrollTracking';
import {useRevealEditedAction} from './useRevealEditedAction';
import {useUnreadMarker} from './useUnreadMarker';

const {ACTION_VISIBLE_THRESHOLD} = CONST.REPORT.ACTIONS;
const {HEADER, FOOTER} = CONST.LIST_COMPONENTS;

const ESTIMATED_ROW_HEIGHT = 56;
/** Of what was read, so much stands above the unread line. */
const READ_CONTEXT_HEIGHT = 100;
const FOLLOWING = {animated: false};

const getKey = (action: ReportAction) => action.reportActionID;

type ReportActionsListProps = {
    reportID: string;
    /** The newest first. */
    actions: readonly ReportAction[];
    opening: Opening;
    hasOlderActions: boolean;
    hasNewerActions: boolean;
    isOldestMissing: boolean;
    isLoadingInitialReportActions: boolean;
    loadOlderChats: (isRetry?: boolean) => void;
    loadNewerChats: (isRetry?: boolean) => void;
    /** Tells the rows in sight when the list has come to rest; nothing at the end of the chat. */
    onRest: (pageInSight: Page | undefined) => void;
    /** The end of the chat is wanted, and isn't among the rows. */
    onJumpToEnd: () => void;
};

function getInitialScroll({at, reportActionID}: Opening, oldestFirst: readonly ReportAction[]) {
    const index = oldestFirst.findIndex((action) => getKey(action) === reportActionID);
    if (index < 0) {
        return {initialScrollAtEnd: true};
    }
    return {initialScrollIndex: at === 'link' ? {index, viewPosition: 0.5, viewPositionFallback: 'start' as const} : {index, viewOffset: READ_CONTEXT_HEIGHT}};
}

/** The rows of a chat. All rules count rows and distances from the newest end; only here are they turned round for the list. */
export function ReportActionsList({
    reportID,
    actions,
    opening,
    hasOlderActions,
    hasNewerActions,
    isOldestMissing,
    isLoadingInitialReportActions,
    loadOlderChats,
    loadNewerChats,
    onRest,
    onJumpToEnd,
}: ReportActionsListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const isFullyVisible = useIsReportFullyVisible();
    const isHoravelChat = useComputed(() => chatIncludesHoravelWithID(reportID), [reportID]);
    const paging = useComputed(() => {
        const metadata = getReportMetadata(reportID);
        return {
            isLoadingOlder: !!metadata?.isLoadingOlderReportActions,
            isLoadingNewer: !!metadata?.isLoadingNewerReportActions,
            hasOlderError: !!metadata?.hasLoadingOlderReportActionsError,
            hasNewerError: !!metadata?.hasLoadingNewerReportActionsError,
        };
    }, [reportID]);

    const list = useRef<LegendListRef>(null);
    const oldestFirst = useMemo(() => [...actions].reverse(), [actions]);
    const turn = (index: number) => actions.length - 1 - index;
    const [initialScroll] = useState(() => getInitialScroll(opening, oldestFirst));
    const [isPlaced, setIsPlaced] = useState(false);

    const offset = useRef(0);
    const [isNearEnd, setIsNearEnd] = useState(opening.at === 'end');
    const isWatching = isFullyVisible && isNearEnd && !hasNewerActions;

    const [readUntil] = useState(() => untracked(() => getReport(reportID)?.lastReadTime || getDBTimeWithSkew()));
    const markerID = useUnreadMarker({reportID, actions, readUntil, isWatching, hasOlderActions});
    const markerIndex = useMemo(() => (markerID ? actions.findIndex((action) => getKey(action) === markerID) : -1), [actions, markerID]);
    const readActionSkippedRef = useRef(false);
    const allowReading = useReadMarking({reportID, isWatching, readActionSkippedRef});

    const [tabStopID, setTabStopID] = useState<string>();
    const rest = () => {
        const state = list.current?.getState();
        const isAtChatEnd = !hasNewerActions && !!state?.isFollowingEnd;
        const inSight = isAtChatEnd || !state ? [] : [oldestFirst[state.end], oldestFirst[state.start]].flatMap((action) => (action ? getKey(action) : []));
        if (isAtChatEnd || inSight.length > 0) {
            onRest(isAtChatEnd ? undefined : inSight);
            // The newest row may not be drawn, and the keyboard must still find its way into the list.
            setTabStopID(offset.current < ACTION_VISIBLE_THRESHOLD ? undefined : inSight[0]);
        }
    };
    const emitScrollEvents = useScrollEventEmitter(rest);
    const {isFloatingMessageCounterVisible, setIsFloatingMessageCounterVisible, trackVerticalScrolling, onViewableItemsChanged} =
        useReportUnreadMessageScrollTracking({
            reportID,
            currentVerticalScrollingOffsetRef: offset,
            readActionSkippedRef,
            onTrackScrolling: emitScrollEvents,
            unreadMarkerReportActionIndex: markerIndex,
            isInverted: true,
        });

    const [isFarFromEnd, setIsFarFromEnd] = useState(false);
    /** Reads where the list stands, and asks for the page that lies within a screen from there. */
    const takeBearings = useStableCallback(() => {
        const state = list.current?.getState();
        if (!state || !isPlaced) {
            return;
        }
        offset.current = state.isFollowingEnd && !hasNewerActions ? 0 : Math.max(0, state.distanceFromEnd);
        setIsNearEnd(offset.current < ACTION_VISIBLE_THRESHOLD);
        setIsFarFromEnd(offset.current > CONST.REPORT.ACTIONS.LATEST_MESSAGES_PILL_SCROLL_OFFSET_THRESHOLD);
        if (isLoadingInitialReportActions) {
            return;
        }
        if (state.isNearStart) {
            loadOlderChats();
        }
        if (state.isNearEnd) {
            loadNewerChats();
        }
    });
    const onScroll = useStableCallback((event: object) => {
        takeBearings();
        trackVerticalScrolling(event);
        reportRowsInSight();
    });
    const reportRowsInSight = useStableCallback(() => {
        const state = list.current?.getState();
        if (state && isPlaced) {
            onViewableItemsChanged({viewableItems: [{index: turn(state.start)}, {index: turn(state.end)}]});
        }
    });

    const lookAround = useEffectEvent(() => {
        takeBearings();
        trackVerticalScrolling();
        reportRowsInSight();
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: what the list shows changes without any scrolling too
    useEffect(() => {
        const frame = requestAnimationFrame(() => lookAround());
        return () => cancelAnimationFrame(frame);
    }, [isPlaced, actions, markerID, isFullyVisible, isOffline, isLoadingInitialReportActions, hasOlderActions, hasNewerActions, paging]);

    const scrollToEnd = useStableCallback(() => {
        setIsFloatingMessageCounterVisible(false);
        allowReading();
        if (hasNewerActions) {
            onJumpToEnd();
        } else {
            list.current?.scrollToEnd({animated: false});
        }
    });
    const [highlightedID, highlight] = useHighlight(opening.at === 'link' ? opening.reportActionID : undefined);
    useScrollAfterOwnAction({reportID, actions, list, scrollToEnd, highlight});
    useRevealEditedAction(reportID, oldestFirst, list);

    const firstVisibleID = isOldestMissing ? undefined : oldestFirst.find((action) => !isCreatedAction(action))?.reportActionID;
    const renderItem = ({item, index}: {item: ReportAction; index: number}) => {
        const id = getKey(item);
        const place = turn(index);
        return (
            <ReportActionsListItemRenderer
                reportID={reportID}
                action={item}
                displayAsGroup={
                    !isConsecutiveHoravelAutomaticTimerAction(actions, place, isHoravelChat) && isConsecutiveActionMadeByPreviousActor(actions, place)
                }
                shouldDisplayNewMarker={id === markerID}
                isLinked={id === highlightedID}
                isTabStop={tabStopID ? id === tabStopID : place === 0}
                shouldDisplayReplyDivider={actions.length > 1}
                isFirstVisibleReportAction={id === firstVisibleID}
                shouldHideThreadDividerLine={!!markerID && markerID === firstVisibleID && (isCreatedAction(item) || id === markerID)}
            />
        );
    };

    const hasNewMessages = isFloatingMessageCounterVisible && markerIndex !== -1 && !isWatching;
    return (
        <View style={[styles.flex1, styles.overflowHidden]}>
            <FloatingMessageCounter isActive={hasNewMessages || isFarFromEnd || hasNewerActions} hasNewMessages={hasNewMessages} onClick={scrollToEnd} />
            <ActionSheetAwareView>
                <LegendList
                    ref={list}
                    {...initialScroll}
                    data={oldestFirst}
                    keyExtractor={getKey}
                    renderItem={renderItem}
                    extraData={renderItem}
                    estimatedItemSize={ESTIMATED_ROW_HEIGHT}
                    recycleItems={false}
                    alignItemsAtEnd
                    maintainScrollAtEnd={!hasNewerActions && FOLLOWING}
                    maintainVisibleContentPosition
                    onStartReachedThreshold={1}
                    onEndReachedThreshold={1}
                    onScroll={onScroll}
                    onLoad={() => {
                        setIsPlaced(true);
                        markOpenReportEnd(reportID);
                    }}
                    ListHeaderComponent={
                        <ListBoundaryLoader
                            type={FOOTER}
                            isLoadingOlderReportActions={paging.isLoadingOlder}
                            isLoadingInitialReportActions={isLoadingInitialReportActions && !hasOlderActions}
                            lastReportActionName={actions.at(-1)?.actionName}
                            hasError={paging.hasOlderError}
                            onRetry={() => loadOlderChats(true)}
                        />
                    }
                    ListFooterComponent={
                        <ListBoundaryLoader
                            type={HEADER}
                            isLoadingNewerReportActions={paging.isLoadingNewer}
                            hasError={paging.hasNewerError}
                            onRetry={() => loadNewerChats(true)}
                        />
                    }
                    role="feed"
                    aria-label={translate('reportActionsView.messages')}
                    keyboardShouldPersistTaps="handled"
                    style={styles.flex1}
                    contentContainerStyle={styles.pv4}
                    testID="report-actions-list"
                />
            </ActionSheetAwareView>
            <MessageAnnouncer newestAction={actions[0]} isListening={isFullyVisible && !hasNewerActions && !isLoadingInitialReportActions} />
        </View>
    );
}
