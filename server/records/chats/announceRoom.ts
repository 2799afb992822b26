import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy} from '@/types';
import {buildChat} from '../builders';
import type {Records} from '../Records';
import {replaceShownChat} from '../workspaces/workspace';

const {CHAT_TYPE, VISIBILITY, WORKSPACE_CHAT_ROOMS, WRITE_CAPABILITIES} = CONST.REPORT;

type RoomIDs = {announceChatReportID?: string; announceCreatedReportActionID?: string};

/** Makes the room in which admins tell everybody something, once a workspace has three members. */
export function beginAnnounceRoom(records: Records, {id, name}: Policy, now: string, ids: RoomIDs): void {
    const {store} = records;
    const members = store.listPolicyMembers(id);
    const earlier = store.listReportsOfPolicy(id).find(({chatType, parentReportID}) => chatType === CHAT_TYPE.POLICY_ANNOUNCE && !parentReportID);
    if (earlier) {
        // Two admins may have invited the third member, not knowing of each other.
        replaceShownChat(records, earlier, ids.announceChatReportID);
        return;
    }
    if (members.length < 3) {
        return;
    }
    const room = buildChat(now, members, {
        reportID: ids.announceChatReportID,
        chatType: CHAT_TYPE.POLICY_ANNOUNCE,
        reportName: WORKSPACE_CHAT_ROOMS.ANNOUNCE,
        policyID: id,
        policyName: name,
        visibility: VISIBILITY.RESTRICTED,
        writeCapability: WRITE_CAPABILITIES.ADMINS,
    });
    records.createReport(room, [], ids.announceCreatedReportActionID);
    records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, id), {chatReportIDAnnounce: room.reportID});
}
