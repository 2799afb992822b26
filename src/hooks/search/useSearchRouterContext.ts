import {createContext, useContext} from 'react';

export type SearchRouterContextValue = {
    /** Absent where there is no search that could be opened, as in the gallery. */
    openSearchRouter?: () => void;
    closeSearchRouter?: () => void;
    toggleSearch?: () => void;
    isSearchRouterDisplayed: boolean;
};

export const SearchRouterContext = createContext<SearchRouterContextValue>({isSearchRouterDisplayed: false});

export function useSearchRouterContext(): SearchRouterContextValue {
    return useContext(SearchRouterContext);
}
