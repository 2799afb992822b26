import type {Command} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getDomainNameForPolicy} from '@/libs/model/PolicyUtils/facts/domains';
import type {ApiResponse, Report, Transaction} from '@/types';
import {FESTIVAL_ID} from '../../demo/festival';
import {WORKSPACE_ID} from '../../demo/studio';
import {createID} from '../../records/builders';
import {canConvert, convert} from '../../records/reports/exchangeRates';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {control, findValue, type RunningServer, signInPeople, startServer, TestClient} from '../../testing';
import {getCurrencies} from '../currencies';

// Who may move money, how much, and how often.

let server: RunningServer;
let people: Record<'maya' | 'tomas' | 'priya' | 'leo', TestClient>;
let chatReportID: string;

beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());
beforeEach(async () => {
    await control(server.url, {do: 'reset'});
    people = await signInPeople(server, ['maya', 'tomas', 'priya', 'leo']);
    const reports = Object.values(findValue(await people.priya.send('OpenApp'), 'report_')) as Report[];
    chatReportID =
        reports.find(
            ({chatType, ownerAccountID, policyID: id}) => id === WORKSPACE_ID && chatType === 'policyExpenseChat' && ownerAccountID === people.priya.accountID,
        )?.reportID ?? '';
});

const buildExpense = (changes: Parameters<TestClient['send']>[1] = {}) => ({
    transactionID: createID(),
    reportActionID: createID(),
    iouReportID: createID(),
    transactionThreadReportID: createID(),
    chatReportID,
    amount: 2500,
    currency: 'USD',
    created: '2026-12-01',
    merchant: 'Paper & Co',
    category: 'Office Supplies',
    ...changes,
});

async function read(client: TestClient, reportID: string): Promise<Report> {
    return findValue(await client.send('OpenReport', {reportID}), `report_${reportID}`) as Report;
}

/** A report of Priya with one expense, taken as far as asked. */
async function makeReport(until: 'open' | 'submitted' | 'approved' = 'open', changes = {}): Promise<string> {
    const expense = buildExpense(changes);
    expect((await people.priya.send('RequestMoney', expense)).jsonCode).toBe(200);
    const reportID = expense.iouReportID;
    if (until !== 'open') {
        await people.priya.send('SubmitReport', {reportID, reportActionID: createID()});
    }
    if (until === 'approved') {
        await people.maya.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID()});
    }
    return reportID;
}

const approve = (client: TestClient, reportID: string) => client.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID()});
const pay = (client: TestClient, reportID: string, more = {}) =>
    client.send('PayMoneyRequest', {iouReportID: reportID, chatReportID, reportActionID: createID(), paymentMethodType: 'elsewhere', full: true, ...more});

test.each([
    ['approve', 'open', 'maya', 403, 'its owner has not submitted it'],
    ['approve', 'submitted', 'priya', 403, 'it is her own and goes to Maya'],
    ['approve', 'submitted', 'tomas', 403, 'an admin has to take it over first'],
    ['approve', 'submitted', 'leo', 404, 'he is a stranger'],
    ['approve', 'submitted', 'maya', 200, 'it was sent to her'],
    ['approve', 'approved', 'maya', 403, 'she has done so'],
    ['pay', 'submitted', 'maya', 403, 'nobody has approved it'],
    ['pay', 'approved', 'priya', 403, 'only admins pay'],
    ['pay', 'approved', 'leo', 404, 'he is a stranger'],
    ['pay', 'approved', 'tomas', 200, 'he is an admin'],
] as const)('%s a report that is %s: %s gets %i, because %s', async (step, state, name, jsonCode, _reason) => {
    const reportID = await makeReport(state);
    expect((await (step === 'approve' ? approve : pay)(people[name], reportID)).jsonCode).toBe(jsonCode);
});

describe('who has left a workspace', () => {
    const remove = (emailList: string) => people.maya.send('DeleteMembersFromWorkspace', {policyID: 'A1B2C3D4E5F60718', emailList});

    test('takes elsewhere what they have not handed in, and submits nothing there', async () => {
        const {priya} = people;
        const transactionID = createID();
        const reportID = await makeReport('open', {transactionID});
        await remove('priya@example.com');
        const late = buildExpense();
        const answers = [
            await priya.send('OpenReport', {reportID}),
            await priya.send('RequestMoney', late),
            await priya.send('UpdateMoneyRequestAmountAndCurrency', {transactionID, amount: 999_900, currency: 'USD'}),
            await priya.send('SubmitReport', {reportID, reportActionID: createID()}),
        ];
        expect(answers.map(({jsonCode}) => jsonCode)).toEqual([200, 200, 200, 403]);
        expect(server.services.store.getTransaction(late.transactionID)?.reportID).toBe('0');
        const ids = {reportPreviewReportActionID: createID(), changePolicyReportActionID: createID()};
        expect((await priya.send('ChangeReportPolicy', {reportID, policyID: FESTIVAL_ID, ...ids})).jsonCode).toBe(200);
        expect((await priya.send('SubmitReport', {reportID, reportActionID: createID()})).jsonCode).toBe(200);
    });

    test('goes on with their drafts when they come back', async () => {
        const reportID = await makeReport();
        await remove('priya@example.com');
        await people.maya.send('AddMembersToWorkspace', {policyID: WORKSPACE_ID, employees: JSON.stringify([{email: 'priya@example.com'}])});
        expect((await people.priya.send('SubmitReport', {reportID, reportActionID: createID()})).jsonCode).toBe(200);
    });

    test('is paid what was approved', async () => {
        const reportID = await makeReport('approved');
        await remove('priya@example.com');
        expect((await pay(people.maya, reportID)).jsonCode).toBe(200);
    });

    test('is not the one who approves their own report any more', async () => {
        const {maya, tomas} = people;
        const {store} = server.services;
        const chat = findExpenseChat(store, WORKSPACE_ID, tomas.accountID)?.reportID;
        const {iouReportID: reportID, ...expense} = buildExpense({chatReportID: chat});
        await tomas.send('RequestMoney', {...expense, iouReportID: reportID});
        await tomas.send('SubmitReport', {reportID, reportActionID: createID()});
        await tomas.send('AssignReportToMe', {reportID, reportActionID: createID()});
        expect(store.getReport(reportID)?.managerID).toBe(tomas.accountID);
        await remove('tomas@example.com');
        expect(store.getReport(reportID)).toMatchObject({managerID: maya.accountID, ownerAccountID: tomas.accountID});
        expect((await approve(maya, reportID)).jsonCode).toBe(200);
    });

    test('approves nothing that was waiting for them', async () => {
        const reportID = await makeReport('submitted');
        await people.tomas.send('AssignReportToMe', {reportID, reportActionID: createID()});
        await remove('tomas@example.com');
        expect((await approve(people.tomas, reportID)).jsonCode).toBe(404);
        expect((await approve(people.maya, reportID)).jsonCode).toBe(200);
    });
});

