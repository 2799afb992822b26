import {createContext, type ReactNode, type RefObject, use} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export type TableColumn<Key extends string = string> = {
    /** Also what the column is sorted by. */
    key: Key;
    label: string;
    styling?: {flex?: number; containerStyles?: StyleProp<ViewStyle>};
};

export type FilterOption = {label: string; value: string};

export type TableFilter = {
    /** `multi-select` takes several values, all else takes one. */
    filterType?: string;
    options: readonly FilterOption[];
    default?: string | readonly string[];
    /** The choices of a filter with one value are titled with its key. */
    showLabel?: boolean;
};

export type FilterConfig = Readonly<Record<string, TableFilter>>;
export type FilterValue = string | readonly string[] | null | undefined;
export type ActiveFilters = Readonly<Record<string, FilterValue>>;

export type ActiveSorting<Key extends string = string> = {columnKey: Key | undefined; order: 'asc' | 'desc'};

export type TableMethods = {
    updateFilter: (change: {key: string; value: FilterValue}) => void;
    getActiveFilters: () => ActiveFilters;
    updateSearchString: (text: string) => void;
    getActiveSearchString: () => string;
    updateSorting: (sorting: ActiveSorting) => void;
    toggleColumnSorting: (columnKey?: string) => void;
    getActiveSorting: () => ActiveSorting;
};

export type TableListHandle = {scrollToIndex: (index: number, options?: {animated?: boolean}) => void; scrollToOffset: (offset: number) => void};

/** How the table's rows are drawn. Methods, so that a table of any records is a table. */
export type TableListProps<Item> = {
    renderItem?(item: Item, index: number): ReactNode;
    keyExtractor?(item: Item, index: number): string;
    rowHeight?: number;
    listEmptyContent?: ReactNode;
    listFooterContent?: ReactNode;
    style?: StyleProp<ViewStyle>;
};

export type TableContextValue<Item = unknown> = {
    listRef: RefObject<TableListHandle | null>;
    /** What is left after filtering and searching, in the chosen order. */
    processedData: readonly Item[];
    originalDataLength: number;
    columns: readonly TableColumn[];
    activeFilters: ActiveFilters;
    activeSorting: ActiveSorting;
    activeSearchString: string;
    tableMethods: Partial<TableMethods>;
    filterConfig: FilterConfig | undefined;
    listProps: TableListProps<Item>;
};

const OUTSIDE_ANY_TABLE: TableContextValue = {
    listRef: {current: null},
    processedData: [],
    originalDataLength: 0,
    columns: [],
    activeFilters: {},
    activeSorting: {columnKey: undefined, order: 'asc'},
    activeSearchString: '',
    tableMethods: {},
    filterConfig: undefined,
    listProps: {},
};

export const TableContext = createContext<TableContextValue>(OUTSIDE_ANY_TABLE);

/** The table around a header, a filter or a search bar. */
export function useTableContext(): TableContextValue {
    const context = use(TableContext);
    if (context === OUTSIDE_ANY_TABLE) {
        throw new Error('useTableContext must be used within a Table provider');
    }
    return context;
}
