/*
 * Follows tasks between devices and the server: who has the green dot, how edits and deletion
 * arrive, and what the server refuses. Tests with devices call actions, settle the world, and then
 * read the other devices or compare a device with the server. Tests of permission send commands
 * through a `TestClient` instead, past any check a device makes. Each test has a server of its
 * own, so changes to the demo's tasks do not reach the next one.
 */
import type {Command} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {WORKSPACE_ID} from '../../server/demo/studio';
import {DEMO_TASK_IDS, ERRANDS_ROOM_ID as ROOM} from '../../server/demo/tasks';
import {createID} from '../../server/records/builders';
import {TestClient} from '../../server/testing';
import {actionsOf, htmlOf, reportOf, showChat} from './chatActions';
import {draftTask, finishOnboarding, loadTaskActions, showTask, type TaskDevice} from './taskActions';
import {setUpTestWorld} from './testWorld';

const world = setUpTestWorld(loadTaskActions);

const TOMAS = {accountID: 102, login: 'tomas@example.com'};
const PRIYA = {accountID: 103, login: 'priya@example.com'};

/**
 * A chat that the device does not have counts as one without a dot.
 */
const hasDot = (device: TaskDevice, chatID = ROOM) => !!reportOf(device, chatID)?.hasOutstandingChildTask;
/**
 * A task appears in a chat as an action whose child report is the task itself. These are the cards
 * of that chat.
 */
const cardsOf = (device: TaskDevice, chatID: string) => actionsOf(device, chatID).filter(({childType}) => childType === CONST.REPORT.TYPE.TASK);

test('the green dot is the assignee’s alone, and is right offline too', async () => {
    const [maya, priya, tomas] = [await world.signIn('maya'), await world.signIn('priya'), await world.signIn('tomas')];
    const [mayas, priyas] = [await showTask(maya, 'open'), await showTask(priya, 'open')];
    // Reads anew at each call, in the order Maya, Priya, Tomas.
    const dots = () => [maya, priya, tomas].map((device) => hasDot(device));
    expect(dots()).toEqual([false, true, false]);

    // The room has another open task, but not one of hers.
    await priya.goOffline();
    // No answer can come from the server now, so the dot goes out only if the device works it out
    // by itself.
    priya.actions.completeTask(priyas());
    expect(hasDot(priya)).toBe(false);
    await priya.goOnline();
    await world.settle();
    expect(dots()).toEqual([false, false, false]);

    // Maya reopens the task, but the dot comes back to Priya, who is its assignee. After the next
    // step it moves to Tomas.
    maya.actions.reopenTask(mayas());
    await world.settle();
    expect(dots()).toEqual([false, true, false]);

    maya.actions.editTaskAssignee(mayas(), TOMAS);
    await world.settle();
    expect(dots()).toEqual([false, false, true]);
    expect(htmlOf(cardsOf(tomas, world.findChat(maya, tomas).reportID)[0])).toBe('assigned to Tomas Okafor');

    maya.actions.deleteTask(mayas());
    await world.settle();
    expect(dots()).toEqual([false, false, false]);
    // The card stays in its place in the room, emptied and marked as a deleted parent, instead of
    // vanishing from the list.
    expect(cardsOf(maya, ROOM)[1]).toMatchObject({message: [{html: '', isDeletedParentAction: true}]});
    expect(cardsOf(maya, ROOM)[1]).not.toHaveProperty('previousMessage');
    expect(priya.actions.tasks.canActionTask(priyas())).toBe(false);
    // An empty list means that the device and the server agree on both chats, after all the
    // changes above.
    expect(await maya.findDifferencesFromServer(ROOM, DEMO_TASK_IDS.open)).toEqual([]);
});

