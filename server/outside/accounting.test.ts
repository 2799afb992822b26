/*
 * Tries the link between a workspace and an accounting system from end to end: clients send
 * commands to a running server, and the results are mostly read straight from its store. The tests
 * share one server and one client, which are brought back to a known state before each test. Most
 * begin by signing in outside and then call pass, because imports and exports that the server does
 * by itself finish only when its clock moves on. A trouble has to be ordered before the step that
 * it should spoil.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import {beginOn} from '../../tests/setup/beginOn';
import {WORKSPACE_ID} from '../demo/studio';
import {createID} from '../records/builders';
import {searchAll} from '../search/testing/searchAll';
import {control, type RunningServer, startServer, TestClient} from '../testing';

const {LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION, POLICY_CATEGORIES, POLICY_CONNECTION_SYNC_PROGRESS, POLICY_TAGS} = KORUNDKEYS.COLLECTION;
const QBO = 'quickbooksOnline';
const DAY_MS = 24 * 60 * 60 * 1000;
const {EXPORTED_TO_INTEGRATION, INTEGRATION_SYNC_FAILED, INTEGRATIONS_MESSAGE} = CONST.REPORT.ACTIONS.TYPE;

let server: RunningServer;
let maya: TestClient;

// Far from midnight, when workspaces are synced by themselves.
beginOn('2027-03-01T12:00:00Z');

beforeAll(async () => {
    server = await startServer({isDev: true});
    maya = new TestClient(server.url);
});
afterAll(() => server.close());
// One server serves all tests, so what a test has connected or changed must go before the next.
// The sign-in follows the reset, so that it belongs to the fresh state.
beforeEach(async () => {
    await control(server.url, {do: 'reset'});
    await maya.signIn('maya@example.com');
});

/**
 * Moves the server's clock on by a minute, which is enough for a sync or an export that is
 * waiting. Nothing here waits in real time.
 */
const pass = () => control(server.url, {do: 'moveClock', milliseconds: 60_000});
/**
 * The trouble strikes once, so the try after it goes well without clearing anything.
 */
const order = (trouble: string) => control(server.url, {do: 'troubleOutside', system: 'quickbooksOnline', trouble, times: 1});
/**
 * Read anew at each call. A policy kept in a variable could show the state before a command.
 */
const readPolicy = () => server.services.store.getPolicy(WORKSPACE_ID);
const readConnection = () => readPolicy()?.connections?.quickbooksOnline;
/**
 * Undefined when there is no progress to show, which is also how a failed sync leaves it.
 */
const readProgress = () => server.services.store.get(memberKey(POLICY_CONNECTION_SYNC_PROGRESS, WORKSPACE_ID))?.stageInProgress;

/** Signs in on the stand-in's page as a browser would. */
async function openSignIn(client: TestClient, command: string) {
    const {shortLivedAuthToken} = await client.send('OpenVetusLink');
    const address = `${server.url}api/${command}?policyID=${WORKSPACE_ID}&shortLivedAuthToken=${shortLivedAuthToken}`;
    // This first visit uses up the token, so the page must be read now. It holds the purpose,
    // which is what the form is sent with later.
    const page = await (await fetch(address)).text();
    const purpose = /name="purpose" value="([^"]+)"/.exec(page)?.[1] ?? '';
    // The token is spent.
    expect((await fetch(address)).status).toBe(404);
    // Handing back a function lets a test do something between opening the page and choosing a
    // company. The redirect is not followed, because its location is what the tests look at.
    return (company: string) => fetch(address, {method: 'POST', body: new URLSearchParams({purpose, company}), redirect: 'manual'});
}

/**
 * Opens the page and chooses at once, and gives the address to which the browser would be sent.
 */
async function signInOutside(company: string): Promise<string> {
    const choose = await openSignIn(maya, 'ConnectPolicyToQuickbooksOnline');
    return (await choose(company)).headers.get('location') ?? '';
}

