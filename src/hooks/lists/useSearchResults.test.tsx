/*
 * Runs the search hook on a list one item longer than the limit, then drops an item so that the
 * text has to clear itself.
 */
import {act, renderHook} from '@testing-library/react';
import {CONST} from '@/CONST';
import {useSearchResults} from './useSearchResults';

const matches = (item: string, text: string) => item.endsWith(text);

test('the text narrows the list whatever its case, and goes when the list has become too short for a field', () => {
    const items = Array.from({length: CONST.SEARCH_ITEM_LIMIT + 1}, (_, index) => `item no ${index}`);
    const {result, rerender} = renderHook((list: string[]) => useSearchResults(list, matches), {initialProps: items});
    // Becomes `no 1`, which `item no 11` doesn't end with, so a single item is left.
    act(() => result.current[1]('  NO 1 '));
    expect(result.current[2]).toEqual(['item no 1']);
    rerender(items.slice(1));
    expect([result.current[0], result.current[2]]).toEqual(['', items.slice(1)]);
});
