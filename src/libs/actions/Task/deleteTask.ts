/*
 * Cancels a task and tells the caller where to go next. A deleted task isn't simply removed: its
 * announcement in the parent chat gets an empty message, and whether it counts as deleted or only
 * updated depends on visible actions in the task. The same deletion is first used to work out what
 * the parent chat shows as its last message, and then written with the rest in one command.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {countReply, mergeReportUpdate, optimisticReportLastData} from '@/libs/actions/Report/actionUpdates';
import {getMostRecentReportID} from '@/libs/actions/Report/navigateToDovettaChat';
import {notifyNewAction} from '@/libs/actions/Report/reportEvents';
import {doesReportHaveVisibleActions} from '@/libs/model/ReportActionsUtils';
import {buildOptimisticTaskReportAction, canUserPerformWriteAction, getAncestors, isReportIDArchived} from '@/libs/model/ReportUtils';
import {getTaskTitle, hasOtherOutstandingTask} from '@/libs/model/TaskUtils';
import {Navigation} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import {joinUpdateLists} from '@/libs/records/updateLists';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Message, Report} from '@/types';
import {buildHistoryEntry, changeAnnouncement, changeParentReport, describeLastEntry, getAnnouncement} from './taskUpdates';

const {DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

const DELETED_MESSAGE: Message = {type: CONST.REPORT.MESSAGE.TYPE.COMMENT, translationKey: '', html: '', text: '', isEdited: true, isDeletedParentAction: true};

/** Where to go from a deleted task. One in which people have written stays open. */
export function getNavigationUrlOnTaskDelete(task: Maybe<Report>): string | undefined {
    if (!task || doesReportHaveVisibleActions(task.reportID)) {
        return undefined;
    }
    // An empty parent ID counts as none, so the most recent report is taken instead.
    const reportID = task.parentReportID || getMostRecentReportID(task);
    return reportID ? ROUTES.REPORT_WITH_ID.getRoute(reportID) : undefined;
}

/** Gives the route that the caller opens next, and has then left the page in front. */
export function deleteTask(task: Maybe<Report>): string | undefined {
    if (!task) {
        return undefined;
    }
    const {reportID, parentReportID = ''} = task;
    const text = `deleted task: ${getTaskTitle(task)}`;
    const action = buildOptimisticTaskReportAction(reportID, CONST.REPORT.ACTIONS.TYPE.TASK_CANCELLED, text);
    const canWrite = canUserPerformWriteAction(task, isReportIDArchived(reportID));
    const announcement = getAnnouncement(task);
    // With visible actions in the task the announcement is marked UPDATE, as people's comments
    // still hang on it, and otherwise DELETE. The old message is kept beside the empty one until
    // the server has agreed.
    const deletion = {
        pendingAction: doesReportHaveVisibleActions(reportID, canWrite) ? UPDATE : DELETE,
        previousMessage: announcement?.message,
        message: [DELETED_MESSAGE],
        linkMetadata: [],
    };
    // Worked out as if the announcement were already deleted, so the parent's row doesn't go on
    // showing the task.
    const lastMessage = optimisticReportLastData(parentReportID, announcement && {[announcement.reportActionID]: deletion}, canWrite);
    // The parent's flag stays on only if another task is outstanding. Replies above are counted
    // down only when the announcement has no visible child actions, since otherwise it remains as
    // a reply.
    const changes = [
        mergeReportUpdate(reportID, {...describeLastEntry(action, text), isDeletedParentAction: true}),
        ...changeParentReport(task, {...lastMessage, hasOutstandingChildTask: hasOtherOutstandingTask(task)}),
        ...changeAnnouncement(task, deletion),
        ...(announcement?.childVisibleActionCount ? [] : countReply(getAncestors(getReport(parentReportID)), lastMessage.lastVisibleActionCreated, DELETE)),
    ];
    write(
        WRITE_COMMANDS.CANCEL_TASK,
        {taskReportID: reportID, cancelledTaskReportActionID: action.reportActionID},
        joinUpdateLists(buildHistoryEntry(reportID, action, changes), {successData: changeAnnouncement(task, {pendingAction: null, previousMessage: null})}),
    );
    notifyNewAction(reportID, getCurrentUserAccountID());

    const route = getNavigationUrlOnTaskDelete(task);
    // Without a route the task stays open, so the page must not be left.
    if (route) {
        Navigation.goBack();
    }
    return route;
}
