import {fireEvent, screen} from '@testing-library/react';
import {GrowlNotification} from '@/components/kit/status/GrowlNotification';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {SCREENS} from '@/SCREENS';
import {anExpense, anExpenseAction, anExpenseChat, anExpenseReport, aWorkspace, BEN, MAYA, STATE, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {listQueuedCommands} from '../../../../tests/setup/payers';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {HoldReasonPage} from './HoldReasonPage';
import {RejectReasonPage} from './RejectReasonPage';

const params = {transactionID: '50', reportID: anExpenseReport().reportID};
const PAGES = {
    hold: <HoldReasonPage route={{key: 'hold', name: SCREENS.MONEY_REQUEST.HOLD, params: {type: 'team', transactionID: '50'}}} />,
    reject: <RejectReasonPage route={{key: 'reject', name: SCREENS.MONEY_REQUEST.REJECT, params}} />,
};
const MODIFIED = /being modified/;

// Ben approves, and has no connection.
test.each([
    {page: 'hold', title: 'an expense that waits for approval is held', state: STATE.submitted, reason: 'Why?', commands: ['HoldMoneyRequest'], steps: 1},
    {page: 'hold', title: 'one that was paid meanwhile is not, and the reason stays', state: STATE.paid, reason: 'Why?', says: MODIFIED},
    {page: 'hold', title: 'nor is any without a reason', state: STATE.submitted, reason: ' ', says: /required/},
    {page: 'reject', title: 'an expense that waits for approval is rejected', state: STATE.submitted, reason: 'No', commands: ['RejectMoneyRequest'], steps: 1},
    {page: 'reject', title: 'one that was approved meanwhile is not, and that is said', state: STATE.approved, reason: 'No', says: MODIFIED, steps: 1},
    {page: 'reject', title: 'nor is any without a reason', state: STATE.submitted, reason: ' ', says: /required/},
] as const)('$page: $title', async ({page, state, reason, ...expected}) => {
    const {commands = [], steps: stepCount = 0, says} = {commands: undefined, steps: undefined, says: undefined, ...expected};
    await startTestApp();
    const report = anExpenseReport(state);
    const expense = anExpense(report, {transactionID: '50'});
    const actions = {[report.reportID]: [anExpenseAction(expense, {actorAccountID: MAYA.accountID})]};
    await signInWith({workspaces: [aWorkspace()], reports: [anExpenseChat(), report], expenses: [expense], actions}, BEN);
    await Korund.set(KORUNDKEYS.NETWORK, {isOffline: true});
    const {steps} = watchNavigation();
    await renderInApp(
        <>
            {PAGES[page]}
            <GrowlNotification />
        </>,
    );

    fireEvent.change(screen.getByRole('textbox'), {target: {value: reason}});
    fireEvent.click(screen.getByRole('button', {name: page === 'hold' ? 'Hold expense' : 'Reject expense'}));
    await settle();

    expect(listQueuedCommands()).toEqual(commands);
    expect(steps).toHaveLength(stepCount);
    expect(screen.queryAllByText(says ?? MODIFIED)).toHaveLength(says ? 1 : 0);
});
