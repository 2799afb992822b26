import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate} from '@/korund/types';
import type {Report} from '@/types';
import {buildChat} from '../../records/builders';
import {setNotificationPreference} from '../../records/chats/chats';
import {addTask, announceTask, changeTask, markTaskDone, OPEN_TASK, unlinkCard} from '../../records/chats/tasks';
import {toPlainText} from '../../records/chats/toPlainText';
import {describeReport} from '../../records/views';
import {type Call, command} from '../command';
import {html, id, login, number, optional, type Parameter, type ParametersOf} from '../parameters';
import {Refusal} from '../Refusal';
import {findChatOf} from './reports';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, NOTIFICATION_PREFERENCE, STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;

/** Unlike other optional values an empty one counts: it takes the text away. */
const changedHTML: Parameter<string | undefined> = {...html, read: (sent) => (sent === undefined ? undefined : html.read(sent))};

const ASSIGNMENT = {
    assignee: optional(login),
    assigneeAccountID: optional(number),
    assigneeChatReportID: optional(id),
    assigneeChatReportActionID: optional(id),
    assigneeChatCreatedReportActionID: optional(id),
};
type Assignment = ParametersOf<typeof ASSIGNMENT>;

/** Tasks end with their chat. Those about expenses outlast them. */
function isInClosedChat({store}: Call, {parentReportID = ''}: Report): boolean {
    const parent = store.getReport(parentReportID);
    const isAboutExpenses = [parent, store.getReport(parent?.parentReportID ?? '')].some((report) => report?.type === TYPE.EXPENSE);
    return !isAboutExpenses && !!store.get(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, parentReportID))?.private_isArchived;
}

/** A task of one's own: made by oneself, or for oneself to do. */
function findTask(call: Call, taskReportID: string): Report {
    const task = call.records.report(taskReportID);
    if (task.type !== TYPE.TASK) {
        throw new Refusal(`Report "${taskReportID}" is no task.`);
    }
    if (task.ownerAccountID !== call.accountID && task.managerID !== call.accountID) {
        throw Refusal.notAllowed(`Task "${taskReportID}" is neither from you nor for you.`);
    }
    if (task.statusNum === STATUS_NUM.CLOSED || isInClosedChat(call, task)) {
        throw Refusal.notAllowed(`Task "${taskReportID}" has been deleted, or its chat archived.`);
    }
    return task;
}

function findOwnedTask(call: Call, taskReportID: string): Report {
    const task = findTask(call, taskReportID);
    if (task.ownerAccountID !== call.accountID) {
        throw Refusal.notAllowed(`Only who made task "${taskReportID}" may change it.`);
    }
    return task;
}

/** The one who does a task, by account or by a login that the app has only just met. */
function findAssignee(call: Call, {assignee, assigneeAccountID}: Assignment): number | undefined {
    if (assignee) {
        return call.accounts.ensure(assignee).accountID;
    }
    if (assigneeAccountID && assigneeAccountID !== call.accountID && !call.store.isAcquaintance(call.accountID, assigneeAccountID)) {
        throw Refusal.notFound('person', String(assigneeAccountID));
    }
    return assigneeAccountID || undefined;
}

/** The chat with the assignee, made under the app's IDs unless there is one. The app is told when it has made a second. */
function findAssigneeChat(call: Call, managerID: number | undefined, sent: Assignment): {chat?: Report; korundData: KorundUpdate[]} {
    const {assigneeChatCreatedReportActionID: createdActionID, assigneeChatReportID: reportID} = sent;
    if (!managerID || managerID === call.accountID || !reportID) {
        return {korundData: []};
    }
    const existing = findChatOf(call, [call.accountID, managerID]);
    if (!existing) {
        const chat = buildChat(call.now, [call.accountID, managerID], {reportID});
        call.records.createReport(chat, [], createdActionID);
        return {chat, korundData: describeReport(call.store, call.accountID, reportID)};
    }
    const isSecond = existing.reportID !== reportID && !!createdActionID;
    const switchOver = () => [
        mergeUpdate(memberKey(COLLECTION.REPORT, reportID), {preexistingReportID: existing.reportID}),
        ...describeReport(call.store, call.accountID, existing.reportID),
    ];
    return {chat: existing, korundData: isSecond ? switchOver() : []};
}

function tellAssignee(call: Call, task: Report, chat: Report | undefined, reportActionID: string | undefined): void {
    if (chat && task.managerID && chat.reportID !== task.parentReportID) {
        announceTask(call.records, call.now, task, chat.reportID, `assigned to ${call.store.getDetails(task.managerID).displayName}`, reportActionID);
    }
}

