import {CONST} from '@/CONST';
import {getIOUActionType, isCreatedAction, isSentMoneyReportAction, shouldReportActionBeVisible} from '@/libs/model/ReportActionsUtils';
import {buildOptimisticCreatedReportAction, buildOptimisticIOUReportAction, isMoneyRequestReport} from '@/libs/model/ReportUtils';
import {subtractMillisecondsFromDateTime} from '@/libs/text/DateUtils';
import type {Report, ReportAction} from '@/types';

const {CREATE, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;
const {DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

type DisplayListOptions = {
    report: Report;
    parentReportAction: ReportAction | undefined;
    hasTransactionThread: boolean;
    /** The list reaches back to the report's beginning, so that must stand there, also when the server has no action for it. */
    shouldAddCreatedAction: boolean;
};

const justBefore = (action: ReportAction | undefined) => action && subtractMillisecondsFromDateTime(action.created, 1);

function isExpenseAction(action: ReportAction): boolean {
    const type = getIOUActionType(action);
    return type === CREATE || type === TRACK || isSentMoneyReportAction(action);
}

// What is made up here has an ID that follows from the report's: with a new one at each change, its row would be built anew each time.

function buildBeginning({reportID, ownerAccountID}: Report, oldest: ReportAction | undefined): ReportAction {
    return {...buildOptimisticCreatedReportAction(String(ownerAccountID), justBefore(oldest), `created_${reportID}`), pendingAction: null};
}

function buildMissingExpense({reportID}: Report, oldest: ReportAction): ReportAction {
    const id = `missingExpense_${reportID}`;
    const expense = {type: CREATE, amount: 0, currency: CONST.CURRENCY.USD, comment: '', participants: [], transactionID: id};
    return {...buildOptimisticIOUReportAction({...expense, iouReportID: reportID, created: justBefore(oldest)}), reportActionID: id};
}

/** A report's actions, the newest first, with stand-ins for its beginning and for expenses that have not been loaded. */
export function getDisplayList(actions: readonly ReportAction[], options: DisplayListOptions): readonly ReportAction[] {
    const {report, parentReportAction, hasTransactionThread, shouldAddCreatedAction} = options;
    const list = shouldAddCreatedAction && !isCreatedAction(actions.at(-1)) ? [...actions, buildBeginning(report, actions.at(-1))] : actions;
    const oldest = list.at(-1);
    if (!isMoneyRequestReport(report) || actions.length === 0 || !oldest) {
        return list;
    }
    const expenses = list.filter(isExpenseAction);
    const isOneMissing = !!report.total && expenses.length < (parentReportAction?.childMoneyRequestCount ?? 0) && !hasTransactionThread;
    const standIns = isOneMissing ? [buildMissingExpense(report, oldest)] : [];
    const isPending = [...expenses, ...standIns].some(({pendingAction}) => !!pendingAction);
    return [...list.slice(0, -1), ...standIns, isPending ? {...oldest, pendingAction: UPDATE} : oldest];
}

/** What is being deleted stays while that waits for a connection, has been refused, or has replies. */
export function isShownInList(action: ReportAction, canWrite: boolean, isOffline: boolean): boolean {
    const isGone = action.pendingAction === DELETE && !isOffline && !action.childVisibleActionCount && Object.keys(action.errors ?? {}).length === 0;
    return !isGone && shouldReportActionBeVisible(action, action.reportActionID, canWrite);
}
