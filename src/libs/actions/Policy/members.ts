import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, type MergeInput, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {buildPendingMembersData} from '@/libs/actions/Report/pendingMembers';
import {getNewAccountIDsAndLogins, getPersonalDetailsKorundDataForOptimisticUsers} from '@/libs/model/PersonalDetailsUtils';
import {getDefaultApprover, getMemberAccountIDsForWorkspace} from '@/libs/model/PolicyUtils';
import {
    buildOptimisticAnnounceChat,
    buildOptimisticChatReport,
    buildOptimisticCreatedReportAction,
    buildParticipantsFromAccountIDs,
    getPolicyExpenseChat,
    getRoom,
    isOptimisticPersonalDetail,
} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists, takenBack, type UpdateLists} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {addSMSDomainIfPhoneNumber, formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {NotificationPreference, PendingAction, PolicyEmployeeList, Report, ValueOf} from '@/types';

const {POLICY, REPORT, REPORT_ACTIONS, REPORT_METADATA, REPORT_NAME_VALUE_PAIRS} = KORUNDKEYS.COLLECTION;
const {CHAT_TYPE, STATE_NUM, STATUS_NUM} = CONST.REPORT;
const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

type RoomType = ValueOf<typeof CHAT_TYPE>;

/** Account IDs by login. Those of strangers are made up. */
export type Invitees = Readonly<Record<string, number>>;

/** The server answers with the real accounts, also for somebody whom an earlier write has made up. */
export function removeMadeUpParticipants(reportID: string, accountIDs: readonly number[]): KorundUpdate[] {
    const madeUpIDs = accountIDs.filter(isOptimisticPersonalDetail);
    return madeUpIDs.length > 0 ? [mergeReportUpdate(reportID, {participants: Object.fromEntries(madeUpIDs.map((accountID) => [accountID, null]))})] : [];
}

/** People who are on their way into one of the workspace's rooms, or out of it. Whatever the answer, they are no longer. */
function markAsMoving({reportID}: Report, accountIDs: readonly number[], pendingAction: PendingAction): UpdateLists {
    const {optimisticData, successData} = buildPendingMembersData(reportID, accountIDs, pendingAction);
    return {optimisticData, successData, failureData: successData};
}

/** New members come into one of the workspace's own rooms, where it has that room. */
export function buildRoomMembersKorundData(chatType: RoomType, policyID: string, accountIDs: readonly number[]): UpdateLists {
    const room = getRoom(chatType, policyID);
    const newIDs = accountIDs.filter((accountID) => !room?.participants?.[accountID]);
    if (!room || newIDs.length === 0) {
        return joinUpdateLists();
    }
    return joinUpdateLists(
        takenBack([mergeReportUpdate(room.reportID, {participants: buildParticipantsFromAccountIDs(newIDs)})], removeMadeUpParticipants(room.reportID, newIDs)),
        markAsMoving(room, newIDs, ADD),
    );
}

/** Members on their way out of one of the workspace's own rooms. The server's answer takes them out. */
export function removeOptimisticRoomMembers(chatType: RoomType, policyID: string | undefined, accountIDs: readonly number[]): UpdateLists {
    const room = policyID ? getRoom(chatType, policyID) : undefined;
    const leavingIDs = accountIDs.filter((accountID) => room?.participants?.[accountID]);
    return room && leavingIDs.length > 0 ? markAsMoving(room, leavingIDs, DELETE) : joinUpdateLists();
}

/** Somebody who comes back finds what they had. */
function reopenChat({reportID}: Report): UpdateLists {
    return takenBack([
        mergeReportUpdate(reportID, {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN}),
        mergeUpdate(memberKey(REPORT_NAME_VALUE_PAIRS, reportID), {private_isArchived: null}),
    ]);
}

function beginChat(chat: Report, login: string, accountID: number) {
    const start = buildOptimisticCreatedReportAction(login);
    const lists = takenBack(
        [
            setUpdate(memberKey(REPORT, chat.reportID), {...chat, pendingFields: {createChat: ADD}}),
            setUpdate(memberKey(REPORT_ACTIONS, chat.reportID), {[start.reportActionID]: start}),
            mergeUpdate(memberKey(REPORT_METADATA, chat.reportID), {isOptimisticReport: true}),
        ],
        [
            mergeReportUpdate(chat.reportID, {pendingFields: {createChat: null}}),
            mergeActionUpdate(chat.reportID, start.reportActionID, {pendingAction: null}),
            mergeUpdate(memberKey(REPORT_METADATA, chat.reportID), {isOptimisticReport: false}),
            ...removeMadeUpParticipants(chat.reportID, [accountID]),
        ],
    );
    return {lists, reportActionID: start.reportActionID};
}

/** The chats in which new members hand in their expenses. A refusal takes them away again. */
export function createPolicyExpenseChats(policyID: string, invitees: Invitees, notificationPreference?: NotificationPreference) {
    const chats = Object.entries(invitees).map(([login, accountID]) => {
        const earlier = getPolicyExpenseChat(accountID, policyID);
        if (earlier) {
            return {login, reportID: earlier.reportID, reportActionID: rand64(), lists: reopenChat(earlier)};
        }
        const chat = buildOptimisticChatReport({
            participantList: [getCurrentUserAccountID(), accountID],
            chatType: CHAT_TYPE.POLICY_EXPENSE_CHAT,
            policyID,
            ownerAccountID: accountID,
            notificationPreference,
        });
        return {login, reportID: chat.reportID, ...beginChat(chat, login, accountID)};
    });
    const {optimisticData, successData, failureData} = joinUpdateLists(...chats.map(({lists}) => lists));
    return {
        korundOptimisticData: optimisticData,
        korundSuccessData: successData,
        korundFailureData: failureData,
        reportCreationData: Object.fromEntries(chats.map(({login, reportID, reportActionID}) => [login, {reportID, reportActionID}])),
    };
}

/** The room for announcements, which a workspace gets with its third member. */
export function beginAnnounceRoom(policyID: string, newIDs: readonly number[]) {
    if (getRoom(CHAT_TYPE.POLICY_ANNOUNCE, policyID)) {
        return undefined;
    }
    const memberIDs = Object.values(getMemberAccountIDsForWorkspace(getPolicy(policyID)?.employeeList, false, false));
    const accountIDs = [...new Set([...memberIDs, ...newIDs])];
    const {announceChatReportID, announceChatReportActionID, announceChatData} = buildOptimisticAnnounceChat(policyID, accountIDs);
    if (!announceChatReportID) {
        return undefined;
    }
    return {
        parameters: {announceChatReportID, announceCreatedReportActionID: announceChatReportActionID},
        lists: takenBack(announceChatData.korundOptimisticData, [
            ...announceChatData.korundSuccessData,
            ...removeMadeUpParticipants(announceChatReportID, newIDs),
        ]),
    };
}

/** Lets people in. After a refusal they stay in the list of members, with an error. */
export function buildAddMembersToWorkspaceKorundData(
    invitees: Invitees,
    policyID: string,
    role: ValueOf<typeof CONST.POLICY.ROLE>,
    notificationPreference?: NotificationPreference,
) {
    const logins = Object.keys(invitees).map((login) => addSMSDomainIfPhoneNumber(login));
    const accountIDs = Object.values(invitees);
    const {newLogins, newAccountIDs} = getNewAccountIDsAndLogins(logins, accountIDs);
    const strangers = getPersonalDetailsKorundDataForOptimisticUsers(newLogins, newAccountIDs, formatPhoneNumber);
    const membersChats = createPolicyExpenseChats(policyID, invitees, notificationPreference);
    const submitsTo = getDefaultApprover(getPolicy(policyID));
    const mergeEntries = (describe: (email: string) => MergeInput<PolicyEmployeeList[string]>) =>
        mergeUpdate(memberKey(POLICY, policyID), {employeeList: Object.fromEntries(logins.map((email) => [email, describe(email)]))});
    const errors = getMicroSecondKorundErrorWithTranslationKey('workspace.people.error.genericAdd');
    const lists = joinUpdateLists(
        {
            optimisticData: [mergeEntries((email) => ({email, role, submitsTo, pendingAction: ADD, errors: null})), ...strangers.optimisticData],
            successData: [mergeEntries(() => ({pendingAction: null})), ...strangers.finallyData],
            // Told once more: another write may have marked them since.
            failureData: [mergeEntries((email) => ({email, role, submitsTo, pendingAction: ADD, errors}))],
        },
        {optimisticData: membersChats.korundOptimisticData, successData: membersChats.korundSuccessData, failureData: membersChats.korundFailureData},
        buildRoomMembersKorundData(CHAT_TYPE.POLICY_ANNOUNCE, policyID, accountIDs),
        buildRoomMembersKorundData(CHAT_TYPE.POLICY_ADMINS, policyID, role === CONST.POLICY.ROLE.USER ? [] : accountIDs),
    );
    return {...lists, membersChats, logins};
}
