import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {WORKSPACE_ID} from '../../server/demo/studio';
import {ERRANDS_ROOM_ID as ROOM} from '../../server/demo/tasks';
import {createID} from '../../server/records/builders';
import {TestClient} from '../../server/testing';
import {auditChats} from './books/auditChats';
import {type Actions, type Device, loadBookActions} from './books/scene';
import {findErrors} from './compareRecords';
import {findNewExpense, LUNCH} from './money/expenseActions';
import {draftTask, finishOnboarding} from './taskActions';
import {setUpTestWorld} from './testWorld';
import {waitUntil} from './waitUntil';
import {watchNavigation} from './watchNavigation';

const {REPORT, REPORT_ACTIONS, REPORT_DRAFT_COMMENT} = KORUNDKEYS.COLLECTION;
const {CHAT_TYPE} = CONST.REPORT;
const world = setUpTestWorld<Actions>(loadBookActions);

/** What both have before them: a message without replies, an expense that nobody has opened, and somebody without a chat. */
type Scene = {device: Device; messageID: string; reportID: string; expenseID: string; login: string};
type Step = (scene: Scene) => string | undefined;

const readAction = ({app}: Device, reportID: string, actionID: string) => app.Korund.get(memberKey(REPORT_ACTIONS, reportID))?.[actionID];

function findChatWith(device: Device, login: string): string | undefined {
    const people = Object.values(device.app.Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST) ?? {});
    const accountID = people.find((person) => person?.login === login)?.accountID ?? 0;
    return device.actions.model.getChatByParticipants([device.accountID, accountID])?.reportID;
}

// What makes a chat by itself when the device doesn't know of one. Each gives the ID of that chat.

const STEPS_OF_ALL: Record<string, Step> = {
    'a reply': ({device, messageID}) => {
        device.actions.navigateToAndOpenChildReport(undefined, readAction(device, ROOM, messageID), ROOM);
        return readAction(device, ROOM, messageID)?.childReportID;
    },
    'following a message': ({device, messageID}) => {
        device.actions.toggleSubscribeToChildReport(undefined, readAction(device, ROOM, messageID), ROOM);
        return readAction(device, ROOM, messageID)?.childReportID;
    },
    'a chat': ({device, login}) => {
        device.actions.navigateToAndOpenReport([login]);
        return findChatWith(device, login);
    },
    'what is owed': ({device, login}) => {
        const participantParams = {participant: {login}};
        return findNewExpense(device, () => device.actions.requestMoney({participantParams, transactionParams: LUNCH, shouldHandleNavigation: false})).reportID;
    },
};

const STEPS_OF_OWNER: Record<string, Step> = {
    ...STEPS_OF_ALL,
    'a task': ({device, login}) => {
        draftTask(device, 'Water the fig', {accountID: 987_654, login})();
        return findChatWith(device, login);
    },
    'a debt': ({device, login}) => {
        device.actions.requestMoney({participantParams: {participant: {login}}, transactionParams: LUNCH, shouldHandleNavigation: false});
        return findChatWith(device, login);
    },
    'a look at an expense': ({device, reportID, expenseID}) => device.actions.ensureExpenseThreadID(readAction(device, reportID, expenseID)),
    'a new member': ({device, login}) => {
        const isExpenseChat = (report: {policyID?: string; chatType?: string} | undefined) =>
            report?.policyID === WORKSPACE_ID && report.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT;
        const listChats = () => Object.values(device.app.Korund.getAll(REPORT)).filter(isExpenseChat);
        const before = new Set(listChats().map((chat) => chat?.reportID));
        device.actions.people.addMembersToWorkspace({[login]: 876_543}, 'Welcome', WORKSPACE_ID, CONST.POLICY.ROLE.USER);
        return listChats().find((chat) => !before.has(chat?.reportID))?.reportID;
    },
};

async function showScenes(devices: readonly Device[], steps: Record<string, Step>): Promise<Array<Omit<Scene, 'device'>>> {
    const [first, second] = devices as [Device, Device];
    const [author, chatReportID] = [new TestClient(world.server.url), world.findExpenseChat(first).reportID];
    await author.signIn(world.server.services.store.getDetails(first.accountID).login ?? '');
    const scenes = Object.keys(steps).map((_name, index) => ({
        messageID: createID(),
        reportID: createID(),
        expenseID: createID(),
        login: `new.${index}@example.com`,
    }));
    for (const {messageID, reportID, expenseID} of scenes) {
        await author.send('AddComment', {reportID: ROOM, reportActionID: messageID, reportComment: 'Lunch?'});
        await author.send('RequestMoney', {
            amount: 1250,
            currency: 'USD',
            created: '2026-01-15',
            transactionID: createID(),
            reportActionID: expenseID,
            chatReportID,
            iouReportID: reportID,
        });
    }
    const isOnePerson = first.accountID === second.accountID;
    for (const reportID of [ROOM, ...(isOnePerson ? scenes.map((scene) => scene.reportID) : [])]) {
        await Promise.all(devices.map((device) => device.openReport(reportID)));
    }
    await world.settle();
    return scenes;
}

const note = (name: string, index: number) => new File([name], `${name} ${index}.txt`, {type: 'text/plain'});