test('what one approver has agreed to, its owner neither adds to nor deletes', async () => {
    const {maya, priya, tomas} = people;
    const festivalChatID = findExpenseChat(server.services.store, FESTIVAL_ID, priya.accountID)?.reportID;
    const reportID = await makeReport('submitted', {chatReportID: festivalChatID, category: 'Production'});
    expect((await approve(tomas, reportID)).jsonCode).toBe(200);
    const more = buildExpense({chatReportID: festivalChatID, iouReportID: reportID, amount: 900_000});
    // Entered before she knew of it, it goes on her next report.
    expect((await priya.send('RequestMoney', more)).jsonCode).toBe(200);
    expect(server.services.store.listTransactionsOfReport(reportID)).not.toContain(more.transactionID);
    expect((await priya.send('DeleteAppReport', {reportID})).jsonCode).toBe(403);
    // Nor is it offered to be merged.
    const other = buildExpense({chatReportID: festivalChatID, category: 'Production'});
    await priya.send('RequestMoney', other);
    const [passedOn = ''] = server.services.store.listTransactionsOfReport(reportID);
    const answer = await priya.send('GetTransactionsForMerging', {transactionID: other.transactionID});
    const {eligibleTransactions} = findValue(answer, `mergeTransaction_${other.transactionID}`);
    expect(JSON.stringify(eligibleTransactions)).not.toContain(passedOn);
    expect(await read(maya, reportID)).toMatchObject({total: -2500, managerID: maya.accountID});
});

test('a report is neither approved nor paid while one of its receipts is still being read', async () => {
    const {maya, priya} = people;
    const later = jest.spyOn(server.services, 'later').mockImplementation(() => {});
    const receipt = () => new File(['%PDF-1.4'], 'receipt.pdf');
    const reportID = await makeReport();
    await priya.send('RequestMoney', buildExpense({iouReportID: reportID, amount: 0, merchant: undefined, receipt: receipt()}));
    await priya.send('SubmitReport', {reportID, reportActionID: createID()});
    const debt = buildExpense({chatReportID: createID(), debtorEmail: 'maya@example.com', category: undefined});
    await priya.send('RequestMoney', debt);
    const {chatReportID: chat} = await read(priya, debt.iouReportID);
    await priya.send('RequestMoney', {
        ...buildExpense({amount: 0, receipt: receipt(), merchant: undefined}),
        chatReportID: chat,
        iouReportID: debt.iouReportID,
    });
    const answers = [await approve(maya, reportID), await pay(maya, debt.iouReportID)];
    later.mockRestore();
    expect(answers).toEqual(Array(2).fill(expect.objectContaining({jsonCode: 403, message: expect.stringContaining('still being read')})));
});

test("a guest in a member's chat for expenses files none in their name", async () => {
    const {leo, maya, priya} = people;
    await maya.send('AddMembersToWorkspace', {policyID: WORKSPACE_ID, employees: '[{"email": "leo@example.com"}]'});
    expect((await priya.send('InviteToRoom', {reportID: chatReportID, inviteeEmails: 'leo@example.com'})).jsonCode).toBe(200);
    expect((await leo.send('AddComment', {reportID: chatReportID, reportActionID: createID(), reportComment: 'Hi'})).jsonCode).toBe(200);
    expect((await leo.send('RequestMoney', buildExpense())).jsonCode).toBe(403);
});

test('nobody adds a refund to the invoice that they have to pay', async () => {
    const {leo, maya} = people;
    const ids = {invoiceReportID: createID(), invoiceRoomReportID: createID(), reportPreviewReportActionID: createID()};
    const {transactionID, reportActionID, amount, currency, merchant} = buildExpense({amount: 90_000});
    const invoice = {...ids, transactionID, reportActionID, amount, currency, merchant, date: '2026-12-01', receiverEmail: 'leo@example.com'};
    expect((await maya.send('SendInvoice', {...invoice, senderWorkspaceID: FESTIVAL_ID})).jsonCode).toBe(200);
    const refund = buildExpense({chatReportID: ids.invoiceRoomReportID, iouReportID: ids.invoiceReportID, amount: -80_000});
    expect((await leo.send('RequestMoney', refund)).jsonCode).toBe(403);
    expect(await read(leo, ids.invoiceReportID)).toMatchObject({total: -90_000});
});

test('the invoices of a company are there for all who manage it, and for nobody who did so before', async () => {
    const {maya, priya, tomas} = people;
    const senderWorkspaceID = 'F00DF00DF00DF00D';
    await priya.send('CreateWorkspace', {policyID: senderWorkspaceID, policyName: 'Just Priya'});
    await priya.send('EnablePolicyInvoicing', {policyID: senderWorkspaceID, enabled: true});
    const sendInvoice = async (to: object) => {
        const names = ['transactionID', 'reportActionID', 'invoiceReportID', 'reportPreviewReportActionID'];
        const ids = Object.fromEntries(names.map((name) => [name, createID()]));
        const invoice = {...ids, ...to, senderWorkspaceID, amount: 10_000, currency: 'USD', date: '2026-12-01', merchant: 'Show'};
        expect((await priya.send('SendInvoice', invoice)).jsonCode).toBe(200);
        return ids.invoiceReportID ?? '';
    };
    const open = async (client: TestClient, reportID: string) => (await client.send('OpenReport', {reportID})).jsonCode;

    const receiverInvoiceRoomID = createID();
    const first = await sendInvoice({receiverEmail: 'tomas@example.com', invoiceRoomReportID: receiverInvoiceRoomID});
    expect(await open(maya, first)).toBe(404);
    await tomas.send('SetNameValuePair', {name: 'nvp_activePolicyID', value: FESTIVAL_ID});
    const payment = {reportActionID: createID(), paymentMethodType: 'elsewhere', payAsBusiness: true, amount: 10_000};
    expect((await tomas.send('PayInvoice', {reportID: first, ...payment})).jsonCode).toBe(200);
    expect(await open(maya, first)).toBe(200);

    await maya.send('DeleteMembersFromWorkspace', {policyID: FESTIVAL_ID, emailList: 'tomas@example.com'});
    const second = await sendInvoice({receiverInvoiceRoomID});
    expect([await open(maya, second), await open(tomas, second), await open(tomas, receiverInvoiceRoomID)]).toEqual([200, 404, 404]);
});

test('nothing is paid twice, and only what the payer has seen', async () => {
    const reportID = await makeReport('approved');
    expect(await pay(people.maya, reportID, {amount: 100})).toMatchObject({jsonCode: 400, message: expect.stringContaining('comes to 2500')});
    const payment = {reportActionID: createID(), amount: 2500};
    const first = await pay(people.maya, reportID, payment);
    expect(first.jsonCode).toBe(200);
    expect(await pay(people.maya, reportID, payment)).toEqual(first);
    expect((await pay(people.tomas, reportID)).jsonCode).toBe(403);
    const actions = Object.values(findValue(await people.maya.send('OpenReport', {reportID}), `reportActions_${reportID}`));
    expect(actions.filter((action) => JSON.stringify(action).includes('"type":"pay"'))).toHaveLength(1);
});