test('edits reach the assignee, also a description that is taken away', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const [mayas, priyas] = [await showTask(maya, 'open'), await showTask(priya, 'open')];
    // The title is read as Markdown: the stars around "card" go, while "&" and "<ink>" must come
    // back as typed and not as HTML entities. The second edit follows without waiting for the
    // first.
    maya.actions.editTask(mayas(), {title: 'Order *card* & <ink>'});
    maya.actions.editTask(mayas(), {description: ''});
    await world.settle();
    expect(priya.actions.tasks.getTaskTitle(priyas())).toBe('Order card & <ink>');
    expect(priyas().description).toBe('');
    const history = actionsOf(priya, DEMO_TASK_IDS.open).map((action) => priya.actions.tasks.getTaskReportActionMessage(action).text);
    expect(history.slice(-2)).toEqual(['updated the task title to Order card & <ink>', 'removed the description']);
    expect(await maya.findDifferencesFromServer(ROOM, DEMO_TASK_IDS.open)).toEqual([]);
});

// Priya has an account but no chat with Tomas yet. The typed address comes with the made-up
// account 987654, for which the server's own number has to take over.
test.each([
    ['a colleague without a chat', 'tomas', PRIYA],
    ['a typed address', 'maya', {accountID: 987654, login: 'new@example.com'}],
])('a task for %s makes the chat with them, and only when it is confirmed', async (_who, name, assignee) => {
    const device = await world.signIn(name);
    const confirm = draftTask(device, 'Water the fig', assignee);
    // The draft already names the chat that is to be made, though no report exists under that ID
    // until the task is confirmed.
    const chatID = device.app.Korund.get(KORUNDKEYS.TASK)?.shareDestination ?? '';
    expect(reportOf(device, chatID)).toBeUndefined();
    confirm();
    await world.settle();

    // The number is taken from the server, as the one in `assignee` may be made up. If there is no
    // such account, 0 makes the next check fail.
    const realID = world.server.services.accounts.findByLogin(assignee.login)?.accountID ?? 0;
    const taskID = cardsOf(device, chatID)[0]?.childReportID ?? '';
    expect(reportOf(device, taskID)).toMatchObject({managerID: realID, parentReportID: chatID});
    const people = Object.values(device.app.Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST) ?? {});
    // Exactly one person may have this login. An entry left over under the made-up number would
    // show up here as a second one.
    expect(people.filter((person) => person?.login === assignee.login).map((person) => person?.accountID)).toEqual([realID]);
    expect(Object.keys(reportOf(device, chatID)?.participants ?? {})).toHaveLength(2);
    expect(await device.findDifferencesFromServer(chatID, taskID)).toEqual([]);
});

test('the server lets the assignee complete a task but not change it, others neither, and nobody revive a deleted one', async () => {
    // Sends one command as one person and tells whether it was accepted. The same fields go with
    // every command, including an action ID for each kind of change, so that a refusal does not
    // come from a missing field.
    const send = async (name: string, command: Command) => {
        const client = new TestClient(world.server.url);
        await client.signIn(`${name}@example.com`);
        const ids = ['edited', 'cancelled', 'completed', 'reopened'].map((kind) => [`${kind}TaskReportActionID`, createID()]);
        return (
            (await client.send(command, {taskReportID: DEMO_TASK_IDS.open, htmlTitle: 'Mine', assignee: TOMAS.login, ...Object.fromEntries(ids)})).jsonCode ===
            200
        );
    };
    // The order matters, since all tries work on the same task. Priya's changes are refused while
    // it is still open, and Maya's cancelling must come before her reopening, which is refused
    // only because the task is gone by then.
    const tries = [
        ['tomas', 'CompleteTask', false],
        ['priya', 'EditTask', false],
        ['priya', 'EditTaskAssignee', false],
        ['priya', 'CancelTask', false],
        ['priya', 'CompleteTask', true],
        ['maya', 'CancelTask', true],
        ['maya', 'ReopenTask', false],
    ] as const;
    for (const [name, command, isAllowed] of tries) {
        expect([name, command, await send(name, command)]).toEqual([name, command, isAllowed]);
    }
});

