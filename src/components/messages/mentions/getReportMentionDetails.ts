import {CONST} from '@/CONST';
import {isChatRoom} from '@/libs/model/ReportUtils';
import {getReport, getReportsOfPolicy} from '@/libs/records/reports';
import type {Report} from '@/types';

const removeLeadingLTRAndHash = (name: string) => name.replace(CONST.UNICODE.LTR, '').replace('#', '');

/** Finds the room of a mention: by its ID or, among the rooms of the same workspace, by the name that was written. */
export function getReportMentionDetails(
    reportID: string | undefined,
    currentReport: Report | undefined,
    text: string,
): {reportID?: string; mentionDisplayText: string} | undefined {
    if (reportID) {
        return {reportID, mentionDisplayText: removeLeadingLTRAndHash(getReport(reportID)?.reportName || text || reportID)};
    }
    if (!text) {
        return undefined;
    }
    const mentionDisplayText = removeLeadingLTRAndHash(text);
    const room = getReportsOfPolicy(currentReport?.policyID).findLast(
        (report) => isChatRoom(report) && removeLeadingLTRAndHash(report.reportName ?? '') === mentionDisplayText,
    );
    return {reportID: room?.reportID, mentionDisplayText};
}
