import {type RefObject, useEffect} from 'react';
import {CONST} from '@/CONST';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';

/** Gives the focus to a step's field once the screen has come in. Leaving the screen before that leaves it alone. */
export function useDelayedAutoFocus(inputRef: RefObject<{focus: () => void} | null>, shouldDelayAutoFocus: boolean): void {
    const isScreenFocused = useIsScreenFocused();

    useEffect(() => {
        if (!isScreenFocused || !shouldDelayAutoFocus) {
            return;
        }
        const timer = setTimeout(() => inputRef.current?.focus(), CONST.ANIMATED_TRANSITION);
        return () => clearTimeout(timer);
    }, [isScreenFocused, inputRef, shouldDelayAutoFocus]);
}