test.each([
    [{amount: 12.5}, 'whole hundredths'],
    [{amount: '1e99'}, 'whole hundredths'],
    [{amount: 'much'}, 'a number'],
    [{currency: 'XYZ'}, 'the three letters of a currency'],
    [{created: 'yesterday'}, 'a date'],
    [{created: '2026-13-45'}, 'a date'],
    [{chatReportID: undefined, debtorEmail: 'nobody'}, 'e-mail address'],
    [{chatReportID: undefined, debtorEmail: 'priya@example.com'}, 'somebody else who owes it'],
    [{chatReportID: undefined, debtorEmail: 'leo@example.com', amount: -100}, 'above zero'],
    [{chatReportID: undefined, debtorEmail: 'leo@example.com', currency: 'JPY', amount: 1}, 'can be paid in JPY'],
])('an expense with %j is refused', async (changes, message) => {
    expect(await people.priya.send('RequestMoney', buildExpense(changes))).toMatchObject({jsonCode: 400, message: expect.stringContaining(message)});
});

test('every currency that is offered has an exchange rate, and one without is refused with the reason', async () => {
    const currencies = getCurrencies();
    expect(Object.keys(currencies).filter((code) => !canConvert(code, 'USD'))).toEqual([]);
    // One that has only just been introduced.
    currencies.XTS = {name: 'New crown', symbol: 'XTS', decimals: 2};
    expect(await people.priya.send('RequestMoney', buildExpense({currency: 'XTS'}))).toMatchObject({jsonCode: 400, reason: 'noExchangeRate'});
    delete currencies.XTS;
});

/** Leo acts for Maya. */
async function connectCopilot(role: 'all' | 'submitter'): Promise<TestClient> {
    const {leo, maya} = people;
    await maya.send('ResendValidateCode');
    await maya.send('AddDelegate', {delegateEmail: 'leo@example.com', role, validateCode: await maya.readCode('maya@example.com')});
    const copilot = new TestClient(server.url);
    copilot.authToken = String((await leo.send('ConnectAsDelegate', {to: 'maya@example.com'})).restrictedToken);
    return copilot;
}

/** Ways in which an admin makes somebody an admin, or acts as one. */
function buildAdminSteps(reportID: string): Array<[command: Command, parameters: Parameters<TestClient['send']>[1]]> {
    const employees = (email: string) => JSON.stringify([{email, role: 'admin'}]);
    const policyID = WORKSPACE_ID;
    const invitation = {policyExpenseChatReportID: createID(), policyExpenseCreatedReportActionID: createID()};
    return [
        ['AddMembersToWorkspace', {policyID, employees: employees('leo@example.com')}],
        ['UpdateWorkspaceMembersRole', {policyID, employees: employees('priya@example.com')}],
        ['DeleteMembersFromWorkspace', {policyID, emailList: 'priya@example.com'}],
        [
            'ChangeReportPolicyAndInviteSubmitter',
            {reportID, policyID: FESTIVAL_ID, ...invitation, reportPreviewReportActionID: createID(), changePolicyReportActionID: createID()},
        ],
        ['ReopenReport', {reportID, reportActionID: createID()}],
    ];
}

test("a copilot with limited access does an admin's work, but decides neither who belongs to a workspace nor where its money goes", async () => {
    const reportID = await makeReport('submitted');
    await people.tomas.send('AssignReportToMe', {reportID, reportActionID: createID()});
    const copilot = await connectCopilot('submitter');
    const before = server.services.store.getPolicy(WORKSPACE_ID);
    for (const [command, parameters] of [...buildAdminSteps(reportID), ...MONEY_STEPS]) {
        const answer = await copilot.send(command, {policyID: WORKSPACE_ID, ...parameters});
        expect([command, answer]).toEqual([command, expect.objectContaining({jsonCode: 403})]);
    }
    // Nor does it on the pages of others, with what opens the travel site or the app.
    const {spotnanaToken} = await copilot.send('GenerateSpotnanaToken', {policyID: WORKSPACE_ID});
    const form = new URLSearchParams({serverToken: String(spotnanaToken), purpose: String(spotnanaToken), company: 'harbour'});
    const query = new URLSearchParams({authToken: copilot.authToken ?? '', domainName: getDomainNameForPolicy(WORKSPACE_ID)});
    const visits = [
        await fetch(`${server.url}dev/uber`, {method: 'POST', body: form}),
        await fetch(`${server.url}dev/quickbooksDesktop`, {method: 'POST', body: form, redirect: 'manual'}),
        await fetch(`${server.url}partners/banks/chase/oauth_callback.php?${query}`),
    ];
    expect(visits.map(({status}) => status)).toEqual([404, 404, 404]);
    expect(server.services.store.getPolicy(WORKSPACE_ID)).toEqual(before);
    expect((await copilot.send('EnablePolicyCategories', {policyID: WORKSPACE_ID, enabled: false})).jsonCode).toBe(200);
    expect((await copilot.send('SetReportName', {reportID, reportName: 'Mine'})).jsonCode).toBe(200);
    const helper = await connectCopilot('all');
    expect((await helper.send('AddMembersToWorkspace', {policyID: WORKSPACE_ID, employees: '[{"email": "new@example.com"}]'})).jsonCode).toBe(200);
});

/** Ways in which an admin decides where a company's money goes. */
const MONEY_STEPS: ReturnType<typeof buildAdminSteps> = [
    ['SetWorkspacePayer', {reimburserEmail: 'tomas@example.com'}],
    ['SetWorkspaceReimbursement', {reimbursementChoice: 'reimburseNo'}],
    ['SetWorkspaceApprovalMode', {value: '{"approver": "priya@example.com", "approvalMode": "OPTIONAL"}'}],
    ['SetPolicyAutoReimbursementLimit', {limit: 900_000}],
    ['SetPolicyCategoryApprover', {categoryName: 'Office Supplies', approver: 'priya@example.com'}],
    ['SetInvoicingTransferBankAccount', {bankAccountID: 74_821}],
    ['ShareBankAccount', {bankAccountID: 74_821, emailList: 'tomas@example.com'}],
];

test('a locked account decides neither who belongs to a workspace nor where its money goes, not as a copilot either', async () => {
    const {maya} = people;
    const reportID = await makeReport('submitted');
    await maya.send('LockAccount', {accountID: maya.accountID});
    const moneySteps = MONEY_STEPS.map(([command, parameters]) => [command, {policyID: WORKSPACE_ID, ...parameters}] as const);
    for (const [command, parameters] of [...buildAdminSteps(reportID).slice(0, 4), ...moneySteps]) {
        expect([command, await maya.send(command, parameters)]).toEqual([command, expect.objectContaining({jsonCode: 403, reason: 'accountLocked'})]);
    }
    await maya.send('RequestUnlockAccount');
    const copilot = await connectCopilot('all');
    await people.leo.send('LockAccount', {accountID: people.leo.accountID});
    const employees = '[{"email": "leo@example.com", "role": "admin"}]';
    expect(await copilot.send('AddMembersToWorkspace', {policyID: WORKSPACE_ID, employees})).toMatchObject({jsonCode: 403, reason: 'accountLocked'});
});

