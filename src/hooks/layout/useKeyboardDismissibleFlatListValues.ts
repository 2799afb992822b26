import {createContext, use} from 'react';
import type {ScrollHandlerProcessed, SharedValue} from 'react-native-reanimated';
import type {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

export type ListBehavior = ValueOf<typeof CONST.LIST_BEHAVIOR>;

/** A number that can be read and written like a shared value. */
export type SharedNumber = Pick<SharedValue<number>, 'get' | 'set' | 'value'>;

export type KeyboardDismissibleFlatListContextValue = {
    /** 0 while the keyboard is closed. */
    keyboardHeight: SharedNumber;
    /** Where the list should scroll to as the keyboard moves. */
    keyboardOffset: SharedNumber;
    scrollY: SharedNumber;
    /** The list hands its scroll events to it. */
    onScroll: ScrollHandlerProcessed | (() => void);
    contentSizeHeight: SharedNumber;
    layoutMeasurementHeight: SharedNumber;
    /** The list says which way round it is. */
    setListBehavior: (behavior: ListBehavior) => void;
};

/** Stands in for a shared value where nothing is animated. */
export function createDummySharedValue(start: number): SharedNumber {
    const holder: SharedNumber = {
        value: start,
        get: () => holder.value,
        set: (value) => {
            holder.value = typeof value === 'function' ? value(holder.value) : value;
        },
    };
    return holder;
}

export const KeyboardDismissibleFlatListContext = createContext<KeyboardDismissibleFlatListContextValue>({
    keyboardHeight: createDummySharedValue(0),
    keyboardOffset: createDummySharedValue(0),
    scrollY: createDummySharedValue(0),
    onScroll: () => {},
    contentSizeHeight: createDummySharedValue(0),
    layoutMeasurementHeight: createDummySharedValue(0),
    setListBehavior: () => {},
});

/** What a list needs so that a finger can drag the keyboard away under it. */
export const useKeyboardDismissibleFlatListValues = (): KeyboardDismissibleFlatListContextValue => use(KeyboardDismissibleFlatListContext);
