import {useContext, useEffect, useEffectEvent, useRef} from 'react';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {SplashScreenStateContext} from '@/hooks/useSplashScreenStateContext';
import {BootSplash} from '@/libs/BootSplash';
import {Log, type LogParameters} from '@/libs/Log';
import {TelemetrySpans} from '@/libs/telemetry';
import {getAppState} from '@/platform/appState';

const WATCHDOG_DELAY_MS = 30_000;
const {VISIBLE, HIDDEN} = CONST.BOOT_SPLASH_STATE;

/** Takes the system's start picture away once the app has something to show, and tells when it never comes to that. */
export function useBootSplash(isReady: boolean, propsToLog: LogParameters): void {
    const {splashScreenState, setSplashScreenState} = useContext(SplashScreenStateContext);
    const isPictureShown = useRef(true);

    const reportState = useEffectEvent(() => {
        Log.info('[BootSplash] splash screen status', false, {appState: getAppState(), splashScreenState});
        if (splashScreenState === VISIBLE) {
            Log.alert('[BootSplash] splash screen is still visible', {propsToLog}, false);
        }
    });
    useEffect(() => startTimer(() => reportState(), WATCHDOG_DELAY_MS), []);

    // Inside the classic app the account may still change until that app has handed over.
    const isHandedOver = !CONFIG.IS_HYBRID_APP || splashScreenState !== VISIBLE;
    const shouldHide = splashScreenState === HIDDEN || (isReady && isHandedOver);

    useEffect(() => {
        if (!shouldHide || !isPictureShown.current) {
            return;
        }
        isPictureShown.current = false;
        TelemetrySpans.endSpan(CONST.TELEMETRY.SPAN_APP_STARTUP);
        BootSplash.hide().then(
            () => setSplashScreenState(HIDDEN),
            (error: unknown) => Log.hmmm('[BootSplash] The start picture could not be taken away', {error}),
        );
    }, [shouldHide, setSplashScreenState]);
}
