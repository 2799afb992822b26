/*
 * Prepares the chats that belong to a workspace: the announce room, the admins room and the
 * owner's expense chat. Each chat is built together with the action that marks its creation, and
 * both are needed for a complete chat. For the announce room the store updates are prepared too,
 * split into those to apply at once and those for success or failure. For the other two, the
 * caller receives the plain objects and their IDs and makes the updates itself.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundUpdate} from '@/korund';
import {memberKey, mergeUpdate, setUpdate} from '@/korund';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getPendingChatMembers} from '../facts/members';
import {getRoom} from '../relations/lookups';
import {buildOptimisticChatReport} from './chats';
import {buildOptimisticCreatedReportAction} from './coreActions';

const {COLLECTION} = KORUNDKEYS;
const {CHAT_TYPE, WORKSPACE_CHAT_ROOMS} = CONST.REPORT;
const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** Two people need no room for announcements. */
const MIN_MEMBERS_FOR_ANNOUNCE_ROOM = 3;

export type OptimisticAnnounceChat = {
    announceChatReportID: string;
    announceChatReportActionID: string;
    announceChatData: {korundOptimisticData: KorundUpdate[]; korundSuccessData: KorundUpdate[]; korundFailureData: KorundUpdate[]};
};

/** Empty IDs and lists when the workspace has the room already, or too few members. */
export function buildOptimisticAnnounceChat(policyID: string, accountIDs: readonly number[]): OptimisticAnnounceChat {
    // Two accounts give the empty result and three go on. The list's length is what counts, so an
    // account listed twice is counted twice.
    if (accountIDs.length < MIN_MEMBERS_FOR_ANNOUNCE_ROOM || getRoom(CHAT_TYPE.POLICY_ANNOUNCE, policyID)) {
        return {
            announceChatReportID: '',
            announceChatReportActionID: '',
            announceChatData: {korundOptimisticData: [], korundSuccessData: [], korundFailureData: []},
        };
    }
    // The room belongs to the placeholder owner account instead of a member, and only admins may
    // write in it.
    const room = buildOptimisticChatReport({
        participantList: accountIDs,
        reportName: WORKSPACE_CHAT_ROOMS.ANNOUNCE,
        chatType: CHAT_TYPE.POLICY_ANNOUNCE,
        policyID,
        ownerAccountID: CONST.POLICY.OWNER_ACCOUNT_ID_FAKE,
        oldPolicyName: getPolicy(policyID)?.name,
        writeCapability: CONST.REPORT.WRITE_CAPABILITIES.ADMINS,
    });
    // The creation action is attributed to the placeholder owner too, in line with the room.
    const action = buildOptimisticCreatedReportAction(CONST.POLICY.OWNER_EMAIL_FAKE);
    const roomKey = memberKey(COLLECTION.REPORT, room.reportID);
    const actionsKey = memberKey(COLLECTION.REPORT_ACTIONS, room.reportID);
    // These merges end the pending state of the room and its first action and mark the report as
    // no longer optimistic. They touch only those fields, so whatever else has reached the room by
    // then is kept.
    const settled = [
        mergeUpdate(roomKey, {pendingFields: {addWorkspaceRoom: null}, pendingAction: null}),
        mergeUpdate(memberKey(COLLECTION.REPORT_METADATA, room.reportID), {isOptimisticReport: false}),
        mergeUpdate(actionsKey, {[action.reportActionID]: {pendingAction: null}}),
    ];
    // The room and its action are written whole, and a draft under the same report ID is cleared.
    // The failure list is a copy, so a caller can add to one list without changing the other.
    return {
        announceChatReportID: room.reportID,
        announceChatReportActionID: action.reportActionID,
        announceChatData: {
            korundOptimisticData: [
                setUpdate(roomKey, {...room, pendingFields: {addWorkspaceRoom: ADD}}),
                setUpdate(memberKey(COLLECTION.REPORT_DRAFT, room.reportID), null),
                setUpdate(actionsKey, {[action.reportActionID]: action}),
            ],
            korundSuccessData: settled,
            korundFailureData: [...settled],
        },
    };
}

/** Setup help arrives in the admins room. Staff who make workspaces all day need none. */
export function shouldPinAdminRoomByDefault(): boolean {
    return !getCurrentUserEmail().endsWith(CONST.EMAIL.LEDGERRA_EMAIL_DOMAIN);
}

/** The two chats that a new workspace begins with: the admins room and the owner's expense chat. */
export function buildOptimisticWorkspaceChats(policyID: string, policyName: string, expenseChatReportID?: string) {
    // Without a known account ID both chats start with no participants, and no member is listed as
    // pending.
    const ownAccountID = getCurrentUserAccountID();
    const participantList = ownAccountID ? [ownAccountID] : [];
    const common = {participantList, policyID, oldPolicyName: policyName};

    // The admins room has the placeholder account as its owner, although the current user is its
    // first participant.
    const adminsChatData = buildOptimisticChatReport({
        ...common,
        reportName: WORKSPACE_CHAT_ROOMS.ADMINS,
        chatType: CHAT_TYPE.POLICY_ADMINS,
        ownerAccountID: CONST.POLICY.OWNER_ACCOUNT_ID_FAKE,
        isPinned: shouldPinAdminRoomByDefault(),
    });
    const adminsCreated = buildOptimisticCreatedReportAction(CONST.POLICY.OWNER_EMAIL_FAKE);

    // Unlike the admins room, this chat belongs to the current user and gets an empty name. A
    // caller that has already chosen the chat's ID passes it in as expenseChatReportID.
    const expenseChatData = buildOptimisticChatReport({
        ...common,
        reportName: '',
        chatType: CHAT_TYPE.POLICY_EXPENSE_CHAT,
        ownerAccountID: ownAccountID,
        isOwnPolicyExpenseChat: true,
        optimisticReportID: expenseChatReportID,
    });
    const expenseCreated = buildOptimisticCreatedReportAction(getCurrentUserEmail());

    // Each creation action is keyed by its own ID, so the maps can be written as the action list
    // of their chat. The IDs are also returned separately, which saves callers from digging them
    // out.
    return {
        adminsChatReportID: adminsChatData.reportID,
        adminsChatData,
        adminsReportActionData: {[adminsCreated.reportActionID]: adminsCreated},
        adminsCreatedReportActionID: adminsCreated.reportActionID,
        expenseChatReportID: expenseChatData.reportID,
        expenseChatData,
        expenseReportActionData: {[expenseCreated.reportActionID]: expenseCreated},
        expenseCreatedReportActionID: expenseCreated.reportActionID,
        pendingChatMembers: getPendingChatMembers(participantList, [], ADD),
    };
}
