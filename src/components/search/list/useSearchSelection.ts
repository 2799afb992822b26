/*
 * Handles ticks on rows and on the whole list, and rebuilds the selection when the rows change.
 * The selection lives in the search context and is read through getSearchState at the moment of
 * use, since ticking may wait for the server while the user goes on. Changes pass through store,
 * which also decides whether to offer selecting all that match, except for clearing everything.
 * After a wait, the code checks that the screen is still mounted and focused before it writes.
 */
import {useEffect, useRef} from 'react';
import {getSelectionKeys, getTicks} from '@/components/search/rows/useRowTicks';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {useNetwork} from '@/hooks/store/useNetwork';
import type {SearchListItem, SelectedTransactions} from '@/types';
import {buildSelection, refreshSelection, untickRow} from './selection';
import type {SearchPages} from './useSearchPages';

const isEmpty = (selection: SelectedTransactions) => Object.keys(selection).length === 0;

/** Ticking, and keeping the ticks in step with the rows. Nothing here is drawn again for a tick. */
export function useSearchSelection({rows, data, hasMore, isBusy, recheck, searchTransactions, readRows}: SearchPages) {
    const {getSearchState, setSelectedTransactions, clearSelectedTransactions, shouldShowSelectAllMatchingItems, selectAllMatchingItems} = useSearchActions();
    const {isOffline} = useNetwork();
    const isFocused = useIsScreenFocused();
    // A function that awaits keeps the isFocused of the render it began in. This stable callback
    // is meant to give the present value instead.
    const isStillFocused = useStableCallback(() => isFocused);
    const isMounted = useRef(true);
    useEffect(() => {
        // Set here as well as at the start, because React may run an effect's cleanup and then the
        // effect again on the same component, as Strict Mode does in development.
        isMounted.current = true;
        return () => {
            isMounted.current = false;
        };
    }, []);

    const store = useStableCallback((selection: SelectedTransactions, from: readonly SearchListItem[]) => {
        setSelectedTransactions(selection, from);
        // The offer makes sense when all loaded rows are ticked and the server has more of them.
        // It is withdrawn as soon as one row is unticked.
        shouldShowSelectAllMatchingItems(hasMore && getTicks(selection, from) === 'all');
    });

    /** The expenses of a group are fetched before it is ticked, or the tick would stand for some of them only. */
    const tick = async (chosen: readonly SearchListItem[]) => {
        // Offline nothing can be fetched, so a group is ticked with the expenses it has. Rows
        // without a count or a query of their own need no fetching either.
        const groups = isOffline
            ? []
            : chosen.flatMap((row) => ('count' in row && row.transactionsQueryJSON ? [[row.transactionsQueryJSON, row.count] as const] : []));
        if (groups.length === 0) {
            store({...getSearchState().selectedTransactions, ...buildSelection(chosen, data)}, rows);
            return;
        }
        await Promise.all(groups.map(([query, count]) => searchTransactions(query, count)));
        if (isMounted.current && isStillFocused()) {
            // The chosen rows were built before the fetch and lack the new expenses. Their keys
            // are used to find the same groups among the rows of this moment.
            const keys = new Set(chosen.map(({keyForList}) => keyForList));
            const loaded = readRows();
            const added = buildSelection(
                loaded.filter(({keyForList}) => keys.has(keyForList)),
                data,
            );
            // The selection is read again after the wait, so ticks set or removed meanwhile on
            // other rows are kept.
            store({...getSearchState().selectedTransactions, ...added}, loaded);
        }
    };

    /** Whoever ticks a whole list means all that is there. What was unticked meanwhile stays so. */
    const tickAll = async () => {
        await tick(rows);
        const ticked = getSearchState().selectedTransactions;
        await (isOffline || recheck());
        const [{selectedTransactions}, loaded] = [getSearchState(), readRows()];
        // A key that was ticked before the recheck and is missing now was unticked by the user,
        // and then the second round is skipped. With 1 and 2 ticked and a new 3 loaded, the list
        // counts as untouched until 1 or 2 is unticked.
        const isUntouched = loaded.flatMap(getSelectionKeys).every((key) => !ticked[key] || selectedTransactions[key]);
        if (isMounted.current && isStillFocused() && isUntouched && getTicks(selectedTransactions, loaded) !== 'all') {
            await tick(loaded);
        }
    };

    const toggle = useStableCallback((row: SearchListItem) => {
        const {selectedTransactions} = getSearchState();
        // A partly ticked group is unticked by this, not completed.
        if (getTicks(selectedTransactions, [row]) === 'none') {
            void tick([row]);
        } else {
            store(untickRow(selectedTransactions, row), rows);
        }
    });

    // A single tick anywhere is enough to make this clear the selection.
    const toggleAll = useStableCallback(() => (isEmpty(getSearchState().selectedTransactions) ? void tickAll() : clearSelectedTransactions()));

    useEffect(() => {
        // Ticks are read here and are not a dependency, so storing the refreshed selection does
        // not start this effect again.
        const {selectedTransactions, areAllMatchingItemsSelected} = getSearchState();
        // While pages are being replaced, rows are missing that will come back.
        if (!isFocused || isBusy || !data || isEmpty(selectedTransactions)) {
            return;
        }
        const refreshed = refreshSelection(selectedTransactions, rows, data, areAllMatchingItemsSelected);
        store(refreshed, rows);
        // This has to follow store, which withdraws the offer when, for example, no further pages
        // are left. If nothing of the selection survived, the state of all being selected is not
        // renewed.
        if (areAllMatchingItemsSelected && !isEmpty(refreshed)) {
            selectAllMatchingItems(true);
            shouldShowSelectAllMatchingItems(true);
        }
    }, [rows, data, isFocused, isBusy, store, getSearchState, selectAllMatchingItems, shouldShowSelectAllMatchingItems]);

    return {toggle, toggleAll};
}
