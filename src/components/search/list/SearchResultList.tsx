import type {ReactNode} from 'react';
import {useLayoutEffect, useMemo, useRef, useState} from 'react';
import type {NativeScrollEvent} from 'react-native';
import {Platform, RefreshControl, View} from 'react-native';
import {CONST} from '@/CONST';
import type {WindowedListHandle} from '@/components/kit/lists/WindowedList';
import {WindowedList} from '@/components/kit/lists/WindowedList';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {Modal} from '@/components/kit/overlays/Modal';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {TABLE_ROW_HEIGHT} from '@/components/search/rows/cells';
import {measureTable} from '@/components/search/rows/fitColumns';
import {OpenGroupsContext} from '@/components/search/rows/groups/TransactionGroupListItem';
import {SearchRow} from '@/components/search/rows/SearchRow';
import type {SearchRowProps} from '@/components/search/rows/types';
import {getTableSizes} from '@/components/search/rows/useFittingColumns';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {turnOnMobileSelectionMode} from '@/libs/actions/MobileSelectionMode';
import {getTableMinWidth} from '@/libs/model/SearchUIUtils';
import {LedgerraIcons, webStyle} from '@/styles';
import type {SearchListItem} from '@/types';
import {LeavingRow, useLeavingRows} from './leavingRows';
import {listResultIDs} from './useNewSearchResultsHighlight';

const ROW_GAP = 8;
const CARD_HEIGHT = 132;
/** Lets the last row scroll clear of the floating buttons. */
const END_ROOM = 88;
/** For the rows and their heads, so that these stay above their columns where a scroll bar takes room. */
const SCROLL_BAR_ROOM = webStyle({scrollbarGutter: 'stable'});

export type ListScrollProps = {
    /** Room for what a phone lays over the top of the list. */
    topInset?: number;
    onScroll?: (event: NativeScrollEvent) => void;
};

type SearchResultListProps = ListScrollProps &
    Omit<SearchRowProps, 'item' | 'isTabStop' | 'onFocus' | 'onLongPressRow' | 'newTransactionID'> & {
        rows: readonly SearchListItem[];
        newIDs: ReadonlySet<string>;
        heads: ReactNode;
        footer: ReactNode;
        isSelectable: boolean;
        /** Chosen columns get room to be read. The usual ones give way, so that the buttons stay in sight. */
        hasChosenColumns: boolean;
        initialOffset: number;
        onEndReached: () => void;
        onRefresh: () => void;
    };

const getKey = ({keyForList}: SearchListItem) => keyForList;
/** How high a row is expected to be: a line of the table, or a card. */
export const getRowLength = (isLargeScreenWidth: boolean) => (isLargeScreenWidth ? TABLE_ROW_HEIGHT + ROW_GAP : CARD_HEIGHT);
const getLineLength = () => getRowLength(true);
const getCardLength = () => getRowLength(false);

/** The rows under their heads. A table that is too wide scrolls sideways with them. */
export function SearchResultList({
    rows,
    newIDs,
    heads,
    footer,
    isSelectable,
    hasChosenColumns,
    initialOffset,
    onEndReached,
    onRefresh,
    topInset = 0,
    onScroll,
    ...row
}: SearchResultListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isLargeScreenWidth, isSmallScreenWidth} = useResponsiveLayout();
    const isFocused = useIsScreenFocused();
    const list = useRef<WindowedListHandle>(null);
    const {shown, leavingKeys} = useLeavingRows(rows);
    const [openGroups] = useState(() => new Map<string, number>());
    const [focusedKey, setFocusedKey] = useState<string>();
    const [pressed, setPressed] = useState<{item?: SearchListItem; isOffered: boolean}>({isOffered: false});
    const tabStopKey = useMemo(() => (rows.some(({keyForList}) => keyForList === focusedKey) ? focusedKey : rows[0]?.keyForList), [rows, focusedKey]);

    useLayoutEffect(() => list.current?.scrollToOffset(initialOffset), [initialOffset]);

    const offerSelection = useStableCallback((item: SearchListItem) => {
        if (!isFocused || !isSmallScreenWidth || !isSelectable) {
            return;
        }
        if (row.isSelectionModeEnabled) {
            row.onCheckboxPress(item);
        } else {
            setPressed({item, isOffered: true});
        }
    });
    const closeOffer = () => setPressed({...pressed, isOffered: false});
    const startSelecting = () => {
        closeOffer();
        turnOnMobileSelectionMode();
        if (pressed.item) {
            row.onCheckboxPress(pressed.item);
        }
    };

    const renderRow = (item: SearchListItem) => (
        <SearchRow
            {...row}
            item={item}
            isTabStop={item.keyForList === tabStopKey}
            newTransactionID={newIDs.size > 0 ? listResultIDs(item).find((id) => newIDs.has(id)) : undefined}
            onFocus={setFocusedKey}
            onLongPressRow={offerSelection}
        />
    );

    const renderItem = (item: SearchListItem) => (leavingKeys.has(item.keyForList) ? <LeavingRow>{renderRow(item)}</LeavingRow> : renderRow(item));

    const minWidth = Math.max(measureTable(row.columns, getTableSizes(rows[0])), hasChosenColumns ? getTableMinWidth(row.columns) : 0);
    const table = (
        <>
            {isLargeScreenWidth && <View style={[styles.overflowHidden, SCROLL_BAR_ROOM]}>{heads}</View>}
            <WindowedList
                ref={list}
                testID="SearchResultList"
                role="group"
                accessibilityLabel={translate('searchPage.results')}
                data={shown}
                getKey={getKey}
                getExpectedLength={isLargeScreenWidth ? getLineLength : getCardLength}
                renderItem={renderItem}
                header={<View style={{paddingTop: topInset}}>{!isLargeScreenWidth && heads}</View>}
                footer={<View style={isSmallScreenWidth && {paddingBottom: END_ROOM}}>{footer}</View>}
                shouldKeepPlace
                keyboardShouldPersistTaps="handled"
                onEndReached={onEndReached}
                style={[styles.flex1, isLargeScreenWidth && SCROLL_BAR_ROOM]}
                renderScrollComponent={(props) => (
                    <ScrollView
                        {...props}
                        // The loading bar shows that it is under way.
                        refreshControl={
                            Platform.OS === 'web' ? undefined : <RefreshControl refreshing={false} progressViewOffset={topInset} onRefresh={onRefresh} />
                        }
                        onScroll={(event) => {
                            // This comes first: the list's own handler may draw the next layout. A list that has gone still says that it stands at its top.
                            if (event.nativeEvent.layoutMeasurement.height > 0) {
                                onScroll?.(event.nativeEvent);
                            }
                            props.onScroll?.(event);
                        }}
                    />
                )}
            />
        </>
    );

    return (
        <OpenGroupsContext value={openGroups}>
            {isLargeScreenWidth ? (
                <ScrollView horizontal style={styles.flex1} contentContainerStyle={[styles.w100, {minWidth}]}>
                    <View style={styles.flex1}>{table}</View>
                </ScrollView>
            ) : (
                table
            )}
            <Modal
                isVisible={pressed.isOffered}
                type={CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED}
                onClose={closeOffer}
                accessibilityLabel={translate('common.select')}
            >
                <MenuItem title={translate('common.select')} icon={LedgerraIcons.Checkmark} onPress={startSelecting} />
            </Modal>
        </OpenGroupsContext>
    );
}
