import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {ReportAttributes} from '@/types';

// Each report's entry is computed when it is first asked for (`libs/KorundDerived`). There is none for a report that the store doesn't hold,
// and none for the entry that is being computed itself.

export function getReportAttributes(reportID: string | undefined): ReportAttributes | undefined {
    return reportID ? Korund.getField(KORUNDKEYS.DERIVED.ATTRIBUTES_BY_REPORT, reportID) : undefined;
}

/** The name alone, without the work for the other attributes. */
export function getDerivedReportName(reportID: string | undefined): string | undefined {
    return reportID ? Korund.getField(KORUNDKEYS.DERIVED.REPORT_NAMES, reportID) : undefined;
}
