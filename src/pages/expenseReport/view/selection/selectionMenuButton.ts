import {createRef} from 'react';
import type {PressableInstance} from 'react-native';

/** Stands in the header while expenses are ticked. */
export const selectionMenuButton = createRef<PressableInstance>();

/** For the keyboard, which would have a long way from a row to the header. */
export function openSelectionMenu(): void {
    // The first tick brings the button out.
    requestAnimationFrame(() => {
        const button: unknown = selectionMenuButton.current;
        if (button instanceof HTMLElement) {
            button.click();
        }
    });
}
