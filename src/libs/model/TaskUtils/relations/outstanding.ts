/*
 * Looks for another open task of the current user in the chat that a given task stands in. It asks
 * two sources in turn: the task reports that are stored as children of the chat, and the chat's
 * own actions for tasks whose report isn't stored.
 */
import {CONST} from '@/CONST';
import {listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isDeletedParentAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {isOpenTaskReport} from '@/libs/model/ReportUtils/facts/tasks';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getChildReports, getReport} from '@/libs/records/reports';
import type {Maybe, Report, ReportAction} from '@/types';

const {STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;

/**
 * Both state and status must be open, and a deleted announcement doesn't count even if its child
 * fields still say open.
 */
function announcesOpenTask(action: ReportAction): boolean {
    return (
        action.childType === TYPE.TASK && action.childStateNum === STATE_NUM.OPEN && action.childStatusNum === STATUS_NUM.OPEN && !isDeletedParentAction(action)
    );
}

/** Whether the chat of a task holds another one that the user has still to do. What others have to do there gives no green dot. */
export function hasOtherOutstandingTask(taskReport: Maybe<Report>): boolean {
    const accountID = getCurrentUserAccountID();
    const {parentReportID, reportID} = taskReport ?? {};
    // The given task is left out of both searches. An action counts if its task has no stored
    // report; where one exists, the report decides, so a stale action can't keep a finished task
    // outstanding.
    return (
        getChildReports(parentReportID).some((task) => task.reportID !== reportID && task.managerID === accountID && isOpenTaskReport(task)) ||
        listActions(getAllReportActions(parentReportID)).some(
            (action) =>
                announcesOpenTask(action) &&
                action.childManagerAccountID === accountID &&
                action.childReportID !== reportID &&
                !getReport(action.childReportID),
        )
    );
}
