import {CONFIG} from '@/CONFIG';
import {isDevelopment} from '@/libs/base/Environment';
import {crashReports} from '@/platform/crashReports';
import {TelemetrySpans} from './TelemetrySpans';
import {getAttributes} from './TraceAttributes';

const OPERATION = 'trace';
const spanNameOf = (traceName: string) => `${OPERATION}_${traceName}`;

/** Times are milliseconds since the app was started. */
export type PerformanceMeasure = {name: string; startTime: number; duration: number};

/** A recording that somebody forgot about must not fill the memory. */
const MAX_MEASURES = 5000;

const runningMarks = new Map<string, number>();
let measures: PerformanceMeasure[] = [];
let isMonitoring = false;

/** Builds that are measured say so. */
export const canCapturePerformanceMetrics = (): boolean => CONFIG.CAPTURE_METRICS;

function addMeasure(measure: PerformanceMeasure): void {
    if (isMonitoring && measures.length < MAX_MEASURES) {
        measures.push(measure);
    }
}

/**
 * How fast the app is. Traces go to the tracing service, with the size of the store beside each. Marks stay on the device: they are
 * collected while somebody records, for the recording to carry.
 */
export const Performance = {
    startTrace(traceName: string): void {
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

    /** Names are members of `CONST.TIMING`. */
    markStart(name: string): void {
        runningMarks.set(name, performance.now());
    },
    /** Without a start there is nothing to measure. */
    markEnd(name: string): void {
        const startTime = runningMarks.get(name);
        if (startTime !== undefined) {
            runningMarks.delete(name);
            addMeasure({name, startTime, duration: performance.now() - startTime});
        }
    },

    /** Begins a new collection. */
    enableMonitoring(): void {
        isMonitoring = true;
        measures = [];
    },
    disableMonitoring(): void {
        isMonitoring = false;
    },
    /** What has been collected since monitoring was enabled. */
    getPerformanceMeasures: (): readonly PerformanceMeasure[] => measures,
    addMeasure,
};
