/*
 * Runs expense, task and room commands against one running server as three signed-in people, and
 * checks both the direct answers and what is read back afterwards. The server starts once for the
 * whole file. Before each test it is reset, the three sign in anew, and the workspace chat of
 * Priya is looked up, so the tests share variables but set them afresh. A test builds its records
 * with new IDs, sends commands in the order in which people would act, and reads the result as the
 * person whose view matters. Refusals are told apart by code: 403 for what may not be done, 404
 * for what is not there for that person.
 */
import type {ApiResponse, Report, Transaction} from '@/types';
import {waitUntil} from '../../../tests/network/waitUntil';
import {WORKSPACE_ID} from '../../demo/studio';
import {createID} from '../../records/builders';
import {control, findValue, type RunningServer, startServer, TestClient} from '../../testing';

let server: RunningServer;
let maya: TestClient;
let priya: TestClient;
let leo: TestClient;
/**
 * The workspace chat that Priya owns. It is assigned before each test, so it may be read inside a
 * test or a helper called from one, but not while the file loads.
 */
let chatReportID: string;

/**
 * Makes a new client for each call, so that every person has a session of their own on the shared
 * server.
 */
async function signIn(name: string): Promise<TestClient> {
    const client = new TestClient(server.url);
    await client.signIn(`${name}@example.com`);
    return client;
}

beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());
beforeEach(async () => {
    // The reset has to come before the sign-ins and the lookup below, which read from the state
    // that it leaves behind.
    await control(server.url, {do: 'reset'});
    [maya, priya, leo] = [await signIn('maya'), await signIn('priya'), await signIn('leo')];
    const reports = Object.values(findValue(await priya.send('OpenApp'), 'report_')) as Report[];
    // The workspace has such a chat for more than one member, as Maya has one too, so the owner
    // must match as well as the workspace and the chat type. If none matches, the ID is left empty
    // and the commands that use it fail.
    chatReportID =
        reports.find((report) => report.policyID === WORKSPACE_ID && report.chatType === 'policyExpenseChat' && report.ownerAccountID === priya.accountID)
            ?.reportID ?? '';
});

/** A record as one person has it after opening the app anew. */
async function readReport(client: TestClient, reportID: string): Promise<Report> {
    return findValue(await client.send('OpenReport', {reportID}), `report_${reportID}`) as Report;
}

/**
 * Asked for a bare collection prefix, findValue gives a map by full key, which is why the prefix
 * is needed a second time to pick one expense out of it.
 */
function readExpense(answer: ApiResponse, transactionID: string): Transaction {
    return findValue(answer, 'transactions_')[`transactions_${transactionID}`] as Transaction;
}

/**
 * Every call makes new IDs, so two expenses land on different reports unless iouReportID is passed
 * in. The changes are spread last and replace the defaults, even with undefined: {category:
 * undefined} sends no category at all.
 */
const anExpense = (changes: Parameters<TestClient['send']>[1] = {}) => ({
    transactionID: createID(),
    reportActionID: createID(),
    iouReportID: createID(),
    reportPreviewReportActionID: createID(),
    transactionThreadReportID: createID(),
    chatReportID,
    amount: 2500,
    currency: 'USD',
    created: '2026-12-01',
    merchant: 'Paper & Co',
    category: 'Office Supplies',
    ...changes,
});

