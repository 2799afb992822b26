import {createContext, useContext} from 'react';
import {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

export type SplashScreenState = ValueOf<typeof CONST.BOOT_SPLASH_STATE>;

export type SplashScreenStateContextValue = {
    splashScreenState: SplashScreenState;
    setSplashScreenState: (state: SplashScreenState) => void;
};

export const SplashScreenStateContext = createContext<SplashScreenStateContextValue>({
    splashScreenState: CONST.BOOT_SPLASH_STATE.VISIBLE,
    setSplashScreenState: () => {},
});

/**
 * Where the app stands between the system's start picture and its own first screen.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function useSplashScreenStateContext(): SplashScreenStateContextValue {
    return useContext(SplashScreenStateContext);
}
