import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey} from '@/korund/types';
import {isAdminRoom, isChatRoom} from '@/libs/model/ReportUtils/facts/kinds';
import {getDefaultNotificationPreferenceForReport, hasChangingMembers} from '@/libs/model/ReportUtils/facts/members';
import type {Participants, Report, ReportAction} from '@/types';
import type {Account} from '../../accounts/Accounts';
import {isLogin} from '../../accounts/logins';
import {isInvoiceReceiver, isPolicyAdmin, keepReadersAnyway, listPlaces} from '../../records/access';
import {buildEvent, escapeHTML} from '../../records/builders';
import {pinOldMentions} from '../../records/chats/mentions';
import {unlinkCard} from '../../records/chats/tasks';
import {showPlaceTo} from '../../records/people/hideLogins';
import {describeLastMessage} from '../../records/Records';
import {describePeople, describeReport} from '../../records/views';
import {buildRoom} from '../../records/workspaces/workspace';
import {type Answer, type Call, command} from '../command';
import {anyText, file, html, id, mapOf, oneOf, optional, text, textList} from '../parameters';
import {Refusal} from '../Refusal';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, CHAT_TYPE, NOTIFICATION_PREFERENCE, ROLE, VISIBILITY, WRITE_CAPABILITIES} = CONST.REPORT;
const {ROOM_CHANGE_LOG} = ACTIONS.TYPE;

const visibility = oneOf(...Object.values(VISIBILITY));
const writeCapability = oneOf(...Object.values(WRITE_CAPABILITIES));

function changeReport(call: Call, reportID: string, change: MergeInput<Report>): void {
    call.records.merge(memberKey(COLLECTION.REPORT, reportID), change);
}

function findChat(call: Call, reportID: string): Report {
    const report = call.records.report(reportID);
    if (report.type !== CONST.REPORT.TYPE.CHAT) {
        throw new Refusal(`Report "${reportID}" is no chat.`);
    }
    return report;
}

/** Rooms and groups are looked after by their makers and admins. A chat for expenses belongs to a member, but is the workspace's to look after. */
function findOwnRoom(call: Call, reportID: string): Report {
    const report = findChat(call, reportID);
    if (!hasChangingMembers(report) && !call.records.isAdminOf(report.policyID)) {
        throw Refusal.notAllowed(`Only an admin of its workspace may do that in report "${reportID}".`);
    }
    // In a group only the role counts, which its maker can lose too.
    return report.ownerAccountID === call.accountID && report.chatType !== CHAT_TYPE.GROUP ? report : call.records.reportToManage(reportID);
}

/** A thread is looked after by those who look after the chat above it. */
function findRoomWithMembers(call: Call, reportID: string): Report {
    const report = findChat(call, reportID);
    findOwnRoom(call, listPlaces(call.store, reportID).at(-1)?.reportID ?? reportID);
    return report;
}

/** Only what somebody has made as a room can be opened to others, and has a picture of its own. */
function findWorkspaceRoom(call: Call, reportID: string): Report {
    const report = findOwnRoom(call, reportID);
    if (report.chatType !== CHAT_TYPE.POLICY_ROOM || report.parentReportID) {
        throw Refusal.notAllowed(`Report "${reportID}" is no room of a workspace.`);
    }
    return report;
}

