import {LegendList, type LegendListRef} from '@legendapp/list/react-native';
import {useEffect, useMemo, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ReportActionsListItemRenderer} from '@/components/chat/rows';
import {ActionSheetAwareView} from '@/components/kit/wrappers/ActionSheetAwareScrollView';
import {useIsReportFullyVisible} from '@/hooks/chat/useIsReportFullyVisible';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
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
import {getInitialScroll, type Opening} from './opening';
import {isFollowing} from './place';
import type {ReadingPlace} from './readingPlaces';
import {SCROLLER_PROPS} from './scrollerProps';
import {useEarlyReveal} from './useEarlyReveal';
import {useHighlight} from './useHighlight';
import {usePlace} from './usePlace';
import {useReadingProgress} from './useReadingProgress';

const {HEADER, FOOTER} = CONST.LIST_COMPONENTS;

const ESTIMATED_ROW_HEIGHT = 56;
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

    // Whoever has just pressed a switch of the expense finds it where it was, and not the next row.
    const hasJustEdited = useComputed(() => isModifiedExpenseAction(latestActions[0]) && isActionCreator(latestActions[0]), [latestActions]);

    const list = useRef<LegendListRef>(null);
    const [highlightedID, highlight] = useHighlight(opening.at === 'link' ? opening.reportActionID : undefined);
    const {place, chat, tell, onLoad, onUserScroll, onMetricsChange} = usePlace({
        reportID,
        list,
        opening,
        highlight,
        loadOlderChats,
        loadNewerChats,
        onRest,
        onJumpToEnd,
        onReopen,
        onLeave,
        latestChat: {
            actions: latestActions,
            hasOlderActions,
            hasNewerActions,
            isFullyVisible,
            isOffline,
            hasJustEdited,
            isHistoryMissing: hasOlderActions || (isOldestMissing && (isLoadingInitialReportActions || isOffline)),
            isLoading: isLoadingInitialReportActions,
        },
    });
    const {isThere, pageHeadIDs, tabStopID} = place;
    const {actions} = chat;
    const markerID = place.mark.reportActionID;
    const oldestFirst = useMemo(() => [...actions].reverse(), [actions]);
    const turn = (index: number) => actions.length - 1 - index;
    const [initialScroll] = useState(() => getInitialScroll(opening, oldestFirst));
    useEarlyReveal(list, !isThere && opening.at === 'end');

    const {lookAround, goOn, hasNewMessages} = useReadingProgress({reportID, list, place, chat, tell});
    // biome-ignore lint/correctness/useExhaustiveDependencies: what the list shows changes without any scrolling too
    useEffect(() => {
        const frame = requestAnimationFrame(() => lookAround());
        return () => cancelAnimationFrame(frame);
    }, [isThere, actions, markerID, isFullyVisible, isOffline, isLoadingInitialReportActions, hasOlderActions, hasNewerActions, paging, lookAround]);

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

    // The pill would lie over what an expense or a task is about, where nobody can scroll that out from under it.
    const isCoveringDetails = beginsWithDetails && place.isBeginningOnTop;
    return (
        // A list that is scrolled before it has found its place loses it, and lands far back.
        <View style={[styles.flex1, styles.overflowHidden, !isThere && styles.pointerEventsNone]}>
            <FloatingMessageCounter
                isActive={!isCoveringDetails && (hasNewMessages || (place.isFarFromEnd && opening.at !== 'start') || hasNewerActions)}
                hasNewMessages={hasNewMessages}
                onClick={() => goOn({type: 'endWanted'})}
            />
            <ActionSheetAwareView>
                <LegendList
                    ref={list}
                    {...initialScroll}
                    data={oldestFirst}
                    dataVersion={place.settledID}
                    keyExtractor={getKey}
                    renderItem={renderItem}
                    extraData={renderItem}
                    estimatedItemSize={ESTIMATED_ROW_HEIGHT}
                    recycleItems={false}
                    alignItemsAtEnd={!beginsWithDetails}
                    maintainScrollAtEnd={isFollowing(place, chat) && FOLLOWING}
                    maintainVisibleContentPosition
                    onStartReachedThreshold={1.5}
                    onEndReachedThreshold={1}
                    onScroll={lookAround}
                    onLoad={() => {
                        onLoad();
                        markOpenReportEnd(reportID);
                    }}
                    onUserScroll={place.isHeldAtStart ? onUserScroll : undefined}
                    onMetricsChange={onMetricsChange}
                    ListHeaderComponent={
                        <View>
                            {place.hasHistoryPlace && (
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
