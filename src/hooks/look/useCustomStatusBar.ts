/*
 * Shares a flag and its setter through a context. Without a provider above, the flag reads true
 * and setting it does nothing, so callers need no check.
 */
import {createContext, useContext} from 'react';

export type CustomStatusBarAndBackgroundContextValue = {
    /** False while a screen paints the bar itself. */
    isRootStatusBarEnabled: boolean;
    setRootStatusBarEnabled: (isEnabled: boolean) => void;
};

export const CustomStatusBarAndBackgroundContext = createContext<CustomStatusBarAndBackgroundContextValue>({
    isRootStatusBarEnabled: true,
    setRootStatusBarEnabled: () => {},
});

export function useCustomStatusBar(): CustomStatusBarAndBackgroundContextValue {
    return useContext(CustomStatusBarAndBackgroundContext);
}
