import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {SearchTableHeader, TableCheckbox} from '@/components/expenses/table';
import {Text} from '@/components/kit/basics/Text';
import {getTableSizes} from '@/components/search/rows/useFittingColumns';
import {getTicks} from '@/components/search/rows/useRowTicks';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSearchState} from '@/hooks/search/useSearchContext';
import {buildSearchQueryJSON, buildSearchQueryString} from '@/libs/model/SearchQueryUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {SearchColumnType, SearchListItem, SearchQueryJSON, SearchSortOrder} from '@/types';

type SearchListHeadsProps = {
    queryJSON: SearchQueryJSON;
    rows: readonly SearchListItem[];
    columns: readonly SearchColumnType[];
    canSelectMultiple: boolean;
    onToggleAll: () => void;
};

/** The head that was pressed last, and the search that it led to. That one draws heads of its own, where the keyboard goes on. */
let lastPress: {column: SearchColumnType; hash: number | undefined} | undefined;

function notePress(press: typeof lastPress): void {
    lastPress = press;
}

/** Somebody may have gone on to another control while the results were on their way. */
const isKeyboardFree = () => typeof document !== 'undefined' && document.activeElement === document.body;

function findPressedColumn(hash: number): SearchColumnType | undefined {
    return lastPress?.hash === hash && isKeyboardFree() ? lastPress.column : undefined;
}

function SelectAllBox({rows, onToggleAll}: Pick<SearchListHeadsProps, 'rows' | 'onToggleAll'>) {
    const {translate} = useLocalize();
    const ticks = useSearchState(({selectedTransactions}) => getTicks(selectedTransactions, rows));
    return (
        <TableCheckbox
            isChecked={ticks === 'all'}
            isIndeterminate={ticks === 'some'}
            onPress={onToggleAll}
            accessibilityLabel={translate('searchPage.selectAll')}
        />
    );
}

/** The heads of the table, which sort. Cards have only the box that ticks them all. */
export function SearchListHeads({queryJSON, rows, columns, canSelectMultiple, onToggleAll}: SearchListHeadsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isLargeScreenWidth} = useResponsiveLayout();
    const {type, groupBy, sortBy, sortOrder} = queryJSON;
    const [focusedColumn] = useState(() => findPressedColumn(queryJSON.hash));
    useEffect(() => notePress(undefined), []);
    const [first] = rows;
    const checkbox = canSelectMultiple && <SelectAllBox rows={rows} onToggleAll={onToggleAll} />;

    if (!isLargeScreenWidth) {
        return (
            checkbox && (
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph8, styles.pv3]}>
                    {checkbox}
                    <Text aria-hidden style={styles.textLabelSupporting}>
                        {translate('searchPage.selectAll')}
                    </Text>
                </View>
            )
        );
    }
    const sort = (column: SearchColumnType, order: SearchSortOrder) => {
        const query = buildSearchQueryString({...queryJSON, sortBy: column, sortOrder: order});
        notePress({column, hash: buildSearchQueryJSON(query)?.hash});
        Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query}));
    };
    return (
        <SearchTableHeader
            {...getTableSizes(first)}
            type={type}
            groupBy={groupBy}
            columns={columns}
            sortBy={sortBy}
            sortOrder={sortOrder}
            checkbox={checkbox}
            focusedColumn={focusedColumn}
            hasArrowColumn={!!first && 'count' in first}
            shouldShowSorting
            onSortPress={sort}
            containerStyles={[styles.ph8, styles.pv1]}
        />
    );
}
