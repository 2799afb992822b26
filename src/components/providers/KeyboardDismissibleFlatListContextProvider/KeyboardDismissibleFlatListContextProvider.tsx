/*
 * Keeps the keyboard's height and the list's position in shared values, which worklets read and
 * write without drawing React again. Scroll events record the list's geometry, and keyboard events
 * combine it with the height into the offset that the context hands out. The list behaviour and
 * the modal flag come from React instead, so a change of either has to renew the keyboard handler.
 */
import {type ReactNode, useMemo, useState} from 'react';
import {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {KeyboardDismissibleFlatListContext, type ListBehavior} from '@/hooks/layout/useKeyboardDismissibleFlatListValues';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKeyboardHandler} from '@/platform/keyboardMotion';
import type {ModalState} from '@/types';
import {getOffsetAtStart, getOffsetWhileDragged} from './keyboardOffsets';

/**
 * Stands outside the component so that the selector is the same function at every draw.
 */
const MODAL_OPTIONS = {selector: (modal: ModalState | undefined) => !!modal?.isVisible};

/** Follows the keyboard and the list above it, frame by frame, so that both move as one. */
export function KeyboardDismissibleFlatListContextProvider({children}: {children: ReactNode}) {
    const [isModalVisible = false] = useKorundWithSnapshot(KORUNDKEYS.MODAL, MODAL_OPTIONS);
    const [listBehavior, setListBehavior] = useState<ListBehavior>(CONST.LIST_BEHAVIOR.REGULAR);
    const keyboardHeight = useSharedValue(0);
    const keyboardOffset = useSharedValue(0);
    // The height the keyboard last opened to. It survives closing, unlike keyboardHeight, and
    // getOffsetAtStart needs it under a modal.
    const keyboardOpenedHeight = useSharedValue(0);
    const scrollY = useSharedValue(0);
    const contentSizeHeight = useSharedValue(0);
    const layoutMeasurementHeight = useSharedValue(0);

    useKeyboardHandler(
        {
            onStart: ({height, progress}) => {
                'worklet';
                // Has to be read before the set below. When a keyboard of 300 closes, a regular
                // list at 400 goes to 400 - 300 = 100; with the new height of 0 it would stay at
                // 400.
                const previousKeyboardHeight = keyboardHeight.get();
                const willOpen = progress === 1;
                keyboardHeight.set(height);
                if (willOpen && height > 0) {
                    keyboardOpenedHeight.set(height);
                }
                const offset = getOffsetAtStart({
                    listBehavior,
                    scrollY: scrollY.get(),
                    contentSizeHeight: contentSizeHeight.get(),
                    layoutMeasurementHeight: layoutMeasurementHeight.get(),
                    willOpen,
                    previousKeyboardHeight,
                    keyboardOpenedHeight: keyboardOpenedHeight.get(),
                    isModalVisible,
                });
                // Zero is a real offset, the top of a regular list, so only undefined means that
                // the list stays.
                if (offset !== undefined) {
                    keyboardOffset.set(offset);
                }
            },
            // A finger drags the keyboard, so the offset is worked out at each step. At scrollY
            // 400 and height 120 a regular list gets 280 and an inverted one 520.
            onInteractive: ({height}) => {
                'worklet';
                keyboardHeight.set(height);
                keyboardOffset.set(getOffsetWhileDragged(listBehavior, scrollY.get(), height));
            },
            // Only the height follows here. The offset was already chosen in onStart.
            onMove: ({height}) => {
                'worklet';
                keyboardHeight.set(height);
            },
            onEnd: ({height}) => {
                'worklet';
                keyboardHeight.set(height);
            },
        },
        [listBehavior, isModalVisible],
    );

    const onScroll = useAnimatedScrollHandler({
        onScroll: ({contentOffset, contentSize, layoutMeasurement}) => {
            scrollY.set(contentOffset.y);
            contentSizeHeight.set(contentSize.height);
            layoutMeasurementHeight.set(layoutMeasurement.height);
        },
    });

    // The shared values keep their identity while their contents change, so scrolling and keyboard
    // movement don't redraw the readers.
    const context = useMemo(
        () => ({keyboardHeight, keyboardOffset, scrollY, onScroll, contentSizeHeight, layoutMeasurementHeight, setListBehavior}),
        [keyboardHeight, keyboardOffset, scrollY, onScroll, contentSizeHeight, layoutMeasurementHeight],
    );
    return <KeyboardDismissibleFlatListContext value={context}>{children}</KeyboardDismissibleFlatListContext>;
}
