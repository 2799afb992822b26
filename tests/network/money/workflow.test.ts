import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {TestClient} from '../../../server/testing';
import {setUpTestWorld} from '../testWorld';
import {changeWorkspace, spend} from './expenseActions';
import {testConfirmations} from './testConfirmations';
import {loadWorkflowActions, readWorkspace} from './workflowActions';
import {listWorkflowWays} from './workflowWays';

const [MAYA, TOMAS] = ['maya@example.com', 'tomas@example.com'];

const world = setUpTestWorld(loadWorkflowActions);

testConfirmations(world, listWorkflowWays(world));

test('whoever stands in for somebody on vacation hands their report on as the server does', async () => {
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

    await tomas.goOffline();
    tomas.actions.approveMoneyRequest(read(tomas));
    const isApproved = {statusNum: CONST.REPORT.STATUS_NUM.APPROVED};
    expect(read(tomas)).toMatchObject(isApproved);
    await tomas.goOnline();
    await world.settle();
    expect([read(tomas), world.server.services.store.getReport(reportID)]).toMatchObject([isApproved, isApproved]);
});
