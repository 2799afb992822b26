/*
 * Sets up Sentry and hands finished spans to it, next to the Sentry calls that are passed on
 * unchanged. In development a transport that prints to the console takes the place of the network.
 */
import {init, reactNativeTracingIntegration, reactNavigationIntegration, startInactiveSpan} from '@sentry/react-native';
import {getPlatform} from '../appInfo';
import type {ErrorTracingSettings, FinishedSpan} from './types';

export {addBreadcrumb, captureException, setContext, setTag, setUser} from '@sentry/react-native';

/** Shows on the console what would be sent. */
const makeDebugTransport = () => ({
    send: async (envelope: unknown) => {
        console.debug('[Tracing]', envelope);
        return {};
    },
    flush: async () => true,
});

export function start({dsn, environment, release, isDevelopment, clean}: ErrorTracingSettings): void {
    init({
        dsn,
        environment,
        release,
        ...(isDevelopment ? {transport: makeDebugTransport} : {}),
        tracesSampleRate: 1,
        // Profiling slows Android down noticeably.
        profilesSampleRate: getPlatform() === 'android' ? 0 : 1,
        enableAutoPerformanceTracing: true,
        enableUserInteractionTracing: true,
        enableLogs: true,
        integrations: [reactNavigationIntegration(), reactNativeTracingIntegration()],
        // Sentry gives each kind of data its own hook, so clean has to be named in all four; a
        // kind left out would be sent as it is.
        beforeSend: (event) => clean(event),
        beforeSendTransaction: (event) => clean(event),
        beforeSendLog: (log) => clean(log),
        beforeBreadcrumb: (breadcrumb) => clean(breadcrumb),
    });
}

export function reportSpan({name, op, attributes, startTime, endTime}: FinishedSpan): void {
    // Both times come from the caller, as the span is already over. forceTransaction makes it a
    // transaction of its own instead of a part of another span.
    startInactiveSpan({name, op, attributes, startTime, forceTransaction: true}).end(endTime);
}
