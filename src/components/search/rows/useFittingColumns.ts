import {getColumnSizes} from '@/components/expenses/table';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useComputed} from '@/hooks/store/useComputed';
import {isTransactionListItemType} from '@/libs/model/SearchUIUtils';
import {getDescription, isMerchantMissing} from '@/libs/model/TransactionUtils';
import {StyleVariables} from '@/styles';
import type {SearchColumnType, SearchListItem, SearchQueryJSON} from '@/types';
import {fitColumns} from './fitColumns';

/** All rows of a table carry the same flags. */
export const getTableSizes = (row: SearchListItem | undefined) => getColumnSizes(row && 'shouldShowYear' in row ? row : {});

const isUnnamed = (row: SearchListItem) => isTransactionListItemType(row) && isMerchantMissing(row) && !!getDescription(row);

/** The columns that there is room for beside the sidebar. Those that the user has chosen all stay, and scroll sideways. */
export function useFittingColumns(columns: readonly SearchColumnType[], rows: readonly SearchListItem[], queryJSON?: SearchQueryJSON) {
    const room = useWindowDimensions().windowWidth - StyleVariables.searchSideBarWithLHBWidth;
    return useComputed(
        () => (queryJSON?.columns?.length ? columns : fitColumns(columns, getTableSizes(rows[0]), room, queryJSON?.sortBy, rows.some(isUnnamed))),
        [columns, rows, room, queryJSON],
    );
}
