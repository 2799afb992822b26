import {useEffect, useId} from 'react';
import {CONST} from '@/CONST';
import {TelemetrySpans} from '@/libs/services/telemetry';

/** Measures how long people look at a placeholder. */
export function useSkeletonSpan(name: string): void {
    const id = useId();
    useEffect(() => {
        const {SPAN_SKELETON, CONFIG} = CONST.TELEMETRY;
        const spanName = `${SPAN_SKELETON}_${name}_${id}`;
        TelemetrySpans.startSpan(spanName, {name, op: SPAN_SKELETON}, {minDuration: CONFIG.SKELETON_MIN_DURATION});
        return () => TelemetrySpans.endSpan(spanName);
    }, [name, id]);
}
