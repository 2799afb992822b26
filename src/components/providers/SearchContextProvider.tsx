import {type ReactNode, useState, useSyncExternalStore} from 'react';
import {createSearchStore} from '@/hooks/search/searchStore';
import {SearchContext} from '@/hooks/search/useSearchContext';
import {SearchHashContext} from '@/hooks/store/searchScope';

/** Which search is shown and what is ticked, for the search, the reports and the pages that act on a selection. */
export function SearchContextProvider({children}: {children: ReactNode}) {
    const [store] = useState(createSearchStore);
    const readHash = () => store.actions.getSearchState().currentSearchHash;
    const hash = useSyncExternalStore(store.subscribe, readHash, readHash);
    return (
        <SearchContext value={store}>
            <SearchHashContext value={hash}>{children}</SearchHashContext>
        </SearchContext>
    );
}
