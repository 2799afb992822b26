import {reportSpan, type SpanValues} from '@/platform/errorTracing';

type SpanOptions = {
    name: string;
    op: string;
    attributes?: SpanValues;
    /** Milliseconds since the epoch, for a stretch that began before anybody could say so. */
    startTime?: number;
};

type SpanSettings = {
    /** Milliseconds. A shorter span is not worth telling. */
    minDuration?: number;
};

export type TelemetrySpan = {setAttributes: (attributes: SpanValues) => void};

type RunningSpan = TelemetrySpan & {end: () => void};

export type FinishedSpan = {name: string; op: string; startTime: number; endTime: number};

let listener: ((span: FinishedSpan) => void) | undefined;

/** For whoever looks for a fault on this device. */
export function registerSpanListener(newListener: typeof listener): void {
    listener = newListener;
}

const runningSpans = new Map<string, RunningSpan>();

/** Begins to measure a stretch of time. A span that already runs under this name is given up. */
function startSpan(
    spanName: string,
    {name, op, attributes: firstAttributes = {}, startTime = Date.now()}: SpanOptions,
    settings: SpanSettings = {},
): TelemetrySpan {
    let attributes = firstAttributes;
    const span: RunningSpan = {
        setAttributes: (added) => {
            attributes = {...attributes, ...added};
        },
        end: () => {
            const endTime = Date.now();
            if (endTime - startTime >= (settings.minDuration ?? 0)) {
                reportSpan({name, op, attributes, startTime, endTime});
                listener?.({name, op, startTime, endTime});
            }
        },
    };
    runningSpans.set(spanName, span);
    return span;
}

function getSpan(spanName: string): TelemetrySpan | undefined {
    return runningSpans.get(spanName);
}

function endSpan(spanName: string): void {
    runningSpans.get(spanName)?.end();
    runningSpans.delete(spanName);
}

/** Forgets a span: what it measured did not come to an end. */
function cancelSpan(spanName: string): void {
    runningSpans.delete(spanName);
}

/** Stretches of time that the tracing service shows, each under a name of `CONST.TELEMETRY`. */
export const TelemetrySpans = {startSpan, getSpan, endSpan, cancelSpan};
