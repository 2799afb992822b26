import {useEffect, useRef} from 'react';
import type {WindowedListHandle} from '@/components/WindowedList';
import {useSingleExecution} from '@/hooks/useSingleExecution';
import {useStableCallback} from '@/hooks/useStableCallback';
import type {ListItem} from './types';
import {useInitialIndex} from './useInitialIndex';
import {type ListKeyboardSettings, useListKeyboard} from './useListKeyboard';

type ListBodySettings<Item extends ListItem> = Pick<
    ListKeyboardSettings,
    'disabledIndexes' | 'getEntryIndex' | 'isActive' | 'isFocusedItemKeptAtTop' | 'shouldStopPropagation'
> & {
    /** In their order, without anything that stands between them. */
    rows: readonly Item[];
    onSelectRow: (item: Item) => void;
    /** No row can be chosen. */
    isDisabled?: boolean;
    shouldUpdateFocusedIndex: boolean;
    initiallyFocusedKey?: string | null;
    searchText: string;
};

/** What both lists do with their rows: which one has the focus, where the list opens, and what a search and a choice change. */
export function useListBody<Item extends ListItem>({
    rows,
    onSelectRow,
    isDisabled = false,
    shouldUpdateFocusedIndex,
    initiallyFocusedKey,
    searchText,
    disabledIndexes = [],
    isActive,
    ...keyboardSettings
}: ListBodySettings<Item>) {
    const list = useRef<WindowedListHandle>(null);
    const {singleExecution} = useSingleExecution();
    const isSelectable = (index: number) => !isDisabled && !rows[index]?.isDisabled && !disabledIndexes.includes(index);

    const selectRow = useStableCallback((item: Item, index: number) => {
        if (shouldUpdateFocusedIndex) {
            setFocusedIndex(index);
        }
        onSelectRow(item);
    });
    const {setFocusedIndex, onPointerOver, shouldSyncFocus, ...keyboard} = useListKeyboard({
        ...keyboardSettings,
        list,
        rowCount: rows.length,
        getNames: () => rows.map((row, index) => (isSelectable(index) ? row.text : undefined)),
        initialFocusedIndex: initiallyFocusedKey ? rows.findIndex(({keyForList}) => keyForList === initiallyFocusedKey) : -1,
        disabledIndexes,
        isActive: isActive && !isDisabled,
        selectRowAt: (index) => {
            const item = rows[index];
            if (item && isSelectable(index)) {
                singleExecution(() => selectRow(item, index))();
            }
        },
    });
    const {index: initialIndex, isWaiting} = useInitialIndex(rows, initiallyFocusedKey, setFocusedIndex);

    const focusBestResult = useStableCallback(() => {
        setFocusedIndex(searchText ? rows.findIndex((_item, index) => isSelectable(index)) : -1);
        list.current?.scrollToIndex(0, {isAtTop: true});
    });
    const lastSearchText = useRef(searchText);
    useEffect(() => {
        if (lastSearchText.current !== searchText) {
            lastSearchText.current = searchText;
            focusBestResult();
        }
    }, [searchText, focusBestResult]);

    /** The same for every row. */
    const rowProps = {selectRow, setFocusedIndex, shouldSyncFocus, singleExecution};
    return {...keyboard, list, onPointerOver, initialIndex, isWaiting, rowProps};
}
