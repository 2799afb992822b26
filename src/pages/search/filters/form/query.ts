import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {
    buildFilterFormValuesFromQuery,
    buildQueryStringFromFilterFormValues,
    FILTER_KEYS,
    getFilterKeyOfField,
    isFilterSupported,
} from '@/libs/model/SearchQueryUtils';
import {getHasOptions} from '@/libs/model/SearchUIUtils';
import type {SearchQueryJSON} from '@/types';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {readList, readText, readType} from './values';

const {SYNTAX_FILTER_KEYS: FILTER} = CONST.SEARCH;

/** What was set for another type has no row any more, and would only make the search find nothing. */
function keepFiltersOfType(form: SearchAdvancedFiltersForm, translate: Translate): SearchAdvancedFiltersForm {
    const type = readType(form);
    const offered = getHasOptions(translate, type).map(({value}) => value);
    const has = readList(form, FILTER.HAS).filter((value) => offered.includes(value));
    return {...Object.fromEntries(Object.entries(form).filter(([field]) => isFilterSupported(field, type))), has};
}

/**
 * The search that the form stands for.
 *
 * @param shown the search that is open. Its order and its columns stay as long as the table is of the same kind.
 */
export function buildQueryOfForm(form: SearchAdvancedFiltersForm, shown: SearchQueryJSON | undefined, translate: Translate): string {
    const isSameType = shown?.type === readType(form);
    const kept = isSameType ? form : keepFiltersOfType(form, translate);
    if (isSameType && (shown.groupBy ?? '') === readText(form, FILTER_KEYS.GROUP_BY)) {
        return buildQueryStringFromFilterFormValues(kept, shown);
    }
    return buildQueryStringFromFilterFormValues({...kept, columns: null, ...(!kept.groupBy && {groupCurrency: null})});
}

/** The open search with some of its fields changed. As on a filter's page, what was typed for those filters gives way. */
export function buildChangedQuery(shown: SearchQueryJSON, fields: SearchAdvancedFiltersForm, translate: Translate): string {
    const rests = Object.keys(fields).map((field) => [getFilterKeyOfField(field) + CONST.SEARCH.REST_MODIFIER, null]);
    return buildQueryOfForm({...buildFilterFormValuesFromQuery(shown), ...Object.fromEntries(rests), ...fields}, shown, translate);
}
