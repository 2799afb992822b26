import {CONST} from '@/CONST';
import type {Policy, Report} from '@/types';

/** Whether the user may open a report. The server marks those that it refuses. */
export function canAccessReport(report: Report | null | undefined, _betas?: readonly string[], _isReportArchived = false): report is Report {
    return !!report?.reportID && !report.errorFields?.notFound;
}

/** Whether an expense of this kind may be started from a report. Which kinds a report offers is not known yet, so only the choice among them opens. */
export function canCreateRequest(
    report: Report,
    _policy: Policy | undefined,
    iouType: string,
    isReportArchived: boolean,
    _isRestrictedToPreferredPolicy = false,
): boolean {
    return canAccessReport(report) && !isReportArchived && iouType === CONST.IOU.TYPE.CREATE;
}

const REPORT_LINK = /^[^?#]*(?:^|\/)r\/(\d+)(?=[/?#]|$)/;

/** The report that a path or a whole address leads to. */
export function getReportIDFromLink(link: string | null): string | undefined {
    return link ? REPORT_LINK.exec(link)?.[1] : undefined;
}
