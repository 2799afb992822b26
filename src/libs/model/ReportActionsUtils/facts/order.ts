import {CONST} from '@/CONST';
import type {Maybe, ReportAction} from '@/types';

const {CREATED, REPORT_PREVIEW} = CONST.REPORT.ACTIONS.TYPE;

/** Below zero when the left one is the older. Times and IDs are compared as text: an ID has more digits than a number holds. */
export function compareReportActions(left: ReportAction, right: ReportAction): number {
    if ((left.actionName === CREATED) !== (right.actionName === CREATED)) {
        return left.actionName === CREATED ? -1 : 1;
    }
    if (!left.created || !right.created) {
        return left.created ? 1 : -1;
    }
    if (left.created !== right.created) {
        return left.created < right.created ? -1 : 1;
    }
    if ((left.actionName === REPORT_PREVIEW) !== (right.actionName === REPORT_PREVIEW)) {
        return left.actionName === REPORT_PREVIEW ? 1 : -1;
    }
    return left.reportActionID < right.reportActionID ? -1 : 1;
}

const compareNewestFirst = (left: ReportAction, right: ReportAction) => -compareReportActions(left, right);

/** The oldest first, unless asked otherwise. */
export function getSortedReportActions<Action extends ReportAction>(actions: ReadonlyArray<Maybe<Action>>, shouldSortNewestFirst = false): Action[] {
    if (!Array.isArray(actions)) {
        throw new Error(`ReportActionsUtils.getSortedReportActions requires an array, received ${typeof actions}`);
    }
    return actions.filter((action): action is Action => !!action).sort(shouldSortNewestFirst ? compareNewestFirst : compareReportActions);
}

/** The newest action that passes the test, without sorting. Only an action that is newer than the best so far is tested. */
export function findNewestAction(actions: ReadonlyArray<Maybe<ReportAction>>, test: (action: ReportAction) => boolean): ReportAction | undefined {
    let newest: ReportAction | undefined;
    // New actions are stored last, so from the end few are tested.
    for (let index = actions.length - 1; index >= 0; index--) {
        const action = actions[index];
        if (action && (!newest || compareReportActions(newest, action) < 0) && test(action)) {
            newest = action;
        }
    }
    return newest;
}

type ActionMap = Readonly<Record<string, Maybe<ReportAction>>>;

/** A stored map never changes in place, so its order holds for as long as the map lives. */
const orderOfMap = new WeakMap<ActionMap, readonly ReportAction[]>();

/** The latest order of each chat, found by one of its actions and gone with it. */
const orderOfChat = new WeakMap<ReportAction, readonly ReportAction[]>();

function mergeNewestFirst(sorted: readonly ReportAction[], added: readonly ReportAction[]): ReportAction[] {
    const merged: ReportAction[] = [];
    let next = 0;
    for (const action of sorted) {
        for (let other = added[next]; other && compareReportActions(action, other) < 0; other = added[++next]) {
            merged.push(other);
        }
        merged.push(action);
    }
    return merged.concat(added.slice(next));
}

/** What is as it was keeps its order, and only the rest is sorted. */
function sortAgain(actions: ActionMap, all: readonly ReportAction[], before: readonly ReportAction[]): ReportAction[] {
    const kept = before.filter((action) => actions[action.reportActionID] === action);
    const known = new Set(kept);
    return mergeNewestFirst(
        kept,
        getSortedReportActions(
            all.filter((action) => !known.has(action)),
            true,
        ),
    );
}

/** All actions of a map, the newest first. The same map gives the same list, which must not be changed. */
export function getActionsNewestFirst(actions: ActionMap): readonly ReportAction[] {
    const remembered = orderOfMap.get(actions);
    if (remembered) {
        return remembered;
    }
    const all = Object.values(actions).filter((action) => !!action);
    const [anchor] = all;
    const before = anchor && orderOfChat.get(anchor);
    const sorted = before ? sortAgain(actions, all, before) : getSortedReportActions(all, true);
    orderOfMap.set(actions, sorted);
    if (anchor) {
        orderOfChat.set(anchor, sorted);
    }
    return sorted;
}
