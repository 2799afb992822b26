import {useEffect, useMemo, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {UserTypingEventListener} from '@/components/chat/composer/UserTypingEventListener';
import {FloatingMessageCounter} from '@/components/chat/list/FloatingMessageCounter';
import {ListBoundaryLoader} from '@/components/chat/list/ListBoundaryLoader';
import {MessageAnnouncer} from '@/components/chat/list/MessageAnnouncer';
import {renderMessagesScroller} from '@/components/chat/list/scrollerProps';
import {ReportActionsListItemRenderer} from '@/components/chat/rows';
import {MoneyRequestViewReportFields} from '@/components/expenses/view/MoneyRequestViewReportFields';
import {RefusedAddition} from '@/components/expenses/view/RefusedAddition';
import {Text} from '@/components/kit/basics/Text';
import {WindowedList, type WindowedListHandle} from '@/components/kit/lists/WindowedList';
import {ActionSheetAwareView} from '@/components/kit/wrappers/ActionSheetAwareScrollView';
import {useNewTransactions} from '@/hooks/expenses/useNewTransactions';
import {useCopySelectionHelper} from '@/hooks/input/useCopySelectionHelper';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {isConsecutiveActionMadeByPreviousActor} from '@/libs/model/ReportActionsUtils';
import {getPolicy} from '@/libs/records/policies';
import {markOpenReportEnd} from '@/libs/services/telemetry';
import type {Report} from '@/types';
import {type Entry, getEntryHeight, getEntryKey, getEntryKind, listHistoryEntries, listTableEntries, toActionKey, toExpenseKey} from './entries';
import {RefusedReport} from './RefusedReport';
import {useTicks, useToggleExpenses} from './selection/useSelection';
import {useSelectionKeeper} from './selection/useSelectionKeeper';
import {MoneyRequestReportGroupHeader} from './table/MoneyRequestReportGroupHeader';
import {MoneyRequestReportTableHeader, SelectAllRow} from './table/MoneyRequestReportTableHeader';
import {MoneyRequestReportTransactionItem} from './table/MoneyRequestReportTransactionItem';
import {ReportTotal} from './table/ReportTotal';
import {useIsTableTooWide} from './table/useIsTableTooWide';
import {useReportTable} from './table/useReportTable';
import {ReportTableSkeleton, SearchMoneyRequestReportEmptyState} from './table/withoutRows';
import {useHistoryReading} from './useHistoryReading';
import {useIsEndInSight, useReveal} from './useListPlace';
import {useOpenExpense} from './useOpenExpense';
import {useReportHistory} from './useReportHistory';

type MoneyRequestReportActionsListProps = {
    report: Report;
    linkedReportActionID?: string;
    /** The server has not yet answered this opening of the report. */
    isOpening: boolean;
};

/** The body of a report of several expenses: its fields, its table, its total and its history, in one scroll that opens at the top. */
export function MoneyRequestReportActionsList({report, linkedReportActionID, isOpening}: MoneyRequestReportActionsListProps) {
    const {reportID, policyID, currency = ''} = report;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const isCard = useIsTableTooWide();
    const policy = useComputed(() => getPolicy(policyID), [policyID]);
    useCopySelectionHelper();
    useEffect(() => markOpenReportEnd(reportID), [reportID]);

    const table = useReportTable(report, isOpening);
    const {sorted, groups, isWaiting, layout, selectableIDs, sorting} = table;
    const history = useReportHistory(reportID, isOpening);
    const {actions, isIncomplete} = history;
    const tableEntries = useMemo(() => listTableEntries(sorted, groups, isWaiting), [sorted, groups, isWaiting]);
    const entries = useMemo(() => [...tableEntries, ...listHistoryEntries(actions, isIncomplete)], [tableEntries, actions, isIncomplete]);

    // Only a phone's list hears of ticks: the first one brings out the boxes of all rows.
    const isSelecting = useTicks(isSmallScreenWidth ? selectableIDs : CONST.EMPTY_ARRAY) !== 'none';
    const hasBoxes = isSelecting || !isSmallScreenWidth;
    const toggle = useStableCallback(useToggleExpenses(reportID));
    useSelectionKeeper(selectableIDs);
    const openExpense = useOpenExpense(reportID, table, isOpening || isIncomplete);
    const [focusedID, setFocusedID] = useState<string>();
    const firstID = (groups?.[0]?.transactions ?? sorted)[0]?.transactionID;
    const tabStopID = focusedID && selectableIDs.includes(focusedID) ? focusedID : firstID;

    const list = useRef<WindowedListHandle>(null);
    const {reveal, highlightedKey} = useReveal(list, entries);
    const newExpenseID = useNewTransactions(!isWaiting && (!isOpening || isOffline), table.expenses)[0]?.transactionID;
    useEffect(() => {
        if (newExpenseID) {
            reveal({key: toExpenseKey(newExpenseID), shouldHighlight: true});
        }
    }, [newExpenseID, reveal]);
    useEffect(() => {
        if (linkedReportActionID) {
            reveal({key: toActionKey(linkedReportActionID), shouldHighlight: true, isAtTop: true});
        }
    }, [linkedReportActionID, reveal]);

    const {frame, endMark, isEndInSight, check} = useIsEndInSight(entries, isOpening);
    const revealAction = (reportActionID: string | undefined) => reveal(reportActionID ? {key: toActionKey(reportActionID)} : undefined);
    const {markerID, hasUnseenNews, isFullyVisible} = useHistoryReading({reportID, actions, isIncomplete, isOpening, isEndInSight, revealAction});

    const renderEntry = (entry: Entry) => {
        switch (entry.kind) {
            case 'group':
                return (
                    <MoneyRequestReportGroupHeader
                        group={entry.group}
                        currency={currency}
                        isGroupedByTag={table.isGroupedByTag}
                        isSelectionModeEnabled={hasBoxes}
                        onToggleSelection={toggle}
                    />
                );
            case 'expense':
                return (
                    <MoneyRequestReportTransactionItem
                        transaction={entry.transaction}
                        reportAction={table.actions[entry.transaction.transactionID]}
                        layout={layout}
                        isCard={isCard}
                        shouldShowCheckbox={hasBoxes}
                        isSelectionModeEnabled={isSelecting}
                        isHighlighted={entry.key === highlightedKey}
                        isTabStop={entry.transaction.transactionID === tabStopID}
                        onOpen={openExpense}
                        onToggleSelection={toggle}
                        onKeyboardFocus={setFocusedID}
                    />
                );
            case 'total':
                return <ReportTotal reportID={reportID} />;
            case 'empty':
                return <SearchMoneyRequestReportEmptyState reportID={reportID} />;
            case 'skeleton':
                return <ReportTableSkeleton reportID={reportID} />;
            case 'history':
                return (
                    <>
                        <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.labelStrong, styles.borderTop, styles.mh5, styles.pt4, styles.pb2]}>
                            {translate('expenseTable.history')}
                        </Text>
                        {isIncomplete && (
                            <ListBoundaryLoader
                                type={CONST.LIST_COMPONENTS.FOOTER}
                                isLoadingInitialReportActions
                                isLoadingOlderReportActions={history.isLoading}
                                hasError={history.hasError}
                                onRetry={history.retry}
                                skeletonLength={1}
                            />
                        )}
                    </>
                );
            default:
                return (
                    <ReportActionsListItemRenderer
                        reportID={reportID}
                        action={entry.action}
                        displayAsGroup={isConsecutiveActionMadeByPreviousActor(actions, entry.place)}
                        shouldDisplayNewMarker={entry.action.reportActionID === markerID}
                        isLinked={entry.key === highlightedKey}
                        isTabStop={entry.place === 0}
                    />
                );
        }
    };

    const heads = isCard ? (
        hasBoxes && <SelectAllRow selectableIDs={selectableIDs} onToggleSelection={toggle} />
    ) : (
        <MoneyRequestReportTableHeader
            {...layout.sizes}
            {...sorting}
            columns={layout.columns}
            shouldShowSorting
            onSortPress={(sortBy, sortOrder) => table.setSorting({sortBy, sortOrder})}
            selectableIDs={selectableIDs}
            onToggleSelection={toggle}
        />
    );

    return (
        <View ref={frame} collapsable={false} style={[styles.flex1, styles.overflowHidden]}>
            <FloatingMessageCounter isActive={hasUnseenNews && !isEndInSight} hasNewMessages onClick={() => revealAction(actions[0]?.reportActionID)} />
            <ActionSheetAwareView>
                <WindowedList
                    ref={list}
                    testID="money-request-report-actions-list"
                    role="group"
                    accessibilityLabel={translate('expenseTable.expenses')}
                    data={entries}
                    getKey={getEntryKey}
                    getKind={getEntryKind}
                    getExpectedLength={getEntryHeight}
                    renderItem={renderEntry}
                    header={
                        <View style={styles.pt2}>
                            <RefusedReport report={report} isEmpty={table.expenses.length === 0} />
                            <RefusedAddition report={report} />
                            <MoneyRequestViewReportFields report={report} policy={policy} />
                            {sorted.length > 0 && heads}
                        </View>
                    }
                    footer={<View ref={endMark} collapsable={false} style={styles.pt3} />}
                    shouldKeepPlace
                    onOffsetChange={check}
                    keyboardShouldPersistTaps="handled"
                    renderScrollComponent={renderMessagesScroller}
                    style={styles.flex1}
                />
            </ActionSheetAwareView>
            <MessageAnnouncer newestAction={actions[0]} isInSight={isFullyVisible} isLoading={isOpening} />
            <UserTypingEventListener report={report} />
        </View>
    );
}
