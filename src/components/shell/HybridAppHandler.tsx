/*
 * Takes the session over from the classic app and then lets the splash screen go. Once the store
 * has loaded, an effect reads the settings of the classic app, sets up the session from them and
 * only after that changes the splash state, so the screen isn't uncovered before the setup has
 * finished. Without settings the setup is skipped. The component draws nothing: it works through
 * the store, the splash context and a telemetry span.
 */
import {useContext, useEffect, useEffectEvent} from 'react';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {SplashScreenStateContext} from '@/hooks/app/useSplashScreenStateContext';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getHybridAppSettings} from '@/libs/actions/HybridApp';
import {setupNuvoAfterTransitionFromVetus} from '@/libs/actions/Session';
import {Log} from '@/libs/base/Log';
import {TelemetrySpans} from '@/libs/services/telemetry';

const {VISIBLE, HIDDEN, READY_TO_BE_HIDDEN} = CONST.BOOT_SPLASH_STATE;
const TRANSITION = CONST.TELEMETRY.SPAN_VETUS_NUVO_TRANSITION;

/** Inside the classic app: takes over from it once, as soon as the store is open. */
export function HybridAppHandler() {
    const {splashScreenState, setSplashScreenState} = useContext(SplashScreenStateContext);
    const [tryNuvo, {status}] = useKorundWithSnapshot(KORUNDKEYS.NVP_TRY_NUVO);
    // The setup is given `tryNuvo`, which means nothing until its key has been read from the
    // store.
    const canTakeOver = CONFIG.IS_HYBRID_APP && status === 'loaded';

    // As an effect event it reads the current splash state and `tryNuvo` without being a
    // dependency of the effect, so a change of either doesn't start a second takeover.
    const takeOver = useEffectEvent(async () => {
        const settings = await getHybridAppSettings().catch((error: unknown) => {
            Log.hmmm('[HybridApp] The settings of the classic app could not be read', {error});
            return null;
        });
        // A failed read arrives here as null too, and still releases the splash screen.
        if (!settings) {
            Log.info('[HybridApp] `getHybridAppSettings` called more than once during single Nuvo lifecycle. Skipping initialization.');
            // The app's code was loaded again: what was handed over then is in the store.
            if (splashScreenState === VISIBLE) {
                setSplashScreenState(READY_TO_BE_HIDDEN);
            }
            return;
        }
        const {pressedTryNewLedgerra, transitionStartTimestamp, loggedOutFromVetus} = settings.hybridApp;
        if (pressedTryNewLedgerra) {
            // The span begins at the time that the classic app reports, so what passed before this
            // code ran is counted as well.
            TelemetrySpans.startSpan(TRANSITION, {name: TRANSITION, op: TRANSITION, startTime: transitionStartTimestamp});
        }
        await setupNuvoAfterTransitionFromVetus(settings, tryNuvo);
        if (splashScreenState === VISIBLE) {
            TelemetrySpans.endSpan(TRANSITION);
            setSplashScreenState(loggedOutFromVetus ? HIDDEN : READY_TO_BE_HIDDEN);
        }
    });

    useEffect(() => {
        if (canTakeOver) {
            takeOver();
        }
    }, [canTakeOver]);

    return null;
}
