import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {getDefaultNotificationPreferenceForReport, hasChangingMembers} from '@/libs/model/ReportUtils/facts/members';
import type {Participants, Report} from '@/types';
import type {Account} from '../../accounts/Accounts';
import {isLogin} from '../../accounts/logins';
import {canReadAnyway, isInvoiceReceiver, isPolicyAdmin, listWithParents} from '../../records/access';
import {unlinkCard} from '../../records/chats/tasks';
import {describePeople} from '../../records/views';
import {type Answer, type Call, command} from '../command';
import {id, mapOf, oneOf, textList} from '../parameters';
import {Refusal} from '../Refusal';
import {changeReport, findChat, findOwnRoom, getOwnKind, tellOfChange} from './roomSteps';

const {ACTIONS, CHAT_TYPE, NOTIFICATION_PREFERENCE, ROLE, VISIBILITY} = CONST.REPORT;
const {ROOM_CHANGE_LOG} = ACTIONS.TYPE;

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
    const isOpen = !!report.parentReportID || hasChangingMembers(report) || isOpenExpenseChat;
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
export function putOut(call: Call, reportID: string, accountIDs: number[]): void {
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
    const {policyID, reportID} = report;
    const isParty = (accountID: number) => isPolicyAdmin(store, accountID, policyID) || isInvoiceReceiver(store, accountID, report);
    if (getOwnKind(report) === CHAT_TYPE.INVOICE && accountIDs.some(isParty)) {
        throw Refusal.notAllowed(`Those who send the invoices of "${reportID}" stay in it, and those who pay them.`);
    }
}

function removeMembers(call: Call, reportID: string, accountIDs: number[]): void {
    const report = findChat(call, reportID);
    // A thread is looked after by those who look after the chat at its top.
    findOwnRoom(call, listWithParents(call.store, reportID).at(-1)?.reportID ?? reportID);
    requireGuests(call, report, accountIDs);
    const isGuest = (accountID: number) => report.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && !isHostOfExpenseChat(call, report, accountID);
    if (!report.parentReportID && !hasChangingMembers(report) && !accountIDs.every(isGuest)) {
        throw Refusal.notAllowed(`Who is in report "${reportID}" follows from who is in its workspace.`);
    }
    // The others have left by themselves meanwhile, or never were there.
    const leaving = accountIDs.filter((accountID) => call.store.isReportMember(reportID, accountID));
    if (leaving.length > 0) {
        tellOfChange(call, report, ROOM_CHANGE_LOG.REMOVE_FROM_ROOM, {targetAccountIDs: leaving}, 'removed members');
        putOut(call, reportID, leaving);
    }
}

/** Who may read a thread or a room anyway stays in it, hidden, and so does whoever a task is from or for. One can also leave where one may not post. */
function leave(call: Call, {reportID}: {reportID: string}): void {
    const report = requireOpenChat(call, call.records.report(reportID), 'guest');
    requireGuests(call, report, [call.accountID]);
    const isThread = !!report.parentReportID;
    if (!isThread) {
        tellOfChange(call, report, ROOM_CHANGE_LOG.LEAVE_ROOM, {}, 'left the chat');
    }
    const goesOnReading = (isThread || report.visibility === VISIBILITY.RESTRICTED) && canReadAnyway(call.store, call.accountID, reportID);
    if (goesOnReading || report.type !== CONST.REPORT.TYPE.CHAT) {
        changeReport(call, reportID, {participants: {[call.accountID]: {notificationPreference: NOTIFICATION_PREFERENCE.HIDDEN}}});
    } else {
        takeOut(call, reportID, [call.accountID]);
    }
}

export const roomMemberCommands = [
    command({
        name: READ_COMMANDS.OPEN_ROOM_MEMBERS_PAGE,
        parameters: {reportID: id},
        run: (call, {reportID}) => {
            const {participants = {}} = call.records.report(reportID);
            const people = describePeople(call.store, Object.keys(participants).map(Number));
            // With the room itself, by which the server knows how much of them its reader may see.
            return {korundData: [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {participants}), people]};
        },
    }),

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
            const report = findOwnRoom(call, reportID);
            if (getOwnKind(report) !== CHAT_TYPE.GROUP) {
                throw Refusal.notAllowed(`Only the members of a group have roles, and "${reportID}" is none.`);
            }
            for (const [accountID, role] of memberRoles) {
                const member = report.participants?.[accountID];
                if (member) {
                    changeReport(call, reportID, {participants: {[accountID]: {...member, role}}});
                }
            }
        },
    }),
];
