/*
 * Starts one development server for all tests and sends it orders through `control`, then checks
 * what a client gets back. Before each test a reset clears earlier troubles and fills the server
 * anew. The troubles ordered here hit one request, so what follows shows that the server is back
 * to normal.
 */
import {createID} from '../records/builders';
import {control, findValue, type RunningServer, startServer, TestClient} from '../testing';

const MAYA = 'maya@example.com';
const PING = {pingID: '1', pingTimestamp: 1};

let server: RunningServer;
let client: TestClient;

beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());
beforeEach(async () => {
    // The reset signs everybody out, so it has to come before the new client signs in.
    await control(server.url, {do: 'reset'});
    client = new TestClient(server.url);
    await client.signIn(MAYA);
});

// Each row holds the order, the HTTP status and a part of the answer's body. Several refusals come
// with status 200 and show only in `jsonCode`.
test.each([
    [{as: 'withheld'}, 200, {jsonCode: 460}],
    [{as: 'accountDeleted'}, 200, {jsonCode: 408, message: 'The account you are trying to use is deleted.'}],
    [{as: 'supportNotAllowed'}, 200, {jsonCode: 411, message: 'You are not authorized to take this action when support logged in.'}],
    [{as: 'notAuthenticated'}, 200, {jsonCode: 407}],
    [{as: 'throttled'}, 429, {message: 'Too many requests, please wait'}],
    [{as: 'duplicateRecord'}, 409, {message: 'A record already exists with this ID'}],
    [{jsonCode: 402, message: 'No.'}, 200, {jsonCode: 402, message: 'No.'}],
] as const)('refuses the next request with %j, and only that one', async (refusal, status, answer) => {
    // The order names a command, so `OpenApp` passes without using up the one time.
    await control(server.url, {do: 'refuse', command: 'PusherPing', times: 1, ...refusal});
    expect((await client.send('OpenApp')).jsonCode).toBe(200);
    const form = new FormData();
    form.append('authToken', client.authToken ?? '');
    // A plain request, because the test needs the HTTP status and the raw body.
    const refused = await fetch(`${server.url}api/PusherPing`, {method: 'POST', body: form});
    expect(refused.status).toBe(status);
    expect(await refused.json()).toMatchObject(answer);
    expect((await client.send('PusherPing', PING)).jsonCode).toBe(200);
});

test('an answer that is lost on its way back can be had by asking again', async () => {
    const reportID = String(Object.values(findValue(await client.send('OpenApp'), 'report_')).map((report) => (report as {reportID: string}).reportID)[0]);
    const comment = {reportID, reportActionID: createID(), reportComment: 'Sent twice'};
    await control(server.url, {do: 'drop', command: 'AddComment', when: 'after', times: 1});
    // The comment is saved although its answer is lost. Sending the same `reportActionID` again
    // must succeed and leave a single row.
    await expect(client.send('AddComment', comment)).rejects.toThrow();
    expect((await client.send('AddComment', comment)).jsonCode).toBe(200);
    expect(server.services.database.all('SELECT 1 FROM actions WHERE actionID = ?', comment.reportActionID)).toHaveLength(1);
});

test('answers late', async () => {
    await control(server.url, {do: 'delay', milliseconds: 150, times: 1});
    const start = performance.now();
    await client.send('PusherPing', PING);
    // Five milliseconds of slack, as timers may fire slightly early.
    expect(performance.now() - start).toBeGreaterThanOrEqual(145);
});

test('a server without the flag takes no orders', async () => {
    const closed = await startServer({state: 'empty'});
    await expect(control(closed.url, {do: 'reset'})).rejects.toThrow('--dev');
    await closed.close();
});