/** What is imported, and as what. */
const choose = (list: 'Classes' | 'Customers' | 'Locations' | 'People' | 'Tax', value: unknown) =>
    maya.send(`UpdateQuickbooksOnlineSync${list}`, {policyID: WORKSPACE_ID, settingValue: JSON.stringify(value)});

/**
 * Maya has to be the manager, as the tests approve the report in her name. Her account is looked
 * up at the call, when she has signed in.
 */
const findReport = (statusNum: number) =>
    server.services.store
        .listReportsOfPolicy(WORKSPACE_ID)
        .find((report) => report.type === CONST.REPORT.TYPE.EXPENSE && report.statusNum === statusNum && report.managerID === maya.accountID);
/**
 * Gives just the names, so a test can compare which messages there are and in what order.
 */
const listMessages = (reportID: string) =>
    server.services.store.actions.listNamed(reportID, EXPORTED_TO_INTEGRATION, INTEGRATIONS_MESSAGE).map(({actionName}) => actionName);

/**
 * Left out, isAgain asks for a plain export. True says that the sender knows of an earlier one and
 * wants another.
 */
const exportReport = (client: TestClient, reportID: string, isAgain?: boolean) =>
    client.send('ReportExport', {
        reportIDList: reportID,
        connectionName: QBO,
        type: 'MANUAL',
        isAgain,
        optimisticReportActions: JSON.stringify({[reportID]: createID()}),
    });

// Connecting and importing are two steps. The company is known right after the sign-in, while the
// progress is still at its first stage; vendors, categories and the successful sync are there only
// after pass.
test('signing in connects a workspace, whose lists come as its settings want them', async () => {
    expect(await signInOutside('harbour')).toBe('/connection-complete');
    expect(readConnection()?.config.companyName).toBe('Harbour & Lane Ltd');
    expect(readProgress()).toBe('startingImportQBO');
    await pass();
    expect([readConnection()?.lastSync?.isSuccessful, readConnection()?.data?.vendors?.length, readProgress()]).toEqual([true, 4, 'jobDone']);
    expect(server.services.store.get(memberKey(POLICY_CATEGORIES, WORKSPACE_ID))?.Advertising).toMatchObject({enabled: true});

    const readTags = () => server.services.store.get(memberKey(POLICY_TAGS, WORKSPACE_ID))?.Classes?.tags;
    // The list of fields is searched by name, since its keys are not the names.
    const readField = () => Object.values(readPolicy()?.fieldList ?? {}).find(({name}) => name === 'Classes')?.values;
    // The same three classes move from one place to the other: first they are tags and no field,
    // then a field and no tags. Both are read each time, so a leftover in the old place would fail
    // the test.
    await choose('Classes', 'TAG');
    expect([Object.keys(readTags() ?? {}), readField(), readPolicy()?.areTagsEnabled]).toEqual([['Events', 'Retail', 'Wholesale'], undefined, true]);
    await choose('Classes', 'REPORT_FIELD');
    expect([readTags(), readField()]).toEqual([undefined, ['Events', 'Retail', 'Wholesale']]);
    await choose('Tax', true);
    expect(readPolicy()?.taxRates?.taxes).toMatchObject({QBO_TAX: {value: '6.25%'}});
});

