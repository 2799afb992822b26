/*
 * Holds the state of the splash screen, which starts as visible, and shares it together with its
 * setter, so components below can both read and change it.
 */
import {type ReactNode, useMemo, useState} from 'react';
import {CONST} from '@/CONST';
import {type SplashScreenState, SplashScreenStateContext} from '@/hooks/app/useSplashScreenStateContext';

export function SplashScreenStateContextProvider({children}: {children: ReactNode}) {
    const [splashScreenState, setSplashScreenState] = useState<SplashScreenState>(CONST.BOOT_SPLASH_STATE.VISIBLE);
    const value = useMemo(() => ({splashScreenState, setSplashScreenState}), [splashScreenState]);
    return <SplashScreenStateContext value={value}>{children}</SplashScreenStateContext>;
}
