import {type ComponentType, Profiler, useEffect, useState} from 'react';
import {getComponentDisplayName} from '@/common/getComponentDisplayName';
import {Performance, TelemetrySpans} from '@/libs/services/telemetry';

const MOUNT_OPERATION = 'ui.mount';

/** Measures each drawing of a component while somebody records. Only builds of React that can profile tell their times. */
export function withRenderTrace<Props extends object>(TracedComponent: ComponentType<Props>, {id}: {id: string}): ComponentType<Props> {
    function WithRenderTrace(props: Props) {
        return (
            <Profiler
                id={id}
                onRender={(_id, phase, duration, _baseDuration, startTime) => Performance.addMeasure({name: `${id}_${phase}`, startTime, duration})}
            >
                <TracedComponent {...props} />
            </Profiler>
        );
    }
    WithRenderTrace.displayName = `withRenderTrace(${getComponentDisplayName(TracedComponent)})`;
    return WithRenderTrace;
}

/** Tells the tracing service how long a component takes until it is first on screen. */
export function withProfiler<Props extends object>(ProfiledComponent: ComponentType<Props>): ComponentType<Props> {
    const name = getComponentDisplayName(ProfiledComponent);
    const spanName = `${MOUNT_OPERATION}_${name}`;

    function WithProfiler(props: Props) {
        const [startTime] = useState(Date.now);
        useEffect(() => {
            TelemetrySpans.startSpan(spanName, {name, op: MOUNT_OPERATION, startTime});
            TelemetrySpans.endSpan(spanName);
        }, [startTime]);
        return <ProfiledComponent {...props} />;
    }
    WithProfiler.displayName = `withProfiler(${name})`;
    return WithProfiler;
}
