import {createContext, useContext} from 'react';

/** The hash while no search is shown. */
export const NO_SEARCH_HASH = -1;

/** Whether a component is drawn inside the search pages. The search pages provide it. */
export const SearchScopeContext = createContext(false);

/**
 * The hash of the query that the search pages show. It is a context of its own beside the rest of the search state,
 * since nearly every component reads the store, and a changed selection must not draw them all again.
 */
export const SearchHashContext = createContext(NO_SEARCH_HASH);

export function useIsOnSearch(): boolean {
    return useContext(SearchScopeContext);
}
