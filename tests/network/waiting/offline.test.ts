import {CONST} from '@/CONST';
import type {MergeInput} from '@/korund';
import type {Policy} from '@/types';
import {changeWorkspace, spend} from '../money/expenseActions';
import {loadWorkflowActions, NO_APPROVALS, readReport} from '../money/workflowActions';
import {setUpTestWorld} from '../testWorld';

const world = setUpTestWorld(loadWorkflowActions);

const {INSTANT, WEEKLY} = CONST.POLICY.AUTO_REPORTING_FREQUENCIES;
const inTurn = (autoReportingFrequency: typeof INSTANT | typeof WEEKLY) => ({autoReporting: true, autoReportingFrequency, harvesting: {enabled: true}});
const BY_HAND = {autoReporting: false, harvesting: {enabled: false}};

// Maya approves what others spend, and each admin may pay what nobody has to approve.
test.each<[person: string, how: string, settings: MergeInput<Policy>, isAwaited: [whenOpen: boolean, whenSubmitted: boolean]]>([
    ['tomas', 'hands it in himself', BY_HAND, [true, false]],
    ['tomas', 'has it handed in each week', inTurn(WEEKLY), [false, false]],
    ['maya', 'pays it herself', {...BY_HAND, ...NO_APPROVALS}, [true, true]],
])('%s, who %s, sees offline whether their chat calls for them, and the server agrees', async (person, _how, settings, isAwaited) => {
    const device = await world.signIn(person);
    await changeWorkspace(world, [device], settings);
    const chatID = world.findExpenseChat(device).reportID;
    const readMark = () => !!readReport(device, chatID).hasOutstandingChildRequest;
    await device.goOffline();
    const {reportID} = spend(device, readReport(device, chatID));
    const whenOpen = readMark();
    device.actions.submitReport(readReport(device, reportID));
    expect([whenOpen, readMark()]).toEqual(isAwaited);
    await device.goOnline();
    await world.settle();
    expect(readMark()).toBe(isAwaited[1]);
    expect(await device.findDifferencesFromServer(reportID, chatID)).toEqual([]);
});
