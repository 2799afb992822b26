import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {FESTIVAL_ID} from '../../demo/festival';
import {createID} from '../../records/builders';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {control, findValue, type RunningServer, signInTo, startServer, TestClient} from '../../testing';

const [MAYA, PRIYA, TOMAS] = ['maya@example.com', 'priya@example.com', 'tomas@example.com'] as const;

let server: RunningServer;
beforeEach(async () => {
    server = await startServer({isDev: true});
});
afterEach(() => server.close());

const signIn = (login: string) => signInTo(server, login);

async function merge(client: TestClient, email: string) {
    await client.send('GetValidateCodeForAccountMerge', {email});
    return client.send('MergeWithValidateCode', {email, validateCode: await client.readCode(email)});
}

test('whoever takes the account in to which their reports went hands them in to the next approver', async () => {
    const [priya, tomas] = [await signIn(PRIYA), await signIn(TOMAS)];
    const {store} = server.services;
    const listChats = () => store.listReportsOfPolicy(FESTIVAL_ID).filter(({chatType}) => chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT);
    const spend = async (client: TestClient) => {
        const [reportID, chatReportID] = [createID(), findExpenseChat(store, FESTIVAL_ID, client.accountID)?.reportID];
        const ids = {transactionID: createID(), reportActionID: createID(), iouReportID: reportID, chatReportID};
        await client.send('RequestMoney', {...ids, amount: 2500, currency: 'USD', created: '2026-12-01', merchant: 'Inn', category: 'Production'});
        return reportID;
    };
    const [handedIn, draft] = [await spend(priya), await spend(tomas)];
    await priya.send('SubmitReport', {reportID: handedIn, reportActionID: createID()});
    expect(store.getReport(handedIn)?.managerID).toBe(tomas.accountID);
    const count = listChats().length;
    const away = KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE;
    const {accountID: mayaID} = store.accounts.ensure(MAYA);
    store.setOwn(tomas.accountID, away, {delegate: PRIYA});
    store.setOwn(mayaID, away, {delegate: TOMAS});

    expect((await merge(priya, TOMAS)).jsonCode).toBe(200);
    expect([priya.accountID, mayaID].map((accountID) => store.getOwn(accountID, away)?.delegate)).toEqual([undefined, PRIYA]);
    expect(store.getReport(handedIn)).toMatchObject({ownerAccountID: priya.accountID, managerID: mayaID});
    const {employeeList = {}} = store.getPolicy(FESTIVAL_ID) ?? {};
    expect([employeeList[PRIYA]?.submitsTo, employeeList[PRIYA]?.forwardsTo, employeeList[TOMAS]]).toEqual([
        MAYA,
        expect.not.stringContaining(PRIYA),
        undefined,
    ]);
    // Both had a chat there for their expenses.
    const chat = findExpenseChat(store, FESTIVAL_ID, priya.accountID);
    expect([listChats().length, store.getReport(draft)?.chatReportID, store.getReport(draft)?.parentReportID]).toEqual([
        count - 1,
        chat?.reportID,
        chat?.reportID,
    ]);
    expect((await (await signIn(MAYA)).send('ApproveMoneyRequest', {reportID: handedIn, approvedReportActionID: createID()})).jsonCode).toBe(200);
});

describe('who has signed up alone, and has named an address at work', () => {
    const [HOME, WORK] = ['nell@home.example', 'nell@reef.example'];
    let nell: TestClient;
    let maya: TestClient;
    beforeEach(async () => {
        [maya, nell] = [await signIn(MAYA), new TestClient(server.url)];
        nell.remember(await nell.send('SignUpUser', {email: HOME}));
        await nell.send('AddWorkEmail', {workEmail: WORK});
    });

    const invite = (email: string) => maya.send('AddMembersToWorkspace', {policyID: FESTIVAL_ID, employees: JSON.stringify([{email, role: 'admin'}])});

    async function confirm(login: string): Promise<string | undefined> {
        await nell.send('RequestContactMethodValidateCode', {email: login});
        await nell.send('ValidateSecondaryLogin', {partnerUserID: login, validateCode: await nell.readCode(login)});
        return server.services.store.getPolicyRole(FESTIVAL_ID, nell.accountID);
    }

    test('is a member once that one is confirmed by which they were invited', async () => {
        await invite(WORK);
        expect([await confirm(WORK), await confirm(HOME)]).toEqual(['admin', 'admin']);
        expect(server.services.accounts.get(nell.accountID)).toMatchObject({login: WORK, isValidated: 1});
    });

    test('is told when a place waits for the other one, and finds all as it was after that', async () => {
        const {store} = server.services;
        await invite(HOME);
        const [reportID, chatReportID] = [createID(), findExpenseChat(store, FESTIVAL_ID, nell.accountID)?.reportID];
        const ids = {transactionID: createID(), reportActionID: createID(), iouReportID: reportID, chatReportID};
        await nell.send('RequestMoney', {...ids, amount: 2500, currency: 'USD', created: '2026-12-01', merchant: 'Inn', category: 'Production'});
        expect(await confirm(WORK)).toBeUndefined();
        const {actions} = store.actions.readPage(store.getOwn(nell.accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '', 10);
        expect(JSON.stringify(actions)).toContain(`contact-methods/details/${encodeURIComponent(HOME)}`);
        expect(await confirm(HOME)).toBe('admin');
        expect((await nell.send('SubmitReport', {reportID, reportActionID: createID()})).jsonCode).toBe(200);
        expect((await maya.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID()})).jsonCode).toBe(200);
    });

    test('reads that the accounts can be merged when that one has an account of its own by now', async () => {
        await invite(WORK);
        await signIn(WORK);
        await nell.send('RequestContactMethodValidateCode', {email: WORK});
        const answer = await nell.send('ValidateSecondaryLogin', {partnerUserID: WORK, validateCode: await nell.readCode(WORK)});
        expect(JSON.stringify(findValue(answer, 'loginList'))).toContain('cannotAddContactMethod');
    });

    test('gets a code when the page of an address opens, unless the last one is still good', async () => {
        const open = () => nell.send('RequestContactMethodValidateCode', {email: WORK, shouldKeepLast: true});
        await open();
        const validateCode = await nell.readCode(WORK);
        await open();
        expect(await nell.readInbox(WORK)).toHaveLength(1);
        await control(server.url, {do: 'moveClock', milliseconds: 11 * 60 * 1000});
        await open();
        expect(await nell.readInbox(WORK)).toHaveLength(2);
        expect((await nell.send('ValidateSecondaryLogin', {partnerUserID: WORK, validateCode})).jsonCode).toBe(401);
    });
});

test('the mail with the code names what goes along, and an account that is paid by invoice stays', async () => {
    const [leo, maya] = [await signIn('leo@example.com'), await signIn(MAYA)];
    const {store} = server.services;
    store.setOwn(maya.accountID, KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED, 21_870);
    store.setOwn(maya.accountID, KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION, {type: CONST.SUBSCRIPTION.TYPE.INVOICING});
    expect(await merge(leo, MAYA)).toMatchObject({message: '405 Cannot merge account under invoicing'});
    const [mail] = await leo.readInbox(MAYA);
    expect(mail?.body).toMatch(/\$218\.70 owed for the subscription.*the workspace "Tidewater Festival"/);
});
