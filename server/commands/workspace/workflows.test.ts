/*
 * Plays approval workflows through against a running server: change who approves, submit a report,
 * approve it step by step, pay it. One server and three signed-in clients serve the whole run. The
 * workspace is put back from a snapshot before each test, whereas reports stay and are kept apart
 * by new IDs. A report ID goes from submit to approve, which tells either whose turn is next or
 * the final status, so a test reads as a chain of approvals.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy, PolicyEmployeeList} from '@/types';
import {FESTIVAL_ID as policyID} from '../../demo/festival';
import {createID} from '../../records/builders';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {type RunningServer, startServer, TestClient} from '../../testing';

const {APPROVED, SUBMITTED} = CONST.REPORT.STATUS_NUM;
const [MAYA, TOMAS, PRIYA] = ['maya@example.com', 'tomas@example.com', 'priya@example.com'];
const KEY = memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID);

let server: RunningServer;
let people: Record<string, TestClient>;
/**
 * The demo workspace as it was before any test touched it. It is read once in beforeAll, after the
 * sign-ins, and written back ahead of each test.
 */
let before: Policy | undefined;

beforeAll(async () => {
    server = await startServer({isDev: true});
    people = Object.fromEntries([MAYA, TOMAS, PRIYA].map((login) => [login, new TestClient(server.url)]));
    // Sign-ins run one after another. Later helpers compare account IDs of these clients, so they
    // have to be finished before any test starts.
    for (const [login, client] of Object.entries(people)) {
        await client.signIn(login);
    }
    before = server.services.store.get(KEY);
});
afterAll(() => server.close());
/** Priya submits to Tomas, who passes on to Maya. */
beforeEach(() => server.services.store.set(KEY, before));

/**
 * Resolves to the answer's code alone. A login outside the three gives undefined instead of
 * throwing, so an expected code then fails to match.
 */
const send = async (login: string, ...sent: Parameters<TestClient['send']>) => (await people[login]?.send(...sent))?.jsonCode;
const changeWorkflow = (command: 'CreateWorkspaceApproval' | 'RemoveWorkspaceApproval' | 'UpdateWorkspaceApproval', employees: object[], more = {}) =>
    send(MAYA, command, {policyID, employees: JSON.stringify(employees), ...more});
const getPolicy = () => server.services.store.getPolicy(policyID);

/**
 * Makes one expense of Priya's on a new report and submits it. The ID is made here rather than
 * read from an answer, since both commands have to name the same report.
 */
async function submit(amount: number): Promise<string> {
    const reportID = createID();
    const chatReportID = findExpenseChat(server.services.store, policyID, people[PRIYA]?.accountID)?.reportID;
    const ids = {transactionID: createID(), reportActionID: createID(), iouReportID: reportID, chatReportID};
    // This answer is not checked. The check on the submission below is the one that guards the
    // helper.
    await send(PRIYA, 'RequestMoney', {...ids, amount, currency: 'USD', created: '2026-12-01', merchant: 'Paper & Co'});
    expect(await send(PRIYA, 'SubmitReport', {reportID, reportActionID: createID()})).toBe(200);
    return reportID;
}

/** Whose turn it is after somebody's approval. */
async function approve(login: string, reportID: string) {
    // Returns a login while the report is still submitted, and otherwise its status number. Tests
    // can therefore compare the result with MAYA or with APPROVED.
    expect(await send(login, 'ApproveMoneyRequest', {reportID, approvedReportActionID: createID()})).toBe(200);
    const {managerID, statusNum} = server.services.store.getReport(reportID) ?? {};
    // The manager is stored as an account ID, so it is turned back into a login by searching the
    // clients. A manager who is none of the three gives undefined.
    return statusNum === SUBMITTED ? Object.keys(people).find((other) => people[other]?.accountID === managerID) : statusNum;
}

test('a limit sends a report to somebody else, also after the workflow has been changed', async () => {
    const employeeList: PolicyEmployeeList = {
        ...before?.employeeList,
        [TOMAS]: {...before?.employeeList?.[TOMAS], approvalLimit: 5000, overLimitForwardsTo: MAYA},
    };
    // The limit is written straight to the store because the workflow commands read only email,
    // submitsTo and forwardsTo from an employee.
    server.services.store.set(KEY, {...(before as Policy), employeeList});
    // Takes away Tomas's ordinary next approver. The change carries forwardsTo alone, so his limit
    // and overLimitForwardsTo have to survive it.
    expect(await changeWorkflow('UpdateWorkspaceApproval', [{email: TOMAS, forwardsTo: ''}])).toBe(200);
    // The limit itself still counts as within it: 5000 is finally approved by Tomas, and 5001 goes
    // on to Maya.
    expect(await approve(TOMAS, await submit(5000))).toBe(APPROVED);
    expect(await approve(TOMAS, await submit(5001))).toBe(MAYA);
});

