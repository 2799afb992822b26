import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {maskSecrets} from '@/common/maskSecrets';
import {isDevelopment} from '@/libs/Environment';
import {registerLogReceivers} from '@/libs/Log';
import {TelemetrySpans} from '@/libs/telemetry';
import {captureAppState, followSessionAndNetwork} from '@/libs/telemetry/captureAppState';
import {startTelemetryContext} from '@/libs/telemetry/context';
import {registerAppStateReader} from '@/libs/telemetry/logAppStateOnLongLoading';
import {startTraceAttributes} from '@/libs/telemetry/TraceAttributes';
import {getAppVersion} from '@/platform/appInfo';
import {crashReports} from '@/platform/crashReports';
import {addTrail, startErrorTracing} from '@/platform/errorTracing';

/** The first thing that runs, so that faults of the start are told too. */
export function startTelemetry(): void {
    startErrorTracing({
        dsn: CONFIG.SENTRY_DSN,
        environment: CONFIG.ENVIRONMENT,
        release: `ledgerra@${getAppVersion()}`,
        isDevelopment: isDevelopment(),
        clean: maskSecrets,
    });
    registerLogReceivers({trace: addTrail});
    crashReports.setCollectionEnabled(CONFIG.SEND_CRASH_REPORTS);
    TelemetrySpans.startSpan(CONST.TELEMETRY.SPAN_APP_STARTUP, {name: CONST.TELEMETRY.SPAN_APP_STARTUP, op: CONST.TELEMETRY.SPAN_APP_STARTUP});
}

/** What the reports say of the app's state. It reads the store, so the store has to be open. */
export function startTelemetryReaders(): void {
    startTelemetryContext();
    startTraceAttributes();
    followSessionAndNetwork();
    registerAppStateReader(captureAppState);
}