/** An entry of the chat's history for a change to the room or its members. */
function tellOfChange(call: Call, report: Report, actionName: ReportAction['actionName'], details: object, words: string, reportActionID?: string): void {
    const originalMessage = {reportID: report.reportID, roomName: report.reportName ?? '', lastModified: call.now, ...details};
    const entry = buildEvent(call.now, call.accountID, actionName, words, originalMessage, reportActionID);
    call.records.addAction(report.reportID, entry);
    changeReport(call, report.reportID, describeLastMessage(entry));
    // What one has done oneself is no news.
    call.records.mergeOwn(memberKey(COLLECTION.REPORT, report.reportID), {lastReadTime: call.now});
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

function isHostOfExpenseChat(call: Call, report: Report, accountID: number): boolean {
    return accountID === report.ownerAccountID || isPolicyAdmin(call.store, accountID, report.policyID);
}

/**
 * People come and go in rooms, groups and threads. Chats between two people or with oneself keep their members.
 * A chat for expenses has guests: its hosts invite them, and only they can leave.
 */
function requireOpenChat(call: Call, report: Report, inExpenseChat: 'host' | 'guest'): Report {
    const mayInvite = report.ownerAccountID === call.accountID || call.records.isAdminOf(report.policyID);
    const isWanted = inExpenseChat === 'host' ? mayInvite : !isHostOfExpenseChat(call, report, call.accountID);
    const isOpenExpenseChat = report.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && isWanted;
    const isOpen = report.parentReportID !== undefined || hasChangingMembers(report) || isOpenExpenseChat;
    if (!isOpen || !call.store.isReportMember(report.reportID, call.accountID)) {
        throw Refusal.notAllowed(`The members of report "${report.reportID}" cannot be changed, or not by you.`);
    }
    return report;
}

function invite(call: Call, {inviteeEmails, reportID}: {inviteeEmails: string[]; reportID: string}): Answer {
    const invited = inviteeEmails.filter(isLogin).map((login) => call.accounts.ensure(login));
    if (invited.length === 0) {
        throw new Refusal('Nobody was named who could be invited.');
    }
    return inviteToReport(call, reportID, invited);
}

export function inviteToReport(call: Call, reportID: string, invited: Account[]): Answer {
    const report = requireOpenChat(call, call.records.reportToWriteIn(reportID), 'host');
    // Who sees a report of expenses with its receipts follows from its owner, its approvers and the workspace.
    if (report.type !== CONST.REPORT.TYPE.CHAT) {
        throw Refusal.notAllowed(`Nobody is invited to "${reportID}", which is no chat.`);
    }
    const notificationPreference = getDefaultNotificationPreferenceForReport(report);
    const participants: Participants = Object.fromEntries(
        invited.map(({accountID}) => {
            // Who is a member already keeps their role and their setting.
            const member = report.participants?.[accountID];
            const isNew = !member || member.notificationPreference === NOTIFICATION_PREFERENCE.HIDDEN;
            return [accountID, isNew ? {notificationPreference, role: member?.role ?? ROLE.MEMBER} : member];
        }),
    );
    changeReport(call, reportID, {participants});
    const targetAccountIDs = invited.map(({accountID}) => accountID);
    tellOfChange(call, report, ROOM_CHANGE_LOG.INVITE_TO_ROOM, {targetAccountIDs}, 'invited members');
    return {korundData: [describePeople(call.store, targetAccountIDs)]};
}

/** Out of a chat, of the threads in it, and of the threads in those. */
function takeOut(call: Call, reportID: string, accountIDs: number[]): void {
    for (const threadID of call.store.listThreadsIn(reportID)) {
        takeOut(call, threadID, accountIDs);
    }
    if (accountIDs.some((accountID) => call.store.isReportMember(reportID, accountID))) {
        changeReport(call, reportID, {participants: Object.fromEntries(accountIDs.map((accountID) => [accountID, null]))});
    }
}

/** Whoever puts others out takes over the tasks that these have made there: their maker would go on reading them. */
function putOut(call: Call, reportID: string, accountIDs: number[]): void {
    const {accountID, records, store} = call;
    takeOut(call, reportID, accountIDs);
    for (const task of store.listBelow(reportID).flatMap((id) => store.getReport(id) ?? [])) {
        const makerID = task.ownerAccountID ?? 0;
        if (task.type === CONST.REPORT.TYPE.TASK && accountIDs.includes(makerID)) {
            changeReport(call, task.reportID, {ownerAccountID: accountID});
            unlinkCard(records, {...task, ownerAccountID: accountID}, makerID);
        }
    }
}

/** A room for invoices is there for those who send them and those who pay them. Others come and go. */
function requireGuests({store}: Call, report: Report, accountIDs: number[]): void {
    const {chatType, parentReportID, policyID, reportID} = report;
    const isParty = (accountID: number) => isPolicyAdmin(store, accountID, policyID) || isInvoiceReceiver(store, accountID, report);
    if (chatType === CHAT_TYPE.INVOICE && !parentReportID && accountIDs.some(isParty)) {
        throw Refusal.notAllowed(`Those who send the invoices of "${reportID}" stay in it, and those who pay them.`);
    }
}

function removeMembers(call: Call, reportID: string, accountIDs: number[]): void {
    const report = findRoomWithMembers(call, reportID);
    requireGuests(call, report, accountIDs);
    const isGuest = (accountID: number) => report.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && !isHostOfExpenseChat(call, report, accountID);
    if (!report.parentReportID && !hasChangingMembers(report) && !accountIDs.every(isGuest)) {
        throw Refusal.notAllowed(`Who is in report "${reportID}" follows from who is in its workspace.`);
    }
    tellOfChange(call, report, ROOM_CHANGE_LOG.REMOVE_FROM_ROOM, {targetAccountIDs: accountIDs}, 'removed members');
    putOut(call, reportID, accountIDs);
}

/** Who may read a thread or a room anyway stays in it, hidden, and so does whoever a task is from or for. One can also leave where one may not post. */
function leave(call: Call, {reportID}: {reportID: string}): void {
    const report = requireOpenChat(call, call.records.report(reportID), 'guest');
    requireGuests(call, report, [call.accountID]);
    const isThread = report.parentReportID !== undefined;
    if (!isThread) {
        tellOfChange(call, report, ROOM_CHANGE_LOG.LEAVE_ROOM, {}, 'left the chat');
    }
    const isOpen = (isThread || report.visibility === VISIBILITY.RESTRICTED) && keepReadersAnyway(call.store, reportID, [call.accountID]).length > 0;
    if (isOpen || report.type !== CONST.REPORT.TYPE.CHAT) {
        changeReport(call, reportID, {participants: {[call.accountID]: {notificationPreference: NOTIFICATION_PREFERENCE.HIDDEN}}});
    } else {
        takeOut(call, reportID, [call.accountID]);
    }
}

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

    command({
        name: READ_COMMANDS.OPEN_ROOM_MEMBERS_PAGE,
        parameters: {reportID: id},
        run: (call, {reportID}) => {
            const {participants = {}} = call.records.report(reportID);
            const people = describePeople(call.store, Object.keys(participants).map(Number));
            return {korundData: showPlaceTo(call.store, call.accountID, reportID, [people])};
        },
    }),

    // Members

    ...[WRITE_COMMANDS.INVITE_TO_ROOM, WRITE_COMMANDS.INVITE_TO_GROUP_CHAT].map((name) =>
        command({name, parameters: {reportID: id, inviteeEmails: textList}, run: invite}),
    ),
    ...[WRITE_COMMANDS.LEAVE_ROOM, WRITE_COMMANDS.LEAVE_GROUP_CHAT].map((name) => command({name, parameters: {reportID: id}, run: leave})),

    command({
        name: WRITE_COMMANDS.REMOVE_FROM_ROOM,
        parameters: {reportID: id, targetAccountIDs: textList},
        run: (call, {reportID, targetAccountIDs}) => removeMembers(call, reportID, targetAccountIDs.map(Number)),
    }),

    command({
        name: WRITE_COMMANDS.REMOVE_FROM_GROUP_CHAT,
        parameters: {reportID: id, accountIDList: textList},
        run: (call, {reportID, accountIDList}) => removeMembers(call, reportID, accountIDList.map(Number)),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_GROUP_CHAT_MEMBER_ROLES,
        parameters: {reportID: id, memberRoles: mapOf(oneOf(...Object.values(ROLE)))},
        run: (call, {reportID, memberRoles}) => {
            const {chatType, parentReportID, participants = {}} = findOwnRoom(call, reportID);
            if (chatType !== CHAT_TYPE.GROUP || parentReportID) {
                throw Refusal.notAllowed(`Only the members of a group have roles, and "${reportID}" is none.`);
            }
            for (const [accountID, role] of memberRoles) {
                const member = participants[accountID];
                if (member) {
                    changeReport(call, reportID, {participants: {[accountID]: {...member, role}}});
                }
            }
        },
    }),

    // Settings

    ...[WRITE_COMMANDS.UPDATE_GROUP_CHAT_NAME, WRITE_COMMANDS.UPDATE_TRIP_ROOM_NAME].map((name) =>
        command({
            name,
            parameters: {reportID: id, reportName: anyText},
            run: (call, {reportID, reportName}) => {
                const {chatType, parentReportID} = call.records.reportToWriteIn(reportID);
                if (parentReportID || (chatType !== CHAT_TYPE.GROUP && chatType !== CHAT_TYPE.TRIP_ROOM)) {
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
            const {chatType, parentReportID} = call.records.reportToWriteIn(reportID);
            if (chatType !== CHAT_TYPE.GROUP || parentReportID) {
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
