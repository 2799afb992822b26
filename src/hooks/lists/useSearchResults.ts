import {useDeferredValue, useMemo, useState} from 'react';
import {CONST} from '@/CONST';

const keepOrder = <Item>(items: Item[]) => items;

/**
 * A list that is narrowed by what is typed above it. The typing never waits for the list.
 *
 * @param matches gets the text trimmed and in lower case
 */
export function useSearchResults<Item>(
    items: readonly Item[],
    matches: (item: Item, text: string) => boolean,
    sort: (items: Item[]) => Item[] = keepOrder,
): [text: string, setText: (text: string) => void, shown: Item[]] {
    const [text, setText] = useState('');
    const isLong = items.length > CONST.SEARCH_ITEM_LIMIT;
    const [wasLong, setWasLong] = useState(isLong);
    if (isLong !== wasLong) {
        setWasLong(isLong);
        // A short list has no field in which one could take the text away.
        if (!isLong) {
            setText('');
        }
    }
    const wanted = useDeferredValue(text.trim().toLowerCase());
    const shown = useMemo(() => sort(items.filter((item) => !wanted || matches(item, wanted))), [items, matches, sort, wanted]);
    return [text, setText, shown];
}
