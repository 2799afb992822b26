import {screen, waitFor} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getDraftTransaction, type IOUType} from '@/libs/actions/IOU';
import {anExpenseChat, aWorkspace, signInWith, WORKSPACE_ID} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {StartPage} from './StartPage';

const {ACTION, OPTIMISTIC_TRANSACTION_ID, REQUEST_TYPE, TYPE} = CONST.IOU;
const TABS = [{name: REQUEST_TYPE.MANUAL, Page: () => null}];

test.each<[string, IOUType, string]>([
    ['an expense for the default workspace', TYPE.CREATE, 'NOK'],
    ['an invoice', TYPE.INVOICE, 'NOK'],
    ['an expense that is shared with people', TYPE.SPLIT, 'USD'],
])('%s begins in its currency', async (_name, iouType, currency) => {
    await startTestApp();
    await signInWith({
        workspaces: [aWorkspace({outputCurrency: 'NOK', areInvoicesEnabled: true, role: 'admin', employeeList: {}})],
        reports: [anExpenseChat()],
    });
    await Korund.set(KORUNDKEYS.NVP_ACTIVE_POLICY_ID, WORKSPACE_ID);
    const params = {action: ACTION.CREATE, iouType, transactionID: OPTIMISTIC_TRANSACTION_ID, reportID: '999'};
    await renderInApp(<StartPage route={{params}} tabs={TABS} navigatorID="" title="" testID="" />);
    await waitFor(() => expect(getDraftTransaction()?.currency).toBe(currency));
});

test('the address of an expense that is no draft leads to no empty form', async () => {
    await startTestApp();
    await signInWith({workspaces: [aWorkspace({})], reports: [anExpenseChat()]});
    const params = {action: ACTION.CREATE, iouType: TYPE.SUBMIT, transactionID: '12', reportID: '999'};
    await renderInApp(<StartPage route={{params}} tabs={TABS} navigatorID="" title="New expense" testID="" />);
    expect([!!screen.queryByText('New expense'), !!screen.queryByTestId('FullPageNotFoundView')]).toEqual([false, true]);
});
