import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import {mergeValues} from '@/korund/merge';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, ReportAction, ReportActions} from '@/types';
import {type ActionsToMerge, getOriginalMessage, getReportActionMessageText} from '../facts/accessors';
import {isClosedAction, isCreatedAction, isTaskAction} from '../facts/kinds';
import {findNewestAction} from '../facts/order';
import {isReportActionAttachment} from '../facts/states';
import {filterOutDeprecatedReportActions, shouldReportActionBeVisibleAsLastAction} from './visibility';

/** The actions as they will be once the changes are written. */
function listActionsAfter(reportID: string | undefined, changes: ActionsToMerge): ReportAction[] {
    const stored = getAllReportActions(reportID);
    // Merging changes into a map of actions gives a map of actions.
    return Object.values(Object.keys(changes).length === 0 ? stored : (mergeValues(stored, changes) as ReportActions));
}

export function getLastVisibleAction(
    reportID: string | undefined,
    canUserPerformWriteAction?: boolean,
    actionsToMerge: ActionsToMerge = {},
): ReportAction | undefined {
    return findNewestAction(listActionsAfter(reportID, actionsToMerge), (action) => shouldReportActionBeVisibleAsLastAction(action, canUserPerformWriteAction));
}

/** Whether anything has been said in the report. Its beginning and the events of a task don't count. */
export function doesReportHaveVisibleActions(reportID: string | undefined, canUserPerformWriteAction?: boolean, actionsToMerge: ActionsToMerge = {}): boolean {
    return listActionsAfter(reportID, actionsToMerge).some(
        (action) => shouldReportActionBeVisibleAsLastAction(action, canUserPerformWriteAction) && !isTaskAction(action) && !isCreatedAction(action),
    );
}

/** The latest action that closed the report. */
export function getLastClosedReportAction(actions: Maybe<ReportActions>): ReportAction<typeof CONST.REPORT.ACTIONS.TYPE.CLOSED> | undefined {
    const action = findNewestAction(filterOutDeprecatedReportActions(actions), isClosedAction);
    return isClosedAction(action) ? action : undefined;
}

/** One short line. A blank stands for a message without anything to show, since an empty text means that there is no message. */
export function formatLastMessageText(text: Maybe<string>): string {
    const whole = String(text ?? '');
    const trimmed = whole.trim();
    if ((whole && !trimmed) || (trimmed === '?\u2026' && whole.length > CONST.REPORT.MIN_LENGTH_LAST_MESSAGE_WITH_ELLIPSIS)) {
        return ' ';
    }
    return StringUtils.lineBreaksToSpaces(trimmed).slice(0, CONST.REPORT.LAST_MESSAGE_TEXT_MAX_LENGTH).trim();
}

export type LastVisibleMessage = {lastMessageText: string; lastMessageHtml?: string};

export function getLastVisibleMessage(
    reportID: string | undefined,
    canUserPerformWriteAction?: boolean,
    actionsToMerge: ActionsToMerge = {},
    givenAction?: Maybe<ReportAction>,
): LastVisibleMessage {
    const action = givenAction ?? getLastVisibleAction(reportID, canUserPerformWriteAction, actionsToMerge);
    if (isReportActionAttachment(action)) {
        return {lastMessageText: CONST.ATTACHMENT_MESSAGE_TEXT, lastMessageHtml: CONST.TRANSLATION_KEYS.ATTACHMENT};
    }
    return {lastMessageText: isCreatedAction(action) ? '' : formatLastMessageText(getReportActionMessageText(action))};
}

/** Why a report was closed. Nothing for one that was not. */
export function getArchiveReason(actions: Maybe<ReportActions>): string | undefined {
    const closing = getLastClosedReportAction(actions);
    return closing && (getOriginalMessage(closing)?.reason ?? CONST.REPORT.ARCHIVE_REASON.DEFAULT);
}