test("where nobody approves their own reports, they do so in no approver's name either", async () => {
    const {leo, maya} = people;
    const copilot = await connectCopilot('all');
    await maya.send('AddMembersToWorkspace', {policyID: FESTIVAL_ID, employees: '[{"email": "leo@example.com"}]'});
    const claim = buildExpense({chatReportID: findExpenseChat(server.services.store, FESTIVAL_ID, leo.accountID)?.reportID, category: 'Production'});
    await leo.send('RequestMoney', claim);
    const reportID = claim.iouReportID;
    await leo.send('SubmitReport', {reportID, reportActionID: createID()});
    await maya.send('AssignReportToMe', {reportID, reportActionID: createID()});
    await maya.send('SetPolicyPreventSelfApproval', {policyID: FESTIVAL_ID, preventSelfApproval: true});
    expect(await approve(copilot, reportID)).toMatchObject({jsonCode: 403, message: expect.stringContaining('their own')});
    expect((await approve(maya, reportID)).jsonCode).toBe(200);
});

describe('where small reports approve themselves', () => {
    /** On a report that is too large for that. */
    async function makeQuestioned(command: 'HoldMoneyRequest' | 'RejectMoneyRequest'): Promise<Transaction['transactionID']> {
        const {maya, priya, tomas} = people;
        await maya.send('EnablePolicyAutoApprovalOptions', {policyID: FESTIVAL_ID, enabled: true});
        await maya.send('SetPolicyAutomaticApprovalRate', {policyID: FESTIVAL_ID, auditRate: 0});
        const festivalChatID = findExpenseChat(server.services.store, FESTIVAL_ID, priya.accountID)?.reportID;
        const claim = {chatReportID: festivalChatID, category: 'Production', created: server.services.clock.text().slice(0, 10)};
        const small = buildExpense({...claim, createdReportActionIDForThread: createID()});
        await priya.send('RequestMoney', small);
        await priya.send('RequestMoney', buildExpense({...claim, iouReportID: small.iouReportID, amount: 90_000}));
        await priya.send('SubmitReport', {reportID: small.iouReportID, reportActionID: createID()});
        const {transactionID} = small;
        const ids = ['reportActionID', 'commentReportActionID', 'rejectedActionReportActionID', 'rejectedCommentReportActionID', 'rejectedToReportID'];
        const sent = {transactionID, reportID: small.iouReportID, comment: 'Private?', ...Object.fromEntries(ids.map((name) => [name, createID()]))};
        expect((await tomas.send(command, sent)).jsonCode).toBe(200);
        return transactionID;
    }

    test.each([
        ['RejectMoneyRequest', 'MarkTransactionViolationAsResolved'],
        ['HoldMoneyRequest', 'ChangeTransactionsReport'],
    ] as const)('what has met %s still waits for somebody after its owner has sent %s', async (question, answer) => {
        const {priya, tomas} = people;
        const transactionID = await makeQuestioned(question);
        const parameters = {transactionID, transactionList: transactionID, reportID: '0', markedAsResolvedReportActionID: createID()};
        expect((await priya.send(answer, parameters)).jsonCode).toBe(200);
        const festivalChatID = findExpenseChat(server.services.store, FESTIVAL_ID, priya.accountID)?.reportID;
        const next = buildExpense({chatReportID: festivalChatID, category: 'Production', merchant: 'Ink', created: server.services.clock.text().slice(0, 10)});
        await priya.send('RequestMoney', next);
        const reportID = next.iouReportID;
        expect((await priya.send('ChangeTransactionsReport', {transactionList: transactionID, reportID})).jsonCode).toBe(200);
        await priya.send('SubmitReport', {reportID, reportActionID: createID()});
        expect(await read(priya, reportID)).toMatchObject({statusNum: 1, total: -5000, managerID: tomas.accountID});
        // By itself the other one is approved at once.
        await priya.send('RetractReport', {reportID, reportActionID: createID()});
        await priya.send('ChangeTransactionsReport', {transactionList: transactionID, reportID: '0'});
        await priya.send('SubmitReport', {reportID, reportActionID: createID()});
        expect(await read(priya, reportID)).toMatchObject({statusNum: 3, total: -2500});
    });
});

