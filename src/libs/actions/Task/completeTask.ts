/*
 * Marks a task as done or as open again, in the store and on the server with one command. Both
 * directions build a single history action first, and its ID goes into the store updates and the
 * command's parameters alike, so the two sides speak of the same entry. The state is kept on the
 * task and copied to its announcement in the parent chat, whose outstanding flag may change too.
 * The onboarding helpers go through the same completion, but only after checking that the task is
 * still open and may be acted on.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {buildOptimisticTaskReportAction, isCompletedTaskReport} from '@/libs/model/ReportUtils';
import {canActionTask, hasOtherOutstandingTask} from '@/libs/model/TaskUtils';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import type {UpdateLists} from '@/libs/records/updateLists';
import {playSound, SOUNDS} from '@/libs/services/Sound';
import type {Maybe, Report, ReportAction} from '@/types';
import {buildHistoryEntry, changeAnnouncement, changeParentReport, describeLastEntry} from './taskUpdates';

const {ACTIONS, STATE_NUM, STATUS_NUM} = CONST.REPORT;

function buildTaskData(
    task: Maybe<Report>,
    taskReportID: string,
    hadOutstandingTask: boolean,
    hasOutstandingChildTask: boolean,
    parentAction: Maybe<ReportAction>,
) {
    const action = buildOptimisticTaskReportAction(taskReportID, ACTIONS.TYPE.TASK_COMPLETED, 'marked as complete');
    // Reading time is set to the action's own creation time, so the user's own entry doesn't count
    // as unread. The parent chat is touched only if its flag was on: with true before and no other
    // task waiting, it gets false.
    const updates = buildHistoryEntry(taskReportID, action, [
        mergeReportUpdate(taskReportID, {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED, lastReadTime: action.created}),
        ...changeAnnouncement(task, {childStateNum: STATE_NUM.APPROVED, childStatusNum: STATUS_NUM.APPROVED}, parentAction),
        ...(hadOutstandingTask ? changeParentReport(task, {hasOutstandingChildTask}) : []),
    ]);
    return {...updates, parameters: {taskReportID, completedTaskReportActionID: action.reportActionID}};
}

/**
 * All but the task is looked up when it is left out.
 *
 * @param hadOutstandingTask the green dot of the task's chat as it is
 * @param hasOutstandingChildTask the same once this task is done
 */
export function completeTask(
    taskReport: Maybe<Report>,
    hadOutstandingTask: boolean = !!getReport(taskReport?.parentReportID)?.hasOutstandingChildTask,
    hasOutstandingChildTask: boolean = hasOtherOutstandingTask(taskReport),
    parentReportAction?: Maybe<ReportAction>,
    fallbackReportID?: string,
): Partial<UpdateLists> {
    // Only a missing report or ID leads to the fallback. An empty ID doesn't, and is stopped by
    // the check below.
    const taskReportID = taskReport?.reportID ?? fallbackReportID;
    if (!taskReportID) {
        return {};
    }
    // The parameters are split off because the remaining lists are both written here and returned
    // to the caller.
    const {parameters, ...updates} = buildTaskData(taskReport, taskReportID, hadOutstandingTask, hasOutstandingChildTask, parentReportAction);
    playSound(SOUNDS.SUCCESS);
    write(WRITE_COMMANDS.COMPLETE_TASK, parameters, updates);
    return updates;
}

/**
 * Unlike completing, this needs no look at other tasks: a reopened task of the current user is
 * outstanding by itself, so the parent's flag is simply true. For somebody else's task the flag is
 * left alone.
 */
export function reopenTask(taskReport: Maybe<Report>, fallbackReportID?: string): void {
    const taskReportID = taskReport?.reportID ?? fallbackReportID;
    if (!taskReportID) {
        return;
    }
    const text = 'marked as incomplete';
    const action = buildOptimisticTaskReportAction(taskReportID, ACTIONS.TYPE.TASK_REOPENED, text);
    write(
        WRITE_COMMANDS.REOPEN_TASK,
        {taskReportID, reopenedTaskReportActionID: action.reportActionID},
        buildHistoryEntry(taskReportID, action, [
            mergeReportUpdate(taskReportID, {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN, ...describeLastEntry(action, text)}),
            ...changeAnnouncement(taskReport, {childStateNum: STATE_NUM.OPEN, childStatusNum: STATUS_NUM.OPEN}),
            ...(taskReport?.managerID === getCurrentUserAccountID() ? changeParentReport(taskReport, {hasOutstandingChildTask: true}) : []),
        ]),
    );
}

/**
 * Completes a task of the first days because the user has just done what it asks, and gives the lists that the other command may carry too.
 * There are no failure data among them: the task has its own command, and stays done when the other one is refused.
 */
export function getFinishOnboardingTaskKorundData(
    taskReport: Maybe<Report>,
    parentReport?: Maybe<Report>,
    isParentReportArchived?: boolean,
    hasOutstandingChildTask?: boolean,
    parentReportAction?: Maybe<ReportAction>,
): Partial<UpdateLists> {
    // A task that is already done stops here, so no second command or sound follows. The empty
    // result can still be destructured by the caller.
    if (!taskReport || isCompletedTaskReport(taskReport) || !canActionTask(taskReport, parentReportAction, undefined, parentReport, isParentReportArchived)) {
        return {};
    }
    // An undefined argument makes completeTask use its default, so a parent or flag that wasn't
    // given is looked up in the store.
    const {optimisticData, successData} = completeTask(taskReport, parentReport?.hasOutstandingChildTask, hasOutstandingChildTask, parentReportAction);
    return {optimisticData, successData};
}

/**
 * Called for the completion alone. The lists are dropped, as no other command is there to carry
 * them.
 */
export function completeTestDriveTask(...task: Parameters<typeof getFinishOnboardingTaskKorundData>): void {
    getFinishOnboardingTaskKorundData(...task);
}