/** Both do all steps before either has heard of the other. In each new chat they write, send a file, and leave something typed. */
async function play(names: readonly string[], steps: Record<string, Step>, isSecondLate: boolean) {
    const devices = [await world.signIn(names[0] ?? ''), await world.signIn(names[1] ?? '')];
    const scenes = await showScenes(devices, steps);
    const loginOf = (index: number) => world.server.services.store.getDetails(devices[index]?.accountID ?? 0).login ?? '';
    const moves = devices.map(({app}) => {
        watchNavigation('/home', app.Navigation);
        return jest.spyOn(app.Navigation, 'replaceReport');
    });
    await Promise.all(devices.slice(Number(isSecondLate)).map((device) => device.goOffline()));
    const shown = Object.entries(steps).map(([name, step], row) =>
        devices.map((device, index) => {
            const scene = scenes[row] as Omit<Scene, 'device'>;
            const reportID = step({...scene, device, ...(names[0] !== names[1] && {login: loginOf(1 - index)})}) ?? '';
            device.actions.addAttachmentWithComment(reportID, reportID, [], note(name, index), `Said by ${index}`);
            device.actions.saveReportDraftComment(reportID, `Typed by ${index}`);
            return reportID;
        }),
    );
    await world.settle();
    await Promise.all(devices.map((device) => device.goOnline()));
    await world.settle();

    const {store} = world.server.services;
    const isThere = (reportID = '') => !!store.getReport(reportID);
    await waitUntil('the chats that were made twice have gone', () =>
        devices.every(({app}, index) => shown.every((ids) => isThere(ids[index]) || !app.Korund.get(memberKey(REPORT, ids[index] ?? ''))?.reportID)),
    );
    const results = Object.keys(steps).map((name, row) => {
        const ids = shown[row] ?? [];
        const stayed = [...new Set(ids.filter(isThere))];
        const said = stayed.flatMap((id) => store.actions.readPage(id, 99).actions.map(({message}) => [message].flat()[0]?.html ?? ''));
        return [
            name,
            {
                chats: stayed.length,
                said: ['Said by 0', 'Said by 1', `${name} 0.txt`, `${name} 1.txt`].map((words) => said.filter((html) => html.includes(words)).length),
                typed: devices.map(({app}) => app.Korund.get(memberKey(REPORT_DRAFT_COMMENT, stayed[0] ?? ''))),
                isLedThere: ids.every((id, index) => isThere(id) || moves[index]?.mock.calls.some(([from, to]) => from === id && to === stayed[0])),
            },
        ];
    });
    const differences = await Promise.all(devices.map((device) => auditChats(world, device)));
    const errors = await Promise.all(devices.map(async (device) => findErrors(await device.readRecords())));
    return {...Object.fromEntries(results), differences: differences.flat(), errors: errors.flat()};
}

test.each([
    ['two devices of one person', ['maya', 'maya'], STEPS_OF_OWNER, false],
    ['two devices of one person, one of them later,', ['maya', 'maya'], STEPS_OF_OWNER, true],
    ['two people', ['tomas', 'priya'], STEPS_OF_ALL, false],
    ['two people, one of them later,', ['tomas', 'priya'], STEPS_OF_ALL, true],
])('%s begin the same chats, and end in one of each with all that they wrote', async (_who, names, steps, isSecondLate) => {
    const whole = {chats: 1, said: [1, 1, 1, 1], typed: ['Typed by 0', 'Typed by 1'], isLedThere: true};
    const expected = Object.fromEntries(Object.keys(steps).map((name) => [name, whole]));
    expect(await play(names, steps, isSecondLate)).toEqual({...expected, differences: [], errors: []});
});

test('who comes to the end of the way in on two devices gets its tasks once, and what was done with them counts', async () => {
    const devices = [await world.signIn('leo'), await world.signIn('leo')];
    const chatID = devices[0]?.app.Korund.get(KORUNDKEYS.DOVETTA_REPORT_ID) ?? '';
    await Promise.all(devices.map((device) => device.openReport(chatID)));
    await Promise.all(devices.map((device) => device.goOffline()));
    const shown = devices.map((device, index) => {
        watchNavigation('/home', device.app.Navigation);
        finishOnboarding(device);
        const taskID = device.app.Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED)?.startChat ?? '';
        device.actions.addComment(taskID, taskID, [], `Said by ${index}`);
        return taskID;
    });
    await Promise.all(devices.map((device) => device.goOnline()));
    await world.settle();

    const {store} = world.server.services;
    const [taskID = '', ...others] = shown.filter((id) => store.getReport(id));
    expect(others).toEqual([]);
    const said = store.actions.readPage(taskID, 9).actions.map(({message}) => [message].flat()[0]?.html);
    expect(said).toEqual(expect.arrayContaining(['Said by 0', 'Said by 1']));
    expect(await Promise.all(devices.map((device) => auditChats(world, device)))).toEqual([[], []]);
    for (const {accountID, app} of devices) {
        expect(app.Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED)).toEqual(store.getOwn(accountID, KORUNDKEYS.NVP_INTRO_SELECTED));
    }
});
