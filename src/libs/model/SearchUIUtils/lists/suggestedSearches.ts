import type {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

export type SuggestedSearches = Partial<Record<ValueOf<typeof CONST.SEARCH.SEARCH_KEYS>, {similarSearchHash: number}>>;

/** The searches that the menu of the search page offers. It has no menu yet. */
export function getSuggestedSearches(_accountID: number): SuggestedSearches {
    return {};
}
