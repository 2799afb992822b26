import {useEffect} from 'react';
import {CONST} from '@/CONST';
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
    // A new function must not move ahead of those that have subscribed since, such as a dialog over the page.
    const runCallback = useStableCallback(callback);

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
        );
    }, [
        captureOnInputs,
        description,
        excludedNodes,
        isActive,
        joinedModifiers,
        priority,
        runCallback,
        shortcutKey,
        shouldBubble,
        shouldPreventDefault,
        shouldStopPropagation,
    ]);
}
