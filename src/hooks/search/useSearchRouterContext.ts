import {createContext, useContext} from 'react';

export type SearchRouterContextValue = {
    /** Absent while there is no search that could be opened. */
    openSearchRouter?: () => void;
    toggleSearch?: () => void;
    isSearchRouterDisplayed: boolean;
};

export const SearchRouterContext = createContext<SearchRouterContextValue>({isSearchRouterDisplayed: false});

export function useSearchRouterContext(): SearchRouterContextValue {
    return useContext(SearchRouterContext);
}
