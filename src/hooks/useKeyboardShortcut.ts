import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {KeyboardShortcut, type KeyCommand} from '@/libs/KeyboardShortcut';

export type ShortcutDescription = {shortcutKey: string; modifiers: readonly string[]; descriptionKey?: string | null};

type ShortcutOptions = {
    captureOnInputs?: boolean;
    shouldBubble?: boolean;
    priority?: number;
    shouldPreventDefault?: boolean;
    excludedNodes?: readonly string[];
    isActive?: boolean;
    shouldStopPropagation?: boolean;
};

const MODIFIER_SEPARATOR = '+';

/** Calls back on a key combination while the component is shown and `isActive` is true. */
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
    }: ShortcutOptions = {},
): void {
    const joinedModifiers = modifiers.join(MODIFIER_SEPARATOR);
    const description = descriptionKey ?? '';

    useEffect(() => {
        if (!isActive) {
            return;
        }
        return KeyboardShortcut.subscribe(
            shortcutKey,
            callback,
            description,
            joinedModifiers ? joinedModifiers.split(MODIFIER_SEPARATOR) : [],
            captureOnInputs,
            shouldBubble,
            priority,
            shouldPreventDefault,
            excludedNodes,
            shouldStopPropagation,
        );
    }, [
        callback,
        captureOnInputs,
        description,
        excludedNodes,
        isActive,
        joinedModifiers,
        priority,
        shortcutKey,
        shouldBubble,
        shouldPreventDefault,
        shouldStopPropagation,
    ]);
}
