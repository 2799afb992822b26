/*
 * Checks who may complete, edit and delete a task, and how task titles are worded. The rights are
 * tested through a table in which each row changes a few fields of a default task and signs in as
 * Maya. The title tests compare the task texts with report names and with the announcing card.
 */
import {getReportName} from '@/libs/model/ReportUtils';
import type {Report} from '@/types';
import {ADA, aComment, aDM, anExpenseReport, aTask, aThread, BEN, MAYA, STATE, signInWith} from '../../../../tests/builders';
import {startModel} from '../../../../tests/setup/startModel';
import {canActionTask, canDeleteTask, canModifyTask} from './rights/tasks';
import {getTaskCreatedMessage, getTaskTitle} from './texts/taskTexts';

startModel();

const CHAT = aDM();
const EXPENSES = anExpenseReport();
/**
 * The default task is assigned to Maya but owned by somebody else. This turns it round: she owns
 * it and Ben has to do it.
 */
const mine = {ownerAccountID: MAYA.accountID, managerID: BEN.accountID};

// The three booleans stand for complete, edit and delete, in that order. A finished task, for
// example, gives true, false, true: its owner can reopen or delete it but no longer edit it.
test.each<[string, Partial<Report>, string[], boolean[]]>([
    ['the owner', mine, [], [true, true, true]],
    ['the owner, when it is done', {...mine, ...STATE.approved}, [], [true, false, true]],
    ['the owner, when it is deleted', {...mine, isDeletedParentAction: true}, [], [false, false, false]],
    ['the assignee', {}, [], [true, false, false]],
    ['somebody else', {managerID: ADA.accountID}, [], [false, false, false]],
    ['the owner, in an archived chat', mine, [CHAT.reportID], [false, false, false]],
    ['the assignee, in an archived expense report', {parentReportID: EXPENSES.reportID}, [EXPENSES.reportID], [true, false, false]],
    ['the owner, without a chat', {...mine, parentReportID: undefined}, [], [false, false, false]],
])('what %s may complete, edit and delete', async (_who, fields, archivedIDs, expected) => {
    // The row's fields are spread last, so a row can move the task to the expense report or take
    // its parent away with an explicit undefined.
    const task = aTask({parentReportID: CHAT.reportID, ...fields});
    await signInWith({reports: [CHAT, EXPENSES, task], archived: [CHAT, EXPENSES].filter(({reportID}) => archivedIDs.includes(reportID))}, MAYA);
    expect([canActionTask(task), canModifyTask(task), canDeleteTask(task)]).toEqual(expected);
});

// A mention can carry an account ID or a login; both forms have to come out as the same short
// name.
test.each([`<mention-user accountID="${BEN.accountID}"/>`, `<mention-user>@${BEN.login}</mention-user>`])(
    'the titles of a task and of a thread name a colleague as the message does: %s',
    async (mention) => {
        const [task, message] = [aTask({reportName: `Ask ${mention}`}), aComment(`Ask ${mention}`)];
        await signInWith({reports: [CHAT, task, aThread(CHAT, message)], actions: {[CHAT.reportID]: [message]}});
        expect([getTaskTitle(task), getReportName(task), getReportName(aThread(CHAT, message))]).toEqual(['Ask @ben', 'Ask @ben', 'Ask @ben']);
    },
);

test('a title comes from the task, else from its card, and without one nothing is announced', () => {
    const card = aComment('', {childReportName: '<em>Old</em> name'});
    // With Markdown asked for, bold markup turns into asterisks and the entity is decoded.
    expect(getTaskTitle(aTask({reportName: '<strong>Ink</strong> &amp; paper'}), '', true)).toBe('*Ink* & paper');
    // The task has a name of its own, so the card's older name is passed over. An empty name on
    // the task, as in the next case, lets the card's name through without its markup.
    expect(getTaskCreatedMessage(card, aTask())).toBe('task for Order paper');
    expect(getTaskCreatedMessage(card, aTask({reportName: ''}))).toBe('task for Old name');
    expect(getTaskCreatedMessage(aComment(''), undefined)).toBe('');
});
