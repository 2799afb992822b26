/*
 * Keeps tasks as reports of their own, each with a card in the chat it belongs to, and holds the
 * card, the task's history and the green dots in step with it. A new task is stored first and then
 * announced by its card; a later change finds that card again through the task's
 * parentReportActionID, so the card must be added under the very ID that the task carries. Shared
 * fields go through merge, and what concerns one account alone, such as its dot or its
 * lastReadTime, goes through mergeOwn. The dots are worked out from stored tasks, so they are
 * refreshed after the task itself has been written.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Report, ReportAction} from '@/types';
import {canReadAnyway, canReadReport} from '../access';
import {buildChat, buildComment, buildEvent, createID, escapeHTML} from '../builders';
import {describeLastMessage, type Records} from '../Records';
import {getNextTime, updateLastMessage, updateThreadParents} from './chats';
import {toPlainText} from './toPlainText';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;

/**
 * A task in this state is one that refreshOutstanding counts, as long as it has a manager.
 */
export const OPEN_TASK = {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN};
const DONE_TASK = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED};

/** What a card shows of a task to those who don't have it. */
function describeChild({reportName, managerID, stateNum, statusNum}: Report): Partial<ReportAction> {
    return {childReportName: reportName, childManagerAccountID: managerID ?? undefined, childStateNum: stateNum, childStatusNum: statusNum};
}

/** The green dot of a chat is each member's own: it says that a task there waits for them. */
function refreshOutstanding(records: Records, chatID: string | undefined, accountIDs: Array<number | null | undefined>): void {
    const {store} = records;
    // The same account can be passed more than once, for example when the manager of a task
    // changes it, and is worked out once.
    for (const accountID of new Set(accountIDs)) {
        if (!chatID || !accountID || !store.isReportMember(chatID, accountID)) {
            continue;
        }
        // Worked out from all tasks of the account and not just switched by the latest change.
        // With two open tasks in one chat, finishing the first leaves the dot on, and finishing
        // the second puts it out.
        const hasOutstandingChildTask = store.listReportsOf(accountID).some((reportID) => {
            const task = store.getReport(reportID);
            return task?.type === TYPE.TASK && task.parentReportID === chatID && task.managerID === accountID && task.statusNum === STATUS_NUM.OPEN;
        });
        records.mergeOwn(memberKey(COLLECTION.REPORT, chatID), {hasOutstandingChildTask}, accountID);
    }
}

/** Puts the card of a task into a chat, in the name of its owner. */
export function announceTask(records: Records, now: string, task: Report, chatID: string, words: string, reportActionID: string = createID()): void {
    const {ownerAccountID = 0, parentReportID, reportID: taskReportID} = task;
    // The fields of the task come last, so the card shows the name, manager and state that the
    // task has at this moment.
    const action: ReportAction = {
        ...buildComment(getNextTime(records, chatID, now), ownerAccountID, escapeHTML(words), words, reportActionID),
        originalMessage: {html: escapeHTML(words), taskReportID, whisperedTo: []},
        parentReportID,
        childReportID: taskReportID,
        childType: TYPE.TASK,
        ...describeChild(task),
    };
    records.addAction(chatID, action, {shouldNotify: true});
    records.merge(memberKey(COLLECTION.REPORT, chatID), describeLastMessage(action));
    // The owner has read their own card. The time is that of the card and not `now`, as
    // getNextTime decides when the card is placed.
    records.mergeOwn(memberKey(COLLECTION.REPORT, chatID), {lastReadTime: action.created}, ownerAccountID);
}

type NewTask = Pick<Report, 'reportID' | 'description' | 'managerID' | 'parentReportActionID'> & {
    reportName: string;
    ownerAccountID: number;
    createdActionID?: string;
};

/**
 * The ID of the card is settled before either record exists, because the task has to name its card
 * and the card is added only afterwards.
 */
