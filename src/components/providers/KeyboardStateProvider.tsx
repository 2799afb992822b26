/*
 * Follows the soft keyboard's height in React state and shares it. Whether the keyboard is shown
 * is derived from a height above 0, so the two can't disagree.
 */
import {type ReactNode, useEffect, useMemo, useState} from 'react';
import {KeyboardStateContext} from '@/hooks/layout/useKeyboardState';
import {softKeyboard} from '@/platform/softKeyboard';

export function KeyboardStateProvider({children}: {children: ReactNode}) {
    const [keyboardHeight, setKeyboardHeight] = useState(0);
    // What subscribe returns becomes the effect's cleanup.
    useEffect(() => softKeyboard.subscribe(setKeyboardHeight), []);

    const value = useMemo(() => ({isKeyboardShown: keyboardHeight > 0, keyboardHeight}), [keyboardHeight]);
    return <KeyboardStateContext value={value}>{children}</KeyboardStateContext>;
}
