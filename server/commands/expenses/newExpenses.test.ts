/*
 * Each test sends commands over the network to one running server, then checks either the amount
 * that landed in the store or the refusal that came back. The server is shared by all tests, so
 * its data is reset and both clients sign in again before each one. Requests are built by
 * spreading layers of fields, where a later layer overrides an earlier one, and that is how a
 * valid request is turned into a bad one. Tests also reach into the server's services directly, to
 * prepare state or to read what was stored.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {WORKSPACE_ID} from '../../demo/studio';
import {createID} from '../../records/builders';
import {control, type RunningServer, startServer, TestClient} from '../../testing';

// What the app would never send about per diem, invoices and tracked expenses.

let server: RunningServer;
let maya: TestClient;
let priya: TestClient;
let place: {policyID: string; chatReportID: string};

async function signIn(name: string): Promise<TestClient> {
    const client = new TestClient(server.url);
    await client.signIn(`${name}@example.com`);
    return client;
}

beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());
beforeEach(async () => {
    await control(server.url, {do: 'reset'});
    [maya, priya] = [await signIn('maya'), await signIn('priya')];
    const {store} = server.services;
    const chat = store
        .listReportsFor(priya.accountID)
        .find(({chatType, policyID}) => chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT && policyID === WORKSPACE_ID);
    place = {policyID: chat?.policyID ?? '', chatReportID: chat?.reportID ?? ''};
    const policy = store.getPolicy(place.policyID);
    // Written straight to the store, with no command involved. The invoice test counts on this
    // flag, and since the reset runs before every test, it has to be set again here each time.
    store.set(memberKey(KORUNDKEYS.COLLECTION.POLICY, place.policyID), policy && {...policy, areInvoicesEnabled: true});
});

type Fields = Parameters<TestClient['send']>[1];

const newIDs = (...names: string[]) => Object.fromEntries(names.map((name) => [name, createID()]));
/**
 * A function rather than a constant, so that two expenses in one test never share IDs. The amount
 * is sent as 900 and expected back as -900, because expenses are stored negated.
 */
const anExpense = () => ({transactionID: createID(), reportActionID: createID(), amount: 900, currency: 'USD', created: '2026-01-07'});

/** The stored amount, or why there is none: the reason that the person is told, else the code. */
async function attempt(client: TestClient, name: Parameters<TestClient['send']>[0], fields: Fields & {transactionID: string}) {
    // Amounts and codes are both numbers, but the successes expected here are negative, so a 400
    // can only be a refusal. A 200 with nothing stored gives undefined, which matches no expected
    // outcome.
    const {jsonCode, reason} = await client.send(name, fields);
    return jsonCode === 200 ? server.services.store.getTransaction(fields.transactionID)?.amount : (reason ?? jsonCode);
}

const [DESTINATION, DAY] = ['A1B2C3D4E5F60021', 'A1B2C3D4E5F600210'];

// Each row holds a label, the fields that replace the valid ones, and the outcome. In the first,
// two days come to -12,000, so the workspace's rate is 6,000 a day; the rate that was sent would
// have made 1,999,998.
test.each<[string, Fields, number | string]>([
    ["the workspace's rate, whatever was sent", {subRates: `[{"id": "${DAY}", "quantity": 2, "rate": 999999}]`, currency: 'GBP'}, -12_000],
    ['a line that the destination lacks', {subRates: '[{"id": "yacht", "quantity": 1, "rate": 1}]'}, 'rateGone'],
    ['less than no days', {subRates: `[{"id": "${DAY}", "quantity": -1}]`}, 400],
    ['no lines', {subRates: '[]'}, 400],
    ['an unknown destination', {customUnitRateID: 'MOON'}, 'rateGone'],
])('per diem with %s', async (_what, change, outcome) => {
    const days = {
        customUnitRateID: DESTINATION,
        subRates: `[{"id": "${DAY}", "quantity": 1}]`,
        startDateTime: '2026-01-05 08:00:00',
        endDateTime: '2026-01-07 08:00:00',
    };
    // The row's change is spread last so that it wins over the valid trip. The 900 from anExpense
    // is sent too, and must not become the stored amount.
    expect(await attempt(priya, 'CreatePerDiemRequest', {...anExpense(), ...place, ...days, ...change})).toBe(outcome);
});

