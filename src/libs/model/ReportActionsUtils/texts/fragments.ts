/*
 * Turns a report action into the list of messages by which it is drawn. Vetus actions are taken
 * out first; for the rest the action name picks the function that words the event, and the result
 * is mostly wrapped as muted text. Names without a case keep the fragments they were stored with.
 */
import {CONST} from '@/CONST';
import type {Maybe, Message, ReportAction} from '@/types';
import {getReportActionMessageText, listFragments} from '../facts/accessors';
import {isVetusReportAction} from '../facts/kinds';
import {type ActionText, actionTextFromPlain} from './actionText';
import {getDynamicExternalWorkflowRoutedMessage, getReopenedMessage, getRetractedMessage, getTravelUpdateMessage} from './events';
import {describeRoomDescriptionUpdate, getRoomAvatarUpdatedMessage} from './rooms';
import {describeVetusAction} from './vetus';
import {getWorkspaceDescriptionUpdatedMessage} from './workspaceSettings';

const {TYPE} = CONST.REPORT.ACTIONS;
const {COMMENT} = CONST.REPORT.MESSAGE.TYPE;

/** An event is drawn in a quieter colour than what people write. */
export function toMutedFragment({text, html}: ActionText): Message {
    // `html` goes into the tag as it is, so it must be encoded before it gets here.
    return {text, html: `<muted-text>${html}</muted-text>`, type: COMMENT};
}

/**
 * For plain words only: they are encoded on the way, and markup would show its tags as letters.
 */
const muted = (text: string) => [toMutedFragment(actionTextFromPlain(text))];

/** The pieces in which an action is drawn as a message. */
export function getReportActionMessageFragments(action: Maybe<ReportAction>): Message[] {
    if (!action) {
        return [];
    }
    const {actionName, message, previousMessage} = action;
    if (isVetusReportAction(action)) {
        return [toMutedFragment(describeVetusAction(action))];
    }
    switch (actionName) {
        case TYPE.ROOM_CHANGE_LOG.UPDATE_ROOM_DESCRIPTION:
            // Not through `muted`, because the description is markup already and would be encoded
            // a second time.
            return [toMutedFragment(describeRoomDescriptionUpdate(action))];
        case TYPE.ROOM_CHANGE_LOG.UPDATE_ROOM_AVATAR:
            return muted(getRoomAvatarUpdatedMessage(action));
        case TYPE.POLICY_CHANGE_LOG.UPDATE_DESCRIPTION:
            return muted(getWorkspaceDescriptionUpdatedMessage(action));
        case TYPE.REIMBURSED:
            return muted(getReportActionMessageText(action));
        case TYPE.RETRACTED:
            return muted(getRetractedMessage());
        case TYPE.REOPENED:
            return muted(getReopenedMessage());
        case TYPE.TRAVEL_UPDATE:
            return muted(getTravelUpdateMessage(action));
        case TYPE.DOVETTA_CATEGORY_OPTIONS:
        case TYPE.DOVETTA_DESCRIPTION_OPTIONS:
            // Encoded like the others but left without the muted tag, so it is drawn like a
            // written message.
            return [{...actionTextFromPlain(getReportActionMessageText(action)), type: COMMENT}];
        case TYPE.DYNAMIC_EXTERNAL_WORKFLOW_ROUTED:
            return muted(getDynamicExternalWorkflowRoutedMessage(action));
        default:
            // A previous message, where there is one, is drawn instead of the current one.
            return listFragments(previousMessage ?? message);
    }
}
