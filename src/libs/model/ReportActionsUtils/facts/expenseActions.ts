import {CONST} from '@/CONST';
import type {Maybe, Report, ReportAction} from '@/types';
import {type ActionsOrList, getLinkedTransactionID, listActions} from './accessors';
import {getIOUActionType, isMoneyRequestAction, isPayAction} from './kinds';
import {findNewestAction} from './order';

const {CREATE, SPLIT, TRACK, PAY, APPROVE} = CONST.IOU.REPORT_ACTION_TYPE;

const REQUEST_TYPES: readonly unknown[] = [CREATE, SPLIT, TRACK];

/** Actions that belong to their report whichever expenses it holds: a payment is about all of them, and the others stay in their chat. */
const UNFILTERED_TYPES: readonly unknown[] = [SPLIT, TRACK, PAY, APPROVE];

export function isIOUActionTypeExcludedFromFiltering(type: string | undefined): boolean {
    return UNFILTERED_TYPES.includes(type);
}

/** Whether an action is about one of these expenses. Actions that are not about money match, unless they are to be left out. */
export function isIOUActionMatchingTransactionList(action: Maybe<ReportAction>, transactionIDs?: readonly string[], shouldRejectOtherActions = false): boolean {
    if (!isMoneyRequestAction(action)) {
        return !shouldRejectOtherActions;
    }
    if (!transactionIDs || isIOUActionTypeExcludedFromFiltering(getIOUActionType(action))) {
        return true;
    }
    const transactionID = getLinkedTransactionID(action);
    return !!transactionID && transactionIDs.includes(transactionID);
}

/** The payment by which somebody sent money to another person without an expense before it. */
export function getSendMoneyFlowAction(actions: ActionsOrList, chatReport: Maybe<Report>): ReportAction | undefined {
    const isThread = !!chatReport?.parentReportID && !!chatReport.parentReportActionID;
    if (chatReport?.type !== CONST.REPORT.TYPE.CHAT || chatReport.chatType || isThread) {
        return undefined;
    }
    const [action, ...others] = listActions(actions).filter(isMoneyRequestAction);
    return others.length === 0 && isPayAction(action) ? action : undefined;
}

export function getMostRecentIOURequestActionID(actions: Maybe<readonly ReportAction[]>): string | null {
    if (!Array.isArray(actions)) {
        return null;
    }
    return findNewestAction(actions, (action) => REQUEST_TYPES.includes(getIOUActionType(action)))?.reportActionID ?? null;
}
