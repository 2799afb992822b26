/*
 * Works out what a report shows as its last message. One lookup picks the last visible action,
 * with `actionsToMerge` and the user's right to write passed along, and derives the text from it.
 * One export hands out the text alone, the other the fields for the report, so both go by the same
 * action.
 */
import type {ActionsToMerge} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isCreatedTaskReportAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isDeletedParentAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {
    getLastVisibleAction,
    getLastVisibleMessage as getMessageOfLastAction,
    type LastVisibleMessage,
} from '@/libs/model/ReportActionsUtils/relations/lastAction';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, ReportAction} from '@/types';
import {isChatReport} from '../facts/kinds';
import {getReportOrDraftReport} from '../relations/lookups';
import {canUserPerformWriteAction} from '../rights/chats';

/** Stands in for a message that was deleted and is kept for its replies. */
export function getDeletedParentActionText(action: Maybe<ReportAction>): string {
    return translateLocal(isCreatedTaskReportAction(action) ? 'parentReportAction.deletedTask' : 'parentReportAction.deletedMessage');
}

function findLastMessage(reportID: string | undefined, isReportArchived: boolean | undefined, actionsToMerge: ActionsToMerge | undefined) {
    const report = getReportOrDraftReport(reportID);
    const action = getLastVisibleAction(reportID, canUserPerformWriteAction(report, isReportArchived), actionsToMerge);
    // In a chat, a deleted message that is kept for its replies gets a fixed text. In other kinds
    // of report the same action goes on to the general text below.
    if (isDeletedParentAction(action) && isChatReport(report)) {
        return {action, message: {lastMessageText: getDeletedParentActionText(action)}};
    }
    // The action found above is passed on, so that the text is asked for the same action that is
    // returned. With no action the text is empty.
    return {action, message: action ? getMessageOfLastAction(reportID, undefined, undefined, action) : {lastMessageText: ''}};
}

export function getLastVisibleMessage(reportID: string | undefined, isReportArchived?: boolean, actionsToMerge?: ActionsToMerge): LastVisibleMessage {
    return findLastMessage(reportID, isReportArchived, actionsToMerge).message;
}

type ReportLastMessage = {lastMessageText: string; lastVisibleActionCreated: string; lastActorAccountID?: number};

/** What a report says of its last message once the changes to its actions are written. */
export function getReportLastMessage(reportID: string | undefined, isReportArchived?: boolean, actionsToMerge?: ActionsToMerge): ReportLastMessage {
    const {action, message} = findLastMessage(reportID, isReportArchived, actionsToMerge);
    // The three fields go together: an action without text counts as no message, so its time and
    // its actor are dropped as well.
    return action && message.lastMessageText
        ? {lastMessageText: message.lastMessageText, lastVisibleActionCreated: action.created, lastActorAccountID: action.actorAccountID}
        : {lastMessageText: '', lastVisibleActionCreated: ''};
}
