import {useCallback, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useScreenTransitionEnd} from '@/hooks/navigation/useScreenTransition';
import {canFocusInputOnScreenFocus} from '@/libs/ui/canFocusInputOnScreenFocus';
import {DomUtils} from '@/libs/ui/DomUtils';

type Focusable = {focus: () => void};

const TEXT_FIELDS = ['INPUT', 'TEXTAREA'];

/**
 * Gives the focus to a text field once the screen has opened: a keyboard that rises during the transition makes it stutter.
 * `<TextInput ref={inputCallbackRef} />`
 */
export function useAutoFocusInput() {
    const inputRef = useRef<Focusable | null>(null);
    const isWaiting = useRef(true);
    const [hasOpened, setHasOpened] = useState(false);
    const [focusedBefore] = useState(DomUtils.getActiveElement);

    const focusOnce = useCallback(() => {
        if (isWaiting.current && inputRef.current && canFocusInputOnScreenFocus()) {
            isWaiting.current = false;
            const focused = DomUtils.getActiveElement();
            // Somebody quick is in another field already, and would go on typing in this one.
            if (!focused || focused === focusedBefore || !TEXT_FIELDS.includes(focused.tagName)) {
                inputRef.current.focus();
            }
        }
    }, [focusedBefore]);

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
