import {useMemo} from 'react';
import {getSnapshot} from '@/components/search/list/buildRows';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {isSearchRunning} from '@/libs/actions/Search';
import {buildSearchQueryJSON, buildSearchQueryString} from '@/libs/model/SearchQueryUtils';
import type {StateRoute} from '@/libs/Navigation/helpers/state';
import {getTextParam} from '@/libs/Navigation/helpers/state';
import type {SearchQueryJSON} from '@/types';

/** The search in a page's address: all expenses where it names none, and nothing when it can't be read. */
export function useRouteQuery(route: StateRoute | undefined): SearchQueryJSON | undefined {
    const query = getTextParam(route, 'q') || buildSearchQueryString();
    const rawQuery = getTextParam(route, 'rawQuery');
    return useMemo(() => buildSearchQueryJSON(query, rawQuery), [query, rawQuery]);
}

/** For the loading bar. The stored flag alone would stay for good when the app was closed during a search. */
export function useIsSearching(hash: number | undefined): boolean {
    const {isOffline} = useNetwork();
    const isLoading = useComputed(() => hash !== undefined && !!getSnapshot(hash)?.search?.isLoading && isSearchRunning(hash), [hash]);
    return isLoading && !isOffline;
}
