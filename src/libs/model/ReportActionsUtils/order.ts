/*
 * Puts a report's actions in order, drops outdated ones and finds where the unread ones begin. One
 * comparison defines the order from oldest to newest, and sorting newest first merely reverses it.
 * The unread check relies on the ascending order, because it looks at the neighbour just before
 * the action. The lists and maps passed in are left unchanged.
 */
import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import type {Report, ReportAction, ReportActionName, ReportActions} from '@/types';
import {isCreatedAction, isReportPreviewAction} from './accessors';

const {TYPE} = CONST.REPORT.ACTIONS;

const DEPRECATED_NAMES: readonly ReportActionName[] = [
    TYPE.DELETED_ACCOUNT,
    TYPE.REIMBURSEMENT_REQUESTED,
    TYPE.REIMBURSEMENT_SETUP_REQUESTED,
    TYPE.DONATION,
    TYPE.REIMBURSED,
];

function compareActions(left: ReportAction, right: ReportAction): number {
    if (isCreatedAction(left) !== isCreatedAction(right)) {
        return isCreatedAction(left) ? -1 : 1;
    }
    // An action without a time goes before those that have one.
    if (!left.created || !right.created) {
        return left.created ? 1 : -1;
    }
    if (left.created !== right.created) {
        return left.created < right.created ? -1 : 1;
    }
    if (isReportPreviewAction(left) !== isReportPreviewAction(right)) {
        return isReportPreviewAction(left) ? 1 : -1;
    }
    // IDs are compared as text, so "10" comes before "9". This only settles ties between equal
    // times.
    return left.reportActionID < right.reportActionID ? -1 : 1;
}

/** The oldest first, unless asked otherwise. */
export function getSortedReportActions(actions: readonly (ReportAction | null | undefined)[], shouldSortNewestFirst = false): ReportAction[] {
    if (!Array.isArray(actions)) {
        throw new Error(`ReportActionsUtils.getSortedReportActions requires an array, received ${typeof actions}`);
    }
    const direction = shouldSortNewestFirst ? -1 : 1;
    // Filtering makes a new array, so sorting in place doesn't reorder the caller's list.
    return actions.filter((action): action is ReportAction => !!action).sort((left, right) => compareActions(left, right) * direction);
}

/** Old kinds of actions are no longer shown, nor are those that were stored under their place in the report. */
export function isReportActionDeprecated(action: ReportAction | null | undefined, key: string): boolean {
    if (!action) {
        return true;
    }
    // An action with sequenceNumber 7 is dropped under the key "7" but kept under its own ID.
    if (String(action.sequenceNumber) === key) {
        Log.info('Front-end filtered out reportAction keyed by sequenceNumber!', false, action);
        return true;
    }
    return DEPRECATED_NAMES.includes(action.actionName);
}

export function filterOutDeprecatedReportActions(actions: ReportActions | null | undefined): ReportAction[] {
    return Object.entries(actions ?? {}).flatMap(([key, action]) => (isReportActionDeprecated(action, key) ? [] : [action]));
}

export function isReportActionUnread(action: ReportAction, lastReadTime: string): boolean {
    return lastReadTime < action.created;
}

/** Whether it is the first unread action of its report, the one above which the marker of new messages stands. */
export function isCurrentActionUnread(report: Report, action: ReportAction, actions: ReportActions | undefined): boolean {
    // An empty time sorts before every other text, so in a report never read the oldest action
    // gets the marker.
    const lastReadTime = report.lastReadTime ?? '';
    const sorted = getSortedReportActions(Object.values(actions ?? {}));
    const index = sorted.findIndex(({reportActionID}) => reportActionID === action.reportActionID);
    const previous = sorted[index - 1];
    // With a last read time of 10:05 and actions at 10:00, 10:06 and 10:09, only the one at 10:06
    // qualifies.
    return index >= 0 && isReportActionUnread(action, lastReadTime) && (!previous || !isReportActionUnread(previous, lastReadTime));
}
