/*
 * Changes who belongs to a room or group chat and in which role, and keeps the search phrase of
 * the member pages. Inviting, removing and changing roles each write to the server together with
 * updates for the time of waiting, for success and for refusal. Participants live on the report,
 * while the marks for pending additions and removals come from buildPendingMembersData. A refused
 * invitation leaves its participant behind until clearAddRoomMemberError takes it away.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {type FormatPhoneNumber, getNewAccountIDsAndLogins, getPersonalDetailsKorundDataForOptimisticUsers} from '@/libs/model/PersonalDetailsUtils';
import {getDefaultNotificationPreferenceForReport, isGroupChat, isOptimisticPersonalDetail} from '@/libs/model/ReportUtils';
import {read, write} from '@/libs/network/API';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getReport, getReportMetadata} from '@/libs/records/reports';
import {addSMSDomainIfPhoneNumber, formatPhoneNumber as formatForUser} from '@/libs/text/LocalePhoneNumber';
import type {Participant} from '@/types';
import {mergeReportUpdate} from './actionUpdates';
import {buildPendingMembersData} from './pendingMembers';

const {ADD, DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** From login to account ID, in the order of choice. */
export type InviteeAccountIDsByLogin = Readonly<Record<string, number>>;

export type ChatRole = NonNullable<Participant['role']>;

/**
 * Gives the same value to each account, in the shape that participants are merged in: [7, 8] with
 * null becomes {7: null, 8: null}, which removes both. An ID that is listed twice yields one
 * entry.
 */
function forAccounts<const Value>(accountIDs: readonly number[], value: Value): Record<string, Value> {
    return Object.fromEntries(accountIDs.map((accountID) => [accountID, value]));
}

export function openRoomMembersPage(reportID: string): void {
    read(READ_COMMANDS.OPEN_ROOM_MEMBERS_PAGE, {reportID});
}

/** After a refusal the invited people stay in the list, each with an error to close. */
export function buildInviteToRoomKorundData(reportID: string, inviteeAccountIDsByLogin: InviteeAccountIDsByLogin, formatPhoneNumber: FormatPhoneNumber) {
    const report = getReport(reportID);
    const inviteeEmails = Object.keys(inviteeAccountIDsByLogin);
    const accountIDs = Object.values(inviteeAccountIDsByLogin);
    // Logins and IDs are matched by position. Both lists come from the same record, so neither may
    // be filtered or sorted on its own before this call.
    const {newAccountIDs, newLogins} = getNewAccountIDsAndLogins(inviteeEmails.map(addSMSDomainIfPhoneNumber), accountIDs);
    const standIns = getPersonalDetailsKorundDataForOptimisticUsers(newLogins, newAccountIDs, formatPhoneNumber);
    const pending = buildPendingMembersData(reportID, accountIDs, ADD);
    const member = {notificationPreference: getDefaultNotificationPreferenceForReport(report), role: CONST.REPORT.ROLE.MEMBER};
    // The server answers with the real accounts, also for somebody whom an earlier write has made up.
    const madeUpIDs = [...newAccountIDs, ...accountIDs.filter(isOptimisticPersonalDetail)];
    // Participants are added in optimisticData, and failureData has no update to take them out
    // again, which is why they outlast a refusal. On success only the made-up IDs are set to null;
    // invited people with known accounts stay as they were added.
    return {
        optimisticData: [mergeReportUpdate(reportID, {participants: forAccounts(accountIDs, member)}), ...pending.optimisticData, ...standIns.optimisticData],
        successData: [mergeReportUpdate(reportID, {participants: forAccounts(madeUpIDs, null)}), ...pending.successData, ...standIns.finallyData],
        failureData: pending.failureData,
        isGroupChat: isGroupChat(report),
        inviteeEmails,
        newAccountIDs,
    };
}

