import {parseForAutocomplete} from '@/libs/model/SearchQueryUtils/facts/autocompleteParser';
import {sanitizeSearchValue} from '@/libs/model/SearchQueryUtils/facts/scan';
import {getSubstitutionMapKey, getUpdatedSubstitutionsMap} from '@/libs/model/SearchQueryUtils/facts/substitutions';
import type {SearchQueryItem, SubstitutionMap} from '@/types';

/** Ends a completed value, and gives way to a comma. */
const END_MARK = '\u00A0';

/** A comma behind a completed value goes on with its list. */
export function getAutocompleteQueryWithComma(previous: string, next: string): string {
    return previous.endsWith(END_MARK) && next === `${previous},` ? `${previous.slice(0, -1)},` : next;
}

/** The text up to the value that is being typed. Earlier values of its list stay. */
export function getQueryWithoutAutocompletedPart(text: string): string {
    return text.slice(0, parseForAutocomplete(text).autocomplete?.start);
}

/** Puts a suggestion in the place of the value that is being typed. The second of two namesakes is written by its ID. */
export function completeQuery(text: string, substitutions: SubstitutionMap, {searchQuery: name, autocompleteID, mapKey}: SearchQueryItem) {
    const kept = getQueryWithoutAutocompletedPart(text);
    const known = getUpdatedSubstitutionsMap(kept, substitutions);
    const write = (value: string) => kept + sanitizeSearchValue(value) + END_MARK;
    if (!mapKey || autocompleteID === undefined) {
        return {text: write(name), substitutions: known};
    }
    const isTaken = known[mapKey] !== autocompleteID && parseForAutocomplete(kept).ranges.some(({key, value}) => getSubstitutionMapKey(key, value) === mapKey);
    return isTaken ? {text: write(autocompleteID), substitutions: known} : {text: write(name), substitutions: {...known, [mapKey]: autocompleteID}};
}
