import {useEffect, useRef} from 'react';
import {CONST} from '@/CONST';
import type {TextInputRef} from '@/components/kit/inputs/TextInput';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';

/** A browser would scroll to a field that is still on its way in. */
function focusInPlace(input: {focus: (options?: {preventScroll: boolean}) => void} | null): void {
    input?.focus({preventScroll: true});
}

/** Gives a number field the keys whenever its page or tab comes to the front, and after `choice` was made in a list above it. */
export function useFocusWithScreen(choice?: string) {
    const inputRef = useRef<TextInputRef>(null);
    const isFocused = useIsScreenFocused();
    // biome-ignore lint/correctness/useExhaustiveDependencies: every choice brings the focus back
    useEffect(() => {
        if (!isFocused) {
            return;
        }
        focusInPlace(inputRef.current);
        // A menu or a page that is still leaving hands the focus back to its opener
        const timer = setTimeout(() => focusInPlace(inputRef.current), CONST.ANIMATED_TRANSITION);
        return () => clearTimeout(timer);
    }, [isFocused, choice]);
    return {inputRef, focusInput: () => focusInPlace(inputRef.current)};
}
