/*
 * Drives the account commands through signed-in clients against one running server, and checks
 * both the answers and what the server's store holds afterwards. The server is started once and
 * reset before each test, so the tests share the process but not their changes. Helpers sign
 * people in and take an expense from its chat to a submitted report, which the tests about
 * approvers build on. Time passes only where a test moves the server's clock by a control call, so
 * nothing has to wait for real hours.
 */
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Report} from '@/types';
import {WORKSPACE_ID} from '../../demo/studio';
import {createID} from '../../records/builders';
import {control, findValue, type RunningServer, startServer, TestClient} from '../../testing';

const {NOT_IN_ALL_WORKSPACES, SUCCESS} = CONST.JSON_CODE;
const HOUR_MS = 60 * 60 * 1000;

/**
 * Set in beforeAll, so the helpers below can be called from within tests but not while the module
 * loads.
 */
let server: RunningServer;

/**
 * Each call makes a client of its own. Signing in the same name twice therefore stands for two
 * devices of one person.
 */
async function signIn(name: string): Promise<TestClient> {
    const client = new TestClient(server.url);
    await client.signIn(`${name}@example.com`);
    return client;
}

/** In which the admins read along. */
async function findExpenseChat(client: TestClient): Promise<string> {
    const reports = Object.values(findValue(await client.send('OpenApp'), 'report_')) as Report[];
    // The owner has to be compared too, since somebody who reads along finds the expense chats of
    // others in the same answer. When none fits, the result is an empty string and not an error.
    const chat = reports.find(
        ({policyID, chatType, ownerAccountID}) => policyID === WORKSPACE_ID && chatType === 'policyExpenseChat' && ownerAccountID === client.accountID,
    );
    return chat?.reportID ?? '';
}

async function submitReport(client: TestClient): Promise<string> {
    // The ID is chosen on this side and sent with the expense, so that the same report can be
    // submitted right after and handed to the test. The order counts: the report has to exist
    // before it is submitted.
    const iouReportID = createID();
    await client.send('RequestMoney', {
        transactionID: createID(),
        reportActionID: createID(),
        reportPreviewReportActionID: createID(),
        transactionThreadReportID: createID(),
        iouReportID,
        chatReportID: await findExpenseChat(client),
        amount: 2500,
        currency: 'USD',
        created: '2026-12-01',
        merchant: 'Paper',
        category: 'Office Supplies',
    });
    await client.send('SubmitReport', {reportID: iouReportID, reportActionID: createID()});
    return iouReportID;
}

beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());
// The tests change logins, name delegates and even close an account. Without the reset the next
// one would sign in to what the last one left.
beforeEach(() => control(server.url, {do: 'reset'}));

test('a status ends at its moment also while all devices are off, unless there is another one by then', async () => {
    const maya = await signIn('maya');
    const readStatus = () => server.services.store.getDetails(maya.accountID).status?.text;
    // Reads the server's clock at the moment of the call, so the two statuses below get different
    // ends.
    const inAnHour = () => new Date(server.services.clock.now() + HOUR_MS).toISOString();
    await maya.send('UpdateStatus', {text: 'At lunch', emojiCode: '🥪', clearAfter: inAnHour()});
    await control(server.url, {do: 'moveClock', milliseconds: HOUR_MS / 2});
    await maya.send('UpdateStatus', {text: 'In a meeting', emojiCode: '📆', clearAfter: inAnHour()});
    // The first status ends at 1 hour. The second was set at half an hour and ends at 1.5. The
    // clock now stands at 1.25 hours, so the first end has passed and must not have taken the
    // second status with it.
    await control(server.url, {do: 'moveClock', milliseconds: HOUR_MS * 0.75});
    expect(readStatus()).toBe('In a meeting');
    // At 2.25 hours the end of the second status has passed as well.
    await control(server.url, {do: 'moveClock', milliseconds: HOUR_MS});
    expect(readStatus()).toBeUndefined();
});