test('a trip costs what its rate says, and is never shorter than nothing', async () => {
    // The amount of 99,999 is a decoy: the stored figure must follow from the distance alone. For
    // 100 that is 100 × 100 × the rate, rounded and negated.
    const drive = (distance: number) => attempt(priya, 'CreateDistanceRequest', {...anExpense(), ...place, amount: 99_999, distance});
    expect([await drive(100), await drive(-1)]).toEqual([Math.round(-10_000 * CONST.CUSTOM_UNITS.MILEAGE_IRS_RATE), 400]);
});

test('only an admin sends invoices, to somebody else, and never into another chat', async () => {
    const send = (client: TestClient, receiver: Fields) =>
        attempt(client, 'SendInvoice', {
            ...anExpense(),
            ...newIDs('invoiceReportID', 'reportPreviewReportActionID'),
            date: '2026-01-07',
            senderWorkspaceID: place.policyID,
            ...receiver,
        });
    // The last call succeeds with the same client and workspace as the two before it, which shows
    // that those were refused because of the receiver.
    expect([
        await send(priya, {receiverEmail: 'leo@example.com'}),
        await send(maya, {receiverEmail: 'maya@example.com'}),
        await send(maya, {receiverInvoiceRoomID: place.chatReportID}),
        await send(maya, {receiverEmail: 'leo@example.com'}),
    ]).toEqual(['notAllowed', 400, 400, -900]);
});

test('a tracked expense is moved by its owner, once', async () => {
    const expense = anExpense();
    await priya.send('TrackExpense', expense);
    const ids = ['moneyRequestReportID', 'moneyRequestPreviewReportActionID', 'reportPreviewReportActionID', 'modifiedExpenseReportActionID'];
    // Every move repeats the same transaction but brings new report and action IDs, so a second
    // attempt can't be refused merely for reusing them.
    const move = (client: TestClient) => attempt(client, 'AddTrackedExpenseToPolicy', {...expense, ...newIDs(...ids), policyID: place.policyID});
    // The order matters, as the awaits run from left to right. Before the owner's move the other
    // client is told that the expense is gone; afterwards that same request gets notAllowed, as
    // does the owner's own repeat.
    expect([await move(maya), await move(priya), await move(priya), await move(maya)]).toEqual(['gone', -900, 'notAllowed', 'notAllowed']);
});

test('the question about a tracked expense comes after it', async () => {
    const [reportActionID, actionableWhisperReportActionID] = [createID(), createID()];
    // These IDs override the one from anExpense, so both actions can be looked up afterwards.
    await priya.send('TrackExpense', {...anExpense(), reportActionID, actionableWhisperReportActionID});
    const readTime = (id: string) => Date.parse(server.services.store.actions.get(id)?.action.created ?? '');
    // Strictly greater, so two actions created in the same millisecond would fail.
    expect(readTime(actionableWhisperReportActionID)).toBeGreaterThan(readTime(reportActionID));
});

test('an accountant comes into the workspace under the first of their addresses', async () => {
    const {accounts, store} = server.services;
    accounts.addOtherLogin(accounts.ensure('leo@example.com').accountID, 'leo@books.example', true);
    const expense = anExpense();
    await maya.send('TrackExpense', expense);
    const ids = newIDs('modifiedExpenseReportActionID', 'moneyRequestPreviewReportActionID', 'moneyRequestReportID', 'reportPreviewReportActionID');
    // The expense is shared with the address that was added second, not the one the account began
    // with.
    expect(await attempt(maya, 'ShareTrackedExpense', {...expense, ...ids, policyID: WORKSPACE_ID, accountantEmail: 'leo@books.example'})).toBe(-900);
    // Both addresses start with the same prefix, so a list of exactly one shows that the second
    // was not added as another employee.
    expect(Object.keys(store.getPolicy(WORKSPACE_ID)?.employeeList ?? {}).filter((login) => login.startsWith('leo'))).toEqual(['leo@example.com']);
});
