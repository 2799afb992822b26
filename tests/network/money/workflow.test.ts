/*
 * Tests how reports move through approval, with several people's devices against one server. The
 * rows of listWorkflowWays go through testConfirmations, which holds what an action shows offline
 * against what stands after the server's answer. The tests written out below cover what takes
 * several people's steps: a delegate's approval, a member who leaves or is removed, and the last
 * report of someone who has left. They set up a workspace and a report, act, settle the world and
 * then read devices and the server's store.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {TestClient} from '../../../server/testing';
import {setUpTestWorld} from '../testWorld';
import {changeWorkspace, spend} from './expenseActions';
import {testConfirmations} from './testConfirmations';
import {loadWorkflowActions, prepareReport, readReport, readWorkspace} from './workflowActions';
import {listWorkflowWays} from './workflowWays';

/**
 * Logins, because employeeList is keyed by them; workflowWays gives the same names to account
 * numbers.
 */
const [MAYA, TOMAS] = ['maya@example.com', 'tomas@example.com'];

const world = setUpTestWorld(() => ({
    ...loadWorkflowActions(),
    ...(require('@/libs/actions/Policy/people') as typeof import('@/libs/actions/Policy/people')),
}));

// The rows are built while tests are being registered, so whatever needs the running world sits
// inside prepare, which is called within each test.
testConfirmations(world, listWorkflowWays(world));

test('whoever stands in for somebody on vacation hands their report on as the server does', async () => {
    // Priya submits to Maya, who forwards to Tomas. Tomas is also Maya's delegate, so his one
    // approval has to end in APPROVED.
    const approvers = {approvalMode: CONST.POLICY.APPROVAL_MODE.ADVANCED, employeeList: {[MAYA]: {forwardsTo: TOMAS}, 'priya@example.com': {submitsTo: MAYA}}};
    const [tomas, priya] = [await world.signIn('tomas'), await world.signIn('priya')];
    await changeWorkspace(world, [tomas, priya], approvers);
    const maya = new TestClient(world.server.url);
    await maya.signIn(MAYA);
    await maya.send('SetVacationDelegate', {creator: MAYA, vacationDelegateEmail: TOMAS, overridePolicyDiffWarning: true});
    const place = priya.actions.createNewReport({accountID: priya.accountID}, readWorkspace(priya, WORKSPACE_ID));
    const {reportID} = spend(priya, place);
    const read = ({app}: typeof priya) => app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID));
    priya.actions.submitReport(read(priya));
    await world.settle();
    await tomas.openReport(reportID);

    // Offline, the first check can only see what the app works out by itself; the check after
    // settling holds both sides to the same status.
    await tomas.goOffline();
    tomas.actions.approveMoneyRequest(read(tomas));
    const isApproved = {statusNum: CONST.REPORT.STATUS_NUM.APPROVED};
    expect(read(tomas)).toMatchObject(isApproved);
    await tomas.goOnline();
    await world.settle();
    expect([read(tomas), world.server.services.store.getReport(reportID)]).toMatchObject([isApproved, isApproved]);
});

test.each(['leaves', 'is removed'])(
    'the draft of somebody who %s goes to their approver, and both see the same of it, also when some is rejected',
    async (how) => {
        const {store} = world.server.services;
        const maya = await world.signIn('maya');
        const workspace = {autoReporting: true, autoReportingFrequency: CONST.POLICY.AUTO_REPORTING_FREQUENCIES.WEEKLY, harvesting: {enabled: true}} as const;
        // Nothing below submits this report. It is prepared as open, so the SUBMITTED status has
        // to come from Priya's going.
        const {reportID} = await prepareReport(world, maya, 'open', {workspace});
        const priya = await world.signIn('priya');
        await priya.openReport(reportID);
        if (how === 'leaves') {
            priya.actions.leaveWorkspace(WORKSPACE_ID);
        } else {
            maya.actions.removeMembers(WORKSPACE_ID, ['priya@example.com']);
        }
        await world.settle();
        const [transactionID = ''] = store.listTransactionsOfReport(reportID);
        expect(readReport(maya, reportID).statusNum).toBe(CONST.REPORT.STATUS_NUM.SUBMITTED);

        maya.actions.rejectMoneyRequest(transactionID, reportID, 'Not ours');
        await world.settle();
        // The rejected expense may sit on another report now, and the server's store knows which.
        // Both devices open it before they are compared with the server.
        const returnedID = store.getTransaction(transactionID)?.reportID ?? '';
        for (const device of [maya, priya]) {
            await device.openReport(returnedID);
            expect(await device.findDifferencesFromServer(reportID, returnedID)).toEqual([]);
        }
    },
);

test('the last report of somebody who has left needs the approval of their approver alone', async () => {
    const tomas = await world.signIn('tomas');
    const workspace = {approvalMode: CONST.POLICY.APPROVAL_MODE.ADVANCED, employeeList: {'priya@example.com': {submitsTo: TOMAS}}};
    const {reportID} = await prepareReport(world, tomas, 'submitted', {workspace});
    tomas.actions.removeMembers(WORKSPACE_ID, ['priya@example.com']);
    await world.settle();
    tomas.actions.approveMoneyRequest(readReport(tomas, reportID));
    const isApproved = {statusNum: CONST.REPORT.STATUS_NUM.APPROVED};
    // Read before settling, so this is the app's own result; the server's is checked last.
    expect(readReport(tomas, reportID)).toMatchObject(isApproved);
    await world.settle();
    expect(world.server.services.store.getReport(reportID)).toMatchObject(isApproved);
});
