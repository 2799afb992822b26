import {type ReactNode, useEffect, useEffectEvent, useMemo, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {createTextSearch} from '@/common/createTextSearch';
import {Text} from '@/components/kit/basics/Text';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import type {ListItemComponent, SelectionListHandle} from '@/components/kit/lists/SelectionList';
import {SelectionListWithModal} from '@/components/kit/lists/SelectionListWithModal';
import {TableListItemSkeleton} from '@/components/kit/status/Skeletons';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useHandleSelectionMode} from '@/hooks/lists/useHandleSelectionMode';
import {useMobileSelectionMode} from '@/hooks/lists/useMobileSelectionMode';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSearchBackPress} from '@/hooks/search/useSearchBackPress';
import {turnOffMobileSelectionMode} from '@/libs/actions/MobileSelectionMode';
import {Navigation} from '@/libs/Navigation';
import {StyleVariables} from '@/styles';
import {EmptyPage} from '../EmptyPage';
import {PanelPage} from '../PanelPage';
import {BulkMenu, TableButtons} from './TableControls';
import {TableListRow, type TableLook, TableLookContext, TableTitles} from './TableListRow';
import type {BulkAction, TablePageProps, TableRow} from './types';

const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const NO_ROWS: readonly never[] = [];

const isTickable = ({isDisabled, isDisabledCheckbox}: TableRow) => !isDisabled && !isDisabledCheckbox;
const getSearchText = ({text, alternateText, values = []}: TableRow) => [text, alternateText, ...values].filter(Boolean).join(' ');

/** The rows that are ticked. One that can't be any more loses its tick, and doesn't get it back. */
function useTicks<Row extends TableRow>(rows: readonly Row[]) {
    const [ticked, setTicked] = useState<ReadonlySet<string>>(new Set());
    const selected = useMemo(() => {
        const isRenamed = ({previousKey = ''}: Row) => ticked.has(previousKey) && !rows.some(({keyForList}) => keyForList === previousKey);
        return ticked.size > 0 ? rows.filter((row) => (ticked.has(row.keyForList) || isRenamed(row)) && isTickable(row)) : NO_ROWS;
    }, [rows, ticked]);
    if (selected.length < ticked.size || selected.some(({keyForList}) => !ticked.has(keyForList))) {
        setTicked(new Set(selected.map(({keyForList}) => keyForList)));
    }
    return {ticked, selected, setTicked: (keys: readonly string[]) => setTicked(new Set(keys))};
}

