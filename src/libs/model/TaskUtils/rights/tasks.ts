import {isExpenseReport} from '@/libs/model/ReportUtils/facts/kinds';
import {isCanceledTaskReport, isOpenTaskReport} from '@/libs/model/ReportUtils/facts/tasks';
import {isExpenseRequest} from '@/libs/model/ReportUtils/relations/expenseKinds';
import {isReportIDArchived} from '@/libs/model/ReportUtils/relations/lookups';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import type {Maybe, Report, ReportAction} from '@/types';
import {getTaskAssigneeAccountID} from '../facts/assignee';

/** Whether somebody may complete or reopen a task. What is left out is looked up. */
export function canActionTask(
    taskReport: Maybe<Report>,
    parentReportAction: Maybe<ReportAction> = getReportAction(taskReport?.parentReportID, taskReport?.parentReportActionID),
    accountID: number = getCurrentUserAccountID(),
    parentReport: Maybe<Report> = getReport(taskReport?.parentReportID),
    isParentReportArchived: boolean = isReportIDArchived(taskReport?.parentReportID),
): boolean {
    if (!accountID || (!parentReport && !taskReport?.parentReportID) || isCanceledTaskReport(taskReport, parentReportAction)) {
        return false;
    }
    // An expense is archived when it is settled, and what was asked about it may still have to be done.
    if (isParentReportArchived && !isExpenseReport(parentReport) && !isExpenseRequest(parentReport)) {
        return false;
    }
    return accountID === taskReport?.ownerAccountID || accountID === getTaskAssigneeAccountID(taskReport, parentReportAction);
}

/** A task belongs to whoever made it. */
export function canDeleteTask(taskReport: Maybe<Report>): boolean {
    return taskReport?.ownerAccountID === getCurrentUserAccountID() && !taskReport.errorFields?.createChat && canActionTask(taskReport);
}

/** Title, description and assignee can be changed until the task is done. */
export function canModifyTask(taskReport: Maybe<Report>): boolean {
    return isOpenTaskReport(taskReport) && canDeleteTask(taskReport);
}
