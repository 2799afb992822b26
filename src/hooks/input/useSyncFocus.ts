import {type RefObject, useLayoutEffect, useRef} from 'react';

/** Keeps the keyboard on an element while a list says that it is the one. */
export function useSyncFocus(ref: RefObject<{focus: (options?: {preventScroll: boolean}) => void} | null>, isFocused: boolean, shouldSyncFocus = true): void {
    const isNew = useRef(true);
    useLayoutEffect(() => {
        if (isFocused && shouldSyncFocus) {
            // A long list draws a row anew when somebody scrolls near it, and must not jump there.
            ref.current?.focus({preventScroll: isNew.current});
        }
        isNew.current = false;
    }, [ref, isFocused, shouldSyncFocus]);
}
