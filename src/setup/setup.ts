/*
 * Starts the app's services in one synchronous pass, in which the order counts. Tracing and crash
 * reporting come before the store, so they are set up when it opens; the layers are connected
 * after the store and before the network. Four jobs are put off through runAfterFirstScreen. Three
 * of them fetch their code by a dynamic import, which keeps it out of the first script.
 */
import {I18nManager} from 'react-native';
import {CONFIG} from '@/CONFIG';
import {retryLoading} from '@/common/retryLoading';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {watchSignInForVetus} from '@/libs/actions/HybridApp';
import {startPushNotifications} from '@/libs/actions/PushNotification';
import {startConsoleLog} from '@/libs/actions/Troubleshoot/ConsoleLog';
import {toggleTestToolsModal} from '@/libs/actions/Troubleshoot/testToolsModal';
import {initDerivedValues} from '@/libs/KorundDerived';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {startNetwork} from '@/libs/network';
import {runAfterFirstScreen} from '@/libs/records/runAfterFirstScreen';
import {setDeviceID} from '@/libs/services/DeviceInfo';
import {FraudProtection} from '@/libs/services/FraudProtection';
import {startUnreadIndicator} from '@/libs/services/UnreadIndicatorUpdater';
import {intlPolyfill} from '@/libs/text/intlPolyfill';
import {watchPresses} from '@/libs/ui/strayPresses';
import {addDevMenuEntry} from '@/platform/devMenu';
import {HybridAppModule} from '@/platform/hybridShell';
import {replaceLaunchURLSource} from '@/platform/launchURL';
import {addUtilsToWindow} from './addUtilsToWindow';
import {connectLayers} from './connectLayers';
import {defineBackgroundTasks} from './defineBackgroundTasks';
import {startLoadingFonts} from './fonts';
import {startStore} from './startStore';
import {configureCrashReporting, initializeTracing, startTelemetryReaders} from './startTelemetry';

/** Runs once, before the first screen is drawn. It starts a lot and waits for nothing. */
export function setup(): void {
    defineBackgroundTasks();
    // Done before the steps below, so that whoever asks for the launch URL after this gets the one
    // from the hybrid module.
    if (CONFIG.IS_HYBRID_APP) {
        replaceLaunchURLSource(HybridAppModule.getInitialURL);
    }
    initializeTracing();
    configureCrashReporting();
    startStore();
    startConsoleLog();
    startLoadingFonts();
    initDerivedValues();
    startTelemetryReaders();
    connectLayers();
    watchPresses();
    setDeviceID();
    FraudProtection.init();
    watchSignInForVetus();
    // Whatever the language, the layout runs from left to right.
    I18nManager.allowRTL(false);
    I18nManager.forceRTL(false);
    intlPolyfill();
    // Has to follow connectLayers, which registers the handlers that the network calls, such as
    // the one for reconnecting.
    startNetwork();
    startPushNotifications();
    runAfterFirstScreen(() =>
        startUnreadIndicator({
            // Before the navigation is ready there is no topmost report to ask for, so the
            // indicator gets undefined.
            getCurrentReportID: () => (navigationRef.isReady() ? Navigation.getTopmostReportId() : undefined),
            addNavigationListener: (listener) => navigationRef.addListener('state', listener),
        }),
    );
    runAfterFirstScreen(() => {
        // The second function given to then hears only of a failed load. An error from
        // followRoleInSetUp itself is not swallowed by it. The same goes for the imports below.
        retryLoading(() => import('@/libs/actions/BankAccounts/followRole')).then(
            ({followRoleInSetUp}) => followRoleInSetUp(),
            // The next start tries again.
            () => {},
        );
    });
    runAfterFirstScreen(() => {
        retryLoading(() => import('@/libs/services/ExpenseJudge')).then(
            ({startExpenseJudge}) => startExpenseJudge(),
            // The server judges too, and the next start tries again.
            () => {},
        );
    });
    runAfterFirstScreen(() => {
        // Both flags are read once, after the first screen, and don't depend on each other.
        // Without them none of this code is fetched, and one that is turned on later has no effect
        // here until the next start.
        if (Korund.get(KORUNDKEYS.SHOULD_RECORD_TROUBLESHOOT_DATA)) {
            retryLoading(() => import('@/libs/actions/Troubleshoot/recording')).then(
                ({resumeRecording}) => resumeRecording(),
                () => {},
            );
        }
        if (Korund.get(KORUNDKEYS.IS_SENTRY_DEBUG_ENABLED)) {
            retryLoading(() => import('@/libs/actions/Troubleshoot/tracingDebug')).then(
                ({startTracingDebug}) => startTracingDebug(),
                () => {},
            );
        }
    });
    addUtilsToWindow();
    addDevMenuEntry('Open Test Preferences', toggleTestToolsModal);
}
