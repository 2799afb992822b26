import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {FESTIVAL_ID} from '../demo/festival';
import {createID} from '../records/builders';
import {control, findValue, type RunningServer, startServer, TestClient} from '../testing';

const {RECEIPT_STATE} = CONST.IOU;

let server: RunningServer;
let maya: TestClient;

beforeAll(async () => {
    server = await startServer({isDev: true});
    maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
});
afterAll(() => server.close());
afterEach(() => control(server.url, {do: 'clear'}));

const pass = (milliseconds: number) => control(server.url, {do: 'moveClock', milliseconds});

test('a receipt is read once the clock has come so far, and cannot be read when a test wants it so', async () => {
    const scan = async () => {
        const transactionID = createID();
        const receipt = new File(['x'], 'receipt.png', {type: 'image/png'});
        const expense = {
            transactionID,
            reportActionID: createID(),
            amount: 0,
            currency: 'USD',
            created: '2026-01-31',
            merchant: '',
            receipt,
            receiptState: RECEIPT_STATE.SCAN_READY,
        };
        expect((await maya.send('TrackExpense', expense)).jsonCode).toBe(200);
        await pass(60_000);
        return server.services.store.getTransaction(transactionID);
    };
    await control(server.url, {do: 'troubleOutside', system: 'receiptReader', trouble: 'unreadable', times: 1});
    expect(await scan()).toMatchObject({receipt: {state: RECEIPT_STATE.SCAN_FAILED}});
    expect(await scan()).toMatchObject({merchant: 'Corner Coffee', receipt: {state: RECEIPT_STATE.SCAN_COMPLETE}});
});

test.each([
    [undefined, {isSuccessful: true, isConnected: true}, true],
    ['failedSync', {isSuccessful: false, isConnected: true, isAuthenticationError: false}, false],
    ['wrongPassword', {isSuccessful: false, isConnected: false, isAuthenticationError: true}, false],
] as const)('a sync with trouble %s ends with what became of it, after all its stages', async (trouble, lastSync, hasLists) => {
    await control(server.url, {do: 'reset'});
    await maya.signIn('maya@example.com');
    if (trouble) {
        await control(server.url, {do: 'troubleOutside', system: 'xero', trouble});
    }
    const progressKey = `policyConnectionSyncProgress_${FESTIVAL_ID}`;
    const begun = await maya.send('SyncPolicyToXero', {policyID: FESTIVAL_ID});
    expect(findValue(begun, progressKey)).toMatchObject({stageInProgress: 'startingImportXero', connectionName: 'xero'});
    await pass(60_000);
    const {korundData = []} = await maya.send('GetMissingKorundMessages', {updateIDFrom: Number(begun.lastUpdateID)});
    expect(korundData.findLast(({key}) => key === progressKey)).toMatchObject({value: {stageInProgress: 'jobDone'}});
    const {store} = server.services;
    expect(store.getPolicy(FESTIVAL_ID)?.connections?.xero?.lastSync).toMatchObject(lastSync);
    expect(!!store.get(memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, FESTIVAL_ID))?.['Artist fees']).toBe(hasLists);
});

test('an accounting system can lock the workspace out by itself', async () => {
    await control(server.url, {do: 'happenOutside', system: 'xero', event: 'revoke', sent: {policyID: FESTIVAL_ID}});
    expect(server.services.store.getPolicy(FESTIVAL_ID)?.connections?.xero?.lastSync).toMatchObject({isConnected: false, isAuthenticationError: true});
});

test.each([
    [{do: 'troubleOutside', system: 'nobody', trouble: 'any'}, 'identityCheck, identityServices'],
    [{do: 'troubleOutside', system: 'xero', trouble: 'any'}, 'Known are: failedSync, hangingSync, wrongPassword'],
    [{do: 'happenOutside', system: 'xero', event: 'toString'}, 'Known are: revoke.'],
] as const)('a misspelt order %j says what there is', async (order, message) => {
    await expect(control(server.url, order)).rejects.toThrow(message);
});