export function inviteToRoom(reportID: string, inviteeAccountIDsByLogin: InviteeAccountIDsByLogin, formatPhoneNumber: FormatPhoneNumber): void {
    // What remains after the three named fields are taken out is exactly the optimistic, success
    // and failure data for the write. A new field in the builder's result has to be named here
    // too, or it ends up among them.
    const {
        isGroupChat: isGroup,
        inviteeEmails,
        newAccountIDs,
        ...korundData
    } = buildInviteToRoomKorundData(reportID, inviteeAccountIDsByLogin, formatPhoneNumber);
    // All invited logins are sent, but account IDs only for the new people, so the two can differ
    // in length. IDs 11 and 12 are sent as "11,12".
    write(
        isGroup ? WRITE_COMMANDS.INVITE_TO_GROUP_CHAT : WRITE_COMMANDS.INVITE_TO_ROOM,
        {reportID, inviteeEmails, accountIDList: newAccountIDs.join()},
        korundData,
    );
}

/**
 * One function can serve both names because the command is chosen by the stored report, not by the
 * caller.
 */
export const inviteToGroupChat = inviteToRoom;

export function inviteToRoomAction(reportID: string, inviteeAccountIDsByLogin: InviteeAccountIDsByLogin): void {
    inviteToRoom(reportID, inviteeAccountIDsByLogin, formatForUser);
}

/** The people stay members, struck through, until the server has agreed. */
export function removeFromRoom(reportID: string, targetAccountIDs: number[]): void {
    const report = getReport(reportID);
    if (!report) {
        return;
    }
    const pending = buildPendingMembersData(reportID, targetAccountIDs, DELETE);
    // The participants are touched only here, on success, so a refusal has no membership to
    // restore. The pending updates still come along, since the spread successData would otherwise
    // be replaced.
    const korundData = {...pending, successData: [mergeReportUpdate(reportID, {participants: forAccounts(targetAccountIDs, null)}), ...pending.successData]};
    // The two commands take the IDs in different forms: for 7 and 8 a group gets the string "7,8",
    // a room gets the array.
    if (isGroupChat(report)) {
        write(WRITE_COMMANDS.REMOVE_FROM_GROUP_CHAT, {reportID, accountIDList: targetAccountIDs.join()}, korundData);
    } else {
        write(WRITE_COMMANDS.REMOVE_FROM_ROOM, {reportID, targetAccountIDs}, korundData);
    }
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const removeFromGroupChat = removeFromRoom;

export function updateGroupChatMemberRoles(reportID: string, accountIDs: readonly number[], role: ChatRole): void {
    const optimisticData = [mergeReportUpdate(reportID, {participants: forAccounts(accountIDs, {role, pendingFields: {role: UPDATE}, pendingAction: UPDATE})})];
    // The new role shows at once with a pending mark. Success clears only the mark and leaves the
    // role, while the updates for a refusal are derived from the optimistic ones. The server gets
    // a JSON object from account ID to role.
    write(
        WRITE_COMMANDS.UPDATE_GROUP_CHAT_MEMBER_ROLES,
        {reportID, memberRoles: JSON.stringify(forAccounts(accountIDs, role))},
        {
            optimisticData,
            successData: [mergeReportUpdate(reportID, {participants: forAccounts(accountIDs, {pendingFields: {role: null}, pendingAction: null})})],
            failureData: buildFailureUpdates(optimisticData),
        },
    );
}

/** Forgets a refused invitation. A colleague stays known: only a made-up person goes with it. */
export function clearAddRoomMemberError(reportID: string, invitedAccountID: number): void {
    // IDs are compared as numbers, so one stored as a string matches too. Without a stored list
    // this is undefined and the metadata is left alone; an empty list is still written, so the
    // last pending member goes as well.
    const remaining = getReportMetadata(reportID)?.pendingChatMembers?.filter(({accountID}) => Number(accountID) !== invitedAccountID);
    Korund.update([
        mergeReportUpdate(reportID, {participants: {[invitedAccountID]: null}}),
        ...(remaining ? [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT_METADATA, reportID), {pendingChatMembers: remaining})] : []),
        ...(isOptimisticPersonalDetail(invitedAccountID) ? [mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[invitedAccountID]: null})] : []),
    ]);
}

/** What somebody has searched for among the members waits for them on the page for inviting. */
export function updateUserSearchPhrase(phrase: string): void {
    Korund.merge(KORUNDKEYS.ROOM_MEMBERS_USER_SEARCH_PHRASE, phrase);
}

export function clearUserSearchPhrase(): void {
    updateUserSearchPhrase('');
}
