import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isAdminRoom, isChatRoom} from '@/libs/model/ReportUtils/facts/kinds';
import type {Report} from '@/types';
import {escapeHTML} from '../../records/builders';
import {pinOldMentions} from '../../records/chats/mentions';
import {describeReport} from '../../records/views';
import {buildRoom} from '../../records/workspaces/workspace';
import {type Call, command} from '../command';
import {anyText, file, html, id, oneOf, optional, text} from '../parameters';
import {Refusal} from '../Refusal';
import {putOut} from './roomMembers';
import {changeReport, findOwnRoom, getOwnKind, tellOfChange} from './roomSteps';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, CHAT_TYPE, NOTIFICATION_PREFERENCE, ROLE, VISIBILITY, WRITE_CAPABILITIES} = CONST.REPORT;
const {ROOM_CHANGE_LOG} = ACTIONS.TYPE;

const visibility = oneOf(...Object.values(VISIBILITY));
const writeCapability = oneOf(...Object.values(WRITE_CAPABILITIES));

/** Only what somebody has made as a room can be opened to others, and has a picture of its own. */
function findWorkspaceRoom(call: Call, reportID: string): Report {
    const report = findOwnRoom(call, reportID);
    if (getOwnKind(report) !== CHAT_TYPE.POLICY_ROOM) {
        throw Refusal.notAllowed(`Report "${reportID}" is no room of a workspace.`);
    }
    return report;
}

function isFreeRoomName(call: Call, policyID: string | undefined, name: string): boolean {
    const isReserved = Object.values<string>(CONST.REPORT.WORKSPACE_CHAT_ROOMS).includes(name);
    return !isReserved && !call.store.listReportsOfPolicy(policyID ?? '').some((report) => report.reportName === name);
}

/** The names that no room of the workspace has yet. There has to be one. */
export function requireFreeRoomNames(call: Call, policyID: string | undefined, names: readonly string[]): string[] {
    const free = names.filter((name) => isFreeRoomName(call, policyID, name));
    if (free.length === 0) {
        throw new Refusal(`The workspace has a room "${names.join('", "')}" already.`, {reason: CONST.REFUSAL_REASON.ROOM_NAME_TAKEN});
    }
    return free;
}

const withRoomPrefix = (name: string) => (name.startsWith(CONST.POLICY.ROOM_PREFIX) ? name : `${CONST.POLICY.ROOM_PREFIX}${name}`);

