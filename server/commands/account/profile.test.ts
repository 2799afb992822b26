import {CONST} from '@/CONST';
import type {Report} from '@/types';
import {WORKSPACE_ID} from '../../demo/studio';
import {createID} from '../../records/builders';
import {control, findValue, type RunningServer, startServer, TestClient} from '../../testing';

const {NOT_IN_ALL_WORKSPACES, SUCCESS} = CONST.JSON_CODE;
const HOUR_MS = 60 * 60 * 1000;

let server: RunningServer;

async function signIn(name: string): Promise<TestClient> {
    const client = new TestClient(server.url);
    await client.signIn(`${name}@example.com`);
    return client;
}

/** In which the admins read along. */
async function findExpenseChat(client: TestClient): Promise<string> {
    const reports = Object.values(findValue(await client.send('OpenApp'), 'report_')) as Report[];
    const chat = reports.find(
        ({policyID, chatType, ownerAccountID}) => policyID === WORKSPACE_ID && chatType === 'policyExpenseChat' && ownerAccountID === client.accountID,
    );
    return chat?.reportID ?? '';
}

beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());
beforeEach(() => control(server.url, {do: 'reset'}));

test('a status ends at its moment also while all devices are off, unless there is another one by then', async () => {
    const maya = await signIn('maya');
    const readStatus = () => server.services.store.getDetails(maya.accountID).status?.text;
    const inAnHour = () => new Date(server.services.clock.now() + HOUR_MS).toISOString();
    await maya.send('UpdateStatus', {text: 'At lunch', emojiCode: '🥪', clearAfter: inAnHour()});
    await control(server.url, {do: 'moveClock', milliseconds: HOUR_MS / 2});
    await maya.send('UpdateStatus', {text: 'In a meeting', emojiCode: '📆', clearAfter: inAnHour()});
    await control(server.url, {do: 'moveClock', milliseconds: HOUR_MS * 0.75});
    expect(readStatus()).toBe('In a meeting');
    await control(server.url, {do: 'moveClock', milliseconds: HOUR_MS});
    expect(readStatus()).toBeUndefined();
});

test('while an approver is away their delegate approves, and what is left comes back', async () => {
    const [priya, maya, leo] = [await signIn('priya'), await signIn('maya'), await signIn('leo')];
    const {store} = server.services;
    const chatReportID = await findExpenseChat(priya);
    const submit = async () => {
        const iouReportID = createID();
        await priya.send('RequestMoney', {
            ...{transactionID: createID(), reportActionID: createID(), reportPreviewReportActionID: createID(), transactionThreadReportID: createID()},
            ...{
                iouReportID,
                chatReportID,
                amount: 2500,
                currency: 'USD',
                created: '2026-12-01',
                merchant: 'Paper',
                category: 'Office Supplies',
            },
        });
        await priya.send('SubmitReport', {reportID: iouReportID, reportActionID: createID()});
        return iouReportID;
    };
    const managerOf = (reportID: string) => store.getReport(reportID)?.managerID;
    const [first, second] = [await submit(), await submit()];
    expect(managerOf(first)).toBe(maya.accountID);

    const setDelegate = (name: string, parameters = {}) =>
        maya.send('SetVacationDelegate', {creator: 'maya@example.com', vacationDelegateEmail: `${name}@example.com`, ...parameters});
    expect((await setDelegate('maya')).jsonCode).toBe(400);
    expect((await setDelegate('leo')).jsonCode).toBe(NOT_IN_ALL_WORKSPACES);
    expect((await setDelegate('leo', {overridePolicyDiffWarning: true})).jsonCode).toBe(SUCCESS);
    expect((await leo.readInbox('maya@example.com')).map(({subject}) => subject)).toContainEqual(expect.stringContaining('vacation delegate'));
    // Leo is in none of the workspaces yet, so nothing has been handed to him.
    expect(managerOf(first)).toBe(maya.accountID);

    expect((await setDelegate('tomas', {overridePolicyDiffWarning: true})).jsonCode).toBe(SUCCESS);
    const tomas = await signIn('tomas');
    expect([managerOf(first), managerOf(second), managerOf(await submit())]).toEqual([tomas.accountID, tomas.accountID, tomas.accountID]);
    expect((await tomas.send('ApproveMoneyRequest', {reportID: first, approvedReportActionID: createID()})).jsonCode).toBe(SUCCESS);
    expect(store.getReport(first)?.approvals).toMatchObject({'maya@example.com': true});

    await maya.send('DeleteVacationDelegate');
    expect(managerOf(second)).toBe(maya.accountID);
});

test('what a closed account has shared stays readable, and its devices are out', async () => {
    const [priya, maya] = [await signIn('priya'), await signIn('maya')];
    const phone = await signIn('priya');
    const reportID = await findExpenseChat(priya);
    await priya.send('AddComment', {reportID, reportActionID: '4711', reportComment: 'The keys are under the mat'});
    const name = server.services.store.getDetails(priya.accountID).displayName;

    expect(findValue(await priya.send('CloseAccount', {message: ''}), 'closeAccountForm')).toMatchObject({success: expect.any(String)});
    expect((await phone.send('OpenApp')).jsonCode).toBe(407);
    const opened = await maya.send('OpenReport', {reportID});
    expect(JSON.stringify(findValue(opened, `reportActions_${reportID}`))).toContain('under the mat');
    expect(server.services.store.getDetails(priya.accountID).displayName).toBe(name);
});