describe('what another workspace has decided counts for nothing here', () => {
    const OWN_ID = 'F00DF00DF00DF00D';
    const moveTo = (client: TestClient, reportID: string, policyID: string) =>
        client.send('ChangeReportPolicy', {reportID, policyID, reportPreviewReportActionID: createID(), changePolicyReportActionID: createID()});
    const cancel = (reportID: string) => people.maya.send('CancelPayment', {iouReportID: reportID, reportActionID: createID()});

    /** Priya takes a report to a workspace of her own, approves and pays it there, and brings it back. */
    async function makeDetour(): Promise<string> {
        const {priya} = people;
        const reportID = await makeReport('submitted', {amount: 5_000_000});
        await priya.send('CreateWorkspace', {policyID: OWN_ID, policyName: 'Just Priya'});
        const answers = [
            await moveTo(priya, reportID, OWN_ID),
            await approve(priya, reportID),
            await pay(priya, reportID),
            await moveTo(priya, reportID, WORKSPACE_ID),
        ];
        expect(answers.map(({jsonCode}) => jsonCode)).toEqual([200, 200, 200, 200]);
        return reportID;
    }

    test('a payment from there that is cancelled leaves the report to its approver', async () => {
        const {maya, priya} = people;
        const reportID = await makeDetour();
        expect(await read(maya, reportID)).toMatchObject({statusNum: 4, policyID: WORKSPACE_ID});
        expect((await cancel(reportID)).jsonCode).toBe(200);
        // Two admins do it at the same moment.
        expect((await cancel(reportID)).jsonCode).toBe(403);
        expect(await read(maya, reportID)).toMatchObject({statusNum: 1, managerID: maya.accountID, nextStep: {actorAccountID: maya.accountID}});
        expect((await pay(maya, reportID)).jsonCode).toBe(403);
        expect((await approve(priya, reportID)).jsonCode).toBe(403);
        const history = JSON.stringify(findValue(await maya.send('OpenReport', {reportID}), `reportActions_${reportID}`));
        expect(history).toContain('"paidIn":"Just Priya"');

        // From here on all is the workspace's own.
        await approve(maya, reportID);
        await pay(maya, reportID);
        await cancel(reportID);
        expect(await cancel(reportID)).toMatchObject({jsonCode: 403, reason: 'paymentCanceled'});
        expect(await read(maya, reportID)).toMatchObject({statusNum: 3});
    });

    test('a debt that was settled between friends, likewise', async () => {
        const {leo, maya, priya} = people;
        await maya.send('AddMembersToWorkspace', {policyID: WORKSPACE_ID, employees: '[{"email": "leo@example.com"}]'});
        const debt = buildExpense({chatReportID: createID(), debtorEmail: 'leo@example.com', category: undefined});
        await priya.send('RequestMoney', debt);
        const {iouReportID} = debt;
        await pay(leo, iouReportID);
        const ids = {changePolicyReportActionID: createID(), dmMovedReportActionID: createID()};
        expect((await priya.send('MoveIOUReportToExistingPolicy', {iouReportID, policyID: WORKSPACE_ID, ...ids})).jsonCode).toBe(200);
        expect((await cancel(iouReportID)).jsonCode).toBe(200);
        expect(await read(maya, iouReportID)).toMatchObject({statusNum: 1, managerID: maya.accountID});
    });

    test('a debt that an admin brings is approved as they have seen it, whatever was added meanwhile', async () => {
        const {priya, tomas} = people;
        const debt = buildExpense({chatReportID: createID(), debtorEmail: 'tomas@example.com', category: undefined});
        await priya.send('RequestMoney', debt);
        const {chatReportID: chatID, iouReportID} = debt;
        await priya.send('RequestMoney', buildExpense({chatReportID: chatID, iouReportID, amount: 500_000, category: undefined}));
        const ids = {changePolicyReportActionID: createID(), dmMovedReportActionID: createID()};
        const bring = (amountDue: number) => tomas.send('MoveIOUReportToExistingPolicy', {iouReportID, policyID: WORKSPACE_ID, amountDue, ...ids});
        expect(await bring(2500)).toMatchObject({jsonCode: 403, reason: 'moreToRepay'});
        expect((await bring(502_500)).jsonCode).toBe(200);
    });

    test('nobody gets out of a debt by bringing it to a workspace, or to others who could refuse to pay it', async () => {
        const {leo, priya} = people;
        const debt = buildExpense({chatReportID: createID(), debtorEmail: 'leo@example.com', category: undefined});
        await priya.send('RequestMoney', debt);
        const {iouReportID: reportID, transactionID} = debt;
        await priya.send('CreateWorkspace', {policyID: OWN_ID, policyName: 'Just Priya'});
        await priya.send('AddMembersToWorkspace', {policyID: OWN_ID, employees: '[{"email": "leo@example.com"}]'});
        const policyID = createID();
        await leo.send('CreateWorkspace', {policyID, policyName: 'Just Leo'});
        await leo.send('AddMembersToWorkspace', {policyID, employees: '[{"email": "priya@example.com"}]'});
        const bring = async (target: string) => {
            const ids = {changePolicyReportActionID: createID(), dmMovedReportActionID: createID()};
            return (await leo.send('MoveIOUReportToExistingPolicy', {iouReportID: reportID, policyID: target, ...ids})).jsonCode;
        };
        expect([await bring(OWN_ID), await bring(policyID)]).toEqual([403, 200]);
        expect((await leo.send('UnapproveExpenseReport', {reportID, reportActionID: createID()})).jsonCode).toBe(200);

        const reasons = {rejectedActionReportActionID: createID(), rejectedCommentReportActionID: createID()};
        const ways: Array<[Command, object]> = [
            ['UpdateMoneyRequestAmountAndCurrency', {amount: 1, currency: 'USD'}],
            ['UpdateMoneyRequestReimbursable', {reimbursable: false}],
            ['RejectMoneyRequest', {reportID, comment: 'No', transactionThreadReportID: createID(), ...reasons}],
            ['ChangeTransactionsReport', {transactionList: transactionID, reportID: '0'}],
            ['ChangeReportPolicy', {reportID, policyID: OWN_ID, reportPreviewReportActionID: createID(), changePolicyReportActionID: createID()}],
        ];
        for (const [name, sent] of ways) {
            expect([name, (await leo.send(name, {transactionID, ...sent})).jsonCode]).toEqual([name, 403]);
        }
        // How much it was is still for her to say.
        expect((await priya.send('UpdateMoneyRequestAmountAndCurrency', {transactionID, amount: 2000, currency: 'USD'})).jsonCode).toBe(200);
        expect(await read(leo, reportID)).toMatchObject({statusNum: 1, total: -2000});
    });

    test('an approver takes nothing along that the workspace has paid from its account', async () => {
        const {maya, priya, tomas} = people;
        const reportID = await makeReport('approved');
        await maya.send('SetWorkspaceReimbursement', {policyID: WORKSPACE_ID, reimbursementChoice: 'reimburseYes', bankAccountID: 74_821});
        expect((await pay(maya, reportID, {paymentMethodType: 'vbba'})).jsonCode).toBe(200);
        await priya.send('CreateWorkspace', {policyID: OWN_ID, policyName: 'Just Priya'});
        await priya.send('AddMembersToWorkspace', {policyID: OWN_ID, employees: '[{"email": "tomas@example.com"}]'});
        for (const client of [maya, tomas, priya]) {
            expect((await moveTo(client, reportID, OWN_ID)).jsonCode).toBe(403);
        }
        expect(await read(maya, reportID)).toMatchObject({statusNum: 4, policyID: WORKSPACE_ID});
    });

    test('its owner can correct a report that was passed on there', async () => {
        const {priya, tomas} = people;
        const transactionID = createID();
        const festivalChatID = findExpenseChat(server.services.store, FESTIVAL_ID, priya.accountID)?.reportID;
        const reportID = await makeReport('submitted', {chatReportID: festivalChatID, category: 'Production', transactionID});
        await approve(tomas, reportID);
        const edit = () => priya.send('UpdateMoneyRequestMerchant', {transactionID, merchant: 'Paper & Co.', reportActionID: createID()});
        expect(await edit()).toMatchObject({jsonCode: 403, reason: 'reportForwarded'});
        expect((await moveTo(people.maya, reportID, WORKSPACE_ID)).jsonCode).toBe(200);
        expect((await edit()).jsonCode).toBe(200);
    });
});

test('a delegate with limited access submits but decides nothing, and a locked account pays nothing', async () => {
    const {maya} = people;
    const delegate = await connectCopilot('submitter');
    const reportID = await makeReport('submitted');
    const [transactionID = ''] = server.services.store.listTransactionsOfReport(reportID);
    const decisions = [
        await approve(delegate, reportID),
        await delegate.send('RejectMoneyRequest', {transactionID, reportID}),
        await delegate.send('HoldMoneyRequest', {transactionID}),
        await delegate.send('AddReportApprover', {reportID, newApproverEmail: 'tomas@example.com'}),
    ];
    expect(decisions).toEqual(decisions.map(() => expect.objectContaining({jsonCode: 403, message: expect.stringContaining('limited access')})));
    // It can prepare what is to be decided.
    expect((await delegate.send('UpdateMoneyRequestCategory', {transactionID, category: 'Travel'})).jsonCode).toBe(200);

    expect((await approve(maya, reportID)).jsonCode).toBe(200);
    await maya.send('LockAccount', {accountID: maya.accountID});
    expect(await pay(maya, reportID)).toMatchObject({jsonCode: 403, message: expect.stringContaining('unlocked')});
});

/** What a report tells of expenses that are no longer on it. */
const findLeft = (reportID: string) => server.services.store.actions.listNamed(reportID, 'MOVED_TRANSACTION').map(({originalMessage}) => originalMessage);

