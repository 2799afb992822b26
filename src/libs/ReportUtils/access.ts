import type {Report} from '@/types';

/** Whether the user may open a report. The server marks those that it refuses. */
export function canAccessReport(report: Report | null | undefined): report is Report {
    return !!report?.reportID && !report.errorFields?.notFound;
}

const REPORT_LINK = /^[^?#]*(?:^|\/)r\/(\d+)(?=[/?#]|$)/;

/** The report that a path or a whole address leads to. */
export function getReportIDFromLink(link: string | null): string | undefined {
    return link ? REPORT_LINK.exec(link)?.[1] : undefined;
}