function describeEdit(task: Report, reportName: string, description: string): string {
    if (reportName !== task.reportName) {
        return `updated the task title to ${reportName}`;
    }
    if (description === (task.description ?? '')) {
        return 'edited this task';
    }
    return description ? `updated the description to ${description}` : 'removed the description';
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
            ...ASSIGNMENT,
        },
        knownBy: 'taskReportID',
        run: (call, sent) => {
            const {accountID, records} = call;
            if (!sent.htmlTitle.trim()) {
                throw new Refusal('A task needs a title as "htmlTitle".');
            }
            const managerID = findAssignee(call, sent);
            const {chat, korundData} = findAssigneeChat(call, managerID, sent);
            const parent = records.reportToWriteIn(chat && sent.parentReportID === sent.assigneeChatReportID ? chat.reportID : sent.parentReportID);
            if ((parent.participants?.[accountID]?.notificationPreference ?? NOTIFICATION_PREFERENCE.HIDDEN) === NOTIFICATION_PREFERENCE.HIDDEN) {
                setNotificationPreference(records, parent.reportID, accountID, NOTIFICATION_PREFERENCE.ALWAYS);
            }
            const task = addTask(records, call.now, parent, {
                reportID: sent.taskReportID,
                reportName: sent.htmlTitle,
                description: sent.description ?? '',
                ownerAccountID: accountID,
                managerID,
                parentReportActionID: sent.parentReportActionID,
                createdActionID: sent.createdTaskReportActionID,
            });
            tellAssignee(call, task, chat, sent.assigneeChatReportActionID);
            records.setOwn(KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE, {
                action: CONST.QUICK_ACTIONS.ASSIGN_TASK,
                chatReportID: parent.reportID,
                targetAccountID: managerID ?? CONST.DEFAULT_NUMBER_ID,
                isFirstQuickAction: !call.store.getOwn(accountID, KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE),
            });
            return {korundData: [...korundData, ...describeReport(call.store, accountID, task.reportID)]};
        },
    }),

    command({
        name: WRITE_COMMANDS.EDIT_TASK,
        parameters: {taskReportID: id, htmlTitle: changedHTML, description: changedHTML, editedTaskReportActionID: id},
        run: (call, sent) => {
            const task = findOwnedTask(call, sent.taskReportID);
            const change = {reportName: sent.htmlTitle || (task.reportName ?? ''), description: sent.description ?? task.description ?? ''};
            const markup = describeEdit(task, change.reportName, change.description);
            changeTask(call.records, call.now, task, change, {
                actorAccountID: call.accountID,
                actionName: ACTIONS.TYPE.TASK_EDITED,
                words: toPlainText(markup),
                html: markup,
                reportActionID: sent.editedTaskReportActionID,
            });
        },
    }),

    command({
        name: WRITE_COMMANDS.EDIT_TASK_ASSIGNEE,
        parameters: {taskReportID: id, editedTaskReportActionID: id, ...ASSIGNMENT},
        run: (call, sent) => {
            const task = findOwnedTask(call, sent.taskReportID);
            const managerID = findAssignee(call, sent);
            if (!managerID) {
                throw new Refusal('EditTaskAssignee needs "assignee" or "assigneeAccountID", and got neither.');
            }
            const {chat, korundData} = findAssigneeChat(call, managerID, sent);
            setNotificationPreference(call.records, task.reportID, managerID, NOTIFICATION_PREFERENCE.ALWAYS);
            const entry = {
                actorAccountID: call.accountID,
                actionName: ACTIONS.TYPE.TASK_EDITED,
                words: `assigned to ${call.store.getDetails(managerID).displayName}`,
                html: `assigned to <mention-user accountID="${managerID}"/>`,
                reportActionID: sent.editedTaskReportActionID,
            };
            changeTask(call.records, call.now, task, {managerID}, entry);
            if (task.managerID && task.managerID !== managerID) {
                unlinkCard(call.records, task, task.managerID);
            }
            tellAssignee(call, {...task, managerID}, chat, sent.assigneeChatReportActionID);
            return {korundData};
        },
    }),

    command({
        name: WRITE_COMMANDS.COMPLETE_TASK,
        parameters: {taskReportID: id, completedTaskReportActionID: id},
        run: (call, sent) => markTaskDone(call.records, call.now, findTask(call, sent.taskReportID), call.accountID, sent.completedTaskReportActionID),
    }),

    command({
        name: WRITE_COMMANDS.REOPEN_TASK,
        parameters: {taskReportID: id, reopenedTaskReportActionID: id},
        run: (call, {taskReportID, reopenedTaskReportActionID: reportActionID}) => {
            const entry = {actorAccountID: call.accountID, actionName: ACTIONS.TYPE.TASK_REOPENED, words: 'marked as incomplete', reportActionID};
            changeTask(call.records, call.now, findTask(call, taskReportID), OPEN_TASK, entry);
        },
    }),

    command({
        name: WRITE_COMMANDS.CANCEL_TASK,
        parameters: {taskReportID: id, cancelledTaskReportActionID: id},
        run: (call, {taskReportID, cancelledTaskReportActionID: reportActionID}) => {
            const closed = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.CLOSED, isDeletedParentAction: true};
            const entry = {actorAccountID: call.accountID, actionName: ACTIONS.TYPE.TASK_CANCELLED, words: 'deleted task', reportActionID};
            changeTask(call.records, call.now, findOwnedTask(call, taskReportID), closed, entry);
        },
    }),
];
