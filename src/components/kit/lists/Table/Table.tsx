/*
 * Keeps the view of a table in three hooks, for filters, search and sorting, and shares the
 * outcome with the parts through a context. At each render the records are filtered first, then
 * searched, then sorted. Parts read the resulting rows from the context and change the view
 * through the methods beside them.
 */
import {type ReactNode, type Ref, useImperativeHandle, useMemo, useRef} from 'react';
import type {FilterConfig, TableColumn, TableListHandle, TableListProps, TableMethods} from '@/hooks/lists/useTableContext';
import {TableContext} from '@/hooks/lists/useTableContext';
import {type IsItemInFilter, useFiltering} from './middlewares/useFiltering';
import {type IsItemInSearch, useSearching} from './middlewares/useSearching';
import {type CompareItems, useSorting} from './middlewares/useSorting';
import {TableBody} from './TableBody';
import {TableFilterButtons} from './TableFilterButtons';
import {TableHeader} from './TableHeader';
import {TableSearchBar} from './TableSearchBar';

export type TableProps<Item> = TableListProps<Item> & {
    data: readonly Item[];
    columns: readonly TableColumn[];
    filters?: FilterConfig;
    isItemInFilter?: IsItemInFilter<Item>;
    /**
     * The text comes without the blanks around it: '  gam ' arrives as 'gam', so startsWith works.
     */
    isItemInSearch?: IsItemInSearch<Item>;
    /** Puts two records in order, by the column and direction that it is given. */
    compareItems?: CompareItems<Item>;
    /** `Table.SearchBar`, `Table.FilterButtons`, `Table.Header` and `Table.Body`, in any arrangement. */
    children: ReactNode;
    ref?: Ref<TableMethods>;
};

/**
 * Props not named here are meant for the list and pass through the context untouched.
 */
function TableProvider<Item>({data, columns, filters, isItemInFilter, isItemInSearch, compareItems, children, ref, ...listProps}: TableProps<Item>) {
    const listRef = useRef<TableListHandle>(null);
    const filtering = useFiltering({filters, isItemInFilter});
    const searching = useSearching({isItemInSearch});
    const sorting = useSorting({compareItems});

    // Taken out singly, so that the memo below depends on the functions themselves and not on the
    // objects that hold them.
    const {updateFilter, getActiveFilters} = filtering.methods;
    const {updateSearchString, getActiveSearchString} = searching.methods;
    const {updateSorting, toggleColumnSorting, getActiveSorting} = sorting.methods;
    const tableMethods = useMemo(
        () => ({updateFilter, getActiveFilters, updateSearchString, getActiveSearchString, updateSorting, toggleColumnSorting, getActiveSorting}),
        [updateFilter, getActiveFilters, updateSearchString, getActiveSearchString, updateSorting, toggleColumnSorting, getActiveSorting],
    );
    // A parent's ref gets the very object that the parts use, so a change from outside takes the
    // same path as one from inside.
    useImperativeHandle(ref, () => tableMethods, [tableMethods]);

    // The length is taken before any filtering, which lets a part tell a table without records
    // from one where nothing matches: with three records and one match, there is one row and the
    // length stays 3.
    const context = {
        listRef,
        processedData: sorting.middleware(searching.middleware(filtering.middleware(data))),
        originalDataLength: data.length,
        columns,
        activeFilters: filtering.currentFilters,
        activeSorting: sorting.activeSorting,
        activeSearchString: searching.activeSearchString,
        tableMethods,
        filterConfig: filters,
        listProps,
    };
    return <TableContext value={context}>{children}</TableContext>;
}

/**
 * Records under sortable columns, with filters and a search. The view's state lives as long as the table.
 *
 * `<Table data={cards} columns={columns} renderItem={...}><Table.Header /><Table.Body /></Table>`
 */
export const Table = Object.assign(TableProvider, {
    Context: TableContext,
    Header: TableHeader,
    Body: TableBody,
    FilterButtons: TableFilterButtons,
    SearchBar: TableSearchBar,
});
