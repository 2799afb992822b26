/*
 * Describes, for `runChains`, what a member and a colleague can do in a group chat. `prepare`
 * makes the chat and lets both write, `steps` offers the member's writes from what the device
 * holds in memory, and `meanwhile` sends the colleague's commands straight to the server. A step
 * on an existing comment picks it when the step is offered and acts on it when the step is chosen.
 * The dice are rolled in both phases, so a changed order or number of steps changes what a seed
 * plays.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {ReportAction} from '@/types';
import {createID} from '../../../server/records/builders';
import type {TestClient} from '../../../server/testing';
import {type ChatActions, commentsOf, edit, htmlOf, react, remove, reportOf, say} from '../chatActions';
import type {TestWorld} from '../testWorld';
import type {Play, Scene} from './runChains';

const COLLEAGUE = 'tomas@example.com';

/** Some comment that can still be seen, and has not failed. */
function pickComment({device, reportID, dice}: Scene<ChatActions>, isOwn?: boolean): ReportAction | undefined {
    // Without `isOwn` both people's comments fit; `true` leaves the member's own and `false` the
    // colleague's.
    const fits = (action: ReportAction) => isOwn === undefined || isOwn === (action.actorAccountID === device.accountID);
    return dice.pick(commentsOf(device, reportID).filter((action) => htmlOf(action) && !action.errors && fits(action)));
}

/** A group of two in which both have written. */
export function createChatPlay(world: TestWorld<ChatActions>, colleague: TestClient): Play<ChatActions> {
    const write = (reportID: string, reportComment: string) => colleague.send('AddComment', {reportID, reportActionID: createID(), reportComment});
    // Searched in the server's store at the moment of the command, as the device may be offline
    // and know less.
    const findColleaguesComment = (reportID: string) =>
        world.server.services.store.actions
            .listNamed(reportID, CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT)
            .find(({actorAccountID}) => actorAccountID === colleague.accountID)?.reportActionID;
    return {
        prepare: async (device) => {
            const reportID = createID();
            // The steps read the comments from memory, so the device subscribes to them before
            // there are any.
            device.app.Korund.connectWithoutView({key: memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID), callback: () => {}});
            device.actions.navigateToAndOpenReport([COLLEAGUE], false, 'Chain', undefined, undefined, reportID, true);
            say(device, reportID, 'One');
            // The group has to be on the server before the colleague can write in it.
            await device.settle();
            await write(reportID, 'Two');
            say(device, reportID, 'Three');
            await device.settle();
            return reportID;
        },
        steps: {
            comment:
                ({device, reportID, dice}) =>
                () =>
                    say(device, reportID, `Comment ${dice.roll(1000)}`),
            edit: (scene) => {
                const action = pickComment(scene, true);
                return action && (() => edit(scene.device, scene.reportID, action, `Edit ${scene.dice.roll(1000)}`));
            },
            delete: (scene) => {
                const action = pickComment(scene, true);
                return action && (() => remove(scene.device, scene.reportID, action));
            },
            flag: (scene) => {
                const {device, reportID} = scene;
                const action = pickComment(scene, false);
                return action && (() => device.actions.flagComment(action, CONST.MODERATION.FLAG_SEVERITY_BULLYING, reportOf(device, reportID)));
            },
            react: (scene) => {
                const action = pickComment(scene);
                return action && (() => react(scene.device, scene.reportID, action, '🎉'));
            },
            reply: (scene) => {
                const {device, reportID} = scene;
                const action = pickComment(scene);
                if (!action) {
                    return undefined;
                }
                return () => {
                    device.actions.navigateToAndOpenChildReport(action.childReportID, action, reportID);
                    // Opening the thread may have given the comment its `childReportID`, which the
                    // `action` picked earlier lacks, so it is read afresh.
                    const threadID = commentsOf(device, reportID).find(({reportActionID}) => reportActionID === action.reportActionID)?.childReportID;
                    say(device, threadID ?? '', 'Reply');
                };
            },
        },
        // Whoever has written a comment has read up to it, also when it was deleted before the server heard of it.
        mayDiffer: (line) => {
            // For `.lastReadTime: "10:00:05", not "10:00:02"` the device is ahead and the line is
            // accepted; the other way round it remains a fault. Another kind of line leaves both
            // at the same default and remains one too.
            const [, onDevice = '', onServer = ''] = /\.lastReadTime: "(.*)", not "(.*)"/.exec(line) ?? [];
            return onDevice > onServer;
        },
        meanwhile: {
            writes: (reportID) => write(reportID, 'Meanwhile'),
            edits: (reportID) => colleague.send('UpdateComment', {reportID, reportActionID: findColleaguesComment(reportID), reportComment: 'Edited'}),
            deletes: (reportID) => colleague.send('DeleteComment', {reportID, reportActionID: findColleaguesComment(reportID)}),
        },
    };
}
