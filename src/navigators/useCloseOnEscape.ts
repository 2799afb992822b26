import {useRoute} from '@react-navigation/core';
import {CONST} from '@/CONST';
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';
import {useRootNavigationState} from '@/hooks/navigation/useRootNavigationState';

/** Lets the Escape key close a panel or dialog of the root stack while nothing lies over it. */
export function useCloseOnEscape(close: () => void): void {
    const {key} = useRoute();
    const isActive = useRootNavigationState((state) => state?.routes.at(-1)?.key === key);
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ESCAPE, close, {isActive});
}
