/*
 * Holds the search text and keeps the items that isItemInSearch accepts for it. Without text or
 * without that function the items pass unchanged.
 */
import {useState} from 'react';
import {useStableCallback} from '@/hooks/react/useStableCallback';

export type IsItemInSearch<Item> = (item: Item, searchText: string) => boolean;

export function useSearching<Item>({isItemInSearch}: {isItemInSearch?: IsItemInSearch<Item>}) {
    const [activeSearchString, setActiveSearchString] = useState('');
    const updateSearchString = useStableCallback((text: string) => setActiveSearchString(text));
    const getActiveSearchString = useStableCallback(() => activeSearchString);
    const middleware = (items: readonly Item[]): readonly Item[] => {
        // Trimmed for matching only. The state keeps the spaces, or a space between two words
        // could not be typed into the field.
        const searchText = activeSearchString.trim();
        return searchText && isItemInSearch ? items.filter((item) => isItemInSearch(item, searchText)) : items;
    };
    return {middleware, activeSearchString, methods: {updateSearchString, getActiveSearchString}};
}