test('a report under way misses nobody whom a changed workflow names', async () => {
    // Submitted before the change, so the report is already with Tomas when Priya's approver
    // becomes Maya.
    const reportID = await submit(900);
    // Tomas, who has it, is no longer asked.
    await changeWorkflow('UpdateWorkspaceApproval', [{email: PRIYA, submitsTo: MAYA}]);
    // Tomas can still approve what he holds, and the new approver comes after him instead of being
    // skipped.
    expect(await approve(TOMAS, reportID)).toBe(MAYA);
    expect(await approve(MAYA, reportID)).toBe(APPROVED);
});

test.each([
    ['the second level is taken out', () => changeWorkflow('UpdateWorkspaceApproval', [{email: TOMAS, forwardsTo: ''}])],
    [
        'everybody submits to another person',
        () =>
            changeWorkflow('UpdateWorkspaceApproval', [
                {email: PRIYA, submitsTo: TOMAS},
                {email: TOMAS, forwardsTo: PRIYA},
            ]),
    ],
    ['approvals are switched off', () => send(MAYA, 'SetWorkspaceApprovalMode', {policyID, value: JSON.stringify({approver: MAYA, approvalMode: 'OPTIONAL'})})],
    ['workflows are switched off', () => send(MAYA, 'EnablePolicyWorkflows', {policyID, enabled: false})],
])('who had to approve a submitted report still has to when %s', async (_name, change) => {
    const reportID = await submit(900);
    expect(await change()).toBe(200);
    // A function, because payment is tried three times: before any approval, before the last one,
    // and after it. Each try gets its own action ID.
    const pay = () => send(MAYA, 'PayMoneyRequest', {iouReportID: reportID, reportActionID: createID(), paymentMethodType: CONST.IOU.PAYMENT_TYPE.ELSEWHERE});
    expect(await pay()).toBe(403);
    let next = await approve(TOMAS, reportID);
    // Only the case in which Tomas forwards to Priya can put her in between. She then approves as
    // well, and the other cases go straight on to Maya.
    next = next === PRIYA ? await approve(PRIYA, reportID) : next;
    expect(next).toBe(MAYA);
    // One approval is not enough: payment stays refused until Maya, the last approver at the time
    // of submission, has agreed.
    expect(await pay()).toBe(403);
    expect(await approve(MAYA, reportID)).toBe(APPROVED);
    expect(await pay()).toBe(200);
});

test('approvers in a circle each approve once', async () => {
    // Tomas already forwards to Maya, so this closes the circle. Following forwardsTo blindly
    // would send the report from Maya back to Tomas without end.
    await changeWorkflow('UpdateWorkspaceApproval', [{email: MAYA, forwardsTo: TOMAS}]);
    const reportID = await submit(900);
    expect(await approve(TOMAS, reportID)).toBe(MAYA);
    expect(await approve(MAYA, reportID)).toBe(APPROVED);
});

test('whoever loses their workflow goes back to the default approver, and strangers are none', async () => {
    // Leo is not a member of this workspace, so he is refused both as somebody's approver and,
    // below, as the default one.
    expect(await changeWorkflow('UpdateWorkspaceApproval', [{email: PRIYA, submitsTo: 'leo@example.com'}])).toBe(404);
    expect(await changeWorkflow('UpdateWorkspaceApproval', [], {defaultApprover: 'leo@example.com'})).toBe(404);
    const employees = [
        {email: TOMAS, forwardsTo: ''},
        {email: PRIYA, submitsTo: ''},
    ];
    expect(await changeWorkflow('RemoveWorkspaceApproval', employees)).toBe(200);
    // Priya's empty submitsTo has been replaced by the default approver, Maya, and with no second
    // level left the mode falls back to BASIC.
    expect([getPolicy()?.employeeList?.[PRIYA]?.submitsTo, getPolicy()?.approvalMode]).toEqual([MAYA, 'BASIC']);
});

test('only admins pay, and only from accounts that they have', async () => {
    const reimbursement = {policyID, reimbursementChoice: 'reimburseYes'};
    expect(await send(MAYA, 'SetWorkspacePayer', {policyID, reimburserEmail: PRIYA})).toBe(403);
    expect(await send(MAYA, 'SetWorkspaceReimbursement', {...reimbursement, bankAccountID: 987654})).toBe(404);
    expect(await send(MAYA, 'SetWorkspacePayer', {policyID, reimburserEmail: TOMAS})).toBe(200);
    // No account is named here, so the payer set just before must be kept, both on the workspace
    // and inside achAccount.
    expect(await send(MAYA, 'SetWorkspaceReimbursement', reimbursement)).toBe(200);
    expect(getPolicy()).toMatchObject({reimburser: TOMAS, reimbursementChoice: 'reimburseYes', achAccount: {reimburser: TOMAS}});
});
