import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getFilterKeyOfField} from '@/libs/model/SearchQueryUtils/facts/formKeys';
import {buildFilterFormValuesFromQuery} from '@/libs/model/SearchQueryUtils/relations/queryToForm';
import type {SearchQueryJSON} from '@/types';
import type {SearchAdvancedFiltersForm} from '@/types/form';

const FORM = KORUNDKEYS.FORMS.SEARCH_ADVANCED_FILTERS_FORM;
const {DATA_TYPES, STATUS, REST_MODIFIER} = CONST.SEARCH;

/** A field given as null is removed. What was typed for these filters and fits none of their fields gives way to the new choice. */
export function updateAdvancedFilters(values: SearchAdvancedFiltersForm): void {
    const rests = Object.keys(values).map((field) => [getFilterKeyOfField(field) + REST_MODIFIER, null]);
    Korund.merge(FORM, {...Object.fromEntries(rests), ...values});
}

/** Makes the form say what the query says, and nothing else. */
export function setAdvancedFiltersFromQuery(queryJSON: SearchQueryJSON): void {
    Korund.set(FORM, buildFilterFormValuesFromQuery(queryJSON));
}

/** Grouping and columns stay. */
export function clearAdvancedFilters(): void {
    const {groupBy, columns} = Korund.get(FORM) ?? {};
    Korund.set(FORM, {type: DATA_TYPES.EXPENSE, status: STATUS.EXPENSE.ALL, ...(groupBy && {groupBy}), ...(columns && {columns})});
}