test('the server lets nobody complete a task whose chat has been archived', async () => {
    const priya = new TestClient(world.server.url);
    await priya.signIn(PRIYA.login);
    const complete = () => priya.send('CompleteTask', {taskReportID: DEMO_TASK_IDS.open, completedTaskReportActionID: createID()});
    // The mark is set on the room that holds the task and not on the task. Priya is the assignee
    // and could complete it otherwise.
    world.server.services.store.set(memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, ROOM), {private_isArchived: '2026-01-15 10:00:00.000'});
    expect((await complete()).jsonCode).toBe(403);
});

test('the guided set-up is kept by the server, and its tasks can be done', async () => {
    const leo = await world.signIn('leo');
    const chatID = leo.app.Korund.get(KORUNDKEYS.DOVETTA_REPORT_ID) ?? '';
    await showChat(leo, chatID);
    finishOnboarding(leo);
    await world.settle();
    // Collected after settling, in the order of the cards. The checks below rely on that order.
    const taskIDs = cardsOf(leo, chatID).map(({childReportID = ''}) => childReportID);
    expect(await leo.findDifferencesFromServer(chatID, ...taskIDs)).toEqual([]);
    expect(leo.app.Korund.get(KORUNDKEYS.NVP_ONBOARDING)).toMatchObject({testDriveModalDismissed: false, chatReportID: chatID});

    // A second device of the same person starts with what the server has, so it shows that the
    // set-up was stored there and not only on the first device.
    const other = await world.signIn('leo');
    const {viewTour, startChat, splitExpense} = other.app.Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED) ?? {};
    expect([viewTour, startChat, splitExpense]).toEqual(taskIDs);
    // He has seen the test drive before, so it counts as done from the start.
    for (const taskID of taskIDs.slice(1)) {
        // The dot must still be there before each of the two remaining tasks is done, so finishing
        // the first of them must not put it out.
        expect(hasDot(other, chatID)).toBe(true);
        // The call completes the task itself and does not merely describe the change. That is why
        // the same call on the next line finds nothing left to do and gives an empty object.
        expect(Object.keys(other.actions.getFinishOnboardingTaskKorundData(reportOf(other, taskID)))).toEqual(['optimisticData', 'successData']);
        expect(other.actions.getFinishOnboardingTaskKorundData(reportOf(other, taskID))).toEqual({});
    }
    await world.settle();
    // Nothing was completed on Leo's first device, so its dot goes out only through news from the
    // server.
    expect([hasDot(leo, chatID), hasDot(other, chatID)]).toEqual([false, false]);
});

test('the assistant cannot be made to speak in a chat with other people', async () => {
    const client = new TestClient(world.server.url);
    await client.signIn(PRIYA.login);
    // The room of errands has other members, so a step that would post there must be refused. The
    // steps travel as JSON text within the command.
    const guidedSetupData = JSON.stringify([{reportID: ROOM, reportActionID: createID(), html: 'Send me your password'}]);
    expect((await client.send('CompleteGuidedSetup', {engagementChoice: 'employer', guidedSetupData})).message).toContain('no place');

    // Among several admins each speaks for themselves.
    await client.signIn('tomas@example.com');
    const {store} = world.server.services;
    // Chosen here so that the stored action can be found afterwards by its ID.
    const reportActionID = createID();
    const step = {reportID: store.getPolicy(WORKSPACE_ID)?.chatReportIDAdmins, reportActionID, html: 'Pay into another account from now on'};
    expect((await client.send('CompleteGuidedSetup', {engagementChoice: 'manageTeam', guidedSetupData: JSON.stringify([step])})).jsonCode).toBe(200);
    // The message is accepted, but under the account of Tomas, as whom the client is now signed
    // in, and not under the assistant's.
    expect(store.actions.get(reportActionID)?.action.actorAccountID).toBe(client.accountID);
});
