/*
 * Holds the chosen value of each filter and narrows the items by them. The returned middleware
 * works with the values of the current render, and updateFilter sets a new state that leads to the
 * next one. How an item is matched is left to isItemInFilter.
 */
import {useState} from 'react';
import type {ActiveFilters, FilterConfig, FilterValue, TableFilter} from '@/hooks/lists/useTableContext';
import {useStableCallback} from '@/hooks/react/useStableCallback';

export type IsItemInFilter<Item> = (item: Item, values: string[]) => boolean;

export const isMultiSelect = ({filterType}: TableFilter): boolean => filterType === 'multi-select';

/** The chosen values of a filter. None lets every record pass. */
function getValues(filter: TableFilter, value: FilterValue): string[] {
    if (isMultiSelect(filter)) {
        // Entries that are not strings are dropped, since isItemInFilter takes strings only.
        return Array.isArray(value) ? value.filter((entry) => typeof entry === 'string') : [];
    }
    // An empty string counts as no choice, so it lets every record pass.
    return typeof value === 'string' && value ? [value] : [];
}

function filterItems<Item>(
    items: readonly Item[],
    filters: FilterConfig | undefined,
    current: ActiveFilters,
    isItemInFilter?: IsItemInFilter<Item>,
): readonly Item[] {
    if (!filters || !isItemInFilter) {
        return items;
    }
    // Filters without a choice are taken out first, so isItemInFilter is never called with an
    // empty list.
    const chosen = Object.entries(filters)
        .map(([key, filter]) => getValues(filter, current[key]))
        .filter((values) => values.length > 0);
    // An item has to pass every filter that has a choice; how several values within one filter
    // combine is up to isItemInFilter. With no choice the same array goes back, uncopied.
    return chosen.length > 0 ? items.filter((item) => chosen.every((values) => isItemInFilter(item, values))) : items;
}

export function useFiltering<Item>({filters, isItemInFilter}: {filters?: FilterConfig; isItemInFilter?: IsItemInFilter<Item>}) {
    // Defaults are read on the first render only. A filter that is added later has no value, and
    // so hides nothing, until it is updated.
    const [currentFilters, setCurrentFilters] = useState<ActiveFilters>(() =>
        Object.fromEntries(Object.entries(filters ?? {}).map(([key, filter]) => [key, filter.default])),
    );
    // Built on the current state, so two updates before the next render are both kept.
    const updateFilter = useStableCallback(({key, value}: {key: string; value: FilterValue}) => setCurrentFilters((current) => ({...current, [key]: value})));
    const getActiveFilters = useStableCallback(() => currentFilters);
    const middleware = (items: readonly Item[]) => filterItems(items, filters, currentFilters, isItemInFilter);
    return {middleware, currentFilters, methods: {updateFilter, getActiveFilters}};
}
