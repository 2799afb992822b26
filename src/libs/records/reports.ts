import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Report, ReportMetadata, ReportNameValuePairs} from '@/types';
import {getMember} from './getMember';

const {COLLECTION} = KORUNDKEYS;

/** The same text for the same people, in whatever order they are named. */
function joinAccountIDs(accountIDs: ReadonlyArray<number | string>): string {
    return accountIDs.map(String).sort().join(',');
}

const byPolicy = Korund.index(COLLECTION.REPORT, (report) => report.policyID);
const byOwner = Korund.index(COLLECTION.REPORT, (report) =>
    report.ownerAccountID && report.policyID ? `${report.policyID},${report.ownerAccountID}` : undefined,
);
const byParent = Korund.index(COLLECTION.REPORT, (report) => report.parentReportID);
const byChat = Korund.index(COLLECTION.REPORT, (report) => report.chatReportID);
const byType = Korund.index(COLLECTION.REPORT, (report) => report.type);
const byChatType = Korund.index(COLLECTION.REPORT, (report) => report.chatType);
/** Without the chats that the user is leaving, which have lost their IDs. */
const byParticipants = Korund.index(COLLECTION.REPORT, ({participants, reportID}) => (reportID ? joinAccountIDs(Object.keys(participants ?? {})) : undefined));

export function getReport(reportID: string | undefined): Report | undefined {
    return getMember(COLLECTION.REPORT, reportID);
}

export function getDraftReport(reportID: string | undefined): Report | undefined {
    return getMember(COLLECTION.REPORT_DRAFT, reportID);
}

export function getReportMetadata(reportID: string | undefined): ReportMetadata | undefined {
    return getMember(COLLECTION.REPORT_METADATA, reportID);
}

export function getReportNameValuePairs(reportID: string | undefined): ReportNameValuePairs | undefined {
    return getMember(COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID);
}

export function getReportsOfPolicy(policyID: string | undefined): readonly Report[] {
    return byPolicy.get(policyID);
}

/** What one member has in a workspace: their expense chat, expense reports, invoices and tasks. */
export function getReportsOfOwner(policyID: string | undefined, ownerAccountID: number | undefined): readonly Report[] {
    return byOwner.get(`${policyID},${ownerAccountID}`);
}

/** The threads, tasks and expense reports that hang from a report. */
export function getChildReports(parentReportID: string | undefined): readonly Report[] {
    return byParent.get(parentReportID);
}

/** The reports that name a chat as theirs. */
export function getReportsOfChat(chatReportID: string | undefined): readonly Report[] {
    return byChat.get(chatReportID);
}

export function getReportsOfType(type: Report['type']): readonly Report[] {
    return byType.get(type);
}

export function getReportsOfChatType(chatType: Report['chatType']): readonly Report[] {
    return byChatType.get(chatType);
}

/** The reports with exactly these participants. */
export function getReportsOfParticipants(accountIDs: readonly number[]): readonly Report[] {
    return byParticipants.get(joinAccountIDs(accountIDs));
}