// The same changes are sent twice. While the system owns the lists each is refused with 403, and
// after disconnecting each gets 200.
test('what the system brings is changed over there, until it is disconnected; the workspace adds its own', async () => {
    await signInOutside('harbour');
    await pass();
    // Taxes and classes are imported first, because the changes below touch a tax rate and tags as
    // well as categories.
    await choose('Tax', true);
    await choose('Classes', 'TAG');
    const changes = [
        ['RenameWorkspaceCategory', {categories: '{"Advertising": "Posters"}'}],
        ['DeleteWorkspaceCategories', {categories: '["Bank charges"]'}],
        ['ImportCategoriesSpreadsheet', {categories: '[{"name": "Theirs", "enabled": true, "GL Code": ""}]'}],
        ['CreatePolicyTag', {tags: '[{"name": "Theirs"}]'}],
        ['DeletePolicyTags', {tags: '["Retail"]'}],
        ['UpdatePolicyTaxValue', {taxCode: 'QBO_TAX', taxRate: '9%'}],
    ] as const;
    // Sent one after another, so the answers stand in the order of the changes and no command
    // meets another halfway.
    const listAnswers = async () => {
        const answers: Array<string | number | undefined> = [];
        for (const [command, sent] of changes) {
            answers.push((await maya.send(command, {policyID: WORKSPACE_ID, ...sent})).jsonCode);
        }
        return answers;
    };
    expect(await listAnswers()).toEqual(changes.map(() => 403));
    // The three build on each other: the category is made, renamed to "Ours too" and deleted under
    // that new name. Their order can't be changed.
    for (const [command, categories] of [
        ['CreateWorkspaceCategories', '[{"name": "Ours"}]'],
        ['RenameWorkspaceCategory', '{"Ours": "Ours too"}'],
        ['DeleteWorkspaceCategories', '["Ours too"]'],
    ] as const) {
        expect([command, (await maya.send(command, {policyID: WORKSPACE_ID, categories})).jsonCode]).toEqual([command, 200]);
    }
    // Switching an imported category off is allowed while connected, although renaming the same
    // one is not.
    const gate = {policyID: WORKSPACE_ID, categories: '[{"name": "Advertising", "enabled": false}]'};
    expect((await maya.send('SetWorkspaceCategoriesEnabled', gate)).jsonCode).toBe(200);

    await maya.send('RemovePolicyConnection', {policyID: WORKSPACE_ID, connectionName: 'quickbooksOnline'});
    expect(await listAnswers()).toEqual(changes.map(() => 200));
});

// Three things are told apart: the import of people, which also sets who approves; another
// setting, which must not bring back a removed employee; and a full sync, which does.
test('employees are invited and submit to their managers; one who was removed comes back with a sync, not with another setting', async () => {
    const PIET = 'piet.moreau@example.com';
    await signInOutside('harbour');
    await pass();
    // The mode is checked before the import too, so ADVANCED further down is known to come from
    // the managers that it brings.
    expect(readPolicy()?.approvalMode).toBe('BASIC');
    await choose('People', true);
    expect(readPolicy()?.employeeList?.[PIET]).toMatchObject({role: 'user', submitsTo: 'greta.vance@example.com'});
    expect(readPolicy()?.approvalMode).toBe('ADVANCED');

    await maya.send('DeleteMembersFromWorkspace', {policyID: WORKSPACE_ID, emailList: PIET});
    // Changing how customers are imported also touches the connection, and Piet must stay away all
    // the same.
    await choose('Customers', 'TAG');
    expect(readPolicy()?.employeeList?.[PIET]).toBeUndefined();
    await maya.send('SyncPolicyToQuickbooksOnline', {policyID: WORKSPACE_ID});
    await pass();
    expect(readPolicy()?.employeeList?.[PIET]).toBeTruthy();

    // The accounting system knows him by the address that he had first.
    const login = 'piet@moreau.example';
    // Piet signs in by the old address, gets a second one and makes it his default. Maya then
    // makes him an admin under the new one, so a sync that went by the address alone would add him
    // again or lose the role.
    const piet = new TestClient(server.url);
    await piet.signIn(PIET);
    server.services.accounts.addOtherLogin(piet.accountID, login, true);
    await piet.send('SetContactMethodAsDefault', {partnerUserID: login});
    await maya.send('UpdateWorkspaceMembersRole', {policyID: WORKSPACE_ID, employees: JSON.stringify([{email: login, role: 'admin'}])});
    const before = readPolicy()?.employeeList;
    await maya.send('SyncPolicyToQuickbooksOnline', {policyID: WORKSPACE_ID});
    await pass();
    // Without this the comparison below could hold for a list in which Piet is missing or is no
    // admin.
    expect(before).toMatchObject({[login]: {role: 'admin'}});
    expect(readPolicy()?.employeeList).toEqual(before);
});

