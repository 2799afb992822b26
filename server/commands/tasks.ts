import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Report, ReportAction} from '@/types';
import {buildChat, buildComment, buildEvent, escapeHTML} from '../records/builders';
import {describeLastMessage} from '../records/Records';
import {toPlainText} from '../records/toPlainText';
import {type Call, command} from './command';
import {html, id, login, number, optional} from './parameters';
import {Refusal} from './Refusal';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;

const OPEN = {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN};
const DONE = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED};

/** A task of one's own: made by oneself, or for oneself to do. */
function findTask(call: Call, taskReportID: string): Report {
    const task = call.records.report(taskReportID);
    if (task.type !== TYPE.TASK) {
        throw new Refusal(`Report "${taskReportID}" is no task.`);
    }
    if (task.ownerAccountID !== call.accountID && task.managerID !== call.accountID) {
        throw Refusal.notAllowed(`Task "${taskReportID}" is neither from you nor for you.`);
    }
    return task;
}

/** Changes a task, its entry in the parent chat and its history. */
function changeTask(call: Call, task: Report, change: Partial<Report>, actionName: ReportAction['actionName'], words: string, reportActionID: string): void {
    const action = buildEvent(call.now, call.accountID, actionName, words, {taskReportID: task.reportID}, reportActionID);
    call.records.addAction(task.reportID, action, {shouldNotify: true});
    call.records.merge(memberKey(COLLECTION.REPORT, task.reportID), {...change, ...describeLastMessage(action)});
    const parent = task.parentReportActionID ? call.store.actions.get(task.parentReportActionID) : undefined;
    if (parent) {
        const next = {...task, ...change};
        call.records.mergeAction(parent, {
            childReportName: next.reportName,
            childManagerAccountID: next.managerID,
            childStateNum: next.stateNum,
            childStatusNum: next.statusNum,
        });
    }
}

/** The one who does a task, by account or by a login that the app has only just met. */
function findAssignee(call: Call, assignee: string | undefined, accountID: number | undefined): number | undefined {
    if (assignee) {
        return call.accounts.ensure(assignee).accountID;
    }
    return accountID && call.accounts.find(accountID) ? accountID : undefined;
}

export const taskCommands = [
    command({
        name: WRITE_COMMANDS.CREATE_TASK,
        parameters: {
            taskReportID: id,
            createdTaskReportActionID: id,
            parentReportID: id,
            parentReportActionID: id,
            htmlTitle: html,
            description: optional(html),
            assignee: optional(login),
            assigneeAccountID: optional(number),
        },
        knownBy: 'taskReportID',
        run: (call, sent) => {
            const parent = call.records.reportToWriteIn(sent.parentReportID);
            const managerID = findAssignee(call, sent.assignee, sent.assigneeAccountID);
            const task = buildChat(call.now, [...new Set([call.accountID, managerID ?? call.accountID])], {
                reportID: sent.taskReportID,
                type: TYPE.TASK,
                reportName: sent.htmlTitle,
                description: sent.description ?? '',
                ownerAccountID: call.accountID,
                managerID,
                policyID: parent.policyID,
                parentReportID: parent.reportID,
                parentReportActionID: sent.parentReportActionID,
                ...OPEN,
            });
            const words = `task for ${toPlainText(sent.htmlTitle)}`;
            const action: ReportAction = {
                ...buildComment(call.now, call.accountID, escapeHTML(words), words, sent.parentReportActionID),
                originalMessage: {html: escapeHTML(words), taskReportID: task.reportID, whisperedTo: []},
                childReportID: task.reportID,
                childReportName: task.reportName,
                childType: TYPE.TASK,
                childManagerAccountID: managerID,
                childStateNum: OPEN.stateNum,
                childStatusNum: OPEN.statusNum,
            };
            call.records.addAction(parent.reportID, action, {shouldNotify: true});
            call.records.merge(memberKey(COLLECTION.REPORT, parent.reportID), describeLastMessage(action));
            call.records.createReport(task, [], sent.createdTaskReportActionID);
        },
    }),

    command({
        name: WRITE_COMMANDS.EDIT_TASK,
        parameters: {taskReportID: id, htmlTitle: optional(html), description: optional(html), editedTaskReportActionID: id},
        run: (call, {taskReportID, htmlTitle, description, editedTaskReportActionID}) => {
            const task = findTask(call, taskReportID);
            const change = {reportName: htmlTitle ?? task.reportName, description: description ?? task.description};
            changeTask(
                call,
                task,
                change,
                ACTIONS.TYPE.TASK_EDITED,
                htmlTitle ? `changed the task to ${toPlainText(htmlTitle)}` : 'changed the description',
                editedTaskReportActionID,
            );
        },
    }),

    command({
        name: WRITE_COMMANDS.EDIT_TASK_ASSIGNEE,
        parameters: {taskReportID: id, assignee: optional(login), assigneeAccountID: optional(number), editedTaskReportActionID: id},
        run: (call, {taskReportID, assignee, assigneeAccountID, editedTaskReportActionID}) => {
            const managerID = findAssignee(call, assignee, assigneeAccountID);
            const words = managerID ? `assigned the task to ${call.store.getDetails(managerID).displayName}` : 'unassigned the task';
            changeTask(call, findTask(call, taskReportID), {managerID: managerID ?? null}, ACTIONS.TYPE.TASK_EDITED, words, editedTaskReportActionID);
        },
    }),

    command({
        name: WRITE_COMMANDS.COMPLETE_TASK,
        parameters: {taskReportID: id, completedTaskReportActionID: id},
        run: (call, {taskReportID, completedTaskReportActionID}) =>
            changeTask(call, findTask(call, taskReportID), DONE, ACTIONS.TYPE.TASK_COMPLETED, 'marked as complete', completedTaskReportActionID),
    }),

    command({
        name: WRITE_COMMANDS.REOPEN_TASK,
        parameters: {taskReportID: id, reopenedTaskReportActionID: id},
        run: (call, {taskReportID, reopenedTaskReportActionID}) =>
            changeTask(call, findTask(call, taskReportID), OPEN, ACTIONS.TYPE.TASK_REOPENED, 'marked as incomplete', reopenedTaskReportActionID),
    }),

    command({
        name: WRITE_COMMANDS.CANCEL_TASK,
        parameters: {taskReportID: id, cancelledTaskReportActionID: id},
        run: (call, {taskReportID, cancelledTaskReportActionID}) => {
            const closed = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.CLOSED};
            changeTask(call, findTask(call, taskReportID), closed, ACTIONS.TYPE.TASK_CANCELLED, 'deleted task', cancelledTaskReportActionID);
        },
    }),
];
