import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {getUserChannelName} from '../../server/channel/names';
import {control, type RunningServer, startServer} from '../../server/testing';
import {pause} from '../setup/pause';
import {TestDevice} from './TestDevice';
import {waitUntil} from './waitUntil';

const MAYA = 'maya@example.com';
const PRIYA = 'priya@example.com';
const LEO = 'leo@example.com';

let server: RunningServer;
let maya: TestDevice;
let priya: TestDevice;
/** The chat of the two. */
let reportID: string;
let nextID = 9_000_000_000;

function findSharedChat(mine: number, other: number): string {
    const {store} = server.services;
    const chat = store.listReportsOf(mine).find((id) => {
        const report = store.getReport(id);
        return report?.type === 'chat' && !report.chatType && store.listReportMembers(id).join() === [mine, other].sort().join();
    });
    return chat ?? '';
}

beforeAll(async () => {
    server = await startServer({isDev: true});
    maya = new TestDevice(server, () => undefined);
    priya = new TestDevice(server, () => undefined);
    await maya.signIn(MAYA);
    await priya.signIn(PRIYA);
    reportID = findSharedChat(maya.accountID, priya.accountID);
});

afterAll(async () => {
    maya?.stop();
    priya?.stop();
    await server.close();
});

afterEach(() => control(server.url, {do: 'clear'}));

/** Writes a message and returns what it takes to find it again. */
function say(device: TestDevice, text: string): string {
    const reportActionID = String(nextID++);
    device.comment(reportID, reportActionID, text);
    return reportActionID;
}

/** Waits for a message on a device. Resolves with the milliseconds that it took. */
async function hear(device: TestDevice, reportActionID: string): Promise<number> {
    const start = performance.now();
    await waitUntil(`the message ${reportActionID} has arrived`, async () => reportActionID in (await device.readMessages(reportID)));
    return performance.now() - start;
}

async function expectSameRecords(): Promise<void> {
    await Promise.all([maya, priya].map(({app}) => app.queue.waitForIdle()));
    expect(await maya.readMessages(reportID)).toEqual(await priya.readMessages(reportID));
    expect(await maya.findLeftovers()).toEqual([]);
    expect(await priya.findLeftovers()).toEqual([]);
}

test('what one writes appears at the other within a second', async () => {
    const questions: number[] = [];
    const answers: number[] = [];
    // A busy machine may stand still during one message, but hardly during all of them.
    for (let round = 0; round < 5; round++) {
        questions.push(await hear(priya, say(maya, 'Can you hear me?')));
        answers.push(await hear(maya, say(priya, 'Yes')));
    }
    expect(Math.min(...questions)).toBeLessThan(1000);
    expect(Math.min(...answers)).toBeLessThan(1000);
    await expectSameRecords();
});

test('when both write while one is offline, both end with the same records', async () => {
    await priya.goOffline();
    const written = [say(maya, 'One'), say(priya, 'Two, on a plane'), say(maya, 'Three'), say(priya, 'Four, on a plane')];
    await maya.app.queue.waitForIdle();
    expect(Object.keys(await priya.readMessages(reportID))).not.toContain(written[0]);

    await priya.goOnline();
    for (const reportActionID of written) {
        await hear(priya, reportActionID);
        await hear(maya, reportActionID);
    }
    await expectSameRecords();
});

test('when both change the same thing at once, both end with what the server has', async () => {
    await control(server.url, {do: 'delay', command: 'AddComment', milliseconds: 5});
    const readLastMessage = async (device: TestDevice) => (await device.read(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID)))?.lastMessageText;
    for (let round = 0; round < 5; round++) {
        const written = [say(maya, `Maya ${round}`), say(priya, `Priya ${round}`)];
        for (const reportActionID of written) {
            await Promise.all([hear(maya, reportActionID), hear(priya, reportActionID)]);
        }
        await expectSameRecords();
        const onServer = server.services.store.getReport(reportID)?.lastMessageText;
        expect([await readLastMessage(maya), await readLastMessage(priya)]).toEqual([onServer, onServer]);
    }
});

