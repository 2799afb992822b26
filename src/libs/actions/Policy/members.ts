import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey, mergeUpdate, setUpdate} from '@/korund';
import type {UpdateLists} from '@/libs/actions/IOU/newExpense/types';
import {takenBack} from '@/libs/actions/IOU/newExpense/UpdateCollector';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {getNewAccountIDsAndLogins, getPersonalDetailsKorundDataForOptimisticUsers} from '@/libs/model/PersonalDetailsUtils';
import {getDefaultApprover} from '@/libs/model/PolicyUtils';
import {
    buildOptimisticChatReport,
    buildOptimisticCreatedReportAction,
    buildParticipantsFromAccountIDs,
    getPendingChatMembers,
    getRoom,
} from '@/libs/model/ReportUtils';
import {joinUpdateLists} from '@/libs/model/TaskUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReportMetadata} from '@/libs/records/reports';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {addSMSDomainIfPhoneNumber, formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {NotificationPreference, PolicyEmployeeList, ValueOf} from '@/types';

const {POLICY, REPORT, REPORT_ACTIONS, REPORT_METADATA} = KORUNDKEYS.COLLECTION;
const {CHAT_TYPE} = CONST.REPORT;
const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** Account IDs by login. Those of strangers are made up. */
type Invitees = Readonly<Record<string, number>>;

/** New members come into one of the workspace's own rooms, where it has that room. */
export function buildRoomMembersKorundData(chatType: ValueOf<typeof CHAT_TYPE>, policyID: string, accountIDs: readonly number[]): UpdateLists {
    const room = getRoom(chatType, policyID);
    if (!room || accountIDs.length === 0) {
        return joinUpdateLists();
    }
    const metadataKey = memberKey(REPORT_METADATA, room.reportID);
    const before = getReportMetadata(room.reportID)?.pendingChatMembers;
    const newIDs = accountIDs.filter((accountID) => !room.participants?.[accountID]);
    return takenBack(
        [
            mergeReportUpdate(room.reportID, {participants: buildParticipantsFromAccountIDs(newIDs)}),
            mergeUpdate(metadataKey, {pendingChatMembers: getPendingChatMembers(newIDs, before ?? [], ADD)}),
        ],
        [mergeUpdate(metadataKey, {pendingChatMembers: before ?? null})],
    );
}

/** The chats in which new members hand in their expenses. A refusal takes them away again. */
export function createPolicyExpenseChats(policyID: string, invitees: Invitees, notificationPreference?: NotificationPreference) {
    const chats = Object.entries(invitees).map(([login, accountID]) => ({
        login,
        start: buildOptimisticCreatedReportAction(login),
        chat: buildOptimisticChatReport({
            participantList: [getCurrentUserAccountID(), accountID],
            chatType: CHAT_TYPE.POLICY_EXPENSE_CHAT,
            policyID,
            ownerAccountID: accountID,
            notificationPreference,
        }),
    }));
    const {optimisticData, successData, failureData} = takenBack(
        chats.flatMap(({chat, start}) => [
            setUpdate(memberKey(REPORT, chat.reportID), {...chat, pendingFields: {createChat: ADD}}),
            setUpdate(memberKey(REPORT_ACTIONS, chat.reportID), {[start.reportActionID]: start}),
            mergeUpdate(memberKey(REPORT_METADATA, chat.reportID), {isOptimisticReport: true}),
        ]),
        chats.flatMap(({chat, start}) => [
            mergeReportUpdate(chat.reportID, {pendingFields: {createChat: null}}),
            mergeActionUpdate(chat.reportID, start.reportActionID, {pendingAction: null}),
            mergeUpdate(memberKey(REPORT_METADATA, chat.reportID), {isOptimisticReport: false}),
        ]),
    );
    return {
        korundOptimisticData: optimisticData,
        korundSuccessData: successData,
        korundFailureData: failureData,
        reportCreationData: Object.fromEntries(chats.map(({login, chat, start}) => [login, {reportID: chat.reportID, reportActionID: start.reportActionID}])),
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
            optimisticData: [mergeEntries((email) => ({email, role, submitsTo, pendingAction: ADD})), ...strangers.optimisticData],
            successData: [mergeEntries(() => ({pendingAction: null})), ...strangers.finallyData],
            failureData: [mergeEntries(() => ({errors}))],
        },
        {optimisticData: membersChats.korundOptimisticData, successData: membersChats.korundSuccessData, failureData: membersChats.korundFailureData},
        buildRoomMembersKorundData(CHAT_TYPE.POLICY_ANNOUNCE, policyID, accountIDs),
        buildRoomMembersKorundData(CHAT_TYPE.POLICY_ADMINS, policyID, role === CONST.POLICY.ROLE.USER ? [] : accountIDs),
    );
    return {...lists, membersChats, logins};
}
