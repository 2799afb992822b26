/*
 * Decides which filters a user is offered, by dropping keys from the sections of the table. A
 * filter that is already set passes at once; otherwise its gate, if it has one, looks for
 * something to choose. The gates read the stored records at the moment of the call, so the answer
 * has to be asked for again when those change.
 */
import {CONST} from '@/CONST';
import {getAllCards, getCardFeedsForDisplay} from '@/libs/model/CardUtils';
import {getAllTaxRates} from '@/libs/model/PolicyUtils';
import {getAllPolicies} from '@/libs/records/policies';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import type {FilterKey, FilterSection} from './table';
import {getRowKeyOfField, listSetFields} from './values';
import {listCategoryNames, listReportFields, listTagNames, listWorkspaces} from './workspaceChoices';

const {SYNTAX_FILTER_KEYS: FILTER} = CONST.SEARCH;

const hasCards = () => Object.keys(getAllCards(true)).length > 0 || Object.keys(getCardFeedsForDisplay()).length > 0;

/** Filters that are offered only where there is something to choose. */
const GATES: Partial<Record<FilterKey, (form: SearchAdvancedFiltersForm) => boolean>> = {
    [FILTER.CATEGORY]: () => listCategoryNames([]).length > 0,
    [FILTER.TAG]: () => listTagNames([]).length > 0,
    // Feeds have no row of their own and are chosen with the cards. A search for feed:9_unknown
    // therefore keeps the card row, even for a user without cards.
    [FILTER.CARD_ID]: (form) => hasCards() || listSetFields(form).some((field) => getRowKeyOfField(field) === FILTER.FEED),
    [FILTER.POSTED]: hasCards,
    [FILTER.TAX_RATE]: () => Object.keys(getAllTaxRates(getAllPolicies())).length > 0,
    [FILTER.POLICY_ID]: () => listWorkspaces().length > 0,
    [FILTER.GROUP_CURRENCY]: (form) => !!form.groupBy,
    [FILTER.ATTENDEE]: () => listWorkspaces().some((policy) => policy.isAttendeeTrackingEnabled),
    [FILTER.REPORT_FIELD]: () => listReportFields(() => 0).length > 0,
};

/** A filter that is set is always offered: it narrows the search, so it has to be seen. */
export function isFilterAvailable(key: FilterKey, form: SearchAdvancedFiltersForm): boolean {
    // A key without a gate gives undefined and is offered, while a gate that answers false is kept
    // as false.
    return listSetFields(form).some((field) => getRowKeyOfField(field) === key) || (GATES[key]?.(form) ?? true);
}

export function SearchFilterAvailability(sections: readonly FilterSection[], form: SearchAdvancedFiltersForm): FilterSection[] {
    // A section keeps its title even when none of its keys are left, so a caller has to expect
    // empty ones.
    return sections.map(({titleKey, keys}) => ({titleKey, keys: keys.filter((key) => isFilterAvailable(key, form))}));
}
