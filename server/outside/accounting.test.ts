import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {WORKSPACE_ID} from '../demo/studio';
import {createID} from '../records/builders';
import {control, type RunningServer, startServer, TestClient} from '../testing';

const {LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION, POLICY_CATEGORIES, POLICY_CONNECTION_SYNC_PROGRESS, POLICY_TAGS} = KORUNDKEYS.COLLECTION;
const DAY_MS = 24 * 60 * 60 * 1000;
const {EXPORTED_TO_INTEGRATION, INTEGRATION_SYNC_FAILED, INTEGRATIONS_MESSAGE} = CONST.REPORT.ACTIONS.TYPE;

let server: RunningServer;
let maya: TestClient;

beforeAll(async () => {
    server = await startServer({isDev: true});
    maya = new TestClient(server.url);
});
afterAll(() => server.close());
beforeEach(async () => {
    await control(server.url, {do: 'reset'});
    await maya.signIn('maya@example.com');
});

const pass = () => control(server.url, {do: 'moveClock', milliseconds: 60_000});
const order = (trouble: string) => control(server.url, {do: 'troubleOutside', system: 'quickbooksOnline', trouble, times: 1});
const readPolicy = () => server.services.store.getPolicy(WORKSPACE_ID);
const readConnection = () => readPolicy()?.connections?.quickbooksOnline;
const readProgress = () => server.services.store.get(memberKey(POLICY_CONNECTION_SYNC_PROGRESS, WORKSPACE_ID))?.stageInProgress;

/** Signs in on the stand-in's page as a browser would. */
async function signInOutside(company: string): Promise<string> {
    const {shortLivedAuthToken} = await maya.send('OpenVetusLink');
    const address = `${server.url}api/ConnectPolicyToQuickbooksOnline?policyID=${WORKSPACE_ID}&shortLivedAuthToken=${shortLivedAuthToken}`;
    const page = await (await fetch(address)).text();
    const purpose = /name="purpose" value="([^"]+)"/.exec(page)?.[1] ?? '';
    // The token is spent.
    expect((await fetch(address)).status).toBe(404);
    const body = new URLSearchParams({purpose, company});
    return (await fetch(address, {method: 'POST', body, redirect: 'manual'})).headers.get('location') ?? '';
}

const findReport = (statusNum: number) =>
    server.services.store
        .listReportsOfPolicy(WORKSPACE_ID)
        .find((report) => report.type === CONST.REPORT.TYPE.EXPENSE && report.statusNum === statusNum && report.managerID === maya.accountID);
const listMessages = (reportID: string) =>
    server.services.store.actions.listNamed(reportID, EXPORTED_TO_INTEGRATION, INTEGRATIONS_MESSAGE).map(({actionName}) => actionName);

test('signing in connects a workspace, whose lists come as its settings want them', async () => {
    expect(await signInOutside('harbour')).toBe('/connection-complete');
    expect(readConnection()?.config.companyName).toBe('Harbour & Lane Ltd');
    expect(readProgress()).toBe('startingImportQBO');
    await pass();
    expect([readConnection()?.lastSync?.isSuccessful, readConnection()?.data?.vendors?.length, readProgress()]).toEqual([true, 4, 'jobDone']);
    expect(server.services.store.get(memberKey(POLICY_CATEGORIES, WORKSPACE_ID))?.Advertising).toMatchObject({enabled: true});

    const choose = (command: 'UpdateQuickbooksOnlineSyncClasses' | 'UpdateQuickbooksOnlineSyncTax', value: unknown) =>
        maya.send(command, {policyID: WORKSPACE_ID, settingValue: JSON.stringify(value)});
    const readTags = () => server.services.store.get(memberKey(POLICY_TAGS, WORKSPACE_ID))?.Classes?.tags;
    const readField = () => Object.values(readPolicy()?.fieldList ?? {}).find(({name}) => name === 'Classes')?.values;
    await choose('UpdateQuickbooksOnlineSyncClasses', 'TAG');
    expect([Object.keys(readTags() ?? {}), readField(), readPolicy()?.areTagsEnabled]).toEqual([['Events', 'Retail', 'Wholesale'], undefined, true]);
    await choose('UpdateQuickbooksOnlineSyncClasses', 'REPORT_FIELD');
    expect([readTags(), readField()]).toEqual([undefined, ['Events', 'Retail', 'Wholesale']]);
    await choose('UpdateQuickbooksOnlineSyncTax', true);
    expect(readPolicy()?.taxRates?.taxes).toMatchObject({QBO_TAX: {value: '6.25%'}});
});