export const roomCommands = [
    command({
        name: WRITE_COMMANDS.ADD_WORKSPACE_ROOM,
        parameters: {
            policyID: id,
            reportID: id,
            createdReportActionID: id,
            reportName: text,
            visibility: optional(visibility),
            writeCapability: optional(writeCapability),
            description: optional(html),
        },
        knownBy: 'reportID',
        run: (call, {policyID, reportID, createdReportActionID, reportName, ...settings}) => {
            const policy = call.records.policy(policyID);
            if (call.store.getReport(reportID)) {
                throw Refusal.duplicateRecord();
            }
            const name = withRoomPrefix(reportName);
            requireFreeRoomNames(call, policyID, [name]);
            const participants = {[call.accountID]: {notificationPreference: NOTIFICATION_PREFERENCE.DAILY, role: ROLE.ADMIN}};
            call.records.createReport(
                buildRoom(policy, name, [call.accountID], call.now, {reportID, ownerAccountID: call.accountID, participants, ...settings}),
                [],
                createdReportActionID,
            );
            return {korundData: describeReport(call.store, call.accountID, reportID)};
        },
    }),

    // Settings

    ...[WRITE_COMMANDS.UPDATE_GROUP_CHAT_NAME, WRITE_COMMANDS.UPDATE_TRIP_ROOM_NAME].map((name) =>
        command({
            name,
            parameters: {reportID: id, reportName: anyText},
            run: (call, {reportID, reportName}) => {
                const kind = getOwnKind(call.records.reportToWriteIn(reportID));
                if (kind !== CHAT_TYPE.GROUP && kind !== CHAT_TYPE.TRIP_ROOM) {
                    throw new Refusal(`Report "${reportID}" is neither a group chat nor the room of a trip.`);
                }
                changeReport(call, reportID, {reportName});
            },
        }),
    ),

    command({
        name: WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME,
        parameters: {reportID: id, policyRoomName: text, renamedRoomReportActionID: optional(id)},
        run: (call, {reportID, policyRoomName: givenName, renamedRoomReportActionID}) => {
            const report = findWorkspaceRoom(call, reportID);
            const policyRoomName = withRoomPrefix(givenName);
            requireFreeRoomNames(call, report.policyID, [policyRoomName]);
            const words = `renamed this room to "${policyRoomName}"`;
            const names = {oldName: report.reportName ?? '', newName: policyRoomName, html: `Room renamed to ${escapeHTML(policyRoomName)}`};
            pinOldMentions(call.records, 'report', report.reportName ?? '');
            tellOfChange(call, report, ACTIONS.TYPE.RENAMED, names, words, renamedRoomReportActionID);
            changeReport(call, reportID, {reportName: policyRoomName});
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_ROOM_DESCRIPTION,
        parameters: {reportID: id, description: html, reportActionID: optional(id)},
        run: (call, {reportID, description, reportActionID}) => {
            const report = findOwnRoom(call, reportID);
            if (report.parentReportID || !(isChatRoom(report) || report.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT)) {
                throw Refusal.notAllowed(`Report "${reportID}" is no room that has a description.`);
            }
            tellOfChange(
                call,
                report,
                ROOM_CHANGE_LOG.UPDATE_ROOM_DESCRIPTION,
                {description},
                description ? 'changed the room description' : 'cleared the room description',
                reportActionID,
            );
            changeReport(call, reportID, {description});
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_ROOM_AVATAR,
        parameters: {reportID: id, file: optional(file), reportActionID: optional(id)},
        run: (call, {reportID, file: picture, reportActionID}) => {
            const report = findWorkspaceRoom(call, reportID);
            const avatarUrl = picture ? `/${call.files.save(picture, call.accountID, 'everybody')}` : '';
            tellOfChange(
                call,
                report,
                ROOM_CHANGE_LOG.UPDATE_ROOM_AVATAR,
                {avatarURL: avatarUrl},
                picture ? 'changed the room avatar' : 'removed the room avatar',
                reportActionID,
            );
            changeReport(call, reportID, {avatarUrl});
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_GROUP_CHAT_AVATAR,
        parameters: {reportID: id, file: optional(file)},
        run: (call, {reportID, file: picture}) => {
            if (getOwnKind(call.records.reportToWriteIn(reportID)) !== CHAT_TYPE.GROUP) {
                throw new Refusal(`Report "${reportID}" is no group chat.`);
            }
            changeReport(call, reportID, {avatarUrl: picture ? `/${call.files.save(picture, call.accountID, 'everybody')}` : ''});
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_ROOM_VISIBILITY,
        parameters: {reportID: id, visibility},
        run: (call, {reportID, visibility: next}) => {
            const {participants = {}, policyID = ''} = findWorkspaceRoom(call, reportID);
            changeReport(call, reportID, {visibility: next});
            // Who only read along, or has left, stays no longer than the room is open to them.
            const staysOpenTo = (accountID: number) =>
                accountID === call.accountID ||
                (next === VISIBILITY.RESTRICTED ? !!call.store.getPolicyRole(policyID, accountID) : next !== VISIBILITY.PRIVATE);
            const hidden = Object.keys(participants).filter((accountID) => participants[accountID]?.notificationPreference === NOTIFICATION_PREFERENCE.HIDDEN);
            putOut(
                call,
                reportID,
                hidden.map(Number).filter((accountID) => !staysOpenTo(accountID)),
            );
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_REPORT_WRITE_CAPABILITY,
        parameters: {reportID: id, writeCapability},
        run: (call, {reportID, writeCapability: next}) => {
            const report = findOwnRoom(call, reportID);
            // Only the workspace's admins can still post afterwards, so only they decide it.
            if (!isChatRoom(report) || isAdminRoom(report) || report.parentReportID || !call.records.isAdminOf(report.policyID)) {
                throw Refusal.notAllowed(`Who posts in report "${reportID}" is not to be limited, or not by you.`);
            }
            changeReport(call, reportID, {writeCapability: next});
        },
    }),

    // Notes that one writes for oneself about a chat

    command({
        name: READ_COMMANDS.GET_REPORT_PRIVATE_NOTE,
        parameters: {reportID: id},
        run: (call, {reportID}) => {
            const {privateNotes = {}} = call.records.report(reportID);
            return {
                korundData: [
                    {
                        korundMethod: 'merge',
                        key: memberKey(COLLECTION.REPORT, reportID),
                        value: {privateNotes: {[call.accountID]: {note: ''}, ...privateNotes}},
                    },
                ],
            };
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_REPORT_PRIVATE_NOTE,
        parameters: {reportID: id, privateNotes: html},
        run: ({accountID, records}, {reportID, privateNotes}) =>
            records.mergeOwn(memberKey(COLLECTION.REPORT, records.report(reportID).reportID), {privateNotes: {[accountID]: {note: privateNotes}}}),
    }),
];
