import {useComputed} from '@/hooks/store/useComputed';
import {
    getChatRoomSubtitle,
    getParentNavigationSubtitle,
    getPolicyName,
    getReportDescription,
    getReportName,
    isChatThread,
    isInvoiceRoom,
    isReportIDArchived,
    isSelfDM,
} from '@/libs/model/ReportUtils';
import {getDerivedReportName} from '@/libs/records/reportAttributes';
import {Parser} from '@/libs/text/Parser';
import type {Report} from '@/types';

/** The texts of a report's header. */
export function useReportHeading(report: Report) {
    return useComputed(() => {
        const {reportID, parentReportID} = report;
        const subtitle = getChatRoomSubtitle(report, false, isReportIDArchived(reportID));
        const parent = parentReportID ? getParentNavigationSubtitle(report, isReportIDArchived(parentReportID)) : {};
        const hasCaption = !subtitle && !parent.reportName && !isSelfDM(report) && !isInvoiceRoom(report);
        return {
            title: getDerivedReportName(reportID) ?? getReportName(report),
            subtitle,
            parent,
            description: parentReportID || isChatThread(report) ? '' : Parser.htmlToText(getReportDescription(report)),
            /** The workspace, where no other line names it. */
            policyName: hasCaption ? getPolicyName({report, returnEmptyIfNotFound: true}) : '',
        };
    }, [report]);
}
