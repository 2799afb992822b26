/*
 * Picks the heads that fit a kind of search and passes them to `SortableTableHeader`, which draws
 * them and handles sorting. `getSearchColumns` says what each head looks like, while `columns`
 * decides which appear and in what order.
 */
import type {ComponentProps} from 'react';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {getSearchColumns} from '@/libs/model/SearchUIUtils';
import type {SearchColumnType, SearchDataType, SearchGroupBy} from '@/types';
import {SortableTableHeader} from './SortableTableHeader';

const ICONS = ['Profile', 'CreditCard', 'Bank'] as const;

type SearchTableHeaderProps = Omit<ComponentProps<typeof SortableTableHeader>, 'columns' | 'shouldShowColumn'> & {
    type: SearchDataType;
    groupBy?: SearchGroupBy;
    /** Above the expenses of an opened group, and not above the groups. */
    isExpenseReportView?: boolean;
    columns: readonly SearchColumnType[];
};

/** The heads above the results of a search. Cards have none. */
export function SearchTableHeader({type, groupBy, isExpenseReportView, columns, ...props}: SearchTableHeaderProps) {
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {isLargeScreenWidth} = useResponsiveLayout();
    const headers = getSearchColumns(type, icons, groupBy, isExpenseReportView);
    // Stands after the hooks, which must run on every render.
    if (!headers || !isLargeScreenWidth) {
        return null;
    }
    // Indexed by name so that the caller's order wins. A requested column without a head yields an
    // empty array, which `flatMap` drops.
    const byName = new Map(headers.map((header) => [header.columnName, header]));
    return <SortableTableHeader {...props} columns={columns.flatMap((column) => byName.get(column) ?? [])} />;
}
