/*
 * Offers what people do with rooms, groups and tasks: making, naming and describing them, changing
 * who takes part or may write, and seeing tasks through. Most steps use withChat, which takes the
 * first chat that the device's rules allow and returns a function that acts on it, or undefined.
 * Other people come from pickOther, which draws from the scene's other devices. In the steps built
 * on withChat that draw happens when the action runs, so one for which nobody fits is still
 * offered but then does nothing.
 */
import {CONST} from '@/CONST';
import type {Report} from '@/types';
import {makeRoom} from '../../roomActions';
import {draftTask} from '../../taskActions';
import type {Device, Scene, Step} from '../scene';

const {CHAT_TYPE, ROLE, TYPE, VISIBILITY, WRITE_CAPABILITIES} = CONST.REPORT;

/**
 * Differs from its namesake for comments: the condition gets the device, not the whole scene, and
 * the result of act is returned as it is, without loading anything from the disk afterwards.
 */
const withChat =
    (isWanted: (device: Device, chat: Report) => boolean | undefined, act: (scene: Scene, chat: Report) => unknown): Step =>
    (scene) => {
        // The condition is checked now, but the function below acts later on this same chat
        // object, whose fields are those of the moment of choosing.
        const chat = scene.chats.find((one) => isWanted(scene.device, one));
        return chat && (() => act(scene, chat));
    };

/**
 * Reads the session of whichever device it is given, so it serves for the acting device's
 * colleagues too.
 */
const loginOf = ({app}: Device) => app.Korund.get(app.KORUNDKEYS.SESSION)?.email ?? '';
const canWriteIn = ({actions: {model}}: Device, chat: Report) => model.canUserPerformWriteAction(chat, model.isReportIDArchived(chat.reportID));
/**
 * Tasks with failed fields are passed over, so that the task steps don't act on one that still
 * shows an error.
 */
const isTask = ({type, errorFields}: Report) => type === TYPE.TASK && !errorFields;

/**
 * Returns undefined when nobody fits, and the callers check for that before they act. The login is
 * read from the other device itself, so the acting device needn't know the person yet.
 */
function pickOther({dice, others}: Scene, isWanted: (accountID: number) => boolean) {
    const other = dice.pick(others.filter(({accountID}) => isWanted(accountID)));
    return other && {accountID: other.accountID, login: loginOf(other)};
}

