/*
 * Holds the sorted column and its order, and sorts the items with the caller's compareItems. The
 * comparer gets the whole sorting and has to apply the direction itself, since nothing here
 * reverses the result.
 */
import {useState} from 'react';
import type {ActiveSorting} from '@/hooks/lists/useTableContext';
import {useStableCallback} from '@/hooks/react/useStableCallback';

export type CompareItems<Item> = (a: Item, b: Item, sorting: ActiveSorting) => number;

/**
 * Both the first state and what a reset goes back to.
 */
export const NOT_SORTED: ActiveSorting = {columnKey: undefined, order: 'asc'};

export function useSorting<Item>({compareItems}: {compareItems?: CompareItems<Item>}) {
    const [activeSorting, setActiveSorting] = useState(NOT_SORTED);
    const updateSorting = useStableCallback((sorting: ActiveSorting) => setActiveSorting(sorting));
    // Without a key the current column stays and only its order turns.
    const toggleColumnSorting = useStableCallback((columnKey?: string) =>
        setActiveSorting((current) => ({columnKey: columnKey ?? current.columnKey, order: current.order === 'asc' ? 'desc' : 'asc'})),
    );
    const getActiveSorting = useStableCallback(() => activeSorting);
    // Array.sort works in place, so a copy is sorted and the caller's array keeps its order.
    const middleware = (items: readonly Item[]): readonly Item[] =>
        activeSorting.columnKey && compareItems ? [...items].sort((a, b) => compareItems(a, b, activeSorting)) : items;
    return {middleware, activeSorting, methods: {updateSorting, toggleColumnSorting, getActiveSorting}};
}