test('expenses on hold stay behind when the others are approved', async () => {
    const {maya, priya} = people;
    const held = buildExpense({amount: 900});
    const reportID = await makeReport('open');
    await priya.send('RequestMoney', {...held, iouReportID: reportID});
    await priya.send('SubmitReport', {reportID, reportActionID: createID()});
    await maya.send('HoldMoneyRequest', {
        transactionID: held.transactionID,
        comment: 'Which project?',
        reportActionID: createID(),
        commentReportActionID: createID(),
    });
    const restID = createID();
    const heldActionID = createID();
    const ids = JSON.stringify([{optimisticReportActionID: heldActionID, oldReportActionID: held.reportActionID}]);
    await maya.send('ApproveMoneyRequest', {
        reportID,
        approvedReportActionID: createID(),
        full: false,
        optimisticHoldReportID: restID,
        optimisticHoldActionID: createID(),
        optimisticHoldReportExpenseActionIDs: ids,
    });
    expect(await read(priya, reportID)).toMatchObject({total: -2500, statusNum: 3});
    expect(await read(priya, restID)).toMatchObject({total: -900, statusNum: 1, managerID: maya.accountID});
    expect(findValue(await priya.send('OpenReport', {reportID: restID}), `reportActions_${restID}`)).toHaveProperty(heldActionID);
    expect(await read(priya, held.transactionThreadReportID)).toMatchObject({parentReportID: restID, parentReportActionID: heldActionID});
    expect(findLeft(reportID)).toEqual([{cause: 'held', toReportID: restID, amount: 900, currency: 'USD', merchant: held.merchant}]);
});

test('what the first approver has agreed to stays as it is when the second one leaves it behind', async () => {
    const {maya, priya, tomas} = people;
    const chat = {chatReportID: findExpenseChat(server.services.store, FESTIVAL_ID, priya.accountID)?.reportID, category: 'Production'};
    const held = buildExpense(chat);
    const {iouReportID: reportID, transactionID} = held;
    await priya.send('RequestMoney', held);
    await priya.send('RequestMoney', buildExpense({...chat, iouReportID: reportID}));
    await priya.send('SubmitReport', {reportID, reportActionID: createID()});
    await approve(tomas, reportID);
    await priya.send('HoldMoneyRequest', {transactionID, comment: 'Wait', reportActionID: createID(), commentReportActionID: createID()});
    const rest = {full: false, optimisticHoldReportID: createID(), optimisticHoldActionID: createID()};
    await maya.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID(), ...rest});
    expect(await read(maya, rest.optimisticHoldReportID)).toMatchObject({statusNum: 1, total: -2500});
    const raise = {transactionID, reportActionID: createID(), amount: 900_000, currency: 'USD'};
    expect(await priya.send('UpdateMoneyRequestAmountAndCurrency', raise)).toMatchObject({jsonCode: 403, reason: 'reportForwarded'});
});

test('whoever has to decide next is rung, unless they have muted the report', async () => {
    const {maya, priya, tomas, leo} = people;
    const {store, updateLog} = server.services;
    /** What their device goes by: the news asks for it, and they haven't wished otherwise. */
    const isRung = (client: TestClient, reportID: string) => {
        const news = updateLog.read(client.accountID, updateLog.lastID(client.accountID) - 1)?.korundData ?? [];
        const isLoud = news.some((update) => update.key === `reportActions_${reportID}` && 'shouldNotify' in update);
        return isLoud && store.getReport(reportID)?.participants?.[client.accountID]?.notificationPreference === 'always';
    };
    const submit = async () => {
        const expense = buildExpense({chatReportID: findExpenseChat(store, FESTIVAL_ID, priya.accountID)?.reportID, category: 'Production'});
        await priya.send('RequestMoney', expense);
        await priya.send('SubmitReport', {reportID: expense.iouReportID, reportActionID: createID()});
        return expense.iouReportID;
    };
    const [forwarded, muted, passedOn] = [await submit(), await submit(), await submit()];
    expect(isRung(maya, passedOn)).toBe(false);
    await approve(tomas, forwarded);
    expect(isRung(maya, forwarded)).toBe(true);
    await maya.send('UpdateReportNotificationPreference', {reportID: muted, notificationPreference: 'mute'});
    await approve(tomas, muted);
    expect(isRung(maya, muted)).toBe(false);
    await maya.send('AddMembersToWorkspace', {policyID: FESTIVAL_ID, employees: JSON.stringify([{email: 'leo@example.com', role: 'user'}])});
    await tomas.send('AddReportApprover', {reportID: passedOn, reportActionID: createID(), newApproverEmail: 'leo@example.com'});
    expect(isRung(leo, passedOn)).toBe(true);
});

test('a rejected expense takes its replies along, to a report that begins before it', async () => {
    const {actions} = server.services.store;
    const transactionID = createID();
    const reportID = await makeReport('open', {transactionID});
    await people.priya.send('RequestMoney', buildExpense({iouReportID: reportID}));
    await people.priya.send('SubmitReport', {reportID, reportActionID: createID()});
    // In the order of their IDs the expense would come first.
    const ids = {rejectedToReportID: createID(), createdIOUReportActionID: '9000000000000000', movedReportActionID: '1000000000000000'};
    const thread = {transactionThreadReportID: createID(), createdReportActionIDForThread: createID()};
    const reason = {comment: 'Private', rejectedActionReportActionID: createID(), rejectedCommentReportActionID: createID()};
    const {jsonCode} = await people.maya.send('RejectMoneyRequest', {transactionID, reportID, ...reason, ...ids, ...thread});

    expect(jsonCode).toBe(200);
    expect(actions.readPage(ids.rejectedToReportID, 9).actions.map(({actionName}) => actionName)).toEqual(['IOU', 'CREATED']);
    const countReplies = (id: string) => actions.readPage(chatReportID, 9).actions.find(({childReportID}) => childReportID === id)?.childVisibleActionCount;
    expect([reportID, ids.rejectedToReportID].map(countReplies)).toEqual([0, 1]);
    expect(findLeft(reportID)).toMatchObject([{cause: 'rejected', toReportID: ids.rejectedToReportID}]);
});

test('between friends debts count against each other, and turn round', async () => {
    const {leo, priya} = people;
    const first = buildExpense({chatReportID: createID(), debtorEmail: 'leo@example.com', category: undefined});
    const {iouReportID} = first;
    // The two have a chat already, which takes the place of the one that the app has made up.
    const {preexistingReportID: chat} = findValue(await priya.send('RequestMoney', first), `report_${first.chatReportID}`) as Report;
    const back = buildExpense({chatReportID: chat, iouReportID, amount: 4000, category: undefined});
    expect((await leo.send('RequestMoney', back)).jsonCode).toBe(200);
    expect(await read(priya, iouReportID)).toMatchObject({total: 1500, ownerAccountID: leo.accountID, managerID: priya.accountID});
    // Whoever owes may not decide how much.
    expect((await priya.send('UpdateMoneyRequestAmountAndCurrency', {transactionID: back.transactionID, amount: 1})).jsonCode).toBe(403);
    expect((await pay(leo, iouReportID)).jsonCode).toBe(403);
    expect((await pay(priya, iouReportID, {amount: 1500})).jsonCode).toBe(200);
});