test('what the system brings is changed over there, until it is disconnected; its employees become members', async () => {
    await signInOutside('harbour');
    await pass();
    const changes = [
        ['CreateWorkspaceCategories', {categories: '[{"name": "Ours"}]'}],
        ['RenameWorkspaceCategory', {categories: '{"Advertising": "Posters"}'}],
        ['DeleteWorkspaceCategories', {categories: '["Advertising"]'}],
        ['CreatePolicyTag', {tags: '[{"name": "Ours"}]'}],
        ['UpdatePolicyTaxValue', {taxCode: 'QBO_TAX', taxRate: '9%'}],
    ] as const;
    await maya.send('UpdateQuickbooksOnlineSyncTax', {policyID: WORKSPACE_ID, settingValue: 'true'});
    for (const [command, sent] of changes) {
        expect([command, (await maya.send(command, {policyID: WORKSPACE_ID, ...sent})).jsonCode]).toEqual([command, 403]);
    }
    const gate = {policyID: WORKSPACE_ID, categories: '[{"name": "Advertising", "enabled": false}]'};
    expect((await maya.send('SetWorkspaceCategoriesEnabled', gate)).jsonCode).toBe(200);

    await maya.send('UpdateQuickbooksOnlineSyncPeople', {policyID: WORKSPACE_ID, settingValue: 'true'});
    expect(readPolicy()?.employeeList?.['piet.moreau@example.com']).toMatchObject({role: 'user', submitsTo: 'greta.vance@example.com'});

    await maya.send('RemovePolicyConnection', {policyID: WORKSPACE_ID, connectionName: 'quickbooksOnline'});
    for (const [command, sent] of changes) {
        expect([command, (await maya.send(command, {policyID: WORKSPACE_ID, ...sent})).jsonCode]).not.toEqual([command, 403]);
    }
});

test('whoever cancels, or has no right to the workspace, connects nothing', async () => {
    expect(await signInOutside('')).toBe('/connection-complete');
    await maya.signIn('leo@example.com');
    await signInOutside('harbour');
    expect(readConnection()).toBeUndefined();
});

test.each([
    ['importVendors', {isConnected: true, isAuthenticationError: false}],
    ['wrongPassword', {isConnected: false, isAuthenticationError: true}],
] as const)('a first sync with trouble %s leaves no stage behind, and the next one mends it', async (trouble, lastSync) => {
    await order(trouble);
    await signInOutside('harbour');
    await pass();
    expect(readConnection()?.lastSync).toMatchObject({isSuccessful: false, ...lastSync});
    expect(readProgress()).toBeUndefined();
    expect((await maya.send('SyncPolicyToQuickbooksOnline', {policyID: WORKSPACE_ID})).jsonCode).toBe(200);
    await pass();
    expect(readConnection()?.lastSync).toMatchObject({isSuccessful: true, isAuthenticationError: false});
});

test('an approved report is exported by itself; a refused export says why and can be tried again', async () => {
    await signInOutside('harbour');
    await pass();
    const report = findReport(CONST.REPORT.STATUS_NUM.SUBMITTED);
    const reportID = report?.reportID ?? '';
    await order('refusedExport');
    expect((await maya.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID(), full: true})).jsonCode).toBe(200);
    await pass();
    expect(server.services.store.getReport(reportID)).toMatchObject({isExportedToIntegration: false, hasExportError: true});
    expect(listMessages(reportID)).toEqual([EXPORTED_TO_INTEGRATION, INTEGRATIONS_MESSAGE]);

    const again = {
        reportIDList: reportID,
        connectionName: 'quickbooksOnline',
        type: 'MANUAL',
        optimisticReportActions: JSON.stringify({[reportID]: createID()}),
    };
    expect((await maya.send('ReportExport', again)).jsonCode).toBe(200);
    expect(server.services.store.getReport(reportID)).toMatchObject({isExportedToIntegration: true, hasExportError: false});
});

test('a workspace is synced each day, and its admins hear of a failure', async () => {
    await signInOutside('harbour');
    await pass();
    const before = readConnection()?.lastSync?.successfulDate ?? '';
    await control(server.url, {do: 'moveClock', milliseconds: DAY_MS + 60_000});
    expect(Date.parse(readConnection()?.lastSync?.successfulDate ?? '') - Date.parse(before)).toBeGreaterThan(60_000);
    await order('failedSync');
    await control(server.url, {do: 'moveClock', milliseconds: DAY_MS});
    expect(server.services.store.actions.listNamed(String(readPolicy()?.chatReportIDAdmins), INTEGRATION_SYNC_FAILED)).toHaveLength(1);
});

test('disconnecting takes away the connection and what works through it, and what was imported stays', async () => {
    await signInOutside('harbour');
    await pass();
    const workspaceAccountID = readPolicy()?.workspaceAccountID ?? 0;
    const isReconciling = () => server.services.store.get(memberKey(LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION, workspaceAccountID))?.value;
    const reconciliation = {shouldUseContinuousReconciliation: true, ledgerraCardContinuousReconciliationConnection: 'quickbooksOnline'};
    await maya.send('ToggleCardContinuousReconciliation', {workspaceAccountID, ...reconciliation});
    expect(isReconciling()).toBe(true);
    expect((await maya.send('RemovePolicyConnection', {policyID: WORKSPACE_ID, connectionName: 'quickbooksOnline'})).jsonCode).toBe(200);
    expect([readConnection(), readProgress(), isReconciling()]).toEqual([undefined, undefined, undefined]);
    expect(server.services.store.get(memberKey(POLICY_CATEGORIES, WORKSPACE_ID))?.Advertising).toBeTruthy();
});
