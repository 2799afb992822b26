import {createContext, use, useMemo, useSyncExternalStore} from 'react';
import {useIsOnSearch} from '@/hooks/store/searchScope';
import {createSearchStore, type SearchActions, type SearchState, type SearchStore} from './searchStore';

export type {SearchActions, SearchState};

/** Without a provider nobody hears of a change. */
export const SearchContext = createContext<SearchStore>({...createSearchStore(), subscribe: () => () => {}});

/** The operations alone. They never change, so a component that only acts is never drawn again. */
export function useSearchActions(): SearchActions {
    return use(SearchContext).actions;
}

/** One part of the state. `pick` returns a field or a plain value, never a new object. */
export function useSearchState<Value>(pick: (state: SearchState) => Value): Value {
    const {subscribe, actions} = use(SearchContext);
    const read = () => pick(actions.getSearchState());
    return useSyncExternalStore(subscribe, read, read);
}

/** All of the state with its operations. The caller is drawn again at every tick: rows and lists use the two hooks above. */
export function useSearchContext(): SearchState & SearchActions & {isOnSearch: boolean} {
    const state = useSearchState((whole) => whole);
    const actions = useSearchActions();
    const isOnSearch = useIsOnSearch();
    return useMemo(() => ({...state, ...actions, isOnSearch}), [state, actions, isOnSearch]);
}
