/*
 * Describes how creating, changing and closing tasks is refused, and the end of the onboarding
 * too. Rows for existing tasks open one by name and then act on it, while the rows for new tasks
 * prepare a draft and leave the sending to the function they return. The shared lists say what
 * stays to show the reason.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {ERRANDS_ROOM_ID} from '../../../server/demo/tasks';
import {showChat} from '../chatActions';
import {draftTask, finishOnboarding, loadTaskActions, showTask, type TaskDevice} from '../taskActions';
import {setUpTestWorld} from '../testWorld';
import {testRefusals} from './testRefusals';

const world = setUpTestWorld(loadTaskActions);

const TOMAS = {accountID: 102, login: 'tomas@example.com'};
const STRANGER = {accountID: 987654, login: 'new@example.com'};

/**
 * Builds the `prepare` of a row from a task's name and what to do with it.
 */
const on =
    (name: Parameters<typeof showTask>[1], act: (actions: TaskDevice['actions'], task: ReturnType<Awaited<ReturnType<typeof showTask>>>) => unknown) =>
    async (device: TaskDevice) => {
        const getTask = await showTask(device, name);
        // `getTask` is called when the request is made and not when the task is opened, so the
        // action gets the task as it is by then.
        return () => act(device.actions, getTask());
    };

/** The refused line stays in the task's history, with the reason. */
const IN_HISTORY = {errors: ['reportActions_#.#.errors'], stays: ['reportActions_#.#:']};

/** The draft is used up. The task and its card stay, with the reason. */
const NEW_TASK = ['task', 'report_#:', 'reportActions_#:', 'reportActions_#.#:'];

testRefusals(world, [
    {
        command: WRITE_COMMANDS.CREATE_TASK,
        what: 'in a room',
        // The room is opened before the task is drafted for it. Its ID is passed to the draft as
        // well, which keeps the task out of a new chat.
        prepare: async (device) => {
            await showChat(device, ERRANDS_ROOM_ID);
            return draftTask(device, 'Water the fig', TOMAS, ERRANDS_ROOM_ID);
        },
        errors: ['report_#.errorFields.createChat', 'reportActions_#.#.errors'],
        stays: NEW_TASK,
        typed: 'Water the fig',
    },
    {
        command: WRITE_COMMANDS.CREATE_TASK,
        what: 'in a new chat, which stays to show it',
        // With no room given, the task goes to a new chat with the stranger. That is why
        // `createChat` is listed twice, against once for the task in the room.
        prepare: (device) => draftTask(device, 'Water the fig', STRANGER),
        errors: ['report_#.errorFields.createChat', 'report_#.errorFields.createChat', 'reportActions_#.#.errors'],
        stays: NEW_TASK,
        typed: 'Water the fig',
    },
    {command: WRITE_COMMANDS.COMPLETE_TASK, by: 'priya', prepare: on('open', (actions, task) => actions.completeTask(task)), ...IN_HISTORY},
    {command: WRITE_COMMANDS.REOPEN_TASK, by: 'tomas', prepare: on('done', (actions, task) => actions.reopenTask(task)), ...IN_HISTORY},
    {
        command: WRITE_COMMANDS.EDIT_TASK,
        prepare: on('open', (actions, task) => actions.editTask(task, {title: 'Order card'})),
        ...IN_HISTORY,
        typed: 'Order card',
    },
    {command: WRITE_COMMANDS.EDIT_TASK_ASSIGNEE, prepare: on('open', (actions, task) => actions.editTaskAssignee(task, TOMAS)), ...IN_HISTORY},
    {command: WRITE_COMMANDS.CANCEL_TASK, prepare: on('done', (actions, task) => actions.deleteTask(task)), ...IN_HISTORY},
    {command: WRITE_COMMANDS.COMPLETE_GUIDED_SETUP, prepare: (device) => () => finishOnboarding(device)},
]);