test('an expense report goes from its owner to the approver, the payer, and back', async () => {
    const expense = anExpense();
    const reportID = expense.iouReportID;
    const created = await priya.send('RequestMoney', expense);
    expect(created.jsonCode).toBe(200);
    // An amount is sent as a positive number and kept as a negative one on an expense report: 2500
    // becomes -2500.
    expect(readExpense(created, expense.transactionID)).toMatchObject({amount: -2500, reportID});
    // The same iouReportID puts this second expense on the first one's report, so the total below
    // is -2500 - 1000 = -3500.
    await priya.send('RequestMoney', anExpense({iouReportID: reportID, amount: 1000}));
    expect(await readReport(priya, reportID)).toMatchObject({
        total: -3500,
        transactionCount: 2,
        statusNum: 0,
        nextStep: {messageKey: 'waitingToSubmit', actorAccountID: priya.accountID},
    });

    // Maya is the approver, yet she is refused as long as the report has not been submitted.
    expect((await maya.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID()})).jsonCode).toBe(403);
    await priya.send('SubmitReport', {reportID, reportActionID: createID()});
    // Submitting moves statusNum from 0 to 1 and makes the approver the manager of the report.
    expect(await readReport(maya, reportID)).toMatchObject({statusNum: 1, managerID: maya.accountID, nextStep: {messageKey: 'waitingToApprove'}});
    expect((await readReport(maya, chatReportID)).hasOutstandingChildRequest).toBe(true);
    // The report now waits for approval, but its owner may not be the one to give it.
    expect((await priya.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID()})).jsonCode).toBe(403);

    await maya.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID()});
    expect(await readReport(priya, reportID)).toMatchObject({statusNum: 3, nextStep: {messageKey: 'waitingToPay', actorAccountID: -1}});
    // After approval the owner can no longer change an expense on the report.
    expect((await priya.send('UpdateMoneyRequestMerchant', {transactionID: expense.transactionID, merchant: 'Late'})).jsonCode).toBe(403);
    // One payload serves both attempts: the refused one by the owner must leave nothing behind
    // that gets in the way of the second.
    const payment = {iouReportID: reportID, chatReportID, reportActionID: createID(), paymentMethodType: 'elsewhere', full: true};
    expect((await priya.send('PayMoneyRequest', payment)).jsonCode).toBe(403);
    await maya.send('PayMoneyRequest', payment);
    expect(await readReport(priya, reportID)).toMatchObject({statusNum: 4, nextStep: {messageKey: 'noFurtherAction'}});

    // The steps are undone in reverse: payment, then approval, then submission. The report ends
    // where it began, with statusNum 0 and the total still -3500. The cancellation needs an action
    // ID of its own, since the payment has used the one in the payload.
    await maya.send('CancelPayment', {...payment, reportActionID: createID()});
    await maya.send('UnapproveExpenseReport', {reportID, reportActionID: createID()});
    await priya.send('RetractReport', {reportID, reportActionID: createID()});
    expect(await readReport(priya, reportID)).toMatchObject({statusNum: 0, total: -3500});
});

test('nobody hands a report in to themselves where the workspace forbids that', async () => {
    const reports = Object.values(findValue(await maya.send('OpenApp'), 'report_')) as Report[];
    // The chat that the other tests use belongs to Priya. Handing in to oneself needs a report
    // whose owner is also the approver, so Maya's own chat is found here.
    const own = reports.find(
        ({policyID, chatType, ownerAccountID}) => policyID === WORKSPACE_ID && chatType === 'policyExpenseChat' && ownerAccountID === maya.accountID,
    );
    const expense = anExpense({chatReportID: own?.reportID});
    await maya.send('RequestMoney', expense);
    // Each attempt names the same report with a new action ID. The refused first attempt leaves
    // the report unsubmitted, so the second can succeed once the setting is off.
    const submit = async () => (await maya.send('SubmitReport', {reportID: expense.iouReportID, reportActionID: createID()})).jsonCode;
    await maya.send('SetPolicyPreventSelfApproval', {policyID: WORKSPACE_ID, preventSelfApproval: true});
    expect(await submit()).toBe(403);
    await maya.send('SetPolicyPreventSelfApproval', {policyID: WORKSPACE_ID, preventSelfApproval: false});
    expect(await submit()).toBe(200);
    // Where nobody approves that forbids nothing.
    const other = anExpense({chatReportID: own?.reportID});
    // The approver stays the same in both modes, so the mode alone decides the outcome. The value
    // travels as JSON text, not as an object.
    const approve = (approvalMode: string) =>
        maya.send('SetWorkspaceApprovalMode', {policyID: WORKSPACE_ID, value: JSON.stringify({approver: 'maya@example.com', approvalMode})});
    // A second report is needed because the first has been submitted by now.
    await maya.send('RequestMoney', other);
    await maya.send('SetPolicyPreventSelfApproval', {policyID: WORKSPACE_ID, preventSelfApproval: true});
    await approve('OPTIONAL');
    expect((await maya.send('SubmitReport', {reportID: other.iouReportID, reportActionID: createID()})).jsonCode).toBe(200);
    await maya.send('SetPolicyPreventSelfApproval', {policyID: WORKSPACE_ID, preventSelfApproval: false});
    await approve('BASIC');
});

