/*
 * Checks when totals are asked for, by search key, query and switch, while one search by merchant
 * is saved.
 */
import {renderHook} from '@testing-library/react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils';
import type {SearchKey} from '@/types';
import {useSearchShouldCalculateTotals} from './useSearchShouldCalculateTotals';

Korund.init({keys: KORUNDKEYS});

// The last two rows show that the saved query's field has to match and its value doesn't:
// merchant:Taxi is like merchant:Cafe, category:Taxi is not.
test.each<[SearchKey | undefined, string, boolean, boolean]>([
    ['approve', '', true, true],
    ['approve', '', false, false],
    ['expenses', '', true, false],
    [undefined, 'merchant:Taxi', true, true],
    [undefined, 'category:Taxi', true, false],
])('with a saved search by merchant, totals for %s "%s" (enabled: %p): %p', async (key, text, isEnabled, hasTotals) => {
    await Korund.set(KORUNDKEYS.SAVED_SEARCHES, {1: {name: 'Coffee', query: 'merchant:Cafe'}});
    const {result} = renderHook(() => useSearchShouldCalculateTotals(key, readSearchQuery(text).similarSearchHash, isEnabled));
    expect(result.current).toBe(hasTotals);
});
