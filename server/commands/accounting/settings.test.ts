/*
 * Runs accounting commands against a real server as one signed-in user and compares the workspace
 * in the store afterwards. Both tables of cases share that server and one workspace, so a case
 * first writes the connections it needs through setConnections, past the commands themselves. The
 * command then goes over the client, and the result is read straight from the store.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Connections} from '@/types';
import {WORKSPACE_ID} from '../../demo/studio';
import {type RunningServer, startServer, TestClient} from '../../testing';

let server: RunningServer;
let maya: TestClient;

const {QBO, QBD, XERO, NETSUITE, SAGE_INTACCT} = CONST.POLICY.CONNECTIONS.NAME;
const policyKey = memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID);
/**
 * NetSuite keeps its config one level deeper, under options, so its empty entry has another shape
 * than the other four.
 */
const ALL_SYSTEMS: Connections = {
    [QBO]: {config: {}},
    [QBD]: {config: {}},
    [XERO]: {config: {}},
    [NETSUITE]: {options: {config: {}}},
    [SAGE_INTACCT]: {config: {}},
};

beforeAll(async () => {
    server = await startServer();
    maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
});
afterAll(() => server.close());

const setConnections = (connections: Connections | undefined) => {
    // The exporter is dropped on the way, because the second table's commands set it on the
    // workspace and it would otherwise carry over into the next case.
    const {exporter: _exporter, ...policy} = server.services.store.getPolicy(WORKSPACE_ID) ?? {};
    // What was read is a workspace.
    server.services.store.set(policyKey, {...policy, connections} as never);
};

const TOMAS = 'tomas@example.com';

test.each([
    ['UpdateQuickbooksOnlineSyncClasses', {settingValue: '"TAG"'}, {[QBO]: {config: {syncClasses: 'TAG'}}}],
    ['UpdateQuickbooksOnlineAutoSync', {settingValue: 'true'}, {[QBO]: {config: {autoSync: {enabled: true}}}}],
    [
        'UpdateQuickbooksOnlineAutoCreateVendor',
        {autoCreateVendor: 'false', nonReimbursableBillDefaultVendor: '"12"'},
        {[QBO]: {config: {autoCreateVendor: false, nonReimbursableBillDefaultVendor: '12'}}},
    ],
    [
        'UpdateQuickbooksDesktopReimbursableExpensesExportDestination',
        {reimbursableExpensesExportDestination: 'check', reimbursableExpensesAccount: '7'},
        {[QBD]: {config: {export: {reimbursable: 'check', reimbursableAccount: '7'}}}},
    ],
    ['UpdateXeroMapping', {settingValue: '{"trackingCategory_1": "TAG"}'}, {[XERO]: {config: {mappings: {trackingCategory_1: 'TAG'}}}}],
    ['UpdateXeroAccountingMethod', {accountingMethod: 'CASH'}, {[XERO]: {config: {export: {accountingMethod: 'CASH'}}}}],
    ['UpdateNetsuiteSubsidiary', {subsidiary: 'North', subsidiaryID: '3'}, {[NETSUITE]: {options: {config: {subsidiary: 'North', subsidiaryID: '3'}}}}],
    ['UpdateNetsuiteAutoSync', {enabled: true}, {[NETSUITE]: {config: {autoSync: {enabled: true}}, options: {config: {}}}}],
    ['UpdateSageIntacctApprovalMode', {value: ''}, {[SAGE_INTACCT]: {config: {approvalMode: ''}}}],
    ['UpdateSageIntacctSyncTaxConfiguration', {enabled: true}, {[SAGE_INTACCT]: {config: {tax: {syncTax: true}}}}],
] as const)('%s with %j changes that and nothing else', async (command, sent, changed) => {
    setConnections(ALL_SYSTEMS);
    // The rows send one idempotencyKey with different commands, and each still has to make its own
    // change. A key that counted without its command would leave the second row's change undone.
    expect(await maya.send(command, {policyID: WORKSPACE_ID, ...sent, idempotencyKey: 'the same each time'})).toMatchObject({jsonCode: 200});
    // The spread replaces the whole entry of a system, so a row has to spell out all that is left
    // in it. That is why the row for UpdateNetsuiteAutoSync repeats the empty options beside its
    // new config.
    expect(server.services.store.getPolicy(WORKSPACE_ID)?.connections).toEqual({...ALL_SYSTEMS, ...changed});
    setConnections(undefined);
    expect((await maya.send(command, {policyID: WORKSPACE_ID, ...sent})).jsonCode).toBe(404);
});

test.each([
    ['UpdateQuickbooksOnlineExport', 'settingValue'],
    ['UpdateXeroExportExporter', 'settingValue'],
    ['UpdateSageIntacctExporter', 'email'],
] as const)('%s takes an admin, and the workspace itself names them too', async (command, name) => {
    setConnections(ALL_SYSTEMS);
    expect((await maya.send(command, {policyID: WORKSPACE_ID, [name]: 'priya@example.com'})).jsonCode).toBe(403);
    expect((await maya.send(command, {policyID: WORKSPACE_ID, [name]: TOMAS})).jsonCode).toBe(200);
    expect(server.services.store.getPolicy(WORKSPACE_ID)?.exporter).toBe(TOMAS);
    // The search goes through the text of all connections, so one check serves three systems
    // without knowing where each keeps its exporter. Xero, for one, has it under config.export.
    expect(JSON.stringify(server.services.store.getPolicy(WORKSPACE_ID)?.connections)).toContain(TOMAS);
    expect((await maya.send(command, {policyID: WORKSPACE_ID, [name]: ''})).jsonCode).toBe(200);
    expect(JSON.stringify(server.services.store.getPolicy(WORKSPACE_ID)?.connections)).not.toContain(TOMAS);
});