test('a change to an expense moves the total, the violations and the thread', async () => {
    // The empty category replaces the default one, which is what brings up the violation checked
    // below.
    const expense = anExpense({category: ''});
    const {iouReportID: reportID, transactionID, transactionThreadReportID} = expense;
    const created = await priya.send('RequestMoney', expense);
    expect(findValue(created, `transactionViolations_${transactionID}`)).toMatchObject({0: {name: 'missingCategory'}});

    const ids = {transactionID, transactionThreadReportID};
    const recategorized = await priya.send('UpdateMoneyRequestCategory', {...ids, category: 'Travel', reportActionID: createID()});
    // Choosing a category clears the violations with an empty list. The raw updates are searched,
    // so that the list must have been sent and not merely be absent.
    expect(recategorized.korundData).toContainEqual(expect.objectContaining({key: `transactionViolations_${transactionID}`, value: []}));
    const repriced = await priya.send('UpdateMoneyRequestAmountAndCurrency', {...ids, amount: 9900, currency: 'USD', reportActionID: createID()});
    expect(findValue(repriced, `report_${reportID}`)).toMatchObject({total: -9900});
    // The thread tells amounts as they were typed, without the minus of the report total. The
    // comparison is on JSON text, so it also depends on oldAmount standing directly before amount.
    expect(JSON.stringify(findValue(repriced, `reportActions_${transactionThreadReportID}`))).toContain('"oldAmount":2500,"amount":9900');

    await priya.send('DeleteMoneyRequest', {transactionID, reportActionID: expense.reportActionID});
    // Deleting the last expense leaves the report in place, empty and with a total of zero.
    expect(await readReport(priya, reportID)).toMatchObject({total: 0, transactionCount: 0, nextStep: {messageKey: 'waitingToAddExpenses'}});
    expect((await leo.send('UpdateMoneyRequestMerchant', {transactionID, merchant: 'Mine'})).jsonCode).toBe(404);
});

test('between friends the one who owes pays, and amounts keep their sign', async () => {
    // The chat ID is new, so the chat comes into being with the request. The address of the debtor
    // says who the other person is.
    const expense = anExpense({chatReportID: createID(), debtorEmail: 'leo@example.com', category: undefined});
    await priya.send('RequestMoney', expense);
    // Here 2500 stays 2500, whereas the same expense on a workspace report would count as -2500.
    // The debtor becomes the manager, which is the role that pays.
    expect(await readReport(leo, expense.iouReportID)).toMatchObject({
        type: 'iou',
        total: 2500,
        managerID: leo.accountID,
        nextStep: {messageKey: 'waitingToPay'},
    });
    const payment = {
        iouReportID: expense.iouReportID,
        chatReportID: expense.chatReportID,
        reportActionID: createID(),
        paymentMethodType: 'elsewhere',
        full: true,
    };
    // Priya is owed the money and may not settle the debt herself; Leo may.
    expect((await priya.send('PayMoneyRequest', payment)).jsonCode).toBe(403);
    expect((await leo.send('PayMoneyRequest', payment)).jsonCode).toBe(200);
});

