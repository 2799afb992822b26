import {useEffect, useRef} from 'react';
import {CONST} from '@/CONST';
import {maskPath} from '@/common/maskSecrets';
import {useInitialURL} from '@/hooks/navigation/useInitialURL';
import {Navigation} from '@/libs/Navigation';
import {TelemetrySpans} from '@/libs/services/telemetry';

/** Records once that somebody has come to a page that is not there, and how. */
export function useAbsentPageSpan(isShown = true): void {
    const {initialURL} = useInitialURL();
    const isRecorded = useRef(false);

    useEffect(() => {
        if (!isShown || isRecorded.current) {
            return;
        }
        isRecorded.current = true;
        const {SPAN_NOT_FOUND_PAGE} = CONST.TELEMETRY;
        TelemetrySpans.startSpan(SPAN_NOT_FOUND_PAGE, {
            name: SPAN_NOT_FOUND_PAGE,
            op: SPAN_NOT_FOUND_PAGE,
            attributes: {
                // Paths of the public pages carry codes and tokens.
                url: maskPath(Navigation.getActiveRoute()),
                navigationSource: initialURL ? 'deeplink' : 'button',
            },
        });
        TelemetrySpans.endSpan(SPAN_NOT_FOUND_PAGE);
    }, [initialURL, isShown]);
}
