import {CONST} from '@/CONST';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import {getSuggestedQueries} from '../facts/queries';
import {getSuggestedSearchesVisibility, TODO_SEARCH_KEYS} from '../facts/visibility';

/** What the reports tab opens when it remembers no search: the first item of the search menu's to-do section, else all expenses. */
export function getDefaultSearchQuery(): string {
    const isVisible = getSuggestedSearchesVisibility(getCurrentUserEmail(), {}, getAllPolicies());
    return getSuggestedQueries(getCurrentUserAccountID())[TODO_SEARCH_KEYS.find((key) => isVisible[key]) ?? CONST.SEARCH.SEARCH_KEYS.EXPENSES];
}