test('while an approver is away their delegate approves, and what is left comes back', async () => {
    const [priya, maya, leo] = [await signIn('priya'), await signIn('maya'), await signIn('leo')];
    const {store} = server.services;
    const submit = () => submitReport(priya);
    const managerOf = (reportID: string) => store.getReport(reportID)?.managerID;
    // Two reports are needed: one will be approved by the delegate, the other stays open to show
    // that it returns.
    const [first, second] = [await submit(), await submit()];
    expect(managerOf(first)).toBe(maya.accountID);

    const setDelegate = (name: string, parameters = {}) =>
        maya.send('SetVacationDelegate', {creator: 'maya@example.com', vacationDelegateEmail: `${name}@example.com`, ...parameters});
    // People can't stand in for themselves.
    expect((await setDelegate('maya')).jsonCode).toBe(400);
    // A delegate who is missing from some workspace brings a warning first. The same request goes
    // through once the flag says that the warning was seen.
    expect((await setDelegate('leo')).jsonCode).toBe(NOT_IN_ALL_WORKSPACES);
    expect((await setDelegate('leo', {overridePolicyDiffWarning: true})).jsonCode).toBe(SUCCESS);
    expect((await leo.readInbox('maya@example.com')).map(({subject}) => subject)).toContainEqual(expect.stringContaining('vacation delegate'));
    // Leo is in none of the workspaces yet, so nothing has been handed to him.
    expect(managerOf(first)).toBe(maya.accountID);

    // Naming another delegate replaces the one before without deleting them first.
    expect((await setDelegate('tomas', {overridePolicyDiffWarning: true})).jsonCode).toBe(SUCCESS);
    const tomas = await signIn('tomas');
    // Both reports that were already waiting move to the delegate, and one submitted from now on
    // goes there directly.
    expect([managerOf(first), managerOf(second), managerOf(await submit())]).toEqual([tomas.accountID, tomas.accountID, tomas.accountID]);
    expect((await tomas.send('ApproveMoneyRequest', {reportID: first, approvedReportActionID: createID()})).jsonCode).toBe(SUCCESS);
    // The delegate sent the approval, yet it is entered under the login of the approver who is
    // away.
    expect(store.getReport(first)?.approvals).toMatchObject({'maya@example.com': true});

    await maya.send('DeleteVacationDelegate');
    // Only the second report is looked at, because the first has been approved and is no longer
    // waiting for anybody.
    expect(managerOf(second)).toBe(maya.accountID);
});

test('teachers get a chat in the workspace of the charity, and whoever names one comes to its room', async () => {
    const [maya, leo] = [await signIn('maya'), await signIn('leo')];
    const {TEST_POLICY_ID, TEST_PUBLIC_ROOM_ID} = CONST.CLASSMEND;
    const [ida, chat] = [
        {firstName: 'Ida', lastName: 'Rhodes', partnerUserID: 'ida@school.example'},
        {reportID: createID(), reportActionID: createID()},
    ];
    // The IDs of the new chat are listed under the login of the person who adds the principal.
    const reportCreationData = JSON.stringify({'maya@example.com': chat});
    expect((await maya.send('AddSchoolPrincipal', {...ida, policyID: TEST_POLICY_ID, reportCreationData})).jsonCode).toBe(SUCCESS);
    expect(server.services.store.getReport(chat.reportID)).toMatchObject({policyID: TEST_POLICY_ID, ownerAccountID: maya.accountID});
    // The same principal is added once more with other IDs. The answer has to lead the app from
    // its new chat to the one made the first time, so no second chat appears.
    const again = JSON.stringify({'maya@example.com': {reportID: '4712', reportActionID: '4713'}});
    const answer = await maya.send('AddSchoolPrincipal', {...ida, policyID: TEST_POLICY_ID, reportCreationData: again});
    expect(findValue(answer, 'report_4712')).toEqual({preexistingReportID: chat.reportID});
    // Somebody else does the referring here, and the room is looked up by its fixed ID afterwards
    // to see that it is there under its name.
    expect((await leo.send('ReferClassmendVolunteer', {...ida, reportID: TEST_PUBLIC_ROOM_ID})).jsonCode).toBe(SUCCESS);
    expect(server.services.store.getReport(TEST_PUBLIC_ROOM_ID)?.reportName).toBe(CONST.CLASSMEND.PUBLIC_ROOM_NAME);
});

test('who has told no name goes by the address that they have now', async () => {
    const [client, leo] = [new TestClient(server.url), await signIn('leo')];
    const {accounts, store} = server.services;
    // The answer to the sign-up is handed to the client, which then acts as the new account
    // without signIn.
    client.remember(await client.send('SignUpUser', {email: '+12025550143'}));
    await client.send('UpdateAutomaticTimezone', {timezone: JSON.stringify({automatic: true, selected: 'Europe/Lisbon'})});
    // Two blank names leave nothing to show, so the login has to take their place.
    await client.send('UpdateDisplayName', {firstName: '', lastName: ''});
    expect(store.getDetails(client.accountID).displayName).toBe('+12025550143');
    accounts.addOtherLogin(client.accountID, 'ana@example.com', true);
    await client.send('SetContactMethodAsDefault', {partnerUserID: 'ana@example.com'});
    // The name followed the new default login, although nobody sent a name again.
    expect(store.getDetails(client.accountID).displayName).toBe('ana@example.com');

    // The counterpart: a person with a name of their own keeps it when the default login changes.
    accounts.addOtherLogin(leo.accountID, 'leo@home.example', true);
    await leo.send('SetContactMethodAsDefault', {partnerUserID: 'leo@home.example'});
    expect(store.getDetails(leo.accountID).displayName).toBe('Leo Marchetti');
});

