import {useLayoutEffect, useRef} from 'react';
import type {WindowedListHandle} from '@/components/kit/lists/WindowedList';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import type {ListItem, ListItemProps} from './types';
import {useInitialIndex} from './useInitialIndex';
import {type ListKeyboardSettings, useListKeyboard} from './useListKeyboard';
import {useSingleChoice} from './useSingleChoice';

type ListBodySettings<Item extends ListItem> = Pick<
    ListKeyboardSettings,
    'disabledIndexes' | 'getEntryIndex' | 'isActive' | 'isFocusedItemKeptAtTop' | 'shouldStopPropagation'
> & {
    /** In their order, without anything that stands between them. */
    rows: readonly Item[];
    onSelectRow: (item: Item) => unknown;
    canSelectMultiple: boolean;
    shouldSingleExecuteRowSelect: boolean;
    /** No row can be chosen. */
    isDisabled?: boolean;
    shouldUpdateFocusedIndex: boolean;
    initiallyFocusedKey?: string | null;
    searchText: string;
    /** The server is being asked for more results. */
    isLoadingNewOptions?: boolean;
};

/** What both lists do with their rows: which one has the focus, where the list opens, and what a search and a choice change. */
export function useListBody<Item extends ListItem>({
    rows,
    onSelectRow,
    canSelectMultiple,
    shouldSingleExecuteRowSelect,
    isDisabled = false,
    shouldUpdateFocusedIndex,
    initiallyFocusedKey,
    searchText,
    isLoadingNewOptions = false,
    disabledIndexes,
    getEntryIndex,
    isActive,
    ...keyboardSettings
}: ListBodySettings<Item>) {
    const list = useRef<WindowedListHandle>(null);
    const chooseOnce = useSingleChoice(onSelectRow, canSelectMultiple);
    // A row that was chosen may have moved to the top, and another one lies where it was.
    useSceneChange(rows[0]?.keyForList);
    const skippedIndexes = new Set(disabledIndexes);
    const isSelectable = (index: number) => !isDisabled && !rows[index]?.isDisabled && !skippedIndexes.has(index);

    const selectRow = useStableCallback((item: Item, index: number) => {
        if (shouldUpdateFocusedIndex) {
            setFocusedIndex(index);
        }
        if (shouldSingleExecuteRowSelect) {
            chooseOnce(item);
        } else {
            onSelectRow(item);
        }
    });
    const {setFocusedIndex, lastMove, ...keyboard} = useListKeyboard({
        ...keyboardSettings,
        list,
        rowCount: rows.length,
        getNames: () => rows.map((row, index) => (isSelectable(index) ? row.text : undefined)),
        initialFocusedIndex: initiallyFocusedKey ? rows.findIndex(({keyForList}) => keyForList === initiallyFocusedKey) : -1,
        disabledIndexes,
        getEntryIndex,
        isActive: isActive && !isDisabled,
        selectRowAt: (index) => {
            const item = rows[index];
            if (item && isSelectable(index)) {
                selectRow(item, index);
            }
        },
    });
    const initialEntryIndex = useInitialIndex({rows, key: initiallyFocusedKey, getEntryIndex, onArrival: setFocusedIndex});

    // Enter takes the best result. Many callers filter a moment after the key, so the results are watched as well as the text.
    const bestIndex = searchText ? rows.findIndex((_item, index) => isSelectable(index)) : -1;
    const bestKey = rows[bestIndex]?.keyForList;
    const search = {searchText, bestKey, isLoadingNewOptions, markedIndex: keyboard.focusedIndex, markedKey: rows[keyboard.focusedIndex]?.keyForList};
    const lastSearch = useRef(search);
    useLayoutEffect(() => {
        const last = lastSearch.current;
        lastSearch.current = search;
        // The server answers at any moment, also just before Enter. Its results leave the mark on the row that has it.
        const mayBeFromServer = last.searchText === searchText && (isLoadingNewOptions || last.isLoadingNewOptions);
        const keptIndex = mayBeFromServer && last.markedKey ? rows.findIndex(({keyForList}) => keyForList === last.markedKey) : -1;
        if (keptIndex >= 0) {
            if (keptIndex !== last.markedIndex) {
                setFocusedIndex(keptIndex);
            }
        } else if (last.searchText !== searchText || last.bestKey !== bestKey) {
            setFocusedIndex(bestIndex);
            list.current?.scrollToIndex(0, {isAtTop: true});
        }
    });

    const getFocusMark = (): ListItemProps<Item>['focusMark'] => {
        if (lastMove === 'inField' && keyboard.isInputFocused) {
            return 'ring';
        }
        return lastMove !== 'none' || searchText ? 'tint' : 'none';
    };

    /** The same for every row. */
    const rowProps = {selectRow, setFocusedIndex, shouldSyncFocus: lastMove === 'onRows', focusMark: getFocusMark()};
    return {...keyboard, list, initialEntryIndex, rowProps};
}
