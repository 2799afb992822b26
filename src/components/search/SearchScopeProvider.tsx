import {type ReactNode, use} from 'react';
import {NO_SEARCH_HASH, SearchHashContext, SearchScopeContext} from '@/hooks/store/searchScope';

type SearchScopeProviderProps = {
    /** False takes a part of the search pages out again: it reads the live records. */
    isOnSearch?: boolean;
    children: ReactNode;
};

/** What stands inside reads its records from the results of the search on screen. */
export function SearchScopeProvider({isOnSearch = true, children}: SearchScopeProviderProps) {
    const isSearchShown = use(SearchHashContext) !== NO_SEARCH_HASH;
    return <SearchScopeContext.Provider value={isOnSearch && isSearchShown}>{children}</SearchScopeContext.Provider>;
}
