import {LegendList, type LegendListRef} from '@legendapp/list/react-native';
import {useEffect, useLayoutEffect, useMemo, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {runAfterPaint} from '@/common/runAfterPaint';
import {ReportActionsListItemRenderer} from '@/components/chat/rows';
import {ActionSheetAwareView} from '@/components/kit/wrappers/ActionSheetAwareScrollView';
import {useIsReportFullyVisible} from '@/hooks/chat/useIsReportFullyVisible';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {untracked} from '@/korund';
import {
    getExpenseShownIn,
    isConsecutiveActionMadeByPreviousActor,
    isConsecutiveHoravelAutomaticTimerAction,
    isCreatedAction,
    isModifiedExpenseAction,
} from '@/libs/model/ReportActionsUtils';
import {chatIncludesHoravelWithID, isActionCreator, isMoneyRequest, isTaskReport} from '@/libs/model/ReportUtils';
import {getReport, getReportMetadata} from '@/libs/records/reports';
import {markOpenReportEnd} from '@/libs/services/telemetry';
import type {Page, ReportAction} from '@/types';
import {FloatingMessageCounter} from './FloatingMessageCounter';
import {HistoryPlace} from './HistoryPlace';
import {ListBoundaryLoader} from './ListBoundaryLoader';
import {MessageAnnouncer} from './MessageAnnouncer';
import type {Opening} from './opening';
import type {ReadingPlace} from './readingPlaces';
import {SCROLLER_PROPS} from './scrollerProps';
import {useEarlyReveal} from './useEarlyReveal';
import {useHistoryPlace} from './useHistoryPlace';
import {useKeepNewsInSight} from './useKeepNewsInSight';
import {useListPosition} from './useListPosition';
import {useHighlight, useScrollAfterOwnAction} from './useOwnActions';
import {useReadMarking} from './useReadMarking';
import {useReportUnreadMessageScrollTracking} from './useReportUnreadMessageScrollTracking';
import {useRevealEditedAction} from './useRevealEditedAction';
import {getReadUntil, useUnreadMarker} from './useUnreadMarker';

const {HEADER, FOOTER} = CONST.LIST_COMPONENTS;

const ESTIMATED_ROW_HEIGHT = 56;
/** Of what was read, so much stands above the unread line. */
const READ_CONTEXT_HEIGHT = 100;
/** The menu of a row stands a little above it. */
const CONTENT_PADDING = {paddingTop: 16, paddingBottom: 12};
/** Short, so that a real row is always in sight for the list to hold on to. */
const SKELETON_LENGTH = 3;
const HISTORY_HEIGHT = SKELETON_LENGTH * CONST.CHAT_SKELETON_VIEW.AVERAGE_ROW_HEIGHT;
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
    /** The right place to open at is known now, and the reader still waits where the list has opened. */
    onReopen: () => void;
    /** Tells where the reader was when the list went, unless they were at its end. */
    onLeave: (place: ReadingPlace | undefined) => void;
};

function getInitialScroll({at, reportActionID, top}: Opening, oldestFirst: readonly ReportAction[]) {
    if (at === 'start') {
        return {};
    }
    const index = oldestFirst.findIndex((action) => getKey(action) === reportActionID);
    if (index < 0) {
        return {initialScrollAtEnd: true};
    }
    if (at === 'place') {
        return {initialScrollIndex: {index, viewOffset: top}};
    }
    return {initialScrollIndex: at === 'link' ? {index, viewPosition: 0.5, viewPositionFallback: 'start' as const} : {index, viewOffset: READ_CONTEXT_HEIGHT}};
}

