import {useState} from 'react';
import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {DraggableList, type DraggableListProps} from '@/components/kit/lists/DraggableList';
import {SearchMultiSelectListItem} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {buildSearchQueryString, getCurrentSearchQueryJSON, readSearchQuery} from '@/libs/model/SearchQueryUtils';
import {buildColumnHeaders, getColumnsToShow, getCustomColumns, isExpenseSearch} from '@/libs/model/SearchUIUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';
import type {SearchColumnType} from '@/types';
import {type ColumnEntry, getRequiredColumns, listEntries, toggleColumn} from './entries';

const ARROW_STEPS: Readonly<Record<string, number>> = {ArrowUp: -1, ArrowDown: 1};

type KeyEvent = {nativeEvent: {key: string; altKey?: boolean}; preventDefault: () => void};

/** The page begins with what the table shows, which leaves out those of the usual columns that no row fills. */
function describeTable() {
    const queryJSON = getCurrentSearchQueryJSON() ?? readSearchQuery('');
    const {type, groupBy, hash, columns} = queryJSON;
    const kind = (isExpenseSearch(type) && groupBy) || type;
    const [offered, required] = [getCustomColumns(kind), getRequiredColumns(kind)];
    const data = Korund.get(memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, hash))?.data ?? {};
    const listShown = (visibleColumns?: typeof columns) =>
        [...new Set([...getColumnsToShow(getCurrentUserAccountID(), data, {type, groupBy, visibleColumns}), ...required])].filter((id) => offered.includes(id));
    return {queryJSON, offered, required, usual: listShown(), shown: listShown(columns)};
}

/** Which columns the table of the open search has, and in which order. The choice lives in the query. */
export function SearchColumnsPage() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const {queryJSON, offered, required, usual, shown} = useComputed(describeTable, []);
    const [changed, setChosen] = useState<SearchColumnType[]>();
    const [focused, setFocused] = useState<SearchColumnType>();
    const [announcement, setAnnouncement] = useState('');
    const chosen = changed ?? shown;
    const isUsual = chosen.join() === usual.join();

    // Pictures have no text above them in the table.
    const getName = (column: SearchColumnType) => translate(buildColumnHeaders([column])[0]?.translationKey ?? 'searchBulk.columns.avatar');
    const entries = listEntries(chosen, offered, (first, second) => localeCompare(getName(first), getName(second)));

    const toggle = (column: SearchColumnType) => !required.includes(column) && setChosen(toggleColumn(chosen, column));

    const reorder: DraggableListProps<ColumnEntry>['onDragEnd'] = ({data, to}) => {
        const order = data.flatMap(({columnId, isSelected}) => (isSelected ? columnId : []));
        const moved = order[to];
        setChosen(order);
        setAnnouncement(moved ? translate('searchBulk.columns.moved', {column: getName(moved), position: to + 1, total: order.length}) : '');
    };

    const moveFocus = (event: KeyEvent) => {
        const step = ARROW_STEPS[event.nativeEvent.key];
        if (step && !event.nativeEvent.altKey) {
            event.preventDefault();
            setFocused(entries[entries.findIndex(({columnId}) => columnId === focused) + step]?.columnId ?? focused);
        }
    };

    const apply = async () => {
        const query = buildSearchQueryString({...queryJSON, columns: isUsual ? undefined : chosen});
        Navigation.dismissModal();
        // Without a change the search keeps its name and its place in the list.
        if (chosen.join() !== shown.join()) {
            await Navigation.isNavigationReady();
            Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query}));
        }
    };

    const listProps: object = {role: 'listbox', 'aria-multiselectable': true, onKeyDown: moveFocus};
    const title = translate('searchFilters.columns');
    return (
        <PanelPage testID="SearchColumnsPage" title={title} isAllowed={offered.length > 0}>
            <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>{translate('searchBulk.columns.explanation')}</Text>
            <View {...listProps} aria-label={title} style={styles.flex1}>
                <DraggableList
                    data={entries}
                    keyExtractor={({columnId}) => columnId}
                    isItemFixed={({isSelected}) => !isSelected}
                    onDragEnd={reorder}
                    renderItem={({item: {columnId, isSelected}, drag}) => (
                        <View style={styles.flexRow}>
                            {/* Beside the row, whose press would follow every drop. */}
                            <View
                                aria-hidden
                                testID={`ColumnHandle-${columnId}`}
                                onStartShouldSetResponder={() => isSelected}
                                onResponderGrant={drag}
                                {...{onMouseDown: (event: {preventDefault: () => void}) => event.preventDefault()}}
                                style={[styles.pl5, styles.pr3, styles.justifyContentCenter, !isSelected && styles.opacitySemiTransparent]}
                            >
                                <Icon src={LedgerraIcons.DragHandles} fill={theme.icon} />
                            </View>
                            <View style={styles.flex1}>
                                <SearchMultiSelectListItem
                                    item={{
                                        keyForList: columnId,
                                        text: getName(columnId),
                                        alternateText: required.includes(columnId) ? translate('searchBulk.columns.required') : undefined,
                                        isSelected,
                                    }}
                                    wrapperStyle={styles.pl2}
                                    isFocused={columnId === focused}
                                    isTabStop={columnId === (focused ?? entries[0]?.columnId)}
                                    shouldSyncFocus
                                    onFocus={() => setFocused(columnId)}
                                    onSelectRow={() => toggle(columnId)}
                                    onCheckboxPress={() => toggle(columnId)}
                                />
                            </View>
                        </View>
                    )}
                />
            </View>
            <Text aria-live="polite" style={styles.forScreenReaderOnly}>
                {announcement}
            </Text>
            <FixedFooter style={[styles.pt3, styles.gap3]}>
                {!isUsual && (
                    <TextLink style={styles.alignSelfCenter} onPress={() => setChosen(usual)}>
                        {translate('searchBulk.columns.reset')}
                    </TextLink>
                )}
                <Button success large text={translate('common.save')} onPress={apply} />
            </FixedFooter>
        </PanelPage>
    );
}
