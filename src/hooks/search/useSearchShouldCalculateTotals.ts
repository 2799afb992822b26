/*
 * Combines a switch, the search key and the saved searches into one boolean, which is worked out
 * again only when one of them changes.
 */
import {useMemo} from 'react';
import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {buildSearchQueryJSON} from '@/libs/model/SearchQueryUtils';
import type {SearchKey} from '@/types';

const {CHATS, EXPENSES, REPORTS} = CONST.SEARCH.SEARCH_KEYS;
const EXPLORING_KEYS: readonly SearchKey[] = [CHATS, EXPENSES, REPORTS];

/** Totals are asked for by the searches for to-dos and accounting, and by those that are like a saved one. */
export function useSearchShouldCalculateTotals(searchKey: SearchKey | undefined, similarSearchHash: number | undefined, isEnabled: boolean): boolean {
    const [savedSearches] = useKorundWithSnapshot(KORUNDKEYS.SAVED_SEARCHES);
    return useMemo(() => {
        // The check for undefined is needed because a saved query that gives no parsed result also
        // yields undefined here, and two undefined hashes would count as alike.
        const isLikeSaved = ({query}: {query: string}) =>
            similarSearchHash !== undefined && buildSearchQueryJSON(query)?.similarSearchHash === similarSearchHash;
        return isEnabled && ((!!searchKey && !EXPLORING_KEYS.includes(searchKey)) || Object.values(savedSearches ?? {}).some(isLikeSaved));
    }, [isEnabled, savedSearches, searchKey, similarSearchHash]);
}
