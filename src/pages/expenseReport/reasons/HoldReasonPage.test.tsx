import {fireEvent, screen} from '@testing-library/react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {SCREENS} from '@/SCREENS';
import {anExpense, anExpenseAction, anExpenseChat, anExpenseReport, aWorkspace, BEN, MAYA, STATE, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {listQueuedCommands} from '../../../../tests/setup/payers';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {HoldReasonPage} from './HoldReasonPage';

test.each([
    ['waits for approval', STATE.submitted, ['HoldMoneyRequest']],
    ['was paid meanwhile', STATE.paid, []],
])('holding an expense that %s', async (_, state, commands) => {
    await startTestApp();
    const report = anExpenseReport(state);
    const expense = anExpense(report);
    const actions = {[report.reportID]: [anExpenseAction(expense, {actorAccountID: MAYA.accountID})]};
    await signInWith({workspaces: [aWorkspace()], reports: [anExpenseChat(), report], expenses: [expense], actions}, BEN);
    await Korund.set(KORUNDKEYS.NETWORK, {isOffline: true});
    const {steps} = watchNavigation();
    await renderInApp(<HoldReasonPage route={{key: 'hold', name: SCREENS.MONEY_REQUEST.HOLD, params: {type: 'team', transactionID: expense.transactionID}}} />);

    fireEvent.change(screen.getByRole('textbox'), {target: {value: 'Why?'}});
    fireEvent.click(screen.getByRole('button', {name: 'Hold expense'}));
    await settle();

    expect(listQueuedCommands()).toEqual(commands);
    expect(steps).toHaveLength(commands.length);
    expect(!!screen.queryByText(/being modified/)).toBe(commands.length === 0);
});
