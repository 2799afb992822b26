/*
 * Offers chat actions by name, from writing and editing to threads, read marks, pinning and
 * muting. A step looks at the scene first and returns something falsy when nothing fits, or else a
 * function that does the work once it is called. All but 'mark all as read' are built by withChat
 * or withComment, which choose the first fitting chat or comment, hand it to the action and then
 * pass through finish. Where a step depends on a permission, the acting device's own model is
 * asked, so the choice reflects what that device knows at that moment.
 */
import {CONST} from '@/CONST';
import type {Report, ReportAction} from '@/types';
import {commentsOf, edit, htmlOf, react, remove, say, showChat} from '../../chatActions';
import type {Scene, Step} from '../scene';

const {HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;

/**
 * The chat's ID travels with the action, because the calls that change a comment need to know
 * where it stands.
 */
type Comment = {action: ReportAction; reportID: string};

/** Some comment that shows on the device, and has not failed. */
function findComment({device, chats}: Scene, fits: (comment: Comment) => boolean = () => true): Comment | undefined {
    // Chats are tried in the scene's order and the first with a match ends the search. A later
    // chat is reached when the earlier ones hold nothing that fits.
    for (const {reportID} of chats) {
        // Within a chat the last match in the list wins. fits comes after the checks for text and
        // errors, so a predicate that rolls dice, as the one for flagging does, rolls just for
        // comments that pass them.
        const action = commentsOf(device, reportID).findLast((one) => htmlOf(one) && !one.errors && fits({action: one, reportID}));
        if (action) {
            return {action, reportID};
        }
    }
    return undefined;
}

/** Some steps have to read the chat from the disk first. Until then their write would pass for that of the next step. */
async function finish({device: {app}}: Scene, reportID: string, done: unknown): Promise<void> {
    // Takes a plain value as well as a promise. If the action rejects, the error goes to the
    // caller and the load below is not reached.
    await done;
    await app.Korund.load([app.memberKey(app.KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID)]);
}

const withChat =
    (isWanted: (scene: Scene, chat: Report) => boolean, act: (scene: Scene, chat: Report) => unknown): Step =>
    (scene) => {
        // The choice is made now, while act waits until the returned function is called and then
        // gets the chat as it was found here.
        const chat = scene.chats.find((one) => isWanted(scene, one));
        // As an argument, act(...) is evaluated before finish is entered, so the write has begun
        // by the time finish awaits its result.
        return chat && (() => finish(scene, chat.reportID, act(scene, chat)));
    };

const withComment =
    (isWanted: (scene: Scene, comment: Comment) => boolean, act: (scene: Scene, comment: Comment) => unknown): Step =>
    (scene) => {
        const comment = findComment(scene, (one) => isWanted(scene, one));
        return comment && (() => finish(scene, comment.reportID, act(scene, comment)));
    };

/**
 * The archived state is looked up by ID and handed over, as the model's check takes it as a
 * separate argument.
 */
const canWrite = ({device}: Scene, chat: Report | undefined) =>
    device.actions.model.canUserPerformWriteAction(chat, device.actions.model.isReportIDArchived(chat?.reportID));

/** Of what has been said there. Where only admins post, one's own comments stay one's own. */
function isOpenToChanges({device: {actions}}: Scene, reportID: string): boolean {
    const {getReport, isArchivedNonExpenseReport, isReportIDArchived} = actions.model;
    // Unlike canWrite, this doesn't ask for the right to write, so a chat that takes no new
    // comments can still pass.
    return !isArchivedNonExpenseReport(getReport(reportID), isReportIDArchived(reportID));
}

/** A refusal doesn't take these back: nothing is lost, and the next answer about the chat puts them right. */
export const LASTING_STEPS: readonly string[] = ['mark a comment as unread', 'mark as unread', 'open a chat', 'pin', 'react'];

/** What people do in chats, in those of reports and expenses too. */
export const chatSteps: Record<string, Step> = {
    comment: withChat(canWrite, ({device, dice}, {reportID}) => say(device, reportID, `Comment ${dice.roll(1000)}`)),
    'open a chat': withChat(
        () => true,
        async ({device}, {reportID}) => {
            // Awaited, so that the chat is shown before its newest action is marked as read.
            await showChat(device, reportID);
            device.actions.readNewestAction(reportID);
        },
    ),
    'edit a comment': withComment(
        (scene, {action, reportID}) => isOpenToChanges(scene, reportID) && scene.device.actions.model.canEditReportAction(action),
        ({device, dice}, {action, reportID}) => edit(device, reportID, action, `Edit ${dice.roll(1000)}`),
    ),
    'delete a comment': withComment(
        (scene, {action, reportID}) => isOpenToChanges(scene, reportID) && scene.device.actions.model.canDeleteReportAction(action, reportID),
        ({device}, {action, reportID}) => remove(device, reportID, action),
    ),
    'flag a comment': withComment(
        (scene, {action, reportID}) =>
            scene.dice.roll(4) === 0 && isOpenToChanges(scene, reportID) && scene.device.actions.model.canFlagReportAction(action, reportID),
        ({device}, {action, reportID}) => device.actions.flagComment(action, CONST.MODERATION.FLAG_SEVERITY_BULLYING, device.actions.model.getReport(reportID)),
    ),
    react: withComment(
        () => true,
        ({device, dice}, {action, reportID}) => react(device, reportID, action, dice.roll(2) ? '🎉' : '👍'),
    ),
    reply: withComment(
        ({device}, {action, reportID}) => !device.actions.model.shouldDisableThread(action, action.childReportID === reportID),
        ({device}, {action, reportID}) => {
            device.actions.navigateToAndOpenChildReport(action.childReportID, action, reportID);
            // Its screen asks for one that was there before.
            device.actions.openReport(action.childReportID);
            // The action chosen earlier may have had no thread yet. Looking the comment up again
            // by its ID finds the childReportID that the device holds after the calls above.
            const threadID = commentsOf(device, reportID).find(({reportActionID}) => reportActionID === action.reportActionID)?.childReportID;
            say(device, threadID ?? '', 'Reply');
        },
    ),
    'follow a thread or stop': withComment(
        ({device}, {action, reportID}) => !device.actions.model.shouldDisableThread(action, action.childReportID === reportID),
        ({device}, {action, reportID}) =>
            device.actions.toggleSubscribeToChildReport(
                action.childReportID,
                action,
                reportID,
                device.actions.model.getChildReportNotificationPreference(action),
            ),
    ),
    'mark as unread': withChat(
        () => true,
        ({device}, {reportID}) => device.actions.markCommentAsUnread(reportID),
    ),
    'mark a comment as unread': withComment(
        () => true,
        ({device}, {action, reportID}) => device.actions.markCommentAsUnread(reportID, action),
    ),
    'mark all as read': ({device, dice}) => dice.roll(4) === 0 && (() => device.actions.markAllMessagesAsRead()),
    pin: withChat(
        () => true,
        ({device}, {reportID, isPinned}) => device.actions.togglePinnedState(reportID, !!isPinned),
    ),
    'mute a chat': withChat(
        ({device}, chat) => device.actions.model.canEditNotificationPreference(chat),
        ({device, dice}, chat) => {
            const {parentReportID, parentReportActionID, reportID} = chat;
            // HIDDEN is left out of the draw and serves just as the fallback for an undefined
            // pick. The result isn't compared with the present preference, so it can be the same
            // one.
            const wanted = dice.pick(Object.values(CONST.REPORT.NOTIFICATION_PREFERENCE).filter((one) => one !== HIDDEN)) ?? HIDDEN;
            // Read before the update, which takes the old preference along with the new one.
            const previous = device.actions.model.getReportNotificationPreference(chat);
            device.actions.updateNotificationPreference(reportID, previous, wanted, parentReportID, parentReportActionID);
        },
    ),
};
