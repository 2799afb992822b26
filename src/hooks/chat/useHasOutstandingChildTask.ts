/*
 * Searches the actions of a task's parent report for another open task.
 */
import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {getShownRecord, useSnapshotHash} from '@/hooks/store/useSnapshotHash';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {getReportActionMessage} from '@/libs/model/ReportActionsUtils';
import type {Report, ReportAction} from '@/types';

/**
 * The action itself carries the child's type, state and status, so the child report need not be
 * loaded. Both numbers must say open, and a deleted task does not count.
 */
function isOpenTask(action: ReportAction): boolean {
    return (
        action.childType === CONST.REPORT.TYPE.TASK &&
        action.childStateNum === CONST.REPORT.STATE_NUM.OPEN &&
        action.childStatusNum === CONST.REPORT.STATUS_NUM.OPEN &&
        !getReportActionMessage(action)?.isDeletedParentAction
    );
}

/** Whether the chat of a task has another one that is still to be done. */
export function useHasOutstandingChildTask(taskReport: Report | undefined): boolean {
    const {parentReportID, reportID} = taskReport ?? {};
    const hash = useSnapshotHash();
    return useComputed(() => {
        const actions = getShownRecord(hash, memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, toMemberID(parentReportID)));
        // The task's own action lies in the same parent and must be left out. Comparing as strings
        // makes 12 and "12" the same ID.
        return Object.values(actions ?? {}).some((action) => action && String(action.childReportID) !== String(reportID) && isOpenTask(action));
    }, [hash, parentReportID, reportID]);
}