/** Shows a row that somebody has just added, wherever its name has put it, and whatever was searched for. */
function useNewRowHighlight(rows: readonly TableRow[] | undefined, found: readonly TableRow[], endSearch: () => void) {
    const list = useRef<SelectionListHandle>(null);
    const known = useRef<{rows: readonly TableRow[]; keys: ReadonlySet<string>}>(undefined);
    const showAdded = useEffectEvent(() => {
        const before = known.current;
        if (!rows || before?.rows === rows) {
            return;
        }
        const added = before ? rows.filter(({keyForList, pendingAction}) => pendingAction === ADD && !before.keys.has(keyForList)) : [];
        if (added.some((row) => !found.includes(row))) {
            // Goes on when all rows are in the list.
            endSearch();
            return;
        }
        known.current = {rows, keys: new Set(rows.map(({keyForList}) => keyForList))};
        if (added.length > 0) {
            list.current?.scrollAndHighlightItem?.(added.map(({keyForList}) => keyForList));
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: what is found tells when the search has ended
    useEffect(() => showAdded(), [rows, found]);
    return list;
}

/**
 * The entries of a workspace or domain: to search, open, switch on and off, and tick. On a phone ticking begins with a long press. The menu of
 * the ticked, the keys, the phone's back button and both widths are seen to here.
 */
export function TablePage<Row extends TableRow>({
    text,
    settings,
    rows,
    nameTitle,
    columns = NO_ROWS,
    badgeTitle,
    switches,
    searchLabel,
    empty,
    add,
    more,
    listBulkActions,
    onOpen,
    onCloseError,
    onBackButtonPress = () => Navigation.goBack(page.backTo),
    ...page
}: TablePageProps<Row>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout, isPageNarrow, isSmallScreenWidth, isInNarrowPaneModal, isLargeScreenWidth} = useResponsiveLayout();
    const isSelecting = useMobileSelectionMode() && isSmallScreenWidth;
    const [searchText, setSearchText] = useState('');
    const all = rows ?? NO_ROWS;
    const find = useMemo(() => createTextSearch(all, getSearchText), [all]);
    const found = useMemo(() => find(searchText), [find, searchText]);
    const {ticked, selected, setTicked} = useTicks(all);
    useHandleSelectionMode(selected);
    const list = useNewRowHighlight(rows, found, () => setSearchText(''));

    const endSelection = () => {
        setTicked([]);
        turnOffMobileSelectionMode();
    };
    useSearchBackPress({onClearSelection: endSelection, onNavigationCallBack: onBackButtonPress});

    const toggle = (row: Row | undefined) => {
        if (row && isTickable(row)) {
            const key = row.keyForList;
            setTicked(ticked.has(key) ? [...ticked].filter((other) => other !== key) : [...ticked, key]);
        }
    };
    const listSwitchActions = (): BulkAction[] => {
        const getAction = (isOn: boolean): BulkAction[] => {
            const keys = selected.filter((row) => row.isOn === !isOn).map(({keyForList}) => keyForList);
            if (!switches || keys.length === 0) {
                return [];
            }
            const question = switches.findObstacle?.(keys, isOn);
            const onSelect = () => (question ? false : switches.onChange(keys, isOn));
            return [{text: switches.getText(isOn, keys.length), icon: isOn ? 'Checkmark' : 'Close', question, onSelect}];
        };
        return [...getAction(false), ...getAction(true)];
    };
    const canTick = !!listBulkActions || !!switches;
    const hasBoxes = canTick && (isSelecting || !isSmallScreenWidth);
    const isEmpty = rows?.length === 0;
    const hasButtons = (!!add && !isEmpty) || !!more?.length;
    const isTicking = isSelecting || selected.length > 0;
    // Where the menu comes above the rows its place is there before the first tick, which would push them away from under the finger
    const isPlaceKept = shouldUseNarrowLayout && hasBoxes && !isTicking && !hasButtons && !isEmpty;

    const controls = isTicking ? (
        <BulkMenu
            testID={`${page.testID}-header-dropdown-menu-button`}
            count={selected.length}
            actions={[...(listBulkActions?.(selected) ?? []), ...listSwitchActions()]}
            onDone={endSelection}
        />
    ) : (
        // The empty page has the button itself
        <TableButtons add={isEmpty ? undefined : add} more={more} />
    );
    const hasControls = isTicking || hasButtons;
    // Alone the menu stays in the header, where that of the ticked rows takes its place: no row moves for it
    const isMenuAlone = (!add || isEmpty) && !!more?.length;
    const isBelowHeader = isPageNarrow && hasControls && !isMenuAlone;
    const look: TableLook = {columns, badgeTitle, isWide: isLargeScreenWidth && !isInNarrowPaneModal, hasCaret: !!onOpen, isSelecting, switches};

    return (
        <PanelPage
            {...page}
            title={isSelecting ? translate('common.select') : page.title}
            icon={isSelecting ? undefined : page.icon}
            shouldUseHeadlineHeader={!isInNarrowPaneModal}
            shouldShowBackButton={shouldUseNarrowLayout}
            shouldShowOfflineIndicatorInWideScreen={!isInNarrowPaneModal}
            onBackButtonPress={isSelecting ? endSelection : onBackButtonPress}
            controls={
                !isBelowHeader && hasControls && <View style={[styles.flexRow, styles.gap2, (isTicking || !isPageNarrow) && styles.pr3]}>{controls}</View>
            }
        >
            {isBelowHeader && <View style={[styles.flexRow, styles.gap2, styles.ph5, styles.pb3]}>{controls}</View>}
            {isPlaceKept && <View style={[styles.mb3, {height: StyleVariables.componentSizeNormal}]} />}
            {settings}
            {isEmpty ? (
                <EmptyPage button={add && {text: add.text, onPress: add.onPress ?? (() => add.route && Navigation.navigate(add.route))}} {...empty} />
            ) : (
                <TableLookContext value={look}>
                    {!!text && (
                        <View style={[styles.ph5, styles.pb5]}>
                            {typeof text === 'string' ? <Text style={styles.textSupportingNormal}>{text}</Text> : text}
                        </View>
                    )}
                    <OfflineWithoutRows isBlocked={!rows}>
                        {rows ? (
                            <SelectionListWithModal
                                ref={list}
                                sections={[{data: found}]}
                                ListItem={TableListRow as unknown as ListItemComponent<Row>}
                                hasControlsInRows={!!switches}
                                canSelectMultiple={hasBoxes}
                                isSelected={({keyForList}) => hasBoxes && ticked.has(keyForList)}
                                turnOnSelectionModeOnLongPress={canTick}
                                onTurnOnSelectionMode={toggle}
                                onCheckboxPress={canTick ? toggle : undefined}
                                onSelectAll={
                                    hasBoxes
                                        ? () => setTicked(selected.length > 0 ? [] : found.filter(isTickable).map(({keyForList}) => keyForList))
                                        : undefined
                                }
                                onSelectRow={(row) => (isSelecting ? toggle(row) : onOpen?.(row))}
                                onDismissError={onCloseError}
                                listHeaderWrapperStyle={styles.tableTitles}
                                customListHeader={look.isWide && columns.length > 0 && <TableTitles name={nameTitle ?? translate('common.name')} look={look} />}
                                textInputLabel={all.length >= CONST.STANDARD_LIST_ITEM_LIMIT || searchText ? searchLabel : undefined}
                                textInputAutoFocus={false}
                                textInputValue={searchText}
                                onChangeText={setSearchText}
                                headerMessage={found.length === 0 && searchText ? translate('common.noResultsFound') : undefined}
                            />
                        ) : (
                            <TableListItemSkeleton hasPictures={false} />
                        )}
                    </OfflineWithoutRows>
                </TableLookContext>
            )}
        </PanelPage>
    );
}

/** Rows that have never come can't come now. */
function OfflineWithoutRows({isBlocked, children}: {isBlocked: boolean; children: ReactNode}) {
    return isBlocked ? <FullPageOfflineBlockingView>{children}</FullPageOfflineBlockingView> : children;
}
