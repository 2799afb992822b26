import {type RefObject, useState} from 'react';
import {CONST} from '@/CONST';
import type {WindowedListHandle} from '@/components/kit/lists/WindowedList';
import {useActiveElementRole} from '@/hooks/input/useActiveElementRole';
import {useArrowKeyFocusManager} from '@/hooks/input/useArrowKeyFocusManager';
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';
import {useTypeAhead} from '@/hooks/input/useTypeAhead';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useIsCoveredByModal} from '@/hooks/overlays/useIsCoveredByModal';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useListInCharge} from './listInCharge';

export type ListKeyboardSettings = {
    list: RefObject<WindowedListHandle | null>;
    rowCount: number;
    getNames: () => ReadonlyArray<string | undefined>;
    initialFocusedIndex: number;
    disabledIndexes: readonly number[];
    isActive: boolean;
    shouldStopPropagation?: boolean;
    /** Where a row stands among the entries of the list. */
    getEntryIndex: (rowIndex: number) => number;
    isFocusedItemKeptAtTop?: boolean;
    selectRowAt: (index: number) => void;
};

const leaveToField = () => {};

/**
 * The keys of a list: the arrows move through the rows and Enter chooses. While somebody types in the search field it keeps the browser's
 * focus; otherwise the focus follows the arrows.
 */
export function useListKeyboard({
    list,
    rowCount,
    getNames,
    initialFocusedIndex,
    disabledIndexes,
    isActive,
    shouldStopPropagation = false,
    getEntryIndex,
    isFocusedItemKeptAtTop = false,
    selectRowAt,
}: ListKeyboardSettings) {
    const [isInputFocused, setIsInputFocused] = useState(false);
    // Where the keyboard was when the keys last moved through the rows. Whoever leaves the search field goes where they want to, not to a row.
    const [lastMove, setLastMove] = useState<'none' | 'inField' | 'onRows'>('none');
    const noteMove = () => setLastMove(isInputFocused ? 'inField' : 'onRows');
    const onInputFocusChange = (isFocused: boolean) => {
        setIsInputFocused(isFocused);
        if (isFocused) {
            setLastMove('none');
        }
    };
    const isScreenFocused = useIsScreenFocused();
    const isCovered = useIsCoveredByModal();
    const activeElementRole = useActiveElementRole();
    const {isInCharge: isListening, takeCharge} = useListInCharge(isActive && isScreenFocused && !isCovered && rowCount > 0);

    const showRow = (index: number) => index >= 0 && list.current?.scrollToIndex(getEntryIndex(index), {isAtTop: isFocusedItemKeptAtTop});
    const {focusedIndex, setFocusedIndex, setStartIndex} = useArrowKeyFocusManager({
        maxIndex: rowCount - 1,
        initialFocusedIndex,
        disabledIndexes,
        isActive: isListening,
        setHasKeyBeenPressed: noteMove,
        onFocusedIndexChange: showRow,
    });
    useTypeAhead({
        getNames,
        focusedIndex,
        isActive: isListening,
        onMatch: (index) => {
            noteMove();
            setFocusedIndex(index);
            showRow(index);
        },
    });

    const selectFocusedRow = useStableCallback(() => {
        if (focusedIndex >= 0 && focusedIndex < rowCount) {
            selectRowAt(focusedIndex);
        }
    });
    // A focused row or button hears the key itself, and the search field submits.
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ENTER, selectFocusedRow, {
        isActive: isListening && !isInputFocused && !activeElementRole && focusedIndex >= 0,
        captureOnInputs: false,
        shouldStopPropagation,
    });
    // The key that chooses a result must not also press the button below the list.
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ENTER, leaveToField, {isActive: isInputFocused && focusedIndex >= 0, shouldPreventDefault: false});

    // The Tab key stops once in a list, or what stands below a long one would never be reached.
    const disabled = new Set(disabledIndexes);
    let firstIndex = 0;
    while (disabled.has(firstIndex)) {
        firstIndex += 1;
    }
    const tabStopIndex = focusedIndex >= 0 && focusedIndex < rowCount ? focusedIndex : firstIndex;

    const onPointerOver = useStableCallback((index: number | undefined) => setStartIndex(index));

    return {
        focusedIndex,
        setFocusedIndex,
        selectFocusedRow,
        onInputFocusChange,
        isInputFocused,
        lastMove,
        onPointerOver,
        tabStopIndex,
        takeCharge,
    };
}
