import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {addTypedNames} from '@/libs/model/SearchAutocompleteUtils/texts/typedNames';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import {type ReadableQuery, resolveReadableQuery} from '@/libs/model/SearchQueryUtils/texts/displayText';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {SearchQueryJSON} from '@/types';

const MAX_RECENT_SEARCHES = 5;

/** Recent searches stay on the device. One that differs from an earlier one only in its order or columns takes its place. */
export function addRecentSearch(rawQuery: string): void {
    const {recentSearchHash} = readSearchQuery(rawQuery);
    const others = Object.entries(Korund.get(KORUNDKEYS.RECENT_SEARCHES) ?? {})
        .filter(([hash]) => hash !== String(recentSearchHash))
        .sort(([, a], [, b]) => Date.parse(b.timestamp) - Date.parse(a.timestamp))
        .slice(0, MAX_RECENT_SEARCHES - 1);
    Korund.set(KORUNDKEYS.RECENT_SEARCHES, {...Object.fromEntries(others), [recentSearchHash]: {query: rawQuery, timestamp: new Date().toISOString()}});
}

/**
 * Shows the results for what a search field holds. False when the text can't be read; `explainSearchQuery` tells why.
 *
 * @param shown the search that the field showed before
 */
export function submitTypedSearch(typed: ReadableQuery, shown?: SearchQueryJSON): boolean {
    const search = resolveReadableQuery(addTypedNames(typed), shown);
    if (!search) {
        return false;
    }
    if (search.rawQuery) {
        addRecentSearch(search.rawQuery);
    }
    Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute(search));
    return true;
}
