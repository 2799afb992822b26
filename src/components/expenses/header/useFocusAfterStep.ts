import {useEffect, useRef} from 'react';
import type {ViewInstance} from 'react-native';
import {DomUtils} from '@/libs/ui/DomUtils';

/**
 * A step takes away the button that had the focus. The row in which it stood gets it, so Tab leads on to the next button.
 * That button itself must not: an Enter that is held down would approve, and then pay.
 */
export function useFocusAfterStep(isConfirming: boolean) {
    const ref = useRef<ViewInstance>(null);
    useEffect(() => {
        if (!isConfirming) {
            return;
        }
        const catchFocus = () => {
            if (DomUtils.getActiveElement()?.tagName === 'BODY') {
                ref.current?.focus();
            }
        };
        catchFocus();
        // Once more at the end, for a step that was taken in a dialog.
        return catchFocus;
    }, [isConfirming]);
    return {ref, tabIndex: -1} as const;
}
