import type {CONST} from '@/CONST';
import {NO_SEARCH_HASH} from '@/hooks/store/searchScope';
import type {SearchDataType, SearchQueryJSON, SelectedReport, SelectedTransactions, ValueOf} from '@/types';
import {getSelectedReports, type SelectableRow} from './selectedReports';

type SuggestedSearchKey = ValueOf<typeof CONST.SEARCH.SEARCH_KEYS>;

export type SearchState = {
    currentSearchHash: number;
    currentSearchKey?: SuggestedSearchKey;
    currentSearchQueryJSON?: SearchQueryJSON;
    /** What is ticked in the results of a search. */
    selectedTransactions: SelectedTransactions;
    selectedReports: readonly SelectedReport[];
    /** What is ticked in the table of a report. */
    selectedTransactionIDs: readonly string[];
    shouldTurnOffSelectionMode: boolean;
    shouldResetSearchQuery: boolean;
    /** The open list may show what has gone meanwhile. */
    shouldRecheckResults: boolean;
    lastSearchType?: SearchDataType;
    /** Also the rows that are not loaded. */
    areAllMatchingItemsSelected: boolean;
    showSelectAllMatchingItems: boolean;
    shouldShowFiltersBarLoading: boolean;
};

const INITIAL_STATE: SearchState = {
    currentSearchHash: NO_SEARCH_HASH,
    selectedTransactions: {},
    selectedReports: [],
    selectedTransactionIDs: [],
    shouldTurnOffSelectionMode: false,
    shouldResetSearchQuery: false,
    shouldRecheckResults: false,
    areAllMatchingItemsSelected: false,
    showSelectAllMatchingItems: false,
    shouldShowFiltersBarLoading: false,
};

const isIDList = (selection: SelectedTransactions | readonly string[]): selection is readonly string[] => Array.isArray(selection);

/** The state lies outside React, so that each reader is drawn again only for the part that it picks. */
export function createSearchStore() {
    let state = INITIAL_STATE;
    let rows: readonly SelectableRow[] = [];
    const listeners = new Set<() => void>();

    function update(changes: Partial<SearchState>) {
        const before: Record<string, unknown> = state;
        if (Object.entries(changes).every(([name, value]) => before[name] === value)) {
            return;
        }
        state = {...state, ...changes};
        for (const listener of [...listeners]) {
            listener();
        }
    }

    const actions = {
        /** For handlers, which need the state of the moment and no new drawing. */
        getSearchState: () => state,
        setCurrentSearchHashAndKey: (currentSearchHash: number, currentSearchKey?: SuggestedSearchKey) => update({currentSearchHash, currentSearchKey}),
        setCurrentSearchQueryJSON: (currentSearchQueryJSON: SearchQueryJSON | undefined) => update({currentSearchQueryJSON}),
        setLastSearchType: (lastSearchType: SearchDataType | undefined) => update({lastSearchType}),
        selectAllMatchingItems: (areAllMatchingItemsSelected: boolean) => update({areAllMatchingItemsSelected}),
        shouldShowSelectAllMatchingItems: (showSelectAllMatchingItems: boolean) => update({showSelectAllMatchingItems}),
        setShouldShowFiltersBarLoading: (shouldShowFiltersBarLoading: boolean) => update({shouldShowFiltersBarLoading}),
        setShouldRecheckResults: (shouldRecheckResults: boolean) => update({shouldRecheckResults}),
        setShouldResetSearchQuery: (shouldResetSearchQuery: boolean) => update({shouldResetSearchQuery}),

        /** A list of IDs is a report's selection. A map is the search's, and comes with the rows that it was made from. */
        setSelectedTransactions(selection: SelectedTransactions | readonly string[], data: readonly SelectableRow[] = []) {
            if (isIDList(selection)) {
                update({selectedTransactionIDs: selection});
                return;
            }
            rows = data;
            // A refresh writes the same rows anew; only a row that was unticked ends "all that match".
            const hasLostRow = Object.keys(state.selectedTransactions).some((key) => !selection[key]?.isSelected);
            update({
                selectedTransactions: selection,
                selectedReports: getSelectedReports(selection, rows),
                areAllMatchingItemsSelected: state.areAllMatchingItemsSelected && !hasLostRow,
                shouldTurnOffSelectionMode: false,
            });
        },

        removeTransaction(transactionID: string | undefined) {
            if (transactionID && state.selectedTransactionIDs.includes(transactionID)) {
                update({selectedTransactionIDs: state.selectedTransactionIDs.filter((id) => id !== transactionID)});
            }
            if (transactionID && transactionID in state.selectedTransactions) {
                const {[transactionID]: _removed, ...selectedTransactions} = state.selectedTransactions;
                update({selectedTransactions, selectedReports: getSelectedReports(selectedTransactions, rows)});
            }
        },

        clearSelectedTransactions(isReportSelection = false, shouldTurnOffSelectionMode = false) {
            const {selectedTransactionIDs, selectedTransactions, selectedReports} = INITIAL_STATE;
            if (isReportSelection) {
                update({selectedTransactionIDs});
                return;
            }
            rows = [];
            update({selectedTransactions, selectedReports, areAllMatchingItemsSelected: false, showSelectAllMatchingItems: false, shouldTurnOffSelectionMode});
        },
    };

    function subscribe(listener: () => void) {
        listeners.add(listener);
        return () => {
            listeners.delete(listener);
        };
    }

    return {actions, subscribe};
}

export type SearchStore = ReturnType<typeof createSearchStore>;
export type SearchActions = SearchStore['actions'];
