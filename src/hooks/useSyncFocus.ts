import {type RefObject, useLayoutEffect} from 'react';

/** Keeps the keyboard on an element while a list says that it is the one. */
export function useSyncFocus(ref: RefObject<{focus: () => void} | null>, isFocused: boolean, shouldSyncFocus = true): void {
    useLayoutEffect(() => {
        if (isFocused && shouldSyncFocus) {
            ref.current?.focus();
        }
    }, [ref, isFocused, shouldSyncFocus]);
}
