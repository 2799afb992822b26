/*
 * Describes how changes to rooms, group chats and expense reports are refused, as a table for
 * `testRefusals`. Small helpers open the right chat on a device and hand back a function that
 * makes the change, so that the opening is over before the request in question is sent. The table
 * adds where the error is expected, what stays afterwards and which text was typed. All rows share
 * one test world, whose server also supplies the account IDs.
 */
import {WRITE_COMMANDS as COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import type {Report} from '@/types';
import {CUSTOMER_FIELD, loadRoomActions, makeRoom, openChatNamed, openReportWithField, type RoomActions, type RoomDevice} from '../roomActions';
import {setUpTestWorld} from '../testWorld';
import {testRefusals} from './testRefusals';

const world = setUpTestWorld(loadRoomActions);
const {CHAT_TYPE, ROLE, VISIBILITY, WRITE_CAPABILITIES} = CONST.REPORT;
/**
 * A `File` has no `uri` of its own, so one is attached to it. The content is a single letter; both
 * avatar rows get by with the name, the type and the `uri`.
 */
const PICTURE = Object.assign(new File(['x'], 'x.png', {type: 'image/png'}), {uri: 'blob:x'});

/**
 * The result is `unknown`, so an action may return a promise or nothing. The device comes last
 * because few rows need it: making a room does, and so does the private note, which is stored
 * under the user's own account ID.
 */
type Act = (actions: RoomActions, report: Report, device: RoomDevice) => unknown;

/**
 * Takes its arguments in three steps: the chat's name, then what to do in it, then the device. The
 * first step gives `inRoom` and `inGroup`, the second gives a row its `prepare`, and the third is
 * left to the tester.
 */
const inChat = (name: string) => (act: Act) => async (device: RoomDevice) => {
    const report = await openChatNamed(world, device, name);
    // Returned and not run, so that the tester decides when the request goes out.
    return () => act(device.actions, report, device);
};
const inRoom = inChat('#design');
const inGroup = inChat('Studio lunch');
/**
 * Like `inChat`, but for an expense report with a customer field. A `value` fills that field
 * beforehand: the row that deletes the field passes 'Tea', as there would otherwise be nothing to
 * delete.
 */
const inExpenseReport = (act: Act, value?: string) => async (device: RoomDevice) => {
    const report = await openReportWithField(world, device);
    if (value) {
        // Belongs to the preparation, so this request isn't the one that the row is about.
        // `report` was fetched before it, which does no harm as long as the acts take just the
        // `reportID` from it.
        device.actions.updateReportField(report.reportID, CUSTOMER_FIELD, value);
    }
    return () => act(device.actions, report, device);
};

const idOf = (name: string) => world.server.services.accounts.findByLogin(`${name}@example.com`)?.accountID ?? 0;

// Who could not be invited stays in the list until the error is closed. `rooms.test.ts` follows that.
const INVITED = ['report_#.participants.#'];

// `what` tells apart rows with the same command: `leaveRoom` and `leaveChat` both send
// `LEAVE_ROOM` for a room, while `leaveChat` sends `LEAVE_GROUP_CHAT` for a group. In the same way
// the chat type given to `updateChatName` decides between the group and the trip command, so both
// rows can use the same group chat.
testRefusals(world, [
    {command: COMMANDS.INVITE_TO_ROOM, prepare: inRoom((a, {reportID}) => a.inviteToRoomAction(reportID, {'leo@example.com': idOf('leo')})), stays: INVITED},
    {
        command: COMMANDS.INVITE_TO_GROUP_CHAT,
        prepare: inGroup((a, {reportID}) => a.inviteToGroupChat(reportID, {'leo@example.com': idOf('leo')}, String)),
        stays: INVITED,
    },
    // Who is being removed is marked in the list, which is no record.
    {command: COMMANDS.REMOVE_FROM_ROOM, prepare: inRoom((a, {reportID}) => a.removeFromRoom(reportID, [idOf('tomas')])), showsOnlyWaiting: true},
    {
        command: COMMANDS.REMOVE_FROM_GROUP_CHAT,
        by: 'priya',
        prepare: inGroup((a, {reportID}) => a.removeFromGroupChat(reportID, [idOf('tomas')])),
        showsOnlyWaiting: true,
    },
    {command: COMMANDS.LEAVE_ROOM, prepare: inRoom((a, {reportID}) => a.leaveRoom(reportID))},
    {command: COMMANDS.LEAVE_ROOM, what: 'only hiding it', prepare: inRoom((a, room) => a.leaveChat(room))},
    {command: COMMANDS.LEAVE_GROUP_CHAT, prepare: inGroup((a, group) => a.leaveChat(group))},
    {
        command: COMMANDS.UPDATE_GROUP_CHAT_MEMBER_ROLES,
        by: 'priya',
        prepare: inGroup((a, {reportID}) => a.updateGroupChatMemberRoles(reportID, [idOf('maya')], ROLE.ADMIN)),
    },
    {
        command: COMMANDS.UPDATE_GROUP_CHAT_NAME,
        prepare: inGroup((a, {reportID}) => a.updateChatName(reportID, 'Dinner', CHAT_TYPE.GROUP)),
        errors: ['report_#.errorFields.reportName'],
    },
    {
        command: COMMANDS.UPDATE_TRIP_ROOM_NAME,
        prepare: inGroup((a, {reportID}) => a.updateChatName(reportID, 'Lisbon', CHAT_TYPE.TRIP_ROOM)),
        errors: ['report_#.errorFields.reportName'],
    },
    {
        command: COMMANDS.UPDATE_GROUP_CHAT_AVATAR,
        prepare: inGroup((a, {reportID}) => a.updateGroupChatAvatar(reportID, PICTURE)),
        errors: ['report_#.errorFields.avatar'],
    },
    {
        command: COMMANDS.UPDATE_ROOM_AVATAR,
        prepare: inRoom((a, {reportID}) => a.updatePolicyRoomAvatar(reportID, PICTURE)),
        errors: ['report_#.errorFields.avatar'],
    },
    {
        command: COMMANDS.UPDATE_POLICY_ROOM_NAME,
        prepare: inRoom((a, room) => a.updatePolicyRoomName(room, '#drafts')),
        errors: ['report_#.errorFields.reportName'],
    },
    {
        command: COMMANDS.UPDATE_ROOM_DESCRIPTION,
        prepare: inRoom((a, {reportID, description = ''}) => a.updateDescription(reportID, description, '*New*')),
        errors: ['report_#.errorFields.description'],
    },
    {
        command: COMMANDS.UPDATE_ROOM_VISIBILITY,
        prepare: inRoom((a, {reportID, visibility}) => a.updateRoomVisibility(reportID, visibility, VISIBILITY.PUBLIC)),
        errors: ['report_#.errorFields.visibility'],
    },
    {
        command: COMMANDS.UPDATE_REPORT_WRITE_CAPABILITY,
        prepare: inRoom((a, room) => a.updateWriteCapability(room, WRITE_CAPABILITIES.ADMINS)),
        errors: ['report_#.errorFields.writeCapability'],
    },
    {command: COMMANDS.SET_NAME_VALUE_PAIR, what: 'the layout', prepare: inRoom((a) => a.setReportLayoutGroupBy(CONST.REPORT_LAYOUT.GROUP_BY.TAG, undefined))},
    {
        command: COMMANDS.ADD_WORKSPACE_ROOM,
        prepare: inRoom((_actions, {policyID}, device) => makeRoom(device, policyID, '#printing')),
        errors: ['report_#.errorFields.addWorkspaceRoom'],
        // The room stays until its error is closed.
        stays: ['report_#', 'reportActions_#', 'newRoomForm'],
        typed: '#printing',
    },
    {
        command: COMMANDS.UPDATE_REPORT_PRIVATE_NOTE,
        prepare: inRoom((a, {reportID}, {accountID}) => a.updatePrivateNotes(reportID, accountID, 'Ask about the kerning')),
        errors: ['report_#.privateNotes.#.errors'],
        stays: ['report_#.privateNotes'],
        typed: 'Ask about the kerning',
    },
    {
        command: COMMANDS.SET_REPORT_NAME,
        prepare: inExpenseReport((a, {reportID}) => a.updateReportName(reportID, 'Lisbon')),
        errors: ['report_#.errorFields.reportName'],
    },
    {
        command: COMMANDS.SET_REPORT_FIELD,
        prepare: inExpenseReport((a, {reportID}) => a.updateReportField(reportID, CUSTOMER_FIELD, 'Tea')),
        errors: ['report_#.errorFields.customer'],
    },
    {
        command: COMMANDS.DELETE_REPORT_FIELD,
        prepare: inExpenseReport((a, {reportID}) => a.deleteReportField(reportID, CUSTOMER_FIELD), 'Tea'),
        errors: ['report_#.errorFields.customer'],
    },
]);
