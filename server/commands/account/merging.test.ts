import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {FESTIVAL_ID} from '../../demo/festival';
import {createID} from '../../records/builders';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {type RunningServer, signInTo, startServer, type TestClient} from '../../testing';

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

test('the mail with the code names what goes along, and an account that is paid by invoice stays', async () => {
    const [leo, maya] = [await signIn('leo@example.com'), await signIn(MAYA)];
    const {store} = server.services;
    store.setOwn(maya.accountID, KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED, 21_870);
    store.setOwn(maya.accountID, KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION, {type: CONST.SUBSCRIPTION.TYPE.INVOICING});
    expect(await merge(leo, MAYA)).toMatchObject({message: '405 Cannot merge account under invoicing'});
    const [mail] = await leo.readInbox(MAYA);
    expect(mail?.body).toMatch(/\$218\.70 owed for the subscription.*the workspace "Tidewater Festival"/);
});
