/*
 * Publishes the shown search to the shared search state and returns what a layout needs to draw
 * it. The suggested search it resembles gives the key, which is stored beside the hash and also
 * decides about totals. Ticked rows belong to one search, so they are cleared when another hash
 * takes over and when the page goes away.
 */
import {useEffect, useLayoutEffect} from 'react';
import type {NativeScrollEvent} from 'react-native';
import {CONST} from '@/CONST';
import {useCardFeedsForDisplay} from '@/hooks/cards/useCardFeedsForDisplay';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useSearchActions, useSearchState} from '@/hooks/search/useSearchContext';
import {useSearchShouldCalculateTotals} from '@/hooks/search/useSearchShouldCalculateTotals';
import {useComputed} from '@/hooks/store/useComputed';
import {getSuggestedSearches} from '@/libs/model/SearchUIUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {TelemetrySpans} from '@/libs/services/telemetry';
import type {SearchQueryJSON} from '@/types';

const {SPAN_NAVIGATE_TO_REPORTS_TAB, SPAN_ON_LAYOUT_SKELETON_REPORTS} = CONST.TELEMETRY;

/** Tells the rest of the app which search is shown, and gives what both layouts need of it. */
export function useShownSearch(queryJSON: SearchQueryJSON) {
    const {hash, similarSearchHash} = queryJSON;
    const {getSearchState, setCurrentSearchHashAndKey, setCurrentSearchQueryJSON, clearSelectedTransactions} = useSearchActions();
    const isFocused = useIsScreenFocused();
    const feedID = useCardFeedsForDisplay().defaultCardFeed?.id;
    // The first suggested search with the same similarSearchHash gives its key. Without a match
    // the key is undefined.
    const searchKey = useComputed(
        () => Object.values(getSuggestedSearches(getCurrentUserAccountID(), feedID)).find((search) => search.similarSearchHash === similarSearchHash)?.key,
        [feedID, similarSearchHash],
    );

    // biome-ignore lint/correctness/useExhaustiveDependencies: another search may have been shown while this one was covered
    useLayoutEffect(() => {
        // Compared before the new hash is stored below, since afterwards the two would be equal
        // and the old ticks would stay.
        if (getSearchState().currentSearchHash !== hash) {
            clearSelectedTransactions(false, true);
        }
        setCurrentSearchHashAndKey(hash, searchKey);
        setCurrentSearchQueryJSON(queryJSON);
    }, [queryJSON, searchKey, isFocused]);

    // Both spans end once the page has mounted. The cleanup drops the ticks, so they don't outlive
    // the page.
    useEffect(() => {
        TelemetrySpans.endSpan(SPAN_ON_LAYOUT_SKELETON_REPORTS);
        TelemetrySpans.endSpan(SPAN_NAVIGATE_TO_REPORTS_TAB);
        return () => clearSelectedTransactions(false, true);
    }, [clearSelectedTransactions]);

    // Only the server can count and add up rows that are ticked without having been loaded
    const areAllSelected = useSearchState((state) => state.areAllMatchingItemsSelected);
    const hasTotals = useSearchShouldCalculateTotals(searchKey, similarSearchHash, true);
    return {queryJSON, searchKey, shouldCalculateTotals: hasTotals || areAllSelected};
}

/**
 * Built on the hook's return type, so a field added there reaches the layouts without being listed
 * here.
 */
export type SearchLayoutProps = ReturnType<typeof useShownSearch> & {
    isSelectionModeEnabled: boolean;
    initialOffset: number | undefined;
    onScroll: (event: NativeScrollEvent) => void;
};
