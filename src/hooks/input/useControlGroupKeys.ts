import {useCallback, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useKeyboardShortcut} from './useKeyboardShortcut';

const {ARROW_UP, ARROW_DOWN, ARROW_LEFT, ARROW_RIGHT, HOME, END} = CONST.KEYBOARD_SHORTCUTS;

type ControlGroupSettings = {
    /** Controls in the group. */
    count: number;
    itemsPerRow?: number;
    /** Runs after the keyboard has moved to another control. */
    onMove?: (index: number) => void;
    /** Gets the place beyond the first or last control. Without it the way leads round to the other end. */
    onLeave?: (index: number) => void;
};

/**
 * The arrow keys, Home and End lead from one control of a group to the others, as in a row of tabs. The keys belong to the group only while one
 * of its controls has the keyboard; a list on the same page gets them back then.
 */
export function useControlGroupKeys({count, itemsPerRow = 1, onMove, onLeave}: ControlGroupSettings) {
    const controls = useRef(new Map<number, {focus: () => void}>());
    const [focusedIndex, setFocusedIndex] = useState(-1);

    const focusControl = useCallback((index: number) => controls.current.get(index)?.focus(), []);
    const moveTo = (index: number) => {
        if (onLeave && (index < 0 || index >= count)) {
            onLeave(index);
            return;
        }
        const nextIndex = (index + count) % count;
        focusControl(nextIndex);
        onMove?.(nextIndex);
    };

    const options = {isActive: focusedIndex >= 0, isAlwaysInFront: true};
    useKeyboardShortcut(ARROW_UP, () => moveTo(focusedIndex - itemsPerRow), options);
    useKeyboardShortcut(ARROW_DOWN, () => moveTo(focusedIndex + itemsPerRow), options);
    useKeyboardShortcut(ARROW_LEFT, () => moveTo(focusedIndex - 1), options);
    useKeyboardShortcut(ARROW_RIGHT, () => moveTo(focusedIndex + 1), options);
    useKeyboardShortcut(HOME, () => moveTo(0), options);
    useKeyboardShortcut(END, () => moveTo(count - 1), options);

    /** For the control at a place of the group. */
    const getControlProps = (index: number) => ({
        ref: (control: {focus: () => void} | null) => {
            if (control) {
                controls.current.set(index, control);
            } else {
                controls.current.delete(index);
            }
        },
        onFocus: () => setFocusedIndex(index),
        onBlur: () => setFocusedIndex(-1),
    });
    return {getControlProps, focusControl};
}
