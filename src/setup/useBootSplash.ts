import {useContext, useEffect, useEffectEvent} from 'react';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {SplashScreenStateContext} from '@/hooks/app/useSplashScreenStateContext';
import {Log} from '@/libs/base/Log';
import {BootSplash} from '@/libs/services/BootSplash';
import {TelemetrySpans} from '@/libs/services/telemetry';
import {getAppState} from '@/platform/appState';

const WATCHDOG_DELAY_MS = 30_000;
const {VISIBLE, HIDDEN} = CONST.BOOT_SPLASH_STATE;

type StartState = Record<'updateRequired' | 'isSidebarLoaded' | 'isAuthenticated', boolean | undefined>;

/** Takes the system's start picture away once the first page is drawn behind it, and tells when it never comes to that. */
export function useBootSplash(propsToLog: StartState): void {
    const {splashScreenState, setSplashScreenState} = useContext(SplashScreenStateContext);

    const reportState = useEffectEvent(() => {
        Log.info('[BootSplash] splash screen status', false, {appState: getAppState(), splashScreenState});
        if (splashScreenState === VISIBLE) {
            Log.alert('[BootSplash] splash screen is still visible', {propsToLog}, false);
        }
    });
    useEffect(() => startTimer(() => reportState(), WATCHDOG_DELAY_MS), []);

    // Inside the classic app the account may still change until that app has handed over.
    const isHandedOver = !CONFIG.IS_HYBRID_APP || splashScreenState !== VISIBLE;
    // What asks for an update stands in the place of all pages.
    const isPageExpected = !propsToLog.updateRequired;

    useEffect(() => {
        if (!isHandedOver) {
            return;
        }
        let isCancelled = false;
        (isPageExpected ? BootSplash.waitForFirstPage() : Promise.resolve()).then(async () => {
            if (isCancelled) {
                return;
            }
            TelemetrySpans.endSpan(CONST.TELEMETRY.SPAN_APP_STARTUP);
            try {
                await BootSplash.hide();
                setSplashScreenState(HIDDEN);
            } catch (error) {
                Log.hmmm('[BootSplash] The start picture could not be taken away', {error});
            }
        });
        return () => {
            isCancelled = true;
        };
    }, [isHandedOver, isPageExpected, setSplashScreenState]);
}
