/*
 * Turns the value being typed at the end of a search text into rows to pick from. The parser names
 * the filter, the typed letters and the values already in the list; candidates are then gathered
 * as stored values, and only at the end given display names. Working on stored values lets a
 * listed name and a candidate be compared even where they are written differently. A row carries
 * an ID and a map key, which `completeQuery` needs to record what the picked name stands for.
 */
import {CONST} from '@/CONST';
import type {OptionList} from '@/libs/model/OptionsListUtils/lists/types';
import {getSearchOptions} from '@/libs/model/OptionsListUtils/lists/validOptions';
import {parseForAutocomplete} from '@/libs/model/SearchQueryUtils/facts/autocompleteParser';
import {findValueChoice, getValueChoices, isDateFilterKey, isPeopleFilterKey} from '@/libs/model/SearchQueryUtils/facts/keys';
import {getSubstitutionMapKey} from '@/libs/model/SearchQueryUtils/facts/substitutions';
import {getFilterDisplayValue} from '@/libs/model/SearchQueryUtils/texts/displayValues';
import {getDatePresets, getHasOptions, getStatusOptions, getTypeOptions} from '@/libs/model/SearchUIUtils/lists/filterOptions';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {translateLocal} from '@/libs/text/Localize';
import type {SearchQueryItem, SubstitutionMap} from '@/types';
import {listKnownValues} from '../texts/knownValues';

const {SYNTAX_FILTER_KEYS: FILTER, SYNTAX_ROOT_KEYS: ROOT, DATA_TYPES, SEARCH_ROUTER_ITEM_TYPE, ME} = CONST.SEARCH;
const MAX_SUGGESTIONS = 10;

/**
 * The choices for a status and for "has" depend on the kind of result searched for, and chats have
 * no status to offer. A key without fixed choices ends in `getValueChoices`.
 */
function listFixedChoices(key: string, type: string): readonly string[] {
    switch (key) {
        case ROOT.TYPE:
            return getTypeOptions(translateLocal).map(({value}) => value);
        case ROOT.STATUS:
            return type === DATA_TYPES.CHAT ? [] : getStatusOptions(translateLocal, type).map(({value}) => value);
        case FILTER.HAS:
            return getHasOptions(translateLocal, type).map(({value}) => value);
        default:
            return isDateFilterKey(key) ? getDatePresets(key, true) : getValueChoices(key);
    }
}

/** Stored values, the best first. */
function findValues(key: string, typed: string, type: string, options: OptionList, maxResults: number): readonly string[] {
    const wanted = typed.toLowerCase();
    if (isPeopleFilterKey(key)) {
        const {personalDetails} = getSearchOptions({options: {...options, reports: []}, searchQuery: typed, maxResults, includeCurrentUser: true});
        // Any beginning of "me", the empty text included, puts the current user first. The people
        // search may return the same account again; the caller's `Set` removes the second one and
        // keeps this place.
        return [...(ME.startsWith(wanted) ? [getCurrentUserAccountID()] : []), ...personalDetails.flatMap(({accountID}) => accountID ?? [])].map(String);
    }
    if (key === FILTER.IN) {
        // Emptying the people in the options keeps this search to chats, just as the branch above
        // empties the reports.
        const {recentReports} = getSearchOptions({options: {...options, personalDetails: []}, searchQuery: typed, maxResults, includeReadOnly: true});
        return recentReports.flatMap(({reportID}) => reportID || []);
    }
    // The fixed choices step in only where `listKnownValues` gives undefined. An empty list, as
    // for a user without workspaces, stays empty.
    const places = (listKnownValues(key) ?? listFixedChoices(key, type)).map((value) => ({
        value,
        at: getFilterDisplayValue(key, value).toLowerCase().indexOf(wanted),
    }));
    // Matching is done on the display name, not on the stored value. For "tra", "Travel" matches
    // at 0 and "Air travel" at 4, so they come in that order; values at -1 drop out. Empty text is
    // found at 0 in every name, so all values are offered.
    return [...places.filter(({at}) => at === 0), ...places.filter(({at}) => at > 0)].map(({value}) => value);
}

/** Values for the filter that is being typed at the end of the text, without those that its list has already. */
export function getAutocompleteSuggestions(text: string, substitutions: SubstitutionMap, options: OptionList): SearchQueryItem[] {
    const {ranges, autocomplete} = parseForAutocomplete(text);
    if (!autocomplete) {
        return [];
    }
    const {key, value: typed, listed} = autocomplete;
    // The last type in the text wins, wherever it stands. Without one, or with an unknown one,
    // expenses are assumed.
    const type = findValueChoice(ROOT.TYPE, ranges.findLast((range) => range.key === ROOT.TYPE)?.value ?? '') ?? DATA_TYPES.EXPENSE;
    const toStored = (name: string) => (isPeopleFilterKey(key) && name === ME ? String(getCurrentUserAccountID()) : (findValueChoice(key, name) ?? name));
    // A picked name is translated by the substitution map first, as that knows which of two
    // namesakes was meant. Otherwise "me" becomes the account ID, and a fixed choice its stored
    // form.
    const chosen = listed.map((name) => substitutions[getSubstitutionMapKey(key, name)] ?? toStored(name));
    // The listed values are removed after the search, so that many more are asked for: with 2
    // listed, up to 12 are requested, which can still leave 10. The `Set` also merges a category
    // that two workspaces share.
    const values = [...new Set(findValues(key, typed, type, options, MAX_SUGGESTIONS + chosen.length))].filter((value) => !chosen.includes(value));
    return values.slice(0, MAX_SUGGESTIONS).map((value) => {
        const name = getFilterDisplayValue(key, value);
        const login = isPeopleFilterKey(key) ? getPersonalDetail(value)?.login : undefined;
        // An `autocompleteID` is set only where the name differs from the stored value. Without it
        // `completeQuery` writes the name and adds no substitution.
        return {
            keyForList: getSubstitutionMapKey(key, value),
            searchItemType: SEARCH_ROUTER_ITEM_TYPE.AUTOCOMPLETE_SUGGESTION,
            text: name,
            ...(login && login !== name && {alternateText: login}),
            searchQuery: name,
            mapKey: getSubstitutionMapKey(key, name),
            ...(name !== value && {autocompleteID: value}),
        };
    });
}
