import {CONST} from '@/CONST';
import {isCreatedTaskReportAction, isDeletedAction, isMessageDeleted, isPendingRemove} from '@/libs/model/ReportActionsUtils';
import type {ReportAction, ReportActionName} from '@/types';

const {TYPE} = CONST.REPORT.ACTIONS;

export type RowKind = 'beginning' | 'comment' | 'deleted' | 'removed' | 'event' | 'question' | 'task' | 'taskEvent' | 'expense' | 'report';

/** Every other name, known or not, is an event: one muted sentence. */
const KINDS: Partial<Record<ReportActionName, RowKind>> = {
    [TYPE.CREATED]: 'beginning',
    [TYPE.ADD_COMMENT]: 'comment',
    [TYPE.HOLD_COMMENT]: 'comment',
    [TYPE.IOU]: 'expense',
    [TYPE.REPORT_PREVIEW]: 'report',
    [TYPE.TRIP_PREVIEW]: 'report',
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
    [TYPE.DOVETTA_CATEGORY_OPTIONS]: 'question',
    [TYPE.DOVETTA_DESCRIPTION_OPTIONS]: 'question',
};

export function getRowKind(action: ReportAction): RowKind {
    if (isPendingRemove(action)) {
        return 'removed';
    }
    if (isCreatedTaskReportAction(action)) {
        return 'task';
    }
    const kind = Object.hasOwn(KINDS, action.actionName) ? KINDS[action.actionName] : undefined;
    if (kind !== 'comment') {
        return kind ?? 'event';
    }
    return isMessageDeleted(action) || isDeletedAction(action) ? 'deleted' : 'comment';
}
