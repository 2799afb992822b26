/*
 * Sets up error tracing, crash reporting and the readers that add the app's state to reports, in
 * separate steps. Tracing needs only configuration and package data, so it can run before the
 * store opens. It also opens the startup span, which useBootSplash ends.
 */
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {maskSecrets} from '@/common/maskSecrets';
import {isDevelopment} from '@/libs/base/Environment';
import {registerLogReceivers} from '@/libs/base/Log';
import {canCapturePerformanceMetrics, Performance, TelemetrySpans, Timing} from '@/libs/services/telemetry';
import {captureAppState} from '@/libs/services/telemetry/captureAppState';
import {startTelemetryContext} from '@/libs/services/telemetry/context';
import {registerAppStateReader} from '@/libs/services/telemetry/logAppStateOnLongLoading';
import {startTraceAttributes} from '@/libs/services/telemetry/TraceAttributes';
import {PackageInfo} from '@/platform/appInfo';
import {crashReports} from '@/platform/crashReports';
import {addTrail, startErrorTracing} from '@/platform/errorTracing';
import {followUser} from './followUser';

/** The first thing that runs, so that faults of the start are told too. */
export function initializeTracing(): void {
    startErrorTracing({
        dsn: CONFIG.SENTRY_DSN,
        environment: CONFIG.ENVIRONMENT,
        release: `${PackageInfo.name}@${PackageInfo.version}`,
        isDevelopment: isDevelopment(),
        clean: maskSecrets,
    });
    // Log lines become trail entries of the error tracing, so this follows the call that starts
    // it.
    registerLogReceivers({trace: addTrail});
    // useBootSplash ends the span by this same key; a change on one side alone would leave the
    // span open.
    TelemetrySpans.startSpan(CONST.TELEMETRY.SPAN_APP_STARTUP, {name: CONST.TELEMETRY.SPAN_APP_STARTUP, op: CONST.TELEMETRY.SPAN_APP_STARTUP});
}

export function configureCrashReporting(): void {
    // The flag is passed on in both cases, so a false value is told to the crash reporter as well.
    crashReports.setCollectionEnabled(CONFIG.SEND_CRASH_REPORTS);
    if (canCapturePerformanceMetrics()) {
        Performance.enableMonitoring();
    }
}

/** What the reports say of the app's state. It reads the store, so the store has to be open. */
export function startTelemetryReaders(): void {
    startTelemetryContext();
    startTraceAttributes();
    Timing.start(CONST.TIMING.SPLASH_SCREEN);
    registerAppStateReader(captureAppState);
    followUser();
}
