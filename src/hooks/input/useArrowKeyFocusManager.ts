import {useCallback, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {type ArrowKeyGrid, getIndexAbove, getIndexBelow, getIndexBeside} from '@/libs/ui/arrowKeyMoves';
import {useKeyboardShortcut} from './useKeyboardShortcut';

const {ARROW_UP, ARROW_DOWN, ARROW_LEFT, ARROW_RIGHT, HOME, END} = CONST.KEYBOARD_SHORTCUTS;
const MULTILINE_FIELDS = ['TEXTAREA'];

export type ArrowKeyFocusSettings = {
    /** The last place; −1 for an empty list. */
    maxIndex: number;
    initialFocusedIndex?: number;
    disabledIndexes?: readonly number[];
    itemsPerRow?: number;
    disableCyclicTraversal?: boolean;
    allowNegativeIndexes?: boolean;
    allowHorizontalArrowKeys?: boolean;
    /** False: the keys belong to something else. */
    isActive?: boolean;
    /** Runs after each move up or down, with the new place. */
    onFocusedIndexChange?: (index: number) => void;
    setHasKeyBeenPressed?: () => void;
    /** By default the arrow keys move the caret of a field with several lines, and nothing else. */
    shouldIncludeMultilineFields?: boolean;
};

/** Moves a focused index through a list or a grid with the arrow keys. −1 is none. */
export function useArrowKeyFocusManager({
    maxIndex,
    initialFocusedIndex = -1,
    disabledIndexes = CONST.EMPTY_ARRAY,
    itemsPerRow = 1,
    disableCyclicTraversal = false,
    allowNegativeIndexes = false,
    allowHorizontalArrowKeys = false,
    isActive = true,
    onFocusedIndexChange,
    setHasKeyBeenPressed,
    shouldIncludeMultilineFields = false,
}: ArrowKeyFocusSettings) {
    const [focusedIndex, setFocusedIndex] = useState(initialFocusedIndex);
    const startIndex = useRef<number>(undefined);

    const getGrid = (): ArrowKeyGrid => {
        const disabled = new Set(disabledIndexes);
        return {maxIndex, isDisabled: (index) => disabled.has(index), itemsPerRow, isCyclic: !disableCyclicTraversal, allowNegativeIndexes};
    };
    const moveVertically = (getIndex: typeof getIndexAbove, from = startIndex.current ?? focusedIndex) => {
        setHasKeyBeenPressed?.();
        const nextIndex = getIndex(from, getGrid());
        startIndex.current = undefined;
        setFocusedIndex(nextIndex);
        onFocusedIndexChange?.(nextIndex);
    };
    const moveHorizontally = (direction: 1 | -1) => setFocusedIndex(getIndexBeside(focusedIndex, direction, getGrid()));

    // Stable, so that the keys keep their place among the subscribers while the index changes.
    const moveUp = useStableCallback(() => moveVertically(getIndexAbove));
    const moveDown = useStableCallback(() => moveVertically(getIndexBelow));
    const moveToStart = useStableCallback(() => moveVertically(getIndexBelow, -1));
    const moveToEnd = useStableCallback(() => moveVertically(getIndexAbove, maxIndex + itemsPerRow));
    const moveLeft = useStableCallback(() => moveHorizontally(-1));
    const moveRight = useStableCallback(() => moveHorizontally(1));

    const isListening = isActive && maxIndex >= 0;
    const verticalOptions = {isActive: isListening, excludedNodes: shouldIncludeMultilineFields ? CONST.EMPTY_ARRAY : MULTILINE_FIELDS};
    // In a text field these keys move the caret.
    const edgeOptions = {isActive: isListening, captureOnInputs: false};
    const horizontalOptions = {isActive: isListening && allowHorizontalArrowKeys};
    useKeyboardShortcut(ARROW_UP, moveUp, verticalOptions);
    useKeyboardShortcut(ARROW_DOWN, moveDown, verticalOptions);
    useKeyboardShortcut(HOME, moveToStart, edgeOptions);
    useKeyboardShortcut(END, moveToEnd, edgeOptions);
    useKeyboardShortcut(ARROW_LEFT, moveLeft, horizontalOptions);
    useKeyboardShortcut(ARROW_RIGHT, moveRight, horizontalOptions);

    /** The next move starts here, for example from the row under the pointer. */
    const setStartIndex = useCallback((index: number | undefined) => {
        startIndex.current = index;
    }, []);

    return {focusedIndex, setFocusedIndex, setStartIndex};
}
