// "Search in this chat"
import {CONST} from '@/CONST';
import {buildSegment, joinSegments} from '@/libs/model/SearchQueryUtils/facts/queryText';
import {getSubstitutionMapKey} from '@/libs/model/SearchQueryUtils/facts/substitutions';
import {getPolicyNameWithFallback} from '@/libs/model/SearchQueryUtils/texts/displayValues';
import type {SearchQueryItem} from '@/types';

const {DATA_TYPES, SEARCH_USER_FRIENDLY_KEYS: TYPED, SYNTAX_FILTER_KEYS: FILTER} = CONST.SEARCH;

/**
 * Used for both the text and the map key, so that the two can't drift apart.
 */
const getWorkspaceName = ({policyID}: SearchQueryItem) => (policyID ? getPolicyNameWithFallback(policyID) : '');

/**
 * The name written here must be the one that `getContextualSearchAutocompleteKey` builds its key
 * from. If they differ, the name in the text finds no substitution and isn't turned into an ID.
 */
export function getContextualSearchQuery(item: SearchQueryItem): string {
    const type = buildSegment(TYPED.TYPE, item.roomType);
    switch (item.roomType) {
        case DATA_TYPES.EXPENSE:
            return joinSegments([type, buildSegment(TYPED.POLICY_ID, getWorkspaceName(item))]);
        case DATA_TYPES.INVOICE:
            // The workspace is written by its ID and needs no substitution. That leaves the item's
            // one `autocompleteID` for the receiver, whose name is written only if that ID isn't
            // empty.
            return joinSegments([type, buildSegment(TYPED.POLICY_ID, item.policyID), buildSegment(TYPED.TO, item.autocompleteID && item.searchQuery)]);
        default:
            return joinSegments([type, buildSegment(TYPED.IN, item.searchQuery)]);
    }
}

/** Where the substitution map keeps the item's `autocompleteID`. */
export function getContextualSearchAutocompleteKey(item: SearchQueryItem): string {
    // Mirrors the cases of `getContextualSearchQuery`: the workspace for expenses, the receiver
    // for invoices, the chat for anything else.
    if (item.roomType === DATA_TYPES.EXPENSE) {
        return getSubstitutionMapKey(FILTER.POLICY_ID, getWorkspaceName(item));
    }
    return getSubstitutionMapKey(item.roomType === DATA_TYPES.INVOICE ? FILTER.TO : FILTER.IN, item.searchQuery);
}
