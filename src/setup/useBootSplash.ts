import {useContext, useEffect, useEffectEvent} from 'react';
import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {SplashScreenStateContext} from '@/hooks/useSplashScreenStateContext';
import {BootSplash} from '@/libs/BootSplash';
import {Log, type LogParameters} from '@/libs/Log';
import {getAppState} from '@/platform/appState';

const WATCHDOG_DELAY_MS = 30_000;
const {VISIBLE, HIDDEN} = CONST.BOOT_SPLASH_STATE;

/** Takes the system's start picture away once the app has something to show, and tells when it never comes to that. */
export function useBootSplash(isReady: boolean, propsToLog: LogParameters): void {
    const {splashScreenState, setSplashScreenState} = useContext(SplashScreenStateContext);

    const reportState = useEffectEvent(() => {
        Log.info('[BootSplash] splash screen status', false, {appState: getAppState(), splashScreenState});
        if (splashScreenState === VISIBLE) {
            Log.alert('[BootSplash] splash screen is still visible', {propsToLog}, false);
        }
    });
    useEffect(() => startTimer(() => reportState(), WATCHDOG_DELAY_MS), []);

    useEffect(() => {
        if (isReady && splashScreenState !== HIDDEN) {
            BootSplash.hide().then(() => setSplashScreenState(HIDDEN));
        }
    }, [isReady, splashScreenState, setSplashScreenState]);
}