const {OPEN, SUBMITTED, APPROVED, REIMBURSED} = CONST.REPORT.STATUS_NUM;

// A tag has one part for each list, in the order of the lists. When the classes go,
// "Events:Boston" becomes "Boston" on an open or submitted report, while approved and paid ones
// keep what was agreed.
test.each([
    ['an open', OPEN, 'Boston'],
    ['a submitted', SUBMITTED, 'Boston'],
    ['an approved', APPROVED, 'Events:Boston'],
    ['a paid', REIMBURSED, 'Events:Boston'],
] as const)('when one imported list goes, an expense of %s report keeps its tag from the other', async (_name, statusNum, tag) => {
    const {store} = server.services;
    await signInOutside('harbour');
    await pass();
    // Its empty list gives way to the first that is imported.
    await maya.send('EnablePolicyTags', {policyID: WORKSPACE_ID, enabled: true});
    await choose('Classes', 'TAG');
    await choose('Locations', 'TAG');
    // The status is set by hand below, so an expense report in whatever state will do, if it has
    // an expense to tag.
    const report = store
        .listReportsOfPolicy(WORKSPACE_ID)
        .find(({type, reportID}) => type === 'expense' && store.listTransactionsOfReport(reportID).length > 0);
    const {reportID = ''} = report ?? {};
    const [transactionID = ''] = store.listTransactionsOfReport(reportID);
    // What was read is a report, and an expense.
    store.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {...report, statusNum} as never);
    // Written straight into the store, so the test fixes the starting point without going through
    // the commands for tags.
    store.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID), {...store.getTransaction(transactionID), tag: 'Events:Boston'} as never);
    // Only violations about tags count. Others that the expense may have are no matter here.
    const listTagViolations = () =>
        (store.get(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transactionID)) ?? []).filter(({name}) => /tag/i.test(name));
    // Turning the classes into a report field takes their list out of the tags and leaves the
    // locations as the only one.
    await choose('Classes', 'REPORT_FIELD');
    expect([store.getTransaction(transactionID)?.tag, listTagViolations()]).toEqual([tag, []]);
    expect(Object.keys(store.get(memberKey(POLICY_TAGS, WORKSPACE_ID)) ?? {})).toEqual(['Locations']);
});

// Here the workspace has a list called Classes before the system brings its own, so the import has
// to join the two and later part them again.
test('what the workspace has made itself stays when an import of the same name ends; what was imported is its own after that', async () => {
    const readTags = () => server.services.store.get(memberKey(POLICY_TAGS, WORKSPACE_ID)) ?? {};
    await maya.send('EnablePolicyTags', {policyID: WORKSPACE_ID, enabled: true});
    // The tags go into the list called Tag, which is then renamed to the name that the import
    // uses. The renaming must come before the sign-in for the two to meet.
    await maya.send('CreatePolicyTag', {policyID: WORKSPACE_ID, tags: '[{"name": "Events"}, {"name": "Weddings"}]'});
    await maya.send('RenamePolicyTagList', {policyID: WORKSPACE_ID, oldName: 'Tag', newName: 'Classes', tagListIndex: 0});
    await signInOutside('harbour');
    await pass();
    await choose('Classes', 'TAG');
    // Events is in both and appears once. The workspace's own two come first, and Retail and
    // Wholesale follow.
    expect(Object.keys(readTags().Classes?.tags ?? {})).toEqual(['Events', 'Weddings', 'Retail', 'Wholesale']);
    // When the import ends, Events stays although the system had it too, because the workspace
    // made it first.
    await choose('Classes', 'NONE');
    expect(Object.keys(readTags().Classes?.tags ?? {})).toEqual(['Events', 'Weddings']);

    await choose('Tax', true);
    // Ending the import switches taxes off but keeps the rate. It now belongs to the workspace, so
    // changing it gives 200, where the same command is refused during the import.
    await choose('Tax', false);
    expect(readPolicy()?.tax?.trackingEnabled).toBe(false);
    expect((await maya.send('UpdatePolicyTaxValue', {policyID: WORKSPACE_ID, taxCode: 'QBO_TAX', taxRate: '9%'})).jsonCode).toBe(200);
    // It is switched on again by the workspace, and no other setting of the system changes that.
    await maya.send('EnablePolicyTaxes', {policyID: WORKSPACE_ID, enabled: true});
    await choose('Customers', 'TAG');
    expect(readPolicy()?.tax?.trackingEnabled).toBe(true);
});

