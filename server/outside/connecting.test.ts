/*
 * Starts one development server for the whole file and plays a member who connects accounting
 * systems to a workspace, partly on web pages and partly by commands. Replies are checked for
 * refusals, while the results are read straight from the server's store. Imported data is expected
 * only after the server's clock has moved, so `pass` stands between a request to sync and the
 * check of what arrived. Server and client are shared by the tests, but the records are reset and
 * the member signs in again before each one.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {beginOn} from '../../tests/setup/beginOn';
import {WORKSPACE_ID} from '../demo/studio';
import {control, type RunningServer, startServer, TestClient} from '../testing';

const {POLICY_CONNECTION_SYNC_PROGRESS, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

let server: RunningServer;
let maya: TestClient;

// Far from midnight, when workspaces are synced by themselves.
beginOn('2027-03-01T12:00:00Z');

beforeAll(async () => {
    server = await startServer({isDev: true});
    maya = new TestClient(server.url);
});
afterAll(() => server.close());
beforeEach(async () => {
    await control(server.url, {do: 'reset'});
    await maya.signIn('maya@example.com');
});

/**
 * Moves the server's clock, a minute unless told otherwise, so that no test has to wait in real
 * time.
 */
const pass = (milliseconds = 60_000) => control(server.url, {do: 'moveClock', milliseconds});
const readConnections = () => server.services.store.getPolicy(WORKSPACE_ID)?.connections;
/**
 * A list that doesn't exist gives an empty array too, so `[]` in an expectation means either no
 * such list or a list without tags.
 */
const readTags = (list: string) => Object.keys(server.services.store.get(memberKey(POLICY_TAGS, WORKSPACE_ID))?.[list]?.tags ?? {});

/** Chooses a company on a page of the system, as a browser would that nobody is signed in to. */
async function chooseCompany(address: string, company: string): Promise<string> {
    // The page has to be read first, because its form carries a hidden purpose that must go back
    // together with the company.
    const page = await (await fetch(address)).text();
    const purpose = /name="purpose" value="([^"]+)"/.exec(page)?.[1] ?? '';
    // Without `redirect: 'manual'`, fetch would follow the redirect and its address could no
    // longer be read. A reply that leads nowhere gives an empty string.
    return (await fetch(address, {method: 'POST', body: new URLSearchParams({purpose, company}), redirect: 'manual'})).headers.get('location') ?? '';
}

const askForLink = async () => new URL(String((await maya.send('ConnectPolicyToQuickbooksDesktop', {policyID: WORKSPACE_ID})).setupUrl), server.url).href;

test('QuickBooks Desktop is connected by a link, and synced once the app asks for it', async () => {
    // The workspace is on the lower plan, which can still switch off what it lacks.
    expect(await maya.send('ConnectPolicyToQuickbooksDesktop', {policyID: WORKSPACE_ID})).toMatchObject({jsonCode: 403, reason: 'needsUpperPlan'});
    const switchRules = async (enabled: boolean) => (await maya.send('SetPolicyRulesEnabled', {policyID: WORKSPACE_ID, enabled})).jsonCode;
    // The elements are awaited from left to right: switching on is refused with 403, and switching
    // off then succeeds with 200.
    expect([await switchRules(true), await switchRules(false)]).toEqual([403, 200]);
    await maya.send('UpgradeToCorporate', {policyID: WORKSPACE_ID});
    expect(await chooseCompany(await askForLink(), 'harbour')).toBe(`/workspaces/${WORKSPACE_ID}/accounting/quickbooks-desktop/trigger-first-sync`);
    expect(readConnections()?.quickbooksDesktop?.config.export?.exporter).toBe('maya@example.com');
    // A minute goes by with no data, which shows that connecting alone starts no import here.
    await pass();
    expect(readConnections()?.quickbooksDesktop?.data).toBeUndefined();
    await maya.send('SyncPolicyToQuickbooksDesktop', {policyID: WORKSPACE_ID, forceDataRefresh: true});
    await pass();
    expect(readConnections()?.quickbooksDesktop?.data?.vendors).toHaveLength(3);
    await maya.send('UpdateQuickbooksDesktopSyncItems', {policyID: WORKSPACE_ID, settingValue: 'true'});
    expect(readTags('Items')).toEqual(['Delivery', 'Hardware', 'Labour']);

    // Whoever installs the connector again keeps the settings.
    await chooseCompany(await askForLink(), 'harbour');
    expect(readConnections()?.quickbooksDesktop?.config.importItems).toBe(true);
});

test('a link that is made up, or an hour old, connects nothing', async () => {
    const link = await askForLink();
    await pass(60 * 60 * 1000);
    // The new query replaces the old one but keeps the path, so this differs from a real link only
    // in its purpose.
    const madeUp = new URL('?purpose=madeUp', link).href;
    expect([(await fetch(link)).status, (await fetch(madeUp)).status, readConnections()]).toEqual([404, 404, undefined]);
});

test('another organisation of Xero has other accounts and tracking categories', async () => {
    const {shortLivedAuthToken} = await maya.send('OpenVetusLink');
    await chooseCompany(`${server.url}api/ConnectPolicyToXero?policyID=${WORKSPACE_ID}&shortLivedAuthToken=${shortLivedAuthToken}`, 'tidewater');
    await pass();
    // These commands take their value as JSON, so a string travels with its quotes. The account
    // `cards` further down is sent bare, without this helper.
    const change = (command: 'UpdateXeroImportTrackingCategories' | 'UpdateXeroMapping' | 'UpdateXeroTenantID', value: unknown) =>
        maya.send(command, {policyID: WORKSPACE_ID, settingValue: JSON.stringify(value)});
    await change('UpdateXeroImportTrackingCategories', true);
    // Only the category mapped to `TAG` becomes a list of tags. The one mapped to `DEFAULT` leaves
    // none.
    await change('UpdateXeroMapping', {trackingCategory_region: 'TAG', trackingCategory_stage: 'DEFAULT'});
    expect([readTags('Sales region'), readTags('Stage & sound')]).toEqual([['East Coast', 'West Coast'], []]);

    await maya.send('UpdateXeroExportNonReimbursableAccount', {policyID: WORKSPACE_ID, settingValue: 'cards'});
    // Choosing the organisation that is connected already must not clear the export account.
    // Moving to another one does, as the end of the test shows.
    await change('UpdateXeroTenantID', 'tidewater');
    expect(readConnections()?.xero?.config.export?.nonReimbursableAccount).toBe('cards');

    expect((await change('UpdateXeroTenantID', 'nobody')).jsonCode).toBe(404);
    await change('UpdateXeroTenantID', 'tidewaterShop');
    // Progress is visible before the clock moves, and the new accounts are there after it.
    expect(server.services.store.get(memberKey(POLICY_CONNECTION_SYNC_PROGRESS, WORKSPACE_ID))?.stageInProgress).toBe('startingImportXero');
    await pass();
    expect(readConnections()?.xero?.data).toMatchObject({bankAccounts: [{id: 'till'}], trackingCategories: [{id: 'counter'}]});
    expect(readTags('Sales region')).toEqual([]);
    expect(readConnections()?.xero?.config.export?.nonReimbursableAccount).toBeUndefined();
});
