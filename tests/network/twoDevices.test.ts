import {control, type RunningServer, startServer, TestClient} from '../../server/testing';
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

function findSharedChat(accountIDs: number[]): string {
    const {store} = server.services;
    const [mine = 0, other = 0] = accountIDs;
    const chat = store.listReportsOf(mine).find((id) => {
        const report = store.getReport(id);
        return report?.type === 'chat' && !report.chatType && store.listReportMembers(id).join() === [mine, other].sort().join();
    });
    return chat ?? '';
}

beforeAll(async () => {
    server = await startServer({isDev: true});
    maya = new TestDevice(server);
    priya = new TestDevice(server);
    await maya.signIn(MAYA);
    await priya.signIn(PRIYA);
    reportID = findSharedChat([MAYA, PRIYA].map((login) => server.services.accounts.findByLogin(login)?.accountID ?? 0));
});

afterAll(async () => {
    maya?.app.channel.disconnect();
    priya?.app.channel.disconnect();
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
async function hear(device: TestDevice, reportActionID: string, timeoutMs = 1000): Promise<number> {
    const start = performance.now();
    let text: string | undefined;
    while (text === undefined) {
        if (performance.now() - start > timeoutMs) {
            throw new Error(`The message ${reportActionID} did not arrive within ${timeoutMs} ms.`);
        }
        text = (await device.readMessages(reportID))[reportActionID];
        await new Promise((resolve) => {
            setTimeout(resolve, 2);
        });
    }
    return performance.now() - start;
}

async function expectSameRecords(): Promise<void> {
    await Promise.all([maya, priya].map(({app}) => app.queue.waitForIdle()));
    expect(await maya.readMessages(reportID)).toEqual(await priya.readMessages(reportID));
    expect(await maya.findLeftovers()).toEqual([]);
    expect(await priya.findLeftovers()).toEqual([]);
}

test('what one writes appears at the other within a second', async () => {
    await hear(priya, say(maya, 'Can you hear me?'));
    await hear(maya, say(priya, 'Yes'));
    await expectSameRecords();
});