/** Rooms and groups with their people, and tasks. */
export const roomSteps: Record<string, Step> = {
    'make a room':
        ({device, dice, policy}) =>
        () =>
            makeRoom(device, policy.id, `#room-${dice.roll(1e6)}`),
    'make a group':
        ({device, dice, others}) =>
        () =>
            device.actions.navigateToAndOpenReport(others.map(loginOf), false, `Group ${dice.roll(1e6)}`, undefined, undefined, undefined, true),
    rename: withChat(
        (device, chat) => device.actions.model.canRenameChat(chat),
        ({device, dice}, chat) =>
            chat.chatType === CHAT_TYPE.GROUP
                ? device.actions.updateChatName(chat.reportID, `Group ${dice.roll(1e6)}`, chat.chatType)
                : device.actions.updatePolicyRoomName(chat, `#room-${dice.roll(1e6)}`),
    ),
    describe: withChat(
        (device, chat) => device.actions.model.canEditRoomDescription(chat),
        ({device, dice}, {reportID, description = ''}) => device.actions.updateDescription(reportID, description, `About *${dice.roll(1e6)}*`),
    ),
    'open or close a room': withChat(
        (device, chat) => device.actions.model.canEditRoomVisibility(chat),
        ({device}, {reportID, visibility}) =>
            device.actions.updateRoomVisibility(reportID, visibility, visibility === VISIBILITY.PRIVATE ? VISIBILITY.RESTRICTED : VISIBILITY.PRIVATE),
    ),
    'change who may write': withChat(
        (device, chat) => device.actions.model.canEditWriteCapability(chat),
        ({device}, chat) =>
            device.actions.updateWriteCapability(chat, chat.writeCapability === WRITE_CAPABILITIES.ADMINS ? WRITE_CAPABILITIES.ALL : WRITE_CAPABILITIES.ADMINS),
    ),
    'invite to a chat': withChat(
        (device, chat) => device.actions.model.canInviteToChat(chat),
        (scene, {participants, reportID}) => {
            // Anybody without an entry among the participants fits. A chat that lists no
            // participants leaves everybody to choose from.
            const person = pickOther(scene, (accountID) => !participants?.[accountID]);
            return person && scene.device.actions.inviteToRoomAction(reportID, {[person.login]: person.accountID});
        },
    ),
    'remove from a chat': withChat(
        // In those for expenses the owner and the admins stay.
        (device, chat) => device.actions.model.canRemoveChatMembers(chat) && chat.chatType !== CHAT_TYPE.POLICY_EXPENSE_CHAT,
        (scene, {ownerAccountID, participants, reportID}) => {
            // The person must be in the chat, and its owner is never drawn. In a chat with just
            // the owner and the acting user nobody is left, and nothing is sent.
            const person = pickOther(scene, (accountID) => !!participants?.[accountID] && accountID !== ownerAccountID);
            return person && scene.device.actions.removeFromRoom(reportID, [person.accountID]);
        },
    ),
    'name an admin of a group': withChat(
        ({accountID}, {chatType, participants}) => chatType === CHAT_TYPE.GROUP && participants?.[accountID]?.role === ROLE.ADMIN,
        (scene, {participants, reportID}) => {
            // Draws from the members on other devices, so the acting admin's own role isn't
            // touched. The new role is rolled without a look at the present one and can be the
            // same.
            const person = pickOther(scene, (accountID) => !!participants?.[accountID]);
            return person && scene.device.actions.updateGroupChatMemberRoles(reportID, [person.accountID], scene.dice.roll(2) ? ROLE.ADMIN : ROLE.MEMBER);
        },
    ),
    leave: withChat(
        ({actions: {model}}, chat) => model.canLeaveChat(chat, model.getPolicy(chat.policyID)),
        ({device}, chat) => device.actions.leaveChat(chat),
    ),
    join: withChat(
        ({actions: {messages, model}}, chat) =>
            model.canJoinChat(
                chat,
                messages.getReportAction(chat.parentReportID, chat.parentReportActionID),
                model.getPolicy(chat.policyID),
                model.getParentReport(chat),
            ),
        ({device}, chat) => device.actions.joinRoom(chat),
    ),

    'give a task': (scene) => {
        const {device, dice, chats} = scene;
        // Needs a chat without failed fields where the device may both write and create tasks. It
        // can be missing, as the task can also be given without a chat.
        const chat = chats.find((one) => !one.errorFields && canWriteIn(device, one) && device.actions.model.canCreateTaskInReport(one));
        // Drawn before the step is offered, so it is dropped when there are no other devices.
        const person = pickOther(scene, () => true);
        // draftTask returns a function that is called at once, inside the outer one, so the title
        // and the choice of chat are rolled when the step runs. A roll of 0 leaves the chat out,
        // even if one was found.
        return person && (() => draftTask(device, `Task ${dice.roll(1e6)}`, person, dice.roll(2) ? chat?.reportID : undefined)());
    },
    'finish a task or reopen it': withChat(
        ({actions}, chat) => isTask(chat) && actions.tasks.canActionTask(chat),
        ({device}, chat) => (device.actions.model.isCompletedTaskReport(chat) ? device.actions.reopenTask(chat) : device.actions.completeTask(chat)),
    ),
    'rename a task': withChat(
        ({actions}, chat) => isTask(chat) && actions.tasks.canModifyTask(chat),
        ({device, dice}, chat) => device.actions.editTask(chat, {title: `Task ${dice.roll(1e6)}`}),
    ),
    'give a task to somebody else': withChat(
        ({actions}, chat) => isTask(chat) && actions.tasks.canModifyTask(chat),
        (scene, chat) => {
            // The present assignee is left out, so the task does change hands. With one other
            // device that already has the task, nobody is drawn and nothing is sent.
            const person = pickOther(scene, (accountID) => accountID !== chat.managerID);
            return person && scene.device.actions.editTaskAssignee(chat, person);
        },
    ),
    'delete a task': withChat(
        ({actions}, chat) => isTask(chat) && actions.tasks.canDeleteTask(chat),
        ({device}, chat) => device.actions.deleteTask(chat),
    ),
};
