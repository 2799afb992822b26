import type {ReactNode} from 'react';
import {SearchScopeContext} from '@/hooks/store/searchScope';

type SearchScopeProviderProps = {
    /** False takes a part of the search pages out again: it reads the live records. */
    isOnSearch?: boolean;
    children: ReactNode;
};

/** What stands inside reads its records from the results of the search on screen. */
export function SearchScopeProvider({isOnSearch = true, children}: SearchScopeProviderProps) {
    return <SearchScopeContext.Provider value={isOnSearch}>{children}</SearchScopeContext.Provider>;
}
