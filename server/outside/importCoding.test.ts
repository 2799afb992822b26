import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy, PolicyReportField} from '@/types';
import {ACTOR, TOURING_ID as ID, PRODUCER} from '../demo/areas/theatre';
import {control, type RunningServer, startServer, TestClient} from '../testing';

// What an accounting system brings lies beside what the workspace has made itself, and gives its place back.

const {LEDGERRA_CARD_CONTINUOUS_RECONCILIATION_CONNECTION, POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

let server: RunningServer;
let leena: TestClient;

beforeAll(async () => {
    server = await startServer({isDev: true});
    leena = new TestClient(server.url);
});
afterAll(() => server.close());
beforeEach(async () => {
    await control(server.url, {do: 'reset'});
    await leena.signIn(PRODUCER);
    await change('ConnectPolicyToSageIntacct', {companyID: 'lantern', userID: 'leena', password: 'so-secret'});
    await pass();
});

const pass = () => control(server.url, {do: 'moveClock', milliseconds: 60_000});
async function change(...[command, sent]: Parameters<TestClient['send']>): Promise<void> {
    expect([command, await leena.send(command, {policyID: ID, ...sent})]).toMatchObject([command, {jsonCode: 200}]);
}
async function sync(): Promise<void> {
    await change('SyncPolicyToSageIntacct');
    await pass();
}
const choose = (list: 'Departments' | 'Locations', mapping: 'DEFAULT' | 'REPORT_FIELD' | 'TAG') =>
    change(`UpdateSageIntacct${list === 'Departments' ? 'Department' : list}Mapping`, {mapping});

function readPolicy(policyID = ID): Policy {
    const policy = server.services.store.getPolicy(policyID);
    if (!policy) {
        throw new Error(`There is no workspace ${policyID}.`);
    }
    return policy;
}
const write = (fields: Partial<Policy>) => server.services.store.set(memberKey(POLICY, ID), {...readPolicy(), ...fields});
const readTags = (policyID = ID) =>
    Object.fromEntries(Object.entries(server.services.store.get(memberKey(POLICY_TAGS, policyID)) ?? {}).map(([name, {tags}]) => [name, Object.keys(tags)]));
const readCategories = (policyID = ID) => server.services.store.get(memberKey(POLICY_CATEGORIES, policyID)) ?? {};

test('a report field of the workspace stays beside an imported one of its name, whose choices stay as the admin wants them', async () => {
    const own: PolicyReportField = {
        fieldID: 'field_id_LOCATIONS',
        name: 'Locations',
        type: CONST.REPORT_FIELD_TYPES.LIST,
        values: ['Head office', 'Warehouse'],
    };
    write({fieldList: {[own.fieldID]: own}});
    const findImported = () => Object.values(readPolicy().fieldList ?? {}).filter(({fieldID}) => fieldID !== own.fieldID);
    await choose('Locations', 'REPORT_FIELD');
    const [field] = findImported();
    // Reports ask only for fields that are for expenses.
    expect([field, readPolicy().areReportFieldsEnabled]).toMatchObject([{name: 'Locations', target: 'expense', defaultValue: ''}, true]);
    expect(field?.values).toHaveLength(4);

    const chosen = {defaultValue: 'Boston', disabledOptions: [false, true, false, false]};
    write({areReportFieldsEnabled: false, fieldList: {[own.fieldID]: own, ...(field && {[field.fieldID]: {...field, ...chosen}})}});
    await sync();
    await choose('Departments', 'TAG');
    expect([findImported(), readPolicy().areReportFieldsEnabled]).toMatchObject([[chosen], false]);
    await choose('Locations', 'DEFAULT');
    expect(readPolicy().fieldList).toEqual({[own.fieldID]: own});
});

test('a renamed list is the same to the next sync, and what the books no longer have goes', async () => {
    await choose('Locations', 'TAG');
    await change('RenamePolicyTagList', {oldName: 'Locations', newName: 'Departments', tagListIndex: 0});
    // The system has another list of this name.
    await choose('Departments', 'TAG');
    const departments = ['Finance', 'Operations', 'Programming'];
    await sync();
    expect(readTags()).toEqual({Departments: ['Boston', 'Portland', 'Halifax', 'Toronto'], 'Departments 2': departments});
    await change('UpdateSageIntacctEntity', {entity: '200'});
    await pass();
    expect(readTags()).toEqual({Departments: ['Halifax', 'Toronto'], 'Departments 2': departments});
    await choose('Locations', 'DEFAULT');
    expect(readTags()).toEqual({'Departments 2': departments});

    // A category may be older than the connection, so it stays until somebody deletes it.
    await change('UpdateSageIntacctReimbursableExpensesExportDestination', {value: 'VENDOR_BILL'});
    expect(readCategories()).toMatchObject({Airfare: {enabled: true}, '6200 Travel': {externalID: '6200 Travel'}});
    await change('DeleteWorkspaceCategories', {categories: '["Airfare"]'});
});

test.each([
    ['no longer imported', true, () => change('UpdateSageIntacctSyncTaxConfiguration', {enabled: false})],
    ['no longer imported', false, () => change('UpdateSageIntacctSyncTaxConfiguration', {enabled: false})],
    ['gone with the system', true, () => change('RemovePolicyConnection', {connectionName: 'intacct'})],
    ['gone with the system', false, () => change('RemovePolicyConnection', {connectionName: 'intacct'})],
])("once those of the books are %s, the workspace's own taxes are as before, switched on: %s", async (_, enabled, end) => {
    await change('EnablePolicyTaxes', {enabled: true});
    await change('EnablePolicyTaxes', {enabled});
    const before = readPolicy();
    const listOn = () => Object.entries(readPolicy().taxRates?.taxes ?? {}).flatMap(([code, {isDisabled}]) => (isDisabled ? [] : [code]));
    const own = listOn();
    await change('UpdateSageIntacctSyncTaxConfiguration', {enabled: true});
    await sync();
    expect([listOn(), readPolicy()]).toMatchObject([
        ['INTACCT_TAX', 'INTACCT_NONE'],
        {tax: {trackingEnabled: true}, taxRates: {defaultExternalID: 'INTACCT_TAX'}},
    ]);
    await end();
    const {defaultExternalID, foreignTaxDefault} = before.taxRates ?? {};
    expect([listOn(), readPolicy()]).toMatchObject([own, {tax: {trackingEnabled: enabled}, taxRates: {defaultExternalID, foreignTaxDefault}}]);
});

test('a copy has coding of its own without the system, and gets what the system has at once with it', async () => {
    await choose('Locations', 'TAG');
    const copy = async (policyID: string, parts: string[]) => {
        await change('DuplicateWorkspace', {targetPolicyID: policyID, policyName: 'Copy', parts: JSON.stringify(parts)});
        await pass();
    };
    await copy('A0A0A0A0A0A0A0A1', ['categories', 'tags']);
    expect(JSON.stringify([readCategories('A0A0A0A0A0A0A0A1'), server.services.store.get(memberKey(POLICY_TAGS, 'A0A0A0A0A0A0A0A1'))])).not.toContain(
        'externalID',
    );
    await copy('A0A0A0A0A0A0A0A2', ['accounting']);
    expect(readTags('A0A0A0A0A0A0A0A2')).toEqual({Locations: ['Boston', 'Portland', 'Halifax', 'Toronto']});
});

test('a system is disconnected by whoever means it, and takes along only what works through it', async () => {
    const {workspaceAccountID = 0} = readPolicy();
    await change('UpdateWorkspaceMembersRole', {employees: JSON.stringify([{email: ACTOR, role: 'admin'}])});
    const bram = new TestClient(server.url);
    await bram.signIn(ACTOR);
    const since = server.services.updateLog.lastID(bram.accountID);
    const key = memberKey(LEDGERRA_CARD_CONTINUOUS_RECONCILIATION_CONNECTION, workspaceAccountID);
    const reconcile = () =>
        change('ToggleCardContinuousReconciliation', {
            workspaceAccountID,
            shouldUseContinuousReconciliation: true,
            ledgerraCardContinuousReconciliationConnection: 'intacct',
        });
    await reconcile();
    expect(JSON.stringify(await bram.send('GetMissingKorundMessages', {updateIDFrom: since}))).toContain(key);
    // Another admin wanted to end a system that has been replaced since.
    await change('RemovePolicyConnection', {connectionName: 'quickbooksOnline'});
    expect(server.services.store.get(key)).toBe('intacct');
    await change('UpdateSageIntacctAutoSync', {enabled: false});
    expect(server.services.store.get(key)).toBeUndefined();

    // Nobody is let in again by waiting.
    await control(server.url, {do: 'happenOutside', system: 'intacct', event: 'revoke', sent: {policyID: ID}});
    await sync();
    expect(readPolicy().connections?.intacct?.lastSync).toMatchObject({isSuccessful: false, isAuthenticationError: true});

    await change('DowngradeToTeam');
    expect(readPolicy().connections ?? {}).toEqual({});
});