export function addTask(records: Records, now: string, chat: Report, {createdActionID, parentReportActionID = createID(), ...fields}: NewTask): Report {
    const {managerID, ownerAccountID, reportID, reportName} = fields;
    // Without a manager the owner stands in for one, and the set drops the repetition: owner 5
    // alone gives [5, 5] and then [5].
    const task = buildChat(now, [...new Set([ownerAccountID, managerID || ownerAccountID])], {
        ...fields,
        ...OPEN_TASK,
        type: TYPE.TASK,
        policyID: chat.policyID,
        parentReportID: chat.reportID,
        parentReportActionID,
    });
    records.createReport(task, [], createdActionID);
    records.mergeOwn(memberKey(COLLECTION.REPORT, reportID), {lastReadTime: now}, ownerAccountID);
    // The members are read back from the store, so the task must have been created by now.
    // Somebody can be given a task without being able to read the chat around it, and gets no
    // hasParentAccess then.
    for (const accountID of records.store.listReportMembers(reportID).filter((member) => canReadReport(records.store, member, chat.reportID))) {
        records.mergeOwn(memberKey(COLLECTION.REPORT, reportID), {hasParentAccess: true}, accountID);
    }
    announceTask(records, now, task, chat.reportID, `task for ${toPlainText(reportName)}`, parentReportActionID);
    updateThreadParents(records, chat.reportID);
    // Only the manager can gain a dot from a new task. Without a manager nothing happens here.
    refreshOutstanding(records, chat.reportID, [managerID]);
    return task;
}

/** A line of a task's history. The words are plain text; an edit has them as markup too. */
export type TaskEntry = {actorAccountID: number; actionName: ReportAction['actionName']; words: string; html?: string; reportActionID?: string};

/** Changes a task, its history, its card and the green dots. */
export function changeTask(records: Records, now: string, task: Report, change: Partial<Report>, entry: TaskEntry): void {
    // Words without markup of their own are escaped, so that "a < b" is shown as it was written.
    const {actionName, actorAccountID, reportActionID, words, html = escapeHTML(words)} = entry;
    const key = memberKey(COLLECTION.REPORT, task.reportID);
    const action: ReportAction = {
        ...buildEvent(
            getNextTime(records, task.reportID, now),
            actorAccountID,
            actionName,
            words,
            {taskReportID: task.reportID, type: actionName, text: words, html, whisperedTo: []},
            reportActionID,
        ),
        message: [{type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html, text: words}],
    };
    // This has to be stored before the dots are refreshed at the end, since they are counted from
    // the stored state of the task.
    records.merge(key, {...change, ...describeLastMessage(action)});
    records.addAction(task.reportID, action, {shouldNotify: true});
    records.mergeOwn(key, {lastReadTime: action.created}, actorAccountID);

    const card = records.store.actions.get(task.parentReportActionID ?? '');
    if (card) {
        const deletion = {
            message: [{type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: '', text: '', isEdited: true, isDeletedParentAction: true}],
            originalMessage: {html: ''},
            linkMetadata: [],
        };
        // The change is laid over the task that was passed in, so the card gets the new values and
        // keeps the others. On a deletion the card stays in the chat as an emptied message.
        records.mergeAction(card, {...describeChild({...task, ...change}), ...(change.isDeletedParentAction && deletion)});
    }
    if (card && change.isDeletedParentAction) {
        // The emptied card may have been the last message of its chat, so this follows once the
        // card has been changed.
        updateLastMessage(records, card.reportID);
        updateThreadParents(records, card.reportID);
    }
    // When a task is handed on, the former manager may lose the dot and the new one may gain it,
    // so both are looked at.
    refreshOutstanding(records, task.parentReportID, [task.managerID, change.managerID, actorAccountID]);
}

/** Whoever had the task and can't open it any more keeps the words of its card, which would lead nowhere. */
export function unlinkCard(records: Records, task: Report, formerID: number): void {
    const {store} = records;
    if (formerID === task.ownerAccountID || canReadAnyway(store, formerID, task.reportID)) {
        return;
    }
    // The key is searched for in lower case, as writeAgain for mentions also lowers what it passes
    // to listHolding.
    for (const saved of store.actions.listHolding(`"taskreportid":"${task.reportID}"`)) {
        // The task's own history carries the same taskReportID, but its entries are no cards and
        // keep it.
        if (saved.reportID !== task.reportID && store.isReportMember(saved.reportID, formerID)) {
            // Only the links are set to null. The message is not touched, so the words stay
            // readable.
            records.mergeAction(saved, {originalMessage: {taskReportID: null}, childReportID: null, childType: null});
        }
    }
}

export function markTaskDone(records: Records, now: string, task: Report, actorAccountID: number, reportActionID?: string): void {
    changeTask(records, now, task, DONE_TASK, {actorAccountID, actionName: ACTIONS.TYPE.TASK_COMPLETED, words: 'marked as complete', reportActionID});
}
