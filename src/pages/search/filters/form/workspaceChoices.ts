// What the user's workspaces give to choose from. Chosen workspaces narrow the lists.
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, Korund} from '@/korund';
import type {Translate} from '@/languages';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils';
import {getAllTaxRates, getCleanedTagName, getPersonalPolicy, getTagNamesFromTagsLists, shouldShowPolicy} from '@/libs/model/PolicyUtils';
import {getReportFieldFilterKey} from '@/libs/model/SearchQueryUtils';
import {createAllPolicyReportFieldsSelector} from '@/libs/model/selectors';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import type {PolicyCategories, PolicyReportField} from '@/types';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {readList} from './values';

const {COLLECTION} = KORUNDKEYS;
const {CATEGORY_EMPTY_VALUE, TAG_EMPTY_VALUE, SYNTAX_FILTER_KEYS: FILTER} = CONST.SEARCH;

/** A tax rate stands for the IDs of all rates with its name. */
export type PickerItem<Value = string | readonly string[]> = {name: string; value: Value};

export type PickerChoices = {items: PickerItem[]; initiallySelectedItems: PickerItem[]};

/**
 * Asks shouldShowPolicy with the current user's email, so the result depends on who is signed in.
 */
export const listWorkspaces = () => Object.values(getAllPolicies()).filter((policy) => shouldShowPolicy(policy, false, getCurrentUserEmail()));

export function availableNonPersonalPolicyCategoriesSelector(categories: Collection<PolicyCategories>): Collection<PolicyCategories> {
    // The personal workspace is left out by its collection key, so the prefix here must be the one
    // the collection is stored under.
    const personalKey = COLLECTION.POLICY_CATEGORIES + getPersonalPolicy()?.id;
    // A workspace with no categories, or with nothing but categories waiting for deletion, fails
    // this test and drops out of the collection.
    const hasLiveOne = (member: PolicyCategories) =>
        Object.values(member).some((category) => category.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE);
    return Object.fromEntries(Object.entries(categories).filter(([key, member]) => key !== personalKey && hasLiveOne(member)));
}

/** The names of all workspaces, when the chosen ones have none. */
function listNames<Member>(members: Collection<Member>, chosenKeys: readonly string[], getNames: (member: Member) => string[]): string[] {
    // No chosen workspace and chosen ones without names both end in an empty list here, and both
    // lead to the fallback below.
    const chosen = Object.entries(members).flatMap(([key, member]) => (chosenKeys.includes(key) ? getNames(member) : []));
    // The Set shows a name once even if several workspaces have it. If the chosen workspace has no
    // names and two others have Food and Travel, the result is Food and Travel.
    return [...new Set(chosen.length > 0 ? chosen : Object.values(members).flatMap(getNames))];
}

/**
 * The personal workspace is gone from the members before the chosen keys are matched. Choosing
 * just that one therefore finds nothing and gives the names of all the remaining workspaces.
 */
export function listCategoryNames(policyIDs: readonly string[]): string[] {
    const members = availableNonPersonalPolicyCategoriesSelector(Korund.getAll(COLLECTION.POLICY_CATEGORIES));
    const keys = policyIDs.map((policyID) => COLLECTION.POLICY_CATEGORIES + policyID);
    return listNames(members, keys, (member) => Object.values(member).map(({name}) => name)).filter(Boolean);
}

/**
 * Works like listCategoryNames, but takes the tag collection whole, without leaving out the
 * personal workspace.
 */
export function listTagNames(policyIDs: readonly string[]): string[] {
    const keys = policyIDs.map((policyID) => COLLECTION.POLICY_TAGS + policyID);
    return listNames(Korund.getAll(COLLECTION.POLICY_TAGS), keys, getTagNamesFromTagsLists);
}

export function getCategoryChoices(form: SearchAdvancedFiltersForm, translate: Translate): PickerChoices {
    // Only the name is decoded for display. The value stays as stored, because it is what the form
    // and the query compare.
    const toItem = (value: string) => ({name: value === CATEGORY_EMPTY_VALUE ? translate('search.noCategory') : getDecodedCategoryName(value), value});
    // The choice for no category comes first. Chosen categories are made from the form and not
    // looked up in the items, so one that the chosen workspaces lack is still shown as selected.
    return {
        items: [CATEGORY_EMPTY_VALUE, ...listCategoryNames(readList(form, FILTER.POLICY_ID))].map(toItem),
        initiallySelectedItems: readList(form, FILTER.CATEGORY).map(toItem),
    };
}

export function getTagChoices(form: SearchAdvancedFiltersForm, translate: Translate): PickerChoices {
    // The cleaned name is for display, and the value keeps the tag's raw name.
    const toItem = (value: string) => ({name: value === TAG_EMPTY_VALUE ? translate('search.noTag') : getCleanedTagName(value), value});
    return {
        items: [TAG_EMPTY_VALUE, ...listTagNames(readList(form, FILTER.POLICY_ID))].map(toItem),
        initiallySelectedItems: readList(form, FILTER.TAG).map(toItem),
    };
}

export function getTaxRateChoices(form: SearchAdvancedFiltersForm): PickerChoices {
    // Turns each rate name with its list of IDs into one item, so picking a name picks all its
    // IDs.
    const toItems = (rates: Record<string, string[]>) => Object.entries(rates).map(([name, value]) => ({name, value}));
    const all = toItems(getAllTaxRates(getAllPolicies()));
    // A workspace that getPolicy doesn't find becomes [] and vanishes in flatMap. If none is
    // found, the items fall back to the rates of all workspaces.
    const chosen = readList(form, FILTER.POLICY_ID).flatMap((policyID) => getPolicy(policyID) ?? []);
    const stored = readList(form, FILTER.TAX_RATE);
    // The chosen policies are put back under their collection keys to match the shape of
    // getAllPolicies. The selected items come from all rates, so a rate stays selected when the
    // chosen workspaces don't offer it.
    return {
        items: chosen.length > 0 ? toItems(getAllTaxRates(Object.fromEntries(chosen.map((policy) => [COLLECTION.POLICY + policy.id, policy])))) : all,
        initiallySelectedItems: all.filter(({value}) => value.some((id) => stored.includes(id))),
    };
}

/** Fields with the same name share one filter, so one of them stands for all, with the values of each workspace. */
export function listReportFields(localeCompare: (a: string, b: string) => number): PolicyReportField[] {
    // Values are gathered from all workspaces first, because the selector's fields are completed
    // from this map afterwards.
    const values = new Map<string, Set<string>>();
    for (const field of Object.values(getAllPolicies()).flatMap(({fieldList}) => Object.values(fieldList ?? {}))) {
        const key = getReportFieldFilterKey(field.name);
        // Merges without repeats: ['A', 'B'] in one workspace and ['B', 'C'] in another give A, B,
        // C.
        values.set(key, new Set([...(values.get(key) ?? []), ...(field.values ?? [])]));
    }
    const fields = Object.values(createAllPolicyReportFieldsSelector(getAllPolicies(), localeCompare)).map((field): [string, PolicyReportField] => {
        const key = getReportFieldFilterKey(field.name);
        return [key, {...field, values: [...(values.get(key) ?? [])]}];
    });
    // A Map keeps the last field stored under a key but the place of the first, so the selector's
    // order holds and each filter key appears once.
    return [...new Map(fields).values()];
}
