import {getKnownEnvironmentURL} from '@/libs/base/Environment';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, Report, ReportAction, ReportActions} from '@/types';
import {getReportActionHtml} from '../facts/accessors';
import {isPolicyChangeLogAction} from '../facts/kinds';
import {getActionsNewestFirst, getSortedReportActions} from '../facts/order';
import {isFollowedByRoutedAction, withDEWRoutedActionsArray} from '../facts/routedActions';
import {isReportActionUnread} from '../facts/states';
import {shouldReportActionBeVisible} from './visibility';

const BASE_URL_PLACEHOLDER = '%baseURL';

/** Rows are drawn anew when their action is another object. */
const filledActions = new WeakMap<ReportAction, ReportAction>();

/** The server doesn't know under which address the app runs, and leaves a placeholder in the links of a workspace's log. */
export function replaceBaseURLInPolicyChangeLogAction(action: ReportAction): ReportAction {
    const {message} = action;
    if (!isPolicyChangeLogAction(action) || !Array.isArray(message) || !getReportActionHtml(action).includes(BASE_URL_PLACEHOLDER)) {
        return action;
    }
    const html = getReportActionHtml(action).replace(BASE_URL_PLACEHOLDER, () => getKnownEnvironmentURL());
    const before = filledActions.get(action);
    const filled = before && getReportActionHtml(before) === html ? before : {...action, message: [{...message[0], html}, ...message.slice(1)]};
    filledActions.set(action, filled);
    return filled;
}

/** Nearly always its ID. Old actions may lie under their place in the report. */
function getKey(actions: ReportActions, action: ReportAction): string | number {
    return action.sequenceNumber !== undefined && actions[action.sequenceNumber] === action ? action.sequenceNumber : action.reportActionID;
}

/** What a report's page lists, the newest first. */
export function getSortedReportActionsForDisplay(
    actions: Maybe<ReportActions>,
    canUserPerformWriteAction = false,
    shouldIncludeInvisibleActions = false,
): ReportAction[] {
    if (!actions) {
        return [];
    }
    const listed = getActionsNewestFirst(actions)
        .filter((action) => shouldIncludeInvisibleActions || shouldReportActionBeVisible(action, getKey(actions, action), canUserPerformWriteAction))
        .map(replaceBaseURLInPolicyChangeLogAction);
    return listed.some(isFollowedByRoutedAction) ? getSortedReportActions(withDEWRoutedActionsArray(listed), true) : listed;
}

/** Whether it is the first unread action of its report, the one above which the marker of new messages stands. */
export function isCurrentActionUnread(report: Maybe<Report>, action: ReportAction, oldestFirst?: readonly ReportAction[]): boolean {
    const lastReadTime = report?.lastReadTime;
    if (!isReportActionUnread(action, lastReadTime)) {
        return false;
    }
    const sorted = oldestFirst ?? getActionsNewestFirst(getAllReportActions(report?.reportID));
    const index = sorted.findIndex(({reportActionID}) => reportActionID === action.reportActionID);
    return index >= 0 && !isReportActionUnread(sorted[oldestFirst ? index - 1 : index + 1], lastReadTime);
}