test('reports find their approver also when the login under which everybody knew them is gone', async () => {
    const [priya, tomas, maya] = [await signIn('priya'), await signIn('tomas'), await signIn('maya')];
    const {accounts, store} = server.services;
    // These three requests put the old login in places outside the account itself: the delegate of
    // another person and two settings of the workspace. The last check needs them there, or it
    // would prove little.
    await tomas.send('SetVacationDelegate', {creator: 'tomas@example.com', vacationDelegateEmail: 'maya@example.com', overridePolicyDiffWarning: true});
    await maya.send('SetWorkspacePayer', {policyID: WORKSPACE_ID, reimburserEmail: 'maya@example.com'});
    await maya.send('SetWorkspaceUberCentralBill', {policyID: WORKSPACE_ID, email: 'maya@example.com'});
    // One report is submitted before the login changes and one after it, since the first was
    // addressed while the old login was still in use.
    const earlier = await submitReport(priya);
    accounts.addOtherLogin(maya.accountID, 'maya@home.example', true);
    await maya.send('SetContactMethodAsDefault', {partnerUserID: 'maya@home.example'});
    // The new login becomes the default before the old one is deleted, so the account is never
    // without one.
    await maya.send('DeleteContactMethod', {partnerUserID: 'maya@example.com'});

    const later = await submitReport(priya);
    expect(store.getReport(later)?.managerID).toBe(maya.accountID);
    for (const reportID of [earlier, later]) {
        expect((await maya.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID()})).jsonCode).toBe(SUCCESS);
        // Both approvals have to stand under the new login, also for the report from before the
        // change.
        expect(store.getReport(reportID)).toMatchObject({statusNum: CONST.REPORT.STATUS_NUM.APPROVED, approvals: {'maya@home.example': true}});
    }
    expect(accounts.findByLogin('maya@example.com')).toBeUndefined();
    // Turning the whole workspace and the delegate entry into text finds the old login wherever it
    // may be left, without naming each field.
    expect(JSON.stringify([store.getPolicy(WORKSPACE_ID), store.getOwn(tomas.accountID, KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE)])).not.toContain(
        'maya@example.com',
    );
});

test('what a closed account has shared stays readable, its devices are out, and it stands in for nobody', async () => {
    const [priya, maya] = [await signIn('priya'), await signIn('maya')];
    // A second session of the same person, which doesn't take part in closing the account.
    const phone = await signIn('priya');
    const reportID = await findExpenseChat(priya);
    await priya.send('AddComment', {reportID, reportActionID: '4711', reportComment: 'The keys are under the mat'});
    const name = server.services.store.getDetails(priya.accountID).displayName;
    await maya.send('SetVacationDelegate', {creator: 'maya@example.com', vacationDelegateEmail: 'priya@example.com', overridePolicyDiffWarning: true});
    const readDelegate = () => server.services.store.getOwn(maya.accountID, KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE)?.delegate;
    // Checked before the account is closed, so that the missing delegate at the end is known to
    // come from the closing.
    expect(readDelegate()).toBe('priya@example.com');

    expect(findValue(await priya.send('CloseAccount', {message: ''}), 'closeAccountForm')).toMatchObject({success: expect.any(String)});
    // The other device did nothing itself, and its next request is still turned away.
    expect((await phone.send('OpenApp')).jsonCode).toBe(407);
    // The comment is read by another member of the chat, since its writer can no longer do so.
    const opened = await maya.send('OpenReport', {reportID});
    expect(JSON.stringify(findValue(opened, `reportActions_${reportID}`))).toContain('under the mat');
    expect(server.services.store.getDetails(priya.accountID).displayName).toBe(name);
    expect(readDelegate()).toBeUndefined();
});

test("everybody chooses the currency of their own expenses, which is nobody else's business", async () => {
    const [leo, priya] = [await signIn('leo'), await signIn('priya')];
    // Picks the personal workspaces out of everything OpenApp returns and gives an empty list when
    // there are none.
    const findOwn = async (client: TestClient) =>
        (await client.send('OpenApp')).korundData?.flatMap(({value}) => (isRecord(value) && value.type === CONST.POLICY.TYPE.PERSONAL ? [value] : [])) ?? [];
    const [own] = await findOwn(leo);
    const change = {policyID: String(own?.id), workspaceName: String(own?.name), currency: 'EUR'};
    // The same request is sent twice and only the sender differs, so the refusal can't come from
    // its contents.
    expect((await priya.send('UpdateWorkspaceGeneralSettings', change)).jsonCode).not.toBe(SUCCESS);
    expect((await leo.send('UpdateWorkspaceGeneralSettings', change)).jsonCode).toBe(SUCCESS);
    // Comparing the whole object shows that the currency changed and nothing else did.
    expect(await findOwn(leo)).toEqual([{...own, outputCurrency: 'EUR'}]);
    expect(await findOwn(priya)).toMatchObject([{outputCurrency: 'USD'}]);
});
