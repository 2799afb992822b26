/*
 * Changes the title, description or assignee of an existing task, and tells whether a page for
 * that is open. Each edit builds a history action, shows the new values as pending and sends one
 * command with the action's ID; success takes the pending marks off. A new assignee reaches
 * further than a text, into the announcement, the parent chat's flag and the chat with that
 * person.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {getReportActionText} from '@/libs/model/ReportActionsUtils';
import {
    buildOptimisticChangedTaskAssigneeReportAction,
    buildOptimisticEditedTaskFieldReportAction,
    getParsedComment,
    getParsedTaskTitle,
} from '@/libs/model/ReportUtils';
import {hasOtherOutstandingTask} from '@/libs/model/TaskUtils';
import {Navigation} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {joinUpdateLists} from '@/libs/records/updateLists';
import {ROUTES} from '@/ROUTES';
import type {Report} from '@/types';
import {type Assignee, buildAssignment, rememberAssignee} from './assignee';
import {buildHistoryEntry, changeAnnouncement, changeParentReport, describeLastEntry} from './taskUpdates';

const {UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** Both are markdown. What is left out stays, and so does the title when it is empty. */
export function editTask(task: Report, {title, description}: {title?: string; description?: string}): void {
    const {reportID} = task;
    const action = buildOptimisticEditedTaskFieldReportAction({title, description});
    // The command carries both texts even if one was left out, so the present value fills the gap.
    // With the name "Buy milk" and an empty title, "Buy milk" is sent, while the change below has
    // no `reportName`.
    const texts = {
        reportName: (title ? getParsedTaskTitle(title) : (task.reportName ?? '')).trim(),
        description: (description === undefined ? (task.description ?? '') : getParsedComment(description)).trim(),
    };
    const change = {...(!!title && {reportName: texts.reportName}), ...(description !== undefined && {description: texts.description})};
    // Used with UPDATE at first and with null on success, so exactly the fields that were marked
    // are released.
    const mark = (value: typeof UPDATE | null) => ({...(!!title && {reportName: value}), ...(!!description && {description: value})});
    write(
        WRITE_COMMANDS.EDIT_TASK,
        {taskReportID: reportID, htmlTitle: texts.reportName, description: texts.description, editedTaskReportActionID: action.reportActionID},
        joinUpdateLists(buildHistoryEntry(reportID, action, [mergeReportUpdate(reportID, {...change, errorFields: null, pendingFields: mark(UPDATE)})]), {
            successData: [mergeReportUpdate(reportID, {pendingFields: mark(null)})],
        }),
    );
}

export function editTaskAssignee(task: Report, assignee: Assignee): void {
    const {reportID} = task;
    // Comes first because somebody who was only typed in must be in the store before
    // buildAssignment looks them up.
    const {accountID: managerID, login} = rememberAssignee(assignee);
    if (managerID === task.managerID) {
        return;
    }
    const action = buildOptimisticChangedTaskAssigneeReportAction(managerID);
    // Gets a copy with the new manager, so that the chat is the one with the new assignee. The
    // calls below take the task as it was.
    const assignment = buildAssignment({...task, managerID}, login);
    // The flag follows the new assignee. If user 7 hands their task to user 9, it stays on for 7
    // only when another task is outstanding; if 9 hands it to 7, it is on at once.
    const changes = [
        mergeReportUpdate(reportID, {managerID, pendingFields: {managerID: UPDATE}, ...describeLastEntry(action, getReportActionText(action))}),
        ...changeAnnouncement(task, {childManagerAccountID: managerID}),
        ...changeParentReport(task, {hasOutstandingChildTask: managerID === getCurrentUserAccountID() || hasOtherOutstandingTask(task)}),
    ];
    write(
        WRITE_COMMANDS.EDIT_TASK_ASSIGNEE,
        {taskReportID: reportID, editedTaskReportActionID: action.reportActionID, ...assignment.parameters},
        joinUpdateLists(buildHistoryEntry(reportID, action, changes, 'task.assigneeError'), assignment, {
            successData: [mergeReportUpdate(reportID, {pendingFields: {managerID: null}})],
        }),
    );
}

/** Whether a page that changes this task is open. */
export function isActiveTaskEditRoute(reportID: string | undefined): boolean {
    // Without an ID the answer is false, and no route is built.
    return (
        !!reportID && [ROUTES.TASK_TITLE, ROUTES.TASK_ASSIGNEE, ROUTES.REPORT_DESCRIPTION].some((route) => Navigation.isActiveRoute(route.getRoute(reportID)))
    );
}
