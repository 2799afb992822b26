import {createContext, useContext} from 'react';

export type KeyboardState = {
    isKeyboardShown: boolean;
    keyboardHeight: number;
};

/** Provided by the root's `KeyboardStateProvider`. */
export const KeyboardStateContext = createContext<KeyboardState>({isKeyboardShown: false, keyboardHeight: 0});

/** The on-screen keyboard. */
export function useKeyboardState(): KeyboardState {
    return useContext(KeyboardStateContext);
}