test('a scanned receipt is read a moment later', async () => {
    // Neither amount nor merchant is typed, so a total other than zero can come only from the
    // receipt.
    const expense = anExpense({amount: 0, merchant: undefined, receipt: new File(['picture'], 'receipt.jpg', {type: 'image/jpeg'})});
    const created = await priya.send('RequestMoney', expense);
    expect(readExpense(created, expense.transactionID)).toMatchObject({amount: 0, receipt: {state: 'SCANNING', filename: 'receipt.jpg'}});
    // Reading goes on after the answer has been sent, so the report is asked for repeatedly until
    // its total leaves zero. Checking at once would still find the state SCANNING.
    await waitUntil('the receipt has been read', async () => (await readReport(priya, expense.iouReportID)).total !== 0);
    expect(await readReport(priya, expense.iouReportID)).toMatchObject({total: -1280});
});

test('a task is told in its chat, and can be done and opened again', async () => {
    // The first ID is the report of the task itself, the second the message in the chat that
    // stands for it.
    const [taskReportID, parentReportActionID] = [createID(), createID()];
    const task = {
        taskReportID,
        createdTaskReportActionID: createID(),
        parentReportID: chatReportID,
        parentReportActionID,
        htmlTitle: 'Send the proofs',
        assignee: 'maya@example.com',
    };
    expect((await priya.send('CreateTask', task)).jsonCode).toBe(200);
    expect(await readReport(maya, taskReportID)).toMatchObject({type: 'task', reportName: 'Send the proofs', managerID: maya.accountID, statusNum: 0});
    // Reads the chat as Priya, while Maya does the changing. This shows that the state of the task
    // is copied to the message in the parent chat, where others see it.
    const readParent = async () => findValue(await priya.send('OpenReport', {reportID: chatReportID}), `reportActions_${chatReportID}`)[parentReportActionID];
    await maya.send('CompleteTask', {taskReportID, completedTaskReportActionID: createID()});
    expect(await readParent()).toMatchObject({childStateNum: 2, childStatusNum: 3});
    await maya.send('ReopenTask', {taskReportID, reopenedTaskReportActionID: createID()});
    expect(await readParent()).toMatchObject({childStateNum: 0, childStatusNum: 0});
});

test('a room takes people in and lets them go', async () => {
    const room = {policyID: 'A1B2C3D4E5F60718', reportID: createID(), createdReportActionID: createID(), reportName: '#books', visibility: 'private'};
    expect((await leo.send('AddWorkspaceRoom', room)).jsonCode).toBe(404);
    expect((await maya.send('AddWorkspaceRoom', room)).jsonCode).toBe(200);
    // A new report ID does not help: the room name is taken within the workspace.
    expect((await maya.send('AddWorkspaceRoom', {...room, reportID: createID()})).message).toContain('already');
    expect((await leo.send('OpenReport', {reportID: room.reportID})).jsonCode).toBe(404);

    await maya.send('InviteToRoom', {reportID: room.reportID, inviteeEmails: 'leo@example.com'});
    expect((await readReport(leo, room.reportID)).reportName).toBe('#books');
    // An invitation lets Leo read the room but not rename it. The answer is 403 and no longer 404,
    // because the room now exists for him.
    expect((await leo.send('UpdatePolicyRoomName', {reportID: room.reportID, policyRoomName: '#mine'})).jsonCode).toBe(403);
    await leo.send('LeaveRoom', {reportID: room.reportID});
    expect((await leo.send('OpenReport', {reportID: room.reportID})).jsonCode).toBe(404);

    // A device that was away and asks for everything loses the room too, unless he is back in it by then.
    const removal = {korundMethod: 'set', key: `report_${room.reportID}`, value: null};
    expect((await leo.send('ReconnectApp')).korundData).toContainEqual(removal);
    await maya.send('InviteToRoom', {reportID: room.reportID, inviteeEmails: 'leo@example.com'});
    // The removal must be gone after the second invitation, as it would take away a room that he
    // may see again.
    expect((await leo.send('ReconnectApp')).korundData).not.toContainEqual(removal);
});
