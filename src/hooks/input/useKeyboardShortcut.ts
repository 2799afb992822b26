import {NavigationContext} from '@react-navigation/core';
import {useContext, useEffect} from 'react';
import {CONST} from '@/CONST';
import {isCoveredByModal, OwnModalContext} from '@/hooks/overlays/useIsCoveredByModal';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {KeyboardShortcut, type KeyCommand} from '@/libs/ui/KeyboardShortcut';

export type ShortcutDescription = {shortcutKey: string; modifiers: readonly string[]; descriptionKey?: string | null};

type ShortcutOptions = {
    captureOnInputs?: boolean;
    shouldBubble?: boolean;
    priority?: number;
    shouldPreventDefault?: boolean;
    excludedNodes?: readonly string[];
    isActive?: boolean;
    shouldStopPropagation?: boolean;
    /** For keys of the whole app, and of what has the keyboard: other pages and modals may lie over the component. */
    isAlwaysInFront?: boolean;
};

const MODIFIER_SEPARATOR = '+';

/** Calls back on a key combination while the component is shown and `isActive` is true. A key is meant for the page or the modal in front, and for none beneath. */
export function useKeyboardShortcut(
    {shortcutKey, modifiers, descriptionKey}: ShortcutDescription,
    callback: (event?: KeyCommand) => void,
    {
        captureOnInputs = true,
        shouldBubble = false,
        priority = 0,
        shouldPreventDefault = true,
        excludedNodes = CONST.EMPTY_ARRAY,
        isActive = true,
        shouldStopPropagation = false,
        isAlwaysInFront = false,
    }: ShortcutOptions = {},
): void {
    const joinedModifiers = modifiers.join(MODIFIER_SEPARATOR);
    const description = descriptionKey ?? '';
    // A new function must not move ahead of those that have subscribed since, such as a dialog over the page.
    const runCallback = useStableCallback(callback);
    const navigation = useContext(NavigationContext);
    const modalID = useContext(OwnModalContext);
    // Asked when the key comes: a page may have opened since the last drawing.
    const isInFront = useStableCallback(() => isAlwaysInFront || ((navigation?.isFocused() ?? true) && !isCoveredByModal(modalID)));

    useEffect(() => {
        if (!isActive) {
            return;
        }
        return KeyboardShortcut.subscribe(
            shortcutKey,
            runCallback,
            description,
            joinedModifiers ? joinedModifiers.split(MODIFIER_SEPARATOR) : [],
            captureOnInputs,
            shouldBubble,
            priority,
            shouldPreventDefault,
            excludedNodes,
            shouldStopPropagation,
            isInFront,
        );
    }, [
        captureOnInputs,
        description,
        excludedNodes,
        isActive,
        isInFront,
        joinedModifiers,
        priority,
        runCallback,
        shortcutKey,
        shouldBubble,
        shouldPreventDefault,
        shouldStopPropagation,
    ]);
}
