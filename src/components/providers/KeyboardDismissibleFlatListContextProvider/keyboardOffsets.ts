import {CONST} from '@/CONST';
import type {ListBehavior} from '@/hooks/layout/useKeyboardDismissibleFlatListValues';

type ListState = {
    listBehavior: ListBehavior;
    scrollY: number;
    contentSizeHeight: number;
    layoutMeasurementHeight: number;
};

type StartingKeyboard = ListState & {
    willOpen: boolean;
    /** Before the keyboard began to move. */
    previousKeyboardHeight: number;
    keyboardOpenedHeight: number;
    isModalVisible: boolean;
};

/** Where a list scrolls to when the keyboard begins to open or to close. Nothing when it stays. Runs on the thread that draws. */
export function getOffsetAtStart({
    listBehavior,
    scrollY,
    contentSizeHeight,
    layoutMeasurementHeight,
    willOpen,
    previousKeyboardHeight,
    keyboardOpenedHeight,
    isModalVisible,
}: StartingKeyboard): number | undefined {
    'worklet';
    if (isModalVisible) {
        return willOpen ? undefined : scrollY + keyboardOpenedHeight;
    }
    if (listBehavior === CONST.LIST_BEHAVIOR.REGULAR) {
        return !willOpen && scrollY <= 0 ? 0 : scrollY - previousKeyboardHeight;
    }
    // An inverted list begins at its lower end, so its top lies where its content ends.
    const visualTop = contentSizeHeight - layoutMeasurementHeight;
    return !willOpen && scrollY >= visualTop ? visualTop : scrollY + previousKeyboardHeight;
}

export function getOffsetWhileDragged(listBehavior: ListBehavior, scrollY: number, keyboardHeight: number): number {
    'worklet';
    return listBehavior === CONST.LIST_BEHAVIOR.REGULAR ? scrollY - keyboardHeight : scrollY + keyboardHeight;
}
