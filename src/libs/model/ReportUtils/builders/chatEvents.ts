/*
 * Builds the actions that tell of a renamed room, a new room picture or description, and an edited
 * task. Each one starts from a frame made in `./eventFrame` and adds its action name and its
 * message. The room events also carry an `originalMessage` with the new value, while the task
 * events share one helper that takes the same sentence as plain text and as markup.
 */
import {CONST} from '@/CONST';
import {escapeText} from '@/common/htmlEntities';
import {html} from '@/languages/html';
import {getTextFromHtml} from '@/libs/model/ReportActionsUtils/relations/plainText';
import type {ReportAction} from '@/types';
import {getParsedComment, getParsedTaskTitle} from '../texts/commentHtml';
import {getDisplayNameForParticipant} from '../texts/displayNames';
import {buildBareFrame, buildCommentFragment, buildDelegatedEventFrame, buildEventFrame, buildMutedFragment, buildTextFragment} from './eventFrame';

const {TYPE} = CONST.REPORT.ACTIONS;
const {UPDATE_ROOM_AVATAR, UPDATE_ROOM_DESCRIPTION} = TYPE.ROOM_CHANGE_LOG;

export function buildOptimisticRenamedRoomReportAction(newName: string, oldName: string): ReportAction<typeof TYPE.RENAMED> {
    // Kept in a variable so that `lastModified` is exactly the `created` of the same action.
    const frame = buildEventFrame();
    return {
        ...frame,
        actionName: TYPE.RENAMED,
        originalMessage: {oldName, newName, html: `Room renamed to ${escapeText(newName)}`, lastModified: frame.created},
        message: [buildTextFragment('You', 'strong'), buildTextFragment(` renamed this report. New title is '${newName}' (previously '${oldName}').`)],
    };
}

/** An empty address removes the picture. */
export function buildOptimisticRoomAvatarUpdatedReportAction(avatarURL: string): ReportAction<typeof UPDATE_ROOM_AVATAR> {
    const frame = buildBareFrame();
    return {
        ...frame,
        actionName: UPDATE_ROOM_AVATAR,
        originalMessage: {avatarURL, lastModified: frame.created},
        message: [buildMutedFragment(avatarURL ? 'changed the room avatar' : 'removed the room avatar')],
    };
}

/** The description is markup. */
export function buildOptimisticRoomDescriptionUpdatedReportAction(description: string): ReportAction<typeof UPDATE_ROOM_DESCRIPTION> {
    const frame = buildBareFrame();
    const lead = 'set the room description to: ';
    // The plain text comes first and the markup second, both with the same lead. An empty
    // description has its own sentence, so the lead never stands without a value.
    const fragment = description
        ? buildMutedFragment(lead + getTextFromHtml(description), lead + description)
        : buildMutedFragment('cleared the room description');
    return {...frame, actionName: UPDATE_ROOM_DESCRIPTION, originalMessage: {description, lastModified: frame.created}, message: [fragment]};
}

/**
 * `shouldShow: false` has to follow the spread, or a value from the frame would win.
 */
function buildTaskEdit(text: string, markup: string): ReportAction<typeof TYPE.TASK_EDITED> {
    return {...buildDelegatedEventFrame(), actionName: TYPE.TASK_EDITED, shouldShow: false, message: [buildCommentFragment(text, markup)]};
}

export function buildOptimisticChangedTaskAssigneeReportAction(accountID: number): ReportAction<typeof TYPE.TASK_EDITED> {
    // The text names the person, while the markup holds just the account ID.
    return buildTaskEdit(`assigned to ${getDisplayNameForParticipant({accountID})}`, html`assigned to <mention-user accountID="${accountID}"/>`);
}

/**
 * Undefined means that the field wasn't given, an empty string that it was emptied. So
 * `('description', '')` gives "removed the description", and `('task title', 'Buy milk')` gives
 * "updated the task title to Buy milk".
 */
function describeTaskEdit(field: string, value: string | undefined): string {
    if (value === undefined) {
        return 'edited this task';
    }
    return value ? `updated the ${field} to ${value}` : `removed the ${field}`;
}

/** When both have changed, the title is told. */
export function buildOptimisticEditedTaskFieldReportAction({
    title,
    description,
}: {
    title?: string;
    description?: string;
}): ReportAction<typeof TYPE.TASK_EDITED> {
    // Tests for presence, not for content: an empty title still counts as a change of title. If
    // neither field is given, the text is "edited this task".
    const isTitle = title !== undefined;
    const text = isTitle ? describeTaskEdit('task title', title) : describeTaskEdit('description', description);
    // The whole sentence is parsed, not just the new value, by the parser that fits the field.
    return buildTaskEdit(text, isTitle ? getParsedTaskTitle(text) : getParsedComment(text));
}
