import {useCallback, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useScreenTransitionEnd} from '@/hooks/navigation/useScreenTransition';
import {canFocusInputOnScreenFocus} from '@/libs/ui/canFocusInputOnScreenFocus';

type Focusable = {focus: () => void};

/**
 * Gives the focus to a text field once the screen has opened: a keyboard that rises during the transition makes it stutter.
 * `<TextInput ref={inputCallbackRef} />`
 */
export function useAutoFocusInput() {
    const inputRef = useRef<Focusable | null>(null);
    const isWaiting = useRef(true);
    const [hasOpened, setHasOpened] = useState(false);

    const focusOnce = useCallback(() => {
        if (isWaiting.current && inputRef.current && canFocusInputOnScreenFocus()) {
            isWaiting.current = false;
            inputRef.current.focus();
        }
    }, []);

    useScreenTransitionEnd(() => {
        setHasOpened(true);
        focusOnce();
    }, CONST.ANIMATED_TRANSITION);

    const inputCallbackRef = useCallback(
        (input: Focusable | null) => {
            inputRef.current = input;
            // A field that appears later, after a spinner for example, gets the focus as it comes.
            if (hasOpened) {
                focusOnce();
            }
        },
        [hasOpened, focusOnce],
    );

    return {inputCallbackRef, inputRef};
}
