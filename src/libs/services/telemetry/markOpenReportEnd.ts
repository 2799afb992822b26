import {CONST} from '@/CONST';
import {Performance} from './Performance';
import {TelemetrySpans} from './TelemetrySpans';
import {Timing} from './Timing';

const {OPEN_REPORT, OPEN_REPORT_THREAD, OPEN_REPORT_FROM_PREVIEW, OPEN_REPORT_SEARCH} = CONST.TIMING;

/** The report's messages are drawn: ends whichever measurement of its opening runs. */
export function markOpenReportEnd(reportID: string): void {
    TelemetrySpans.endSpan(`${CONST.TELEMETRY.SPAN_OPEN_REPORT}_${reportID}`);
    for (const name of [OPEN_REPORT, OPEN_REPORT_THREAD, OPEN_REPORT_FROM_PREVIEW, OPEN_REPORT_SEARCH]) {
        Performance.markEnd(name);
        Timing.end(name);
    }
}
