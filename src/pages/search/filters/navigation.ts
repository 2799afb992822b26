import {setAdvancedFiltersFromQuery, updateAdvancedFilters} from '@/libs/actions/Search';
import {buildSearchQueryJSON, getCurrentSearchQueryJSON} from '@/libs/model/SearchQueryUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {SearchQueryJSON} from '@/types';
import type {SearchAdvancedFiltersForm} from '@/types/form';

/** Starts the form from the search that is open. */
export function openFilters(queryJSON: SearchQueryJSON): void {
    setAdvancedFiltersFromQuery(queryJSON);
    Navigation.navigate(ROUTES.SEARCH_ADVANCED_FILTERS.getRoute());
}

export function backToFilters(): void {
    Navigation.goBack(ROUTES.SEARCH_ADVANCED_FILTERS.getRoute());
}

export function saveFilter(fields: SearchAdvancedFiltersForm): void {
    updateAdvancedFilters(fields);
    backToFilters();
}

/** The search that is open stays as it is, with its name and its place in the list. */
export function showResults(query: string): void {
    if (buildSearchQueryJSON(query)?.hash !== getCurrentSearchQueryJSON()?.hash) {
        Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query, rawQuery: query}));
    }
}
