/*
 * Gives tests of chats the moves of a person on a device and a view of what the device then holds.
 * The moves call the app's own actions and fill in what a screen would pass along, such as a
 * message's ancestors or its present reactions. `reportOf`, `actionsOf` and those built on them
 * read from memory and don't wait, so a chat that isn't kept there has to be shown first with
 * `showChat`.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Report, ReportAction} from '@/types';
import type {TestDevice} from './TestDevice';

const {COLLECTION} = KORUNDKEYS;

/** For `setUpTestWorld`: the actions of chats, with the rules and lookups that their screens use. */
export function loadChatActions() {
    // `require` runs when this is called, so the modules come from the registry that is in force
    // then and not from the one at import.
    return {
        ...(require('@/libs/actions/Report') as typeof import('@/libs/actions/Report')),
        model: require('@/libs/model/ReportUtils') as typeof import('@/libs/model/ReportUtils'),
        messages: require('@/libs/model/ReportActionsUtils') as typeof import('@/libs/model/ReportActionsUtils'),
        emojis: require('@/libs/text/EmojiUtils') as typeof import('@/libs/text/EmojiUtils'),
        Parser: (require('@/libs/text/Parser') as typeof import('@/libs/text/Parser')).Parser,
    };
}

export type ChatActions = ReturnType<typeof loadChatActions>;
export type ChatDevice = TestDevice<ChatActions>;

export function reportOf({app}: ChatDevice, reportID: string): Report | undefined {
    return app.Korund.get(memberKey(COLLECTION.REPORT, reportID));
}

/** What the device has in memory, oldest first. */
export function actionsOf({app}: ChatDevice, reportID: string): ReportAction[] {
    return Object.values(app.Korund.get(memberKey(COLLECTION.REPORT_ACTIONS, reportID)) ?? {}).sort((one, other) => one.created.localeCompare(other.created));
}

/**
 * A message is either one fragment or a list of them; `flat` makes a list of both, and the first
 * one counts. Without an action or a message the result is undefined.
 */
export const htmlOf = (action: ReportAction | undefined) => [action?.message].flat()[0]?.html;

export function commentsOf(device: ChatDevice, reportID: string): ReportAction[] {
    return actionsOf(device, reportID).filter(({actionName}) => actionName === CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT);
}

/** The newest action whose HTML holds these words. */
export function findAction(device: ChatDevice, reportID: string, words: string): ReportAction {
    const action = actionsOf(device, reportID).findLast((candidate) => htmlOf(candidate)?.includes(words));
    // A missing message ends the test here, with the words that were sought, rather than later on
    // an undefined action.
    if (!action) {
        throw new Error(`No message in report ${reportID} says "${words}".`);
    }
    return action;
}

/** As the chat's screen does: asks for the report, and keeps all its actions in memory. */
export async function showChat(device: ChatDevice, reportID: string, reportActionID?: string): Promise<void> {
    // The subscription comes before the load and the request, so that what they bring stays in
    // memory.
    device.app.Korund.connectWithoutView({key: memberKey(COLLECTION.REPORT_ACTIONS, reportID), callback: () => {}});
    await device.app.Korund.load([memberKey(COLLECTION.REPORT_ACTIONS, reportID)]);
    device.actions.openReport(reportID, reportActionID);
    // Offline no answer can come, so the chat is shown as far as the device knows it.
    if (!device.app.isOffline()) {
        await device.settle();
    }
}

const ancestorsOf = (device: ChatDevice, reportID: string) => device.actions.model.getAncestors(reportOf(device, reportID));

export function say(device: ChatDevice, reportID: string, markdown: string): void {
    device.actions.addComment(reportID, reportID, ancestorsOf(device, reportID), markdown);
}

export function edit(device: ChatDevice, reportID: string, action: ReportAction, markdown: string): void {
    device.actions.editReportComment(reportOf(device, reportID), action, ancestorsOf(device, reportID), markdown);
}

export function remove(device: ChatDevice, reportID: string, action: ReportAction): void {
    device.actions.deleteReportComment(reportID, action, ancestorsOf(device, reportID));
}

export async function react(device: ChatDevice, reportID: string, action: ReportAction, code: string, skinTone?: number): Promise<void> {
    await device.actions.emojis.importEmojiLocale(CONST.LOCALES.EN);
    // The toggle decides by the present reactions whether to add or to take back: the same
    // reaction a second time removes it.
    const reactions = await device.read(memberKey(COLLECTION.REPORT_ACTIONS_REACTIONS, action.reportActionID));
    device.actions.toggleEmojiReaction(reportID, action, {code}, reactions, skinTone);
}
