/*
 * Decides which filter values this device recognises, and marks them in the search field.
 * `listKnownValues` gathers stored values from workspaces, cards and currencies, and
 * `isKnownValue` falls back on it after the filters with rules of their own.
 * `parseForLiveMarkdown` accepts a value if the substitution map has it or `isKnownValue` agrees.
 * The data is read from the store on each call, so answers change with it.
 */
import {CONST} from '@/CONST';
import type {MarkdownRange} from '@/common/liveMarkdown';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getAllCards} from '@/libs/model/CardUtils/relations/lookups';
import {getCardFeedsForDisplay} from '@/libs/model/CardUtils/texts/feedsForDisplay';
import {getActivePolicies, getAllTaxRates} from '@/libs/model/PolicyUtils/facts/selection';
import {getTagNamesFromTagsLists} from '@/libs/model/PolicyUtils/facts/tags';
import {findValueChoice, getValueChoices, isAmountFilterKey, isDateFilterKey, isPeopleFilterKey} from '@/libs/model/SearchQueryUtils/facts/keys';
import {scanQuery} from '@/libs/model/SearchQueryUtils/facts/scan';
import {getSubstitutionMapKey} from '@/libs/model/SearchQueryUtils/facts/substitutions';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPersonalDetail, getPersonalDetailByLogin} from '@/libs/records/people';
import {getAllPolicies} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {readTypedDay} from '@/libs/text/DateUtils';
import type {SubstitutionMap} from '@/types';

const {SYNTAX_FILTER_KEYS: FILTER, CATEGORY_EMPTY_VALUE, TAG_EMPTY_VALUE, ME} = CONST.SEARCH;
const {POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

/** The stored values that the user's workspaces and cards give a filter. Nothing for a filter of another kind. */
export function listKnownValues(key: string): string[] | undefined {
    switch (key) {
        case FILTER.CATEGORY:
            // The value for "no category" leads the list. A name that several workspaces use
            // appears once for each of them, so callers that show the list must remove duplicates.
            return [CATEGORY_EMPTY_VALUE, ...Object.values(Korund.getAll(POLICY_CATEGORIES)).flatMap((categories) => Object.keys(categories ?? {}))];
        case FILTER.TAG:
            return [TAG_EMPTY_VALUE, ...Object.values(Korund.getAll(POLICY_TAGS)).flatMap(getTagNamesFromTagsLists)];
        // By name, which stands for the rates of all workspaces
        case FILTER.TAX_RATE:
            return Object.keys(getAllTaxRates(getAllPolicies()));
        case FILTER.CURRENCY:
        case FILTER.PURCHASE_CURRENCY:
        case FILTER.GROUP_CURRENCY:
            return Object.keys(Korund.get(KORUNDKEYS.CURRENCY_LIST) ?? {});
        case FILTER.CARD_ID:
            return Object.keys(getAllCards(true));
        case FILTER.FEED:
            return Object.keys(getCardFeedsForDisplay());
        case FILTER.POLICY_ID:
            // Personal workspaces are left out, so their IDs are neither suggested nor recognised.
            return getActivePolicies(getAllPolicies(), getCurrentUserEmail()).flatMap(({id, type}) => (type === CONST.POLICY.TYPE.PERSONAL ? [] : id));
        default:
            // Undefined and an empty list mean different things to `isKnownValue`: with undefined
            // any value counts as known, with an empty list none does.
            return undefined;
    }
}

/** A day, or all of a month or a year. */
const isPeriod = (value: string): boolean => /^\d{4}(-\d\d){0,2}$/.test(value) && !!readTypedDay(`${value}-01-01`.slice(0, 'yyyy-mm-dd'.length));

/** Filters of free text know every value. */
export function isKnownValue(key: string, value: string): boolean {
    if (isPeopleFilterKey(key)) {
        // Accepts "me", a stored login or a stored numeric ID. A display name such as "Ada Novak"
        // isn't known here; finding its ID is left to `addTypedNames`.
        return value === ME || !!getPersonalDetailByLogin(value) || (/^\d+$/.test(value) && !!getPersonalDetail(value));
    }
    if (isAmountFilterKey(key)) {
        // `Number` decides, so "12.50" passes and "$100" gives NaN and fails.
        return Number.isFinite(Number(value));
    }
    if (getValueChoices(key).length > 0) {
        // A date may be a preset or a period. "2026-12" is filled up to "2026-12-01-01" and cut to
        // ten characters, "2026-12-01", which is a day. "2026-31-12" has the right shape but is no
        // day.
        return !!findValueChoice(key, value) || (isDateFilterKey(key) && isPeriod(value));
    }
    if (key === FILTER.IN) {
        return !!getReport(value);
    }
    // Case is ignored. Workspaces, cards and feeds are listed by ID, so their names don't pass
    // here.
    return listKnownValues(key)?.some((known) => known.toLowerCase() === value.toLowerCase()) ?? true;
}

/** What a search field paints: keys, and the values that it recognises. */
export function parseForLiveMarkdown(text: string, substitutions: SubstitutionMap): MarkdownRange[] {
    return scanQuery(text).flatMap(({key, head, start: headStart, values}): MarkdownRange[] => {
        if (!head) {
            return [];
        }
        // A value whose quote is still open isn't painted, as it may yet change. The map is asked
        // before the store, which lets picked names through that `isKnownValue` would refuse.
        const known = values.filter(({value, isQuoteOpen}) => !isQuoteOpen && (getSubstitutionMapKey(key, value) in substitutions || isKnownValue(key, value)));
        return [
            {type: 'syntax', start: headStart, length: head.length},
            ...known.map(
                ({value, start, length}): MarkdownRange => ({type: isPeopleFilterKey(key) && value === ME ? 'mention-here' : 'mention-user', start, length}),
            ),
        ];
    });
}
