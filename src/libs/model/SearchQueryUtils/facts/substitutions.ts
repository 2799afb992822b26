import type {SubstitutionMap} from '@/types';
import {parseForAutocomplete} from './autocompleteParser';
import {sanitizeSearchValue} from './scan';

export const getSubstitutionMapKey = (key: string, value: string): string => `${key}:${value}`;

/** The text with IDs in place of the names that the map knows. */
export function getQueryWithSubstitutions(query: string, substitutions: SubstitutionMap): string {
    // From the end, so that the places of the others stay true
    return parseForAutocomplete(query).ranges.reduceRight((text, {key, value, start, length}) => {
        const stored = substitutions[getSubstitutionMapKey(key, value)];
        return stored === undefined ? text : text.slice(0, start) + sanitizeSearchValue(stored) + text.slice(start + length);
    }, query);
}

/** The map without the names that have left the text; the same map when none has. */
export function getUpdatedSubstitutionsMap(query: string, substitutions: SubstitutionMap): SubstitutionMap {
    const used = new Set(parseForAutocomplete(query).ranges.map(({key, value}) => getSubstitutionMapKey(key, value)));
    const kept = Object.entries(substitutions).filter(([mapKey]) => used.has(mapKey));
    return kept.length === Object.keys(substitutions).length ? substitutions : Object.fromEntries(kept);
}