// Two cases share the check at the end. Maya cancels and still lands on the closing page; then the
// same client signs in as Leo, who chooses a company but has no right to the workspace.
test('whoever cancels, or has no right to the workspace, connects nothing', async () => {
    expect(await signInOutside('')).toBe('/connection-complete');
    await maya.signIn('leo@example.com');
    await signInOutside('harbour');
    expect(readConnection()).toBeUndefined();
});

// Trouble with the vendors leaves the connection standing, while a wrong password breaks it and is
// marked as an authentication error. The next sync mends both.
test.each([
    ['importVendors', {isConnected: true, isAuthenticationError: false}],
    ['wrongPassword', {isConnected: false, isAuthenticationError: true}],
] as const)('a first sync with trouble %s leaves no stage behind, and the next one mends it', async (trouble, lastSync) => {
    // Ordered before the sign-in, since connecting starts the first sync by itself.
    await order(trouble);
    await signInOutside('harbour');
    await pass();
    expect(readConnection()?.lastSync).toMatchObject({isSuccessful: false, ...lastSync});
    // A stage left behind would look like a sync that still runs.
    expect(readProgress()).toBeUndefined();
    expect((await maya.send('SyncPolicyToQuickbooksOnline', {policyID: WORKSPACE_ID})).jsonCode).toBe(200);
    await pass();
    expect(readConnection()?.lastSync).toMatchObject({isSuccessful: true, isAuthenticationError: false});
});

// Approving and exporting are separate: the approval gets 200 even though the export that follows
// it is refused.
test('an approved report is exported by itself; a refused export says why and can be tried again', async () => {
    await signInOutside('harbour');
    await pass();
    const report = findReport(CONST.REPORT.STATUS_NUM.SUBMITTED);
    const reportID = report?.reportID ?? '';
    // Ordered only after the first sync has passed, and used up by the export that the approval
    // sets off. The export by hand further down then succeeds.
    await order('refusedExport');
    expect((await maya.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID(), full: true})).jsonCode).toBe(200);
    await pass();
    expect(server.services.store.getReport(reportID)).toMatchObject({isExportedToIntegration: false, hasExportError: true});
    // The refusal leaves two entries, one for the try and one with the reason.
    expect(listMessages(reportID)).toEqual([EXPORTED_TO_INTEGRATION, INTEGRATIONS_MESSAGE]);

    expect((await exportReport(maya, reportID)).jsonCode).toBe(200);
    expect(server.services.store.getReport(reportID)).toMatchObject({isExportedToIntegration: true, hasExportError: false});
});

