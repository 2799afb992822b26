/*
 * Logs finished telemetry spans through one listener, showSpan, which looks up in Korund the
 * operations to highlight.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {type FinishedSpan, registerSpanListener} from '@/libs/services/telemetry/TelemetrySpans';

function showSpan({name, op, startTime, endTime}: FinishedSpan): void {
    // Read anew for every span, so a changed list counts from the next one on. With nothing
    // stored, no span is marked.
    const isHighlighted = (Korund.get(KORUNDKEYS.SENTRY_DEBUG_HIGHLIGHTED_SPAN_OPS) ?? []).includes(op);
    Log.client(`${isHighlighted ? '>>> ' : ''}[Tracing] ${op}: ${name}, ${endTime - startTime} ms`);
}

/** Tells of each stretch of time that is measured, on this device only. */
export function startTracingDebug(): void {
    registerSpanListener(showSpan);
}

export function setIsSentryDebugEnabled(isEnabled: boolean): void {
    Korund.set(KORUNDKEYS.IS_SENTRY_DEBUG_ENABLED, isEnabled);
    // Storing the switch does not touch the listener, so both are changed here together.
    registerSpanListener(isEnabled ? showSpan : undefined);
}

export function setSentryDebugHighlightedSpanOps(ops: string[]): void {
    Korund.set(KORUNDKEYS.SENTRY_DEBUG_HIGHLIGHTED_SPAN_OPS, ops);
}
