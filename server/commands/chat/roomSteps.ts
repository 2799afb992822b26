import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey} from '@/korund/types';
import {hasChangingMembers} from '@/libs/model/ReportUtils/facts/members';
import type {Report, ReportAction} from '@/types';
import {buildEvent} from '../../records/builders';
import {describeLastMessage} from '../../records/Records';
import type {Call} from '../command';
import {Refusal} from '../Refusal';

const {COLLECTION} = KORUNDKEYS;
const {CHAT_TYPE} = CONST.REPORT;

export function changeReport(call: Call, reportID: string, change: MergeInput<Report>): void {
    call.records.merge(memberKey(COLLECTION.REPORT, reportID), change);
}

export function findChat(call: Call, reportID: string): Report {
    const report = call.records.report(reportID);
    if (report.type !== CONST.REPORT.TYPE.CHAT) {
        throw new Refusal(`Report "${reportID}" is no chat.`);
    }
    return report;
}

/** Rooms and groups are looked after by their makers and admins. A chat for expenses belongs to a member, but is the workspace's to look after. */
export function findOwnRoom(call: Call, reportID: string): Report {
    const report = findChat(call, reportID);
    if (!hasChangingMembers(report) && !call.records.isAdminOf(report.policyID)) {
        throw Refusal.notAllowed(`Only an admin of its workspace may do that in report "${reportID}".`);
    }
    // In a group only the role counts, which its maker can lose too.
    return report.ownerAccountID === call.accountID && report.chatType !== CHAT_TYPE.GROUP ? report : call.records.reportToManage(reportID);
}

/** The kind of chat that it is itself. A thread also has that of the chat above it, but is none. */
export const getOwnKind = ({chatType, parentReportID}: Report) => (parentReportID ? undefined : chatType);

/** An entry of the chat's history for a change to the room or its members. */
export function tellOfChange(
    call: Call,
    report: Report,
    actionName: ReportAction['actionName'],
    details: object,
    words: string,
    reportActionID?: string,
): void {
    const originalMessage = {reportID: report.reportID, roomName: report.reportName ?? '', lastModified: call.now, ...details};
    const entry = buildEvent(call.now, call.accountID, actionName, words, originalMessage, reportActionID);
    call.records.addAction(report.reportID, entry);
    changeReport(call, report.reportID, describeLastMessage(entry));
    // What one has done oneself is no news.
    call.records.mergeOwn(memberKey(COLLECTION.REPORT, report.reportID), {lastReadTime: call.now});
}