// The rule is the CASH method. Expenses that are to be paid back hold the export until the
// payment, and a report without them has no payment to wait for, so approval is enough.
test.each([
    ['waits for its payment', 'with out-of-pocket expenses', true, false],
    ['is exported once it is approved', 'with card expenses alone', false, true],
])('when "paid" is the rule, a report %s %s', async (_what, _which, reimbursable, isExported) => {
    const {store} = server.services;
    await signInOutside('harbour');
    await pass();
    await maya.send('UpdateQuickbooksOnlineAccountingMethod', {policyID: WORKSPACE_ID, accountingMethod: 'CASH'});
    // All expenses of the report get the same value, because a single one to be paid back would
    // change the case.
    const reportID = findReport(CONST.REPORT.STATUS_NUM.SUBMITTED)?.reportID ?? '';
    for (const transactionID of store.listTransactionsOfReport(reportID)) {
        // What was read is an expense.
        store.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID), {...store.getTransaction(transactionID), reimbursable} as never);
    }
    await maya.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID(), full: true});
    await pass();
    // A report that was never exported may lack the flag, so it is turned into a boolean before
    // comparing.
    expect(!!store.getReport(reportID)?.isExportedToIntegration).toBe(isExported);
    // Either way nobody has to do anything.
    const {entries} = await searchAll(maya, readSearchQuery('type:expense-report action:export'));
    // The search for reports to export must leave it out in both cases, also while it waits for
    // the payment.
    expect(entries('report_').map(([id]) => id)).not.toContain(reportID);
});

// The first export comes by itself after the approval. A second needs isAgain, and its failure
// must not take back the first.
test('a report comes into the books twice only when somebody wants that, and stays there when the second time is refused', async () => {
    await signInOutside('harbour');
    await pass();
    const reportID = findReport(CONST.REPORT.STATUS_NUM.SUBMITTED)?.reportID ?? '';
    await maya.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID(), full: true});
    await pass();
    const tomas = new TestClient(server.url);
    await tomas.signIn('tomas@example.com');
    // Tomas has not said that he wants it again, so he is refused with a reason.
    expect(await exportReport(tomas, reportID)).toMatchObject({jsonCode: 403, reason: 'reportExported'});
    await order('refusedExport');
    // The command is accepted with 200 although the other side refuses. That shows on the report,
    // which is exported and has an error at once.
    expect((await exportReport(tomas, reportID, true)).jsonCode).toBe(200);
    expect(server.services.store.getReport(reportID)).toMatchObject({isExportedToIntegration: true, hasExportError: true});

    // Nothing gets into books that let nobody in any more.
    await control(server.url, {do: 'happenOutside', system: 'quickbooksOnline', event: 'revoke', sent: {policyID: WORKSPACE_ID}});
    await exportReport(maya, reportID, true);
    // The refused try before has left a message as well, so the last one is looked at.
    const failures = server.services.store.actions.listNamed(reportID, INTEGRATIONS_MESSAGE);
    expect(JSON.stringify(failures.at(-1)?.originalMessage)).toContain('Invalid credentials');
});

// The exporter stands in two places, on the workspace and in the settings of the connection. Both
// must name Tomas in the copy, though it comes from a connection that Maya made.
test('whoever connects exports from then on, also where the connection is a copy of one that names somebody else', async () => {
    await signInOutside('harbour');
    expect(readPolicy()?.exporter).toBe('maya@example.com');
    const tomas = new TestClient(server.url);
    await tomas.signIn('tomas@example.com');
    const policyID = 'B1B2C3D4E5F60718';
    await tomas.send('CreateWorkspace', {policyID, policyName: 'Annex'});
    expect((await tomas.send('CopyExistingPolicyConnection', {policyID: WORKSPACE_ID, targetPolicyID: policyID, connectionName: QBO})).jsonCode).toBe(200);
    const copy = server.services.store.getPolicy(policyID);
    expect([copy?.exporter, copy?.connections?.[QBO]?.config.export?.exporter]).toEqual(['tomas@example.com', 'tomas@example.com']);
    // Whoever is removed from the company has its books no more.
    expect((await maya.send('DeleteMembersFromWorkspace', {policyID: WORKSPACE_ID, emailList: 'tomas@example.com'})).jsonCode).toBe(200);
    // Removing Tomas from Maya's workspace takes the copied connection from his own, while the
    // original stays where it is.
    expect(server.services.store.getPolicy(policyID)?.connections).not.toHaveProperty(QBO);
    expect(readPolicy()?.connections).toHaveProperty(QBO);
});

