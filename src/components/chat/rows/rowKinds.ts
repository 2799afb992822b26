import {CONST} from '@/CONST';
import {
    isCreatedTaskReportAction,
    isDeletedAction,
    isMessageDeleted,
    isPendingRemove,
    isReversedTransaction,
    isSplitBillAction,
    isTransactionThread,
} from '@/libs/model/ReportActionsUtils';
import type {ReportAction, ReportActionName} from '@/types';

const {TYPE} = CONST.REPORT.ACTIONS;

export type RowKind =
    'beginning' | 'comment' | 'deleted' | 'removed' | 'event' | 'question' | 'task' | 'taskEvent' | 'expense' | 'deletedExpense' | 'report' | 'trip';

/** Every other name, known or not, is an event: one muted sentence. */
const KINDS: Partial<Record<ReportActionName, RowKind>> = {
    [TYPE.CREATED]: 'beginning',
    [TYPE.ADD_COMMENT]: 'comment',
    [TYPE.HOLD_COMMENT]: 'comment',
    [TYPE.IOU]: 'expense',
    [TYPE.REPORT_PREVIEW]: 'report',
    [TYPE.TRIP_PREVIEW]: 'trip',
    [TYPE.TASK_COMPLETED]: 'taskEvent',
    [TYPE.TASK_REOPENED]: 'taskEvent',
    [TYPE.TASK_CANCELLED]: 'taskEvent',
    [TYPE.TASK_EDITED]: 'taskEvent',
    [TYPE.ACTIONABLE_MENTION_WHISPER]: 'question',
    [TYPE.ACTIONABLE_REPORT_MENTION_WHISPER]: 'question',
    [TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER]: 'question',
    [TYPE.ACTIONABLE_JOIN_REQUEST]: 'question',
    [TYPE.ACTIONABLE_ADD_PAYMENT_CARD]: 'question',
    [TYPE.ACTIONABLE_CARD_FRAUD_ALERT]: 'question',
    [TYPE.CARD_ISSUED]: 'question',
    [TYPE.CARD_MISSING_ADDRESS]: 'question',
    [TYPE.CARD_REPLACED]: 'question',
    [TYPE.DOVETTA_CATEGORY_OPTIONS]: 'question',
    [TYPE.DOVETTA_DESCRIPTION_OPTIONS]: 'question',
    [TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED]: 'question',
    [TYPE.REIMBURSEMENT_QUEUED]: 'question',
};

/** Paying a report is told in a sentence. A deletion that waits for the server still shows its card. */
function getExpenseRowKind(action: ReportAction): RowKind {
    if (!isTransactionThread(action) && !isSplitBillAction(action)) {
        return 'event';
    }
    const isGone = (isMessageDeleted(action) || isDeletedAction(action)) && action.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    return isGone || isReversedTransaction(action) ? 'deletedExpense' : 'expense';
}

export function getRowKind(action: ReportAction): RowKind {
    if (isPendingRemove(action)) {
        return 'removed';
    }
    if (isCreatedTaskReportAction(action)) {
        return 'task';
    }
    const kind = Object.hasOwn(KINDS, action.actionName) ? KINDS[action.actionName] : undefined;
    if (kind === 'expense') {
        return getExpenseRowKind(action);
    }
    if (kind !== 'comment') {
        return kind ?? 'event';
    }
    return isMessageDeleted(action) || isDeletedAction(action) ? 'deleted' : 'comment';
}