test('a device that takes on another account without a sign-out hears what that one is told, and nothing of the first', async () => {
    const device = new TestDevice(server, () => undefined);
    try {
        await device.signIn(LEO);
        device.app.resetSyncForNextAccount();
        await device.app.Korund.clear([KORUNDKEYS.SESSION]);
        await device.openSession(MAYA);
        await device.loadData();
        await control(server.url, {do: 'tell', login: LEO, korundData: [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT, '1'), {reportName: "Leo's"})]});
        await hear(device, say(priya, 'For Maya'));
        await hear(device, say(priya, 'And this too'));
        expect(await device.read(memberKey(KORUNDKEYS.COLLECTION.REPORT, '1'))).toBeUndefined();
    } finally {
        device.stop();
    }
});

test('a message that is lost on its way comes with the next one', async () => {
    await control(server.url, {do: 'losePushes', login: PRIYA});
    const lost = say(maya, 'Lost');
    await maya.app.queue.waitForIdle();
    await hear(priya, say(maya, 'Found'));
    expect(await priya.readMessages(reportID)).toHaveProperty(lost);
    await expectSameRecords();
});

test('what happens between the loading of the data and the first word of the channel comes by itself', async () => {
    const phone = new TestDevice(server, () => undefined);
    try {
        await phone.openSession(MAYA);
        await phone.loadData();
        const early = say(priya, 'You are quick');
        await priya.app.queue.waitForIdle();
        await phone.listen();
        await hear(phone, early);
    } finally {
        phone.stop();
    }
});

test('a broken connection to the channel is mended, and what was missed is fetched', async () => {
    const socketID = maya.app.channel.getPusherSocketID();
    await control(server.url, {do: 'disconnectChannel', login: MAYA});
    await hear(maya, say(priya, 'While you were away'));
    expect(maya.app.channel.getPusherSocketID()).not.toBe(socketID);
    await expectSameRecords();
});

test('so is one that had died while nobody looked at the app', async () => {
    // Whoever looks again is told at once what there is. Only then does the device notice that its channel is dead.
    maya.app.connection.triggerReconnectionCallbacks('app became active');
    await pause(0);
    await maya.app.queue.waitForIdle();
    await control(server.url, {do: 'disconnectChannel', login: MAYA});
    await hear(maya, say(priya, 'There you are'));
    await expectSameRecords();
});

test('where the channel brings nothing, the answer to a ping shows that there is something to fetch', async () => {
    await control(server.url, {do: 'losePushes', login: PRIYA});
    const lost = say(maya, 'Can you hear me through this firewall?');
    await maya.app.queue.waitForIdle();
    priya.app.api.write(priya.app.WRITE_COMMANDS.PUSHER_PING, {pingID: '1', pingTimestamp: Date.now()});
    await hear(priya, lost);
    await expectSameRecords();
});

test.each<[string, unknown]>([
    ['text that is no JSON', '<html>'],
    ['a number', 7],
    ['a piece whose others never come', {id: 'x', index: 0, chunk: '{"updates":', final: false}],
    ['a list of updates that is none', {lastUpdateID: 1e6, previousUpdateID: 0, updates: 'all of them'}],
    ['updates without a type', {lastUpdateID: 1e6, previousUpdateID: 0, updates: [null, {}]}],
    ['a type that this version does not know', {updates: [{eventType: 'somethingNew', data: []}]}],
    ['an unknown key', {updates: [{eventType: 'korundApiUpdate', data: [{korundMethod: 'merge', key: 'keyOfTheFuture', value: 1}, null]}]}],
])('after a damaged push, %s, the next message still comes', async (_name, message) => {
    server.services.channel.send(getUserChannelName(priya.accountID), 'multipleEvents', message);
    await hear(priya, say(maya, 'All right?'));
    await expectSameRecords();
});

test('who signs in after somebody else on the same device sees nothing of them, also in the middle of a gap', async () => {
    const shared = new TestDevice(server, () => undefined);
    await shared.signIn(MAYA);
    await control(server.url, {do: 'losePushes', login: MAYA});
    await control(server.url, {do: 'delay', command: 'GetMissingKorundMessages', milliseconds: 200});
    say(priya, 'Lost on its way');
    await priya.app.queue.waitForIdle();
    say(priya, 'Shows the gap');
    await waitUntil('the device misses something', shared.app.queue.isPaused);
    say(shared, 'Never sent');

    await shared.signOut();
    await shared.signIn(LEO);
    await pause(300);
    expect(await shared.readMessages(reportID)).toEqual({});
    expect(await shared.findLeftovers()).toEqual([]);
    expect(Object.values(await priya.readMessages(reportID))).not.toContain('Never sent');
    shared.stop();
});