// Tomas opens his page while nothing is connected, and Maya connects before he chooses. So the
// check has to be made when the form is sent, not just when the page is opened.
test('whoever finishes a sign-in after another admin has connected another system is told, and replaces nothing', async () => {
    const tomas = new TestClient(server.url);
    await tomas.signIn('tomas@example.com');
    await maya.send('UpgradeToCorporate', {policyID: WORKSPACE_ID});
    const choose = await openSignIn(tomas, 'ConnectPolicyToXero');
    await signInOutside('harbour');
    expect(await (await choose('tidewater')).text()).toContain('Your workspace is connected to QuickBooks Online by now.');
    const credentials = {policyID: WORKSPACE_ID, companyID: 'harbour', userID: 'tomas', password: 'secret'};
    // This system is connected by a command with a password and not by a page, and the same rule
    // holds there.
    expect(await tomas.send('ConnectPolicyToSageIntacct', credentials)).toMatchObject({jsonCode: 403, reason: 'otherSystemConnected'});
    expect(Object.keys(readPolicy()?.connections ?? {})).toEqual([QBO]);

    // Once the other system is gone, the page that Tomas opened at the start still works. Being
    // told no has not used it up.
    await tomas.send('RemovePolicyConnection', {policyID: WORKSPACE_ID, connectionName: QBO});
    expect((await choose('tidewater')).headers.get('location')).toBe('/connection-complete');
    expect(Object.keys(readPolicy()?.connections ?? {})).toEqual(['xero']);
});

test('a workspace is synced each day, and its admins hear of a failure', async () => {
    await signInOutside('harbour');
    await pass();
    const before = readConnection()?.lastSync?.successfulDate ?? '';
    // A day from noon crosses one midnight, and the extra minute leaves time for the sync to
    // finish.
    await control(server.url, {do: 'moveClock', milliseconds: DAY_MS + 60_000});
    // A difference of more than a minute can't come from the first sync, which was done within the
    // first pass.
    expect(Date.parse(readConnection()?.lastSync?.successfulDate ?? '') - Date.parse(before)).toBeGreaterThan(60_000);
    await order('failedSync');
    await control(server.url, {do: 'moveClock', milliseconds: DAY_MS});
    // Exactly one message: the good sync of the day before must not have written to the admins.
    expect(server.services.store.actions.listNamed(String(readPolicy()?.chatReportIDAdmins), INTEGRATION_SYNC_FAILED)).toHaveLength(1);
});

// Reconciliation of cards depends on the connection and goes with it. The categories came through
// it too, but are the workspace's to keep.
test('disconnecting takes away the connection and what works through it, and what was imported stays', async () => {
    await signInOutside('harbour');
    await pass();
    const workspaceAccountID = readPolicy()?.workspaceAccountID ?? 0;
    // Kept under the number of the workspace's account and not under the ID of the policy.
    const isReconciling = () => server.services.store.get(memberKey(LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION, workspaceAccountID))?.value;
    const reconciliation = {shouldUseContinuousReconciliation: true, ledgerraCardContinuousReconciliationConnection: 'quickbooksOnline'};
    await maya.send('ToggleCardContinuousReconciliation', {workspaceAccountID, ...reconciliation});
    // Shown to be on first, or finding nothing at the end would prove little.
    expect(isReconciling()).toBe(true);
    expect((await maya.send('RemovePolicyConnection', {policyID: WORKSPACE_ID, connectionName: 'quickbooksOnline'})).jsonCode).toBe(200);
    expect([readConnection(), readProgress(), isReconciling()]).toEqual([undefined, undefined, undefined]);
    expect(server.services.store.get(memberKey(POLICY_CATEGORIES, WORKSPACE_ID))?.Advertising).toBeTruthy();
});