/** The rows of a chat. All rules count rows and distances from the newest end; only here are they turned round for the list. */
export function ReportActionsList({
    reportID,
    actions: latestActions,
    opening,
    hasOlderActions,
    hasNewerActions,
    isOldestMissing,
    isLoadingInitialReportActions,
    loadOlderChats,
    loadNewerChats,
    onRest,
    onJumpToEnd,
    onReopen,
    onLeave,
}: ReportActionsListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const isFullyVisible = useIsReportFullyVisible();
    const isHoravelChat = useComputed(() => chatIncludesHoravelWithID(reportID), [reportID]);
    const beginsWithDetails = useComputed(() => {
        const report = getReport(reportID);
        return isTaskReport(report) || isMoneyRequest(report) || !!getExpenseShownIn(report);
    }, [reportID]);
    const paging = useComputed(() => {
        const metadata = getReportMetadata(reportID);
        return {
            isLoadingOlder: !!metadata?.isLoadingOlderReportActions,
            isLoadingNewer: !!metadata?.isLoadingNewerReportActions,
            hasOlderError: !!metadata?.hasLoadingOlderReportActionsError,
            hasNewerError: !!metadata?.hasLoadingNewerReportActionsError,
        };
    }, [reportID]);

    // The list finds its first place by an index, so the rows must stay as they are until it is there.
    const [isPlaced, setIsPlaced] = useState(false);
    const [firstActions] = useState(latestActions);
    const actions = isPlaced || firstActions.length === 0 ? latestActions : firstActions;

    const list = useRef<LegendListRef>(null);
    useEarlyReveal(list, !isPlaced && opening.at === 'end');
    const isHistoryMissing = hasOlderActions || (isOldestMissing && (isLoadingInitialReportActions || isOffline));
    const {hasHistoryPlace, onListMoved, onMetricsChange} = useHistoryPlace(list, isHistoryMissing, isPlaced);
    const oldestFirst = useMemo(() => [...actions].reverse(), [actions]);
    const turn = (index: number) => actions.length - 1 - index;
    const [initialScroll] = useState(() => getInitialScroll(opening, oldestFirst));

    const [isProvisional, setIsProvisional] = useState(!!opening.isProvisional);
    const {offsetRef, isNearEnd, isFarFromEnd, tabStopID, shouldFollow, measure, noteScrolling} = useListPosition({
        list,
        oldestFirst,
        opensAtEnd: opening.at === 'end' || isProvisional,
        hasNewerActions,
        onRest,
    });
    const endWaiting = useStableCallback(() => (isNearEnd ? onReopen() : setIsProvisional(false)));
    useEffect(() => {
        if (isProvisional && !isLoadingInitialReportActions) {
            endWaiting();
        }
    }, [isProvisional, isLoadingInitialReportActions, endWaiting]);
    const isWatching = isFullyVisible && isNearEnd && !hasNewerActions;

    const [readUntil] = useState(() => untracked(() => getReadUntil(reportID, actions)));
    const markerID = useUnreadMarker({reportID, actions, readUntil, isWatching, hasOlderActions});
    const markerIndex = useMemo(() => (markerID ? actions.findIndex((action) => getKey(action) === markerID) : -1), [actions, markerID]);
    const readActionSkippedRef = useRef(false);
    // An expense is read and edited at the top of its list, and one's own edits must not leave it unread.
    const isReading = !isProvisional && (opening.at === 'start' ? isFullyVisible && !hasNewerActions : isWatching);
    const allowReading = useReadMarking({reportID, isWatching: isReading, readActionSkippedRef});

    const {isFloatingMessageCounterVisible, setIsFloatingMessageCounterVisible, trackVerticalScrolling, onViewableItemsChanged} =
        useReportUnreadMessageScrollTracking({
            reportID,
            currentVerticalScrollingOffsetRef: offsetRef,
            readActionSkippedRef,
            onTrackScrolling: noteScrolling,
            unreadMarkerReportActionIndex: isProvisional ? -1 : markerIndex,
            isInverted: true,
        });

    const news = useKeepNewsInSight({list, oldestFirst, markerID, isFullyVisible, contextHeight: READ_CONTEXT_HEIGHT});

    // A list that opens at its start stays there, however near the end is, until the reader moves.
    const [isHeldAtStart, setIsHeldAtStart] = useState(opening.at === 'start');
    const [isBeginningOnTop, setIsBeginningOnTop] = useState(opening.at === 'start');
    // Whoever has just pressed a switch of the expense finds it where it was, and not the next row.
    const hasJustEdited = useComputed(() => isModifiedExpenseAction(actions[0]) && isActionCreator(actions[0]), [actions]);

    /** Reads where the list stands and what can be seen, and asks for a page that lies within a screen from there. */
    const lookAround = useStableCallback((scrollEvent?: object) => {
        const state = list.current?.getState();
        if (!state || !isPlaced) {
            return;
        }
        news.look();
        measure();
        setIsBeginningOnTop(state.start === 0);
        if (state.scroll > 0) {
            setIsHeldAtStart(false);
        }
        onListMoved();
        trackVerticalScrolling(scrollEvent);
        onViewableItemsChanged({viewableItems: [state.start, state.end].map((index) => ({index: turn(index)}))});
        if (state.isNearStart && !isLoadingInitialReportActions) {
            loadOlderChats();
        }
        if (state.isNearEnd && !isLoadingInitialReportActions) {
            loadNewerChats();
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: what the list shows changes without any scrolling too
    useEffect(() => {
        const frame = requestAnimationFrame(() => lookAround());
        return () => cancelAnimationFrame(frame);
    }, [isPlaced, actions, markerID, isFullyVisible, isOffline, isLoadingInitialReportActions, hasOlderActions, hasNewerActions, paging, lookAround]);

    const noteLeaving = useStableCallback(() => {
        const anchor = isPlaced && !list.current?.getState().isFollowingEnd ? list.current?.anchorVisibleContent({hold: false}) : undefined;
        onLeave(anchor && {reportActionID: anchor.key, top: -anchor.offset});
    });
    useLayoutEffect(() => noteLeaving, [noteLeaving]);

    const scrollToEnd = useStableCallback(() => {
        setIsFloatingMessageCounterVisible(false);
        setIsHeldAtStart(false);
        news.release();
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

    // A row that has stood on top keeps its sender's name when older ones come. Without it the row would shrink under the reader's eyes.
    const [pageHeadIDs, setPageHeadIDs] = useState<readonly string[]>([]);
    const oldestID = oldestFirst[0]?.reportActionID;
    if (hasOlderActions && oldestID && !pageHeadIDs.includes(oldestID)) {
        setPageHeadIDs([...pageHeadIDs, oldestID]);
    }

    // A slow device measures the rows of a new page after the list has stopped making up for that. When it looks at them once more, it does.
    const [settledID, setSettledID] = useState(oldestID);
    useEffect(() => (isPlaced && settledID !== oldestID ? runAfterPaint(() => setSettledID(oldestID)) : undefined), [isPlaced, settledID, oldestID]);
    useEffect(
        () =>
            // From then on the topmost row in sight stays where it is, and no longer the one that was on top before the page came.
            runAfterPaint(() => {
                if (settledID && list.current && !list.current.getState().isFollowingEnd) {
                    list.current.anchorVisibleContent();
                }
            }),
        [settledID],
    );

    const firstVisibleID = isOldestMissing ? undefined : oldestFirst.find((action) => !isCreatedAction(action))?.reportActionID;
    const renderItem = ({item, index}: {item: ReportAction; index: number}) => {
        const id = getKey(item);
        const place = turn(index);
        return (
            <ReportActionsListItemRenderer
                reportID={reportID}
                action={item}
                displayAsGroup={
                    !pageHeadIDs.includes(id) &&
                    !isConsecutiveHoravelAutomaticTimerAction(actions, place, isHoravelChat) &&
                    isConsecutiveActionMadeByPreviousActor(actions, place)
                }
                shouldDisplayNewMarker={id === markerID}
                isLinked={id === highlightedID}
                isTabStop={tabStopID ? id === tabStopID : place === 0}
                shouldDisplayReplyDivider={actions.length > 1 && isCreatedAction(item)}
                isFirstVisibleReportAction={id === firstVisibleID}
                shouldHideThreadDividerLine={!!markerID && markerID === firstVisibleID && isCreatedAction(item)}
            />
        );
    };

    const hasNewMessages = isFloatingMessageCounterVisible && markerIndex !== -1 && !isWatching;
    // The pill would lie over what an expense or a task is about, where nobody can scroll that out from under it.
    const isCoveringDetails = beginsWithDetails && isBeginningOnTop;
    return (
        <View style={[styles.flex1, styles.overflowHidden]}>
            <FloatingMessageCounter
                isActive={!isCoveringDetails && (hasNewMessages || (isFarFromEnd && opening.at !== 'start') || hasNewerActions)}
                hasNewMessages={hasNewMessages}
                onClick={scrollToEnd}
            />
            <ActionSheetAwareView>
                <LegendList
                    ref={list}
                    {...initialScroll}
                    data={oldestFirst}
                    dataVersion={settledID}
                    keyExtractor={getKey}
                    renderItem={renderItem}
                    extraData={renderItem}
                    estimatedItemSize={ESTIMATED_ROW_HEIGHT}
                    recycleItems={false}
                    alignItemsAtEnd={!beginsWithDetails}
                    maintainScrollAtEnd={shouldFollow && !isHeldAtStart && !news.isHeldAtNews && !hasJustEdited && FOLLOWING}
                    maintainVisibleContentPosition
                    onStartReachedThreshold={1.5}
                    onEndReachedThreshold={1}
                    onScroll={lookAround}
                    onLoad={() => {
                        setIsPlaced(true);
                        markOpenReportEnd(reportID);
                    }}
                    onMetricsChange={onMetricsChange}
                    ListHeaderComponent={
                        <View>
                            {hasHistoryPlace && (
                                <HistoryPlace
                                    list={list}
                                    height={HISTORY_HEIGHT}
                                    listPadding={CONTENT_PADDING.paddingTop + CONTENT_PADDING.paddingBottom}
                                    isAlignedAtEnd={!beginsWithDetails}
                                >
                                    {(length) => (
                                        <ListBoundaryLoader
                                            type={FOOTER}
                                            isLoadingOlderReportActions={paging.isLoadingOlder}
                                            isLoadingInitialReportActions={isLoadingInitialReportActions}
                                            lastReportActionName={actions.at(-1)?.actionName}
                                            hasError={paging.hasOlderError}
                                            onRetry={() => loadOlderChats(true)}
                                            skeletonLength={length}
                                        />
                                    )}
                                </HistoryPlace>
                            )}
                        </View>
                    }
                    ListFooterComponent={
                        <ListBoundaryLoader
                            type={HEADER}
                            isLoadingNewerReportActions={paging.isLoadingNewer}
                            hasError={paging.hasNewerError}
                            onRetry={() => loadNewerChats(true)}
                        />
                    }
                    aria-label={translate('reportActionsView.messages')}
                    style={styles.flex1}
                    contentContainerStyle={CONTENT_PADDING}
                    {...SCROLLER_PROPS}
                />
            </ActionSheetAwareView>
            <MessageAnnouncer newestAction={actions[0]} isInSight={isFullyVisible && !hasNewerActions} isLoading={isLoadingInitialReportActions} />
        </View>
    );
}