test('money that was sent is settled at once', async () => {
    const {leo, priya} = people;
    const chat = createID();
    await priya.send('OpenReport', {reportID: chat, createdReportActionID: createID(), emailList: 'tomas@example.com'});
    const iouReportID = createID();
    const gift = {
        chatReportID: chat,
        iouReportID,
        reportActionID: createID(),
        paymentMethodType: 'elsewhere',
        transactionID: createID(),
        reportPreviewReportActionID: createID(),
        newIOUReportDetails: JSON.stringify({total: 700, currency: 'EUR'}),
    };
    expect((await leo.send('SendMoneyElsewhere', gift)).jsonCode).toBe(404);
    expect((await priya.send('SendMoneyElsewhere', gift)).jsonCode).toBe(200);
    expect(await read(people.tomas, iouReportID)).toMatchObject({total: 700, currency: 'EUR', statusNum: 4, ownerAccountID: people.tomas.accountID});
});

describe('what an expense comes to', () => {
    const findExpense = (answer: ApiResponse, transactionID: string) => findValue(answer, 'transactions_')[`transactions_${transactionID}`] as Transaction;

    test('other currencies are converted into that of the report', async () => {
        const reportID = await makeReport('open', {currency: 'EUR', amount: 8600});
        expect(await read(people.priya, reportID)).toMatchObject({currency: 'USD', total: -10_000});
    });

    test('a converted amount can be paid, and a refund comes to as much as its expense', () => {
        expect([1235, -1235].map((amount) => convert(amount, 'USD', 'JPY'))).toEqual([185_300, -185_300]);
    });

    test('a way costs its length at the rate of the workspace, and another one when it changes', async () => {
        const {priya} = people;
        const waypoints = (longitude: number) => JSON.stringify({waypoint0: {lat: 0, lng: 0, name: 'A'}, waypoint1: {lat: 0, lng: longitude, name: 'B'}});
        const expense = buildExpense({amount: 0, merchant: undefined, waypoints: waypoints(0.1)});
        const created = await priya.send('CreateDistanceRequest', expense);
        // 11.12 kilometres are 6.91 miles.
        expect(findExpense(created, expense.transactionID)).toMatchObject({amount: -501, comment: {customUnit: {quantity: 6.91, distanceUnit: 'mi'}}});
        const {transactionID} = expense;
        await priya.send('UpdateMoneyRequestDistance', {transactionID, waypoints: waypoints(0.2), reportActionID: createID()});
        expect(await read(priya, expense.iouReportID)).toMatchObject({total: -1002});
    });

    test('a trip counts whatever somebody has written over their list of recent stops', async () => {
        const {priya} = people;
        await priya.send('SetNameValuePair', {name: KORUNDKEYS.NVP_RECENT_WAYPOINTS, value: '5'});
        const waypoints = JSON.stringify({waypoint0: {lat: 0, lng: 0, address: 'A'}, waypoint1: {lat: 0, lng: 0.1, address: 'B'}});
        expect((await priya.send('CreateDistanceRequest', buildExpense({amount: 0, merchant: undefined, waypoints}))).jsonCode).toBe(200);
        expect(server.services.store.getOwn(priya.accountID, KORUNDKEYS.NVP_RECENT_WAYPOINTS)).toHaveLength(2);
    });

    test('a way with a stop that nobody knows is kept without a price, until the stop is mended', async () => {
        const {priya} = people;
        const waypoints = (address: string) => JSON.stringify({waypoint0: {lat: 0, lng: 0, name: 'A'}, waypoint1: {address}});
        const expense = buildExpense({amount: 0, merchant: 'Pending...', waypoints: waypoints('Nowhere Lane 99')});
        const {transactionID} = expense;
        const created = findExpense(await priya.send('CreateDistanceRequest', expense), transactionID);
        expect(created).toMatchObject({amount: 0, merchant: 'Pending...', comment: {waypoints: {waypoint1: {address: 'Nowhere Lane 99'}}}});
        expect(Object.values(created?.errorFields?.route ?? {})).toEqual([expect.stringContaining('Nowhere Lane 99')]);
        const edit = (address: string) => priya.send('UpdateMoneyRequestDistance', {transactionID, waypoints: waypoints(address), reportActionID: createID()});
        expect((await edit('Elsewhere 1')).jsonCode).not.toBe(200);
        const mended = findExpense(await edit('Central Park'), transactionID);
        expect(mended?.errorFields?.route).toBeUndefined();
        expect(mended?.modifiedAmount).toBeLessThan(0);
    });

    test('two entries of one expense become one, and a tracked one can go on a report', async () => {
        const {priya} = people;
        const [reported, tracked] = [buildExpense(), buildExpense({chatReportID: undefined, iouReportID: undefined, amount: 2600})];
        await priya.send('RequestMoney', reported);
        await priya.send('TrackExpense', tracked);
        const {transactionID, iouReportID: reportID} = reported;
        const found = await priya.send('GetTransactionsForMerging', {transactionID});
        expect(JSON.stringify(found.korundData)).toContain(tracked.transactionID);
        expect((await people.maya.send('MergeTransaction', {transactionID: tracked.transactionID, transactionIDList: transactionID})).jsonCode).toBe(404);
        await priya.send('MergeTransaction', {transactionID, transactionIDList: tracked.transactionID, amount: 2600});
        expect(await read(priya, reportID)).toMatchObject({total: -2600, transactionCount: 1});

        const later = buildExpense({chatReportID: undefined, iouReportID: undefined, amount: 100});
        await priya.send('TrackExpense', later);
        await priya.send('ChangeTransactionsReport', {transactionList: later.transactionID, reportID});
        expect(await read(priya, reportID)).toMatchObject({total: -2700, transactionCount: 2});
    });
});

