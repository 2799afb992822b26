/*
 * Works out the texts of a report's header together, because they depend on each other. Whether
 * the second line says that the chat is archived settles both title and subtitle, and the
 * workspace's name is given only when subtitle and parent leave room for it.
 */
import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {
    getChatRoomSubtitle,
    getParentNavigationSubtitle,
    getPolicyName,
    getReportDescription,
    getReportName,
    getReportNameByKind,
    isArchivedNonExpenseReport,
    isChatThread,
    isInvoiceRoom,
    isReportIDArchived,
    isSelfDM,
} from '@/libs/model/ReportUtils';
import {getDerivedReportName} from '@/libs/records/reportAttributes';
import {translateLocal} from '@/libs/text/Localize';
import {Parser} from '@/libs/text/Parser';
import type {Report} from '@/types';

/** The texts of a report's header. */
export function useReportHeading(report: Report) {
    return useComputed(() => {
        const {reportID, parentReportID} = report;
        const isArchived = isReportIDArchived(reportID);
        // Where the second line is free it says that the chat is archived, and leaves the first one to the name
        const isToldBelow = !parentReportID && isArchivedNonExpenseReport(report, isArchived);
        // `filter(Boolean)` drops a workspace name that is empty, so the separator appears only
        // between two texts: "Team" gives the name, the dot and the archived text, no name gives
        // the archived text alone.
        const subtitle = isToldBelow
            ? [getPolicyName({report, returnEmptyIfNotFound: true}), translateLocal('common.archived')].filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `)
            : getChatRoomSubtitle(report, false, isArchived);
        const parent = parentReportID ? getParentNavigationSubtitle(report, isReportIDArchived(parentReportID)) : {};
        // The user's own chat and invoice rooms get no caption even when both other lines are
        // empty.
        const hasCaption = !subtitle && !parent.reportName && !isSelfDM(report) && !isInvoiceRoom(report);
        // `??` asks `getReportName` only when the derived name is null or undefined, so an empty
        // derived name would stay. Threads and reports with a parent have no description.
        return {
            title: isToldBelow ? getReportNameByKind(report, {isReportArchived: false}) : (getDerivedReportName(reportID) ?? getReportName(report)),
            subtitle,
            parent,
            description: parentReportID || isChatThread(report) ? '' : Parser.htmlToText(getReportDescription(report)),
            /** The workspace, where no other line names it. */
            policyName: hasCaption ? getPolicyName({report, returnEmptyIfNotFound: true}) : '',
        };
    }, [report]);
}
