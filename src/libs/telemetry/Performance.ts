/*
 * Times single events as tracing spans that exist under a key made from the trace name alone. A
 * start and its stop therefore meet only when both are given the same name.
 */
import {isDevelopment} from '@/libs/Environment';
import {crashReports} from '@/platform/crashReports';
import {TelemetrySpans} from './TelemetrySpans';
import {getAttributes} from './TraceAttributes';

const OPERATION = 'trace';
const spanNameOf = (traceName: string) => `${OPERATION}_${traceName}`;

/** Traces of single events, with the size of the store beside each. */
export const Performance = {
    startTrace(traceName: string): void {
        // A repeated start keeps the span already found, so its start time isn't reset.
        if (isDevelopment() || TelemetrySpans.getSpan(spanNameOf(traceName))) {
            return;
        }
        const attributes = getAttributes(['accountId', 'personalDetailsLength', 'reportActionsLength', 'reportsLength', 'policiesLength']);
        TelemetrySpans.startSpan(spanNameOf(traceName), {name: traceName, op: OPERATION, attributes});
    },
    stopTrace(traceName: string): void {
        TelemetrySpans.endSpan(spanNameOf(traceName));
    },
    log: (line: string): void => crashReports.log(line),
};