describe('signs and sums', () => {
    const stored = (reportID: string) => server.services.store.getReport(reportID);

    /** What Leo owes Priya. */
    async function makeDebt(amount: number, changes = {}) {
        const expense = buildExpense({chatReportID: createID(), debtorEmail: 'leo@example.com', amount, ...changes});
        expect((await people.priya.send('RequestMoney', expense)).jsonCode).toBe(200);
        return {...expense, chatReportID: stored(expense.iouReportID)?.chatReportID ?? ''};
    }

    test('a debt that is moved into a workspace adds to the report there', async () => {
        const reportID = await makeReport('open', {amount: 1000});
        const {transactionID} = await makeDebt(3000);
        await people.priya.send('ChangeTransactionsReport', {transactionList: transactionID, reportID});
        expect(stored(reportID)?.total).toBe(-4000);
    });

    test('a report that comes to less than nothing is not paid, only marked as settled', async () => {
        const refund = await makeReport('approved', {amount: -5000});
        expect((await pay(people.maya, refund, {paymentMethodType: 'vbba'})).jsonCode).toBe(400);
        expect((await pay(people.maya, refund, {amount: 5000})).jsonCode).toBe(400);
        expect((await pay(people.maya, refund, {amount: -5000})).jsonCode).toBe(200);
    });

    test('a payment counts only what is reimbursed', async () => {
        const reportID = await makeReport('open', {amount: 700, reimbursable: false});
        await makeReport('approved', {iouReportID: reportID});
        const reportActionID = createID();
        await pay(people.maya, reportID, {reportActionID});
        expect(server.services.store.actions.get(reportActionID)?.action.originalMessage).toMatchObject({amount: 2500});
    });

    test.each([
        ['to 0 empties the total', 2500, {amount: 0}, 0],
        ['of the currency leaves a credit a credit', -2500, {currency: 'USD'}, 2500],
    ])('an edit %s', async (_name, amount, edit, total) => {
        const transactionID = createID();
        const reportID = await makeReport('open', {transactionID, amount});
        await people.priya.send('UpdateMoneyRequestAmountAndCurrency', {transactionID, ...edit});
        expect(stored(reportID)?.total).toBe(total);
    });

    test('no part of what a company card has paid is more than the whole', async () => {
        const transactionID = createID();
        const reportID = await makeReport('open', {transactionID, amount: 10_000});
        const expense = server.services.store.getTransaction(transactionID) as Transaction;
        server.services.store.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID), {...expense, managedCard: true});
        const split = (...amounts: number[]) => {
            const splits = amounts.map((amount) => ({transactionID: createID(), reportActionID: createID(), amount, created: '2026-12-01'}));
            return people.priya.send('SplitTransaction', {transactionID, reportID, splits: JSON.stringify(splits)});
        };
        expect((await split(910_000, -900_000)).jsonCode).toBe(400);
        expect((await split(4000, 6000)).jsonCode).toBe(200);
        expect(stored(reportID)?.total).toBe(-10_000);
    });

    test('a cent that is sent settles nothing else', async () => {
        const cent = {paymentMethodType: 'elsewhere', newIOUReportDetails: '{"total": 1, "currency": "USD"}', reportPreviewReportActionID: createID()};
        const debt = await makeDebt(3000);
        const answers = [
            await people.leo.send('SendMoneyElsewhere', {...buildExpense({chatReportID: debt.chatReportID, iouReportID: debt.iouReportID}), ...cent}),
            await people.priya.send('SendMoneyElsewhere', {...buildExpense({iouReportID: await makeReport()}), ...cent}),
        ];
        expect(answers.map(({jsonCode}) => jsonCode)).toEqual([403, 403]);
    });

    test('a third person adds nothing to the debt of two', async () => {
        const groupID = createID();
        const emailList = 'leo@example.com,tomas@example.com';
        await people.priya.send('OpenReport', {reportID: groupID, createdReportActionID: createID(), emailList, chatType: 'group'});
        const {iouReportID} = await makeDebt(100, {chatReportID: groupID});
        const third = buildExpense({chatReportID: groupID, iouReportID, debtorEmail: 'leo@example.com'});
        expect((await people.tomas.send('RequestMoney', third)).jsonCode).toBe(403);
    });
});

test("an approver who looks for expenses to merge sees none of a member's own", async () => {
    const transactionID = createID();
    await makeReport('submitted', {transactionID});
    await people.priya.send('TrackExpense', buildExpense({merchant: 'Nobody knows'}));
    const look = async (client: TestClient) => JSON.stringify(await client.send('GetTransactionsForMerging', {transactionID})).includes('Nobody knows');
    expect([await look(people.priya), await look(people.maya)]).toEqual([true, false]);
});

test.each(['submitted', 'approved'] as const)("what a deleted workspace has %s and not paid is its owner's again, to be claimed elsewhere", async (until) => {
    const {maya, priya} = people;
    const {store} = server.services;
    const [first, second, paid] = [await makeReport(until), await makeReport(until, {merchant: 'Ink'}), await makeReport('approved')];
    await pay(maya, paid);
    const ownID = createID();
    await priya.send('CreateWorkspace', {policyID: ownID, policyName: 'My own', type: 'team'});
    expect((await maya.send('DeleteWorkspace', {policyID: WORKSPACE_ID})).jsonCode).toBe(200);
    expect([first, second, paid].map((reportID) => store.getReport(reportID)?.statusNum)).toEqual([0, 0, 4]);
    expect(store.getReport(first)?.nextStep).toMatchObject({messageKey: 'noFurtherAction'});

    const step = {reportID: first, reportActionID: createID()};
    const answers = [await priya.send('SubmitReport', step), await approve(maya, first), await priya.send('RequestMoney', buildExpense({iouReportID: first}))];
    expect(answers.map(({jsonCode}) => jsonCode)).toEqual([403, 403, 200]);
    const [transactionID = '', ...late] = store.listTransactionsOfReport(first);
    expect(late).toEqual([]);
    expect((await priya.send('ChangeTransactionsReport', {transactionList: transactionID, reportID: '0'})).jsonCode).toBe(200);
    const move = {reportID: second, policyID: ownID, reportPreviewReportActionID: createID(), changePolicyReportActionID: createID()};
    expect((await maya.send('ChangeReportPolicy', move)).jsonCode).toBe(403);
    expect((await priya.send('ChangeReportPolicy', move)).jsonCode).toBe(200);
    expect(store.getReport(second)?.policyID).toBe(ownID);
    expect(store.get(memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, second))).not.toHaveProperty('private_isArchived');
});

test("money that the bank returns to a workspace which has gone is its owner's claim again, and nobody takes the place of that workspace", async () => {
    const {leo, maya, priya} = people;
    const {store, troubles} = server.services;
    const chatID = findExpenseChat(store, FESTIVAL_ID, priya.accountID)?.reportID;
    const transactionID = createID();
    const reportID = await makeReport('submitted', {chatReportID: chatID, category: 'Production', transactionID});
    await maya.send('AssignReportToMe', {reportID, reportActionID: createID()});
    await approve(maya, reportID);
    expect((await pay(maya, reportID, {paymentMethodType: 'vbba'})).jsonCode).toBe(200);
    await maya.send('DeleteWorkspace', {policyID: FESTIVAL_ID});
    troubles.order('bank', 'returnedPayment', 1);
    await control(server.url, {do: 'moveClock', milliseconds: 7 * 24 * 60 * 60 * 1000});
    expect(store.getReport(reportID)).toMatchObject({stateNum: 0, statusNum: 0});
    await priya.signIn('priya@example.com');
    expect((await priya.send('ChangeTransactionsReport', {transactionList: transactionID, reportID: '0'})).jsonCode).toBe(200);

    // As its admin they would read all its reports, and have what its cards have paid.
    await leo.signIn('leo@example.com');
    expect((await leo.send('CreateWorkspace', {policyID: FESTIVAL_ID, policyName: 'Mine now', currency: 'USD'})).jsonCode).toBe(409);
    expect((await leo.send('OpenReport', {reportID})).jsonCode).toBe(404);
});
