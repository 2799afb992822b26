import {CONST} from '@/CONST';
import {TelemetrySpans} from '@/libs/services/telemetry';

type ReportOpening = {reportID: string; name: string; routeFrom: string; routeTo: string};

const {SPAN_OPEN_REPORT, ATTRIBUTE_REPORT_ID, ATTRIBUTE_ROUTE_FROM, ATTRIBUTE_ROUTE_TO} = CONST.TELEMETRY;

/** Begins to measure how long a report takes to open. The report's page ends it. */
export function traceReportOpening({reportID, name, routeFrom, routeTo}: ReportOpening): void {
    TelemetrySpans.startSpan(`${SPAN_OPEN_REPORT}_${reportID}`, {
        name,
        op: SPAN_OPEN_REPORT,
        attributes: {[ATTRIBUTE_REPORT_ID]: reportID, [ATTRIBUTE_ROUTE_FROM]: routeFrom, [ATTRIBUTE_ROUTE_TO]: routeTo},
    });
}
