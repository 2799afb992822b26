/*
 * Renders the amount, merchant and description steps in a test app and checks what they store,
 * send and navigate to. A test first signs in with records or seeds a draft, then `enter` types,
 * presses the button and returns the navigation. Because `write` is mocked, `readSent` can list
 * the commands, while the store shows what was changed on the device. The remaining tests cover
 * expenses that may not be changed and how the "not found" page looks.
 */
import {cleanup, fireEvent, screen} from '@testing-library/react';
import type {ComponentType} from 'react';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {draftKey, getDraftTransaction, splitDraftKey} from '@/libs/actions/IOU';
import {write} from '@/libs/network/API';
import {getTransaction} from '@/libs/records/transactions';
import type {Report, Transaction} from '@/types';
import {aDM, anExpense, anExpenseAction, anExpenseChat, anExpenseReport, aThread, aWorkspace, BEN, MAYA, STATE, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {IOURequestStepAmount} from '../amount';
import {IOURequestStepDescription, IOURequestStepMerchant} from '../fields';
import {StepScreenWrapper} from './StepScreenWrapper';
import type {StepParams, StepRouteProps} from './types';

// Jest replaces the exports of the module with mocks, so a command is recorded and goes no
// further. `readSent` depends on this.
jest.mock('@/libs/network/API');
jest.mock('@/components/kit/overlays/DiscardChangesConfirmation', () => ({DiscardChangesConfirmation: () => null}));

const {ACTION, OPTIMISTIC_TRANSACTION_ID: DRAFT, REQUEST_TYPE, TYPE} = CONST.IOU;

/**
 * The two rates differ, and the default is the low one, so a step that fell back to the default
 * would give another tax amount than one that keeps `HIGH`.
 */
const workspace = aWorkspace({
    outputCurrency: 'USD',
    tax: {trackingEnabled: true},
    taxRates: {
        name: 'Tax',
        defaultExternalID: 'LOW',
        foreignTaxDefault: 'LOW',
        defaultValue: '5%',
        taxes: {LOW: {name: 'Low', value: '5%'}, HIGH: {name: 'High', value: '25%'}},
    },
});
const [dm, chat] = [aDM(), anExpenseChat()];

beforeAll(() => startTestApp());
// The mock gathers calls across tests. Without clearing it, an expectation that nothing was sent
// would see the commands of the test before.
beforeEach(() => jest.mocked(write).mockClear());

/**
 * The address gets the ID of the thread, not of the expense report. The guard finds the expense
 * action through the parent of that thread, so report, action and thread have to be signed in
 * together.
 */
async function withSavedExpense(fields: Partial<Transaction> = {}, state: Partial<Report> = STATE.open): Promise<StepParams> {
    const report = anExpenseReport(state);
    const expense = anExpense(report, fields);
    const action = anExpenseAction(expense, {actorAccountID: MAYA.accountID});
    const thread = aThread(report, action);
    await signInWith({workspaces: [workspace], reports: [chat, report, thread], expenses: [expense], actions: {[report.reportID]: [action]}});
    return {action: ACTION.EDIT, iouType: TYPE.SUBMIT, transactionID: expense.transactionID, reportID: thread.reportID, backTo: '/r/1'};
}

/**
 * The amount of 0 leaves a required field empty, which `canEdit` demands of a bill. That leaves
 * the actor to decide whether the bill may be changed.
 */
async function withBill(actorAccountID: number): Promise<StepParams> {
    const bill = anExpense(undefined, {amount: 0, reportID: CONST.REPORT.SPLIT_REPORT_ID});
    const action = anExpenseAction(bill, {actorAccountID});
    await signInWith({reports: [dm], expenses: [bill], actions: {[dm.reportID]: [action]}});
    return {action: ACTION.EDIT, iouType: TYPE.SPLIT, transactionID: bill.transactionID, reportID: dm.reportID, reportActionID: action.reportActionID};
}

/** Types into the step's field, presses its button, and tells where that has led. */
async function enter(Page: ComponentType<StepRouteProps>, params: StepParams, text?: string): Promise<string[]> {
    // Watching starts before the page is rendered, so a navigation during mounting would be told
    // as well.
    const {steps} = watchNavigation();
    await renderInApp(<Page route={{params}} />);
    // Without a text the field keeps what the step put there, which is how the tests of unchanged
    // values work. An empty string would still be typed.
    if (text !== undefined) {
        fireEvent.change(screen.getByRole('textbox'), {target: {value: text}});
    }
    // The pattern is anchored at both ends, so it takes either label but no button whose longer
    // name merely contains one.
    fireEvent.click(screen.getByRole('button', {name: /^(Save|Next)$/}));
    await settle();
    return steps;
}

/**
 * Puts the name of the command beside its parameters, so that one object can be matched for both.
 */
const readSent = () => jest.mocked(write).mock.calls.map(([command, parameters]) => ({command, ...parameters}));

// The typed 50 becomes 5000 in cents. The tax is contained in the amount: at 25% it is 5000 - 5000
// / 1.25 = 1000. The default rate of 5% would give about 238.
test('a new amount keeps the tax rate of a saved expense, which only the command changes', async () => {
    const params = await withSavedExpense({taxCode: 'HIGH'});
    expect(await enter(IOURequestStepAmount, params, '50')).toEqual(['back to /r/1']);
    expect(readSent()).toMatchObject([{command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_AMOUNT_AND_CURRENCY, amount: 5000, taxCode: 'HIGH', taxAmount: 1000}]);
    // The step itself must leave the saved record alone. With the command mocked, any
    // `modifiedAmount` found here would have come from the step.
    expect(getTransaction(params.transactionID)?.modifiedAmount).toBeUndefined();
});

// The refund has an amount of the opposite kind, and the description is stored as HTML with an
// entity and a tag. Both look different in the field than in the record, and that difference must
// not count as a change.
test.each([
    ['amount', IOURequestStepAmount, {}],
    ['refund', IOURequestStepAmount, {amount: 2500}],
    ['merchant', IOURequestStepMerchant, {}],
    ['formatted description', IOURequestStepDescription, {comment: {comment: 'Fish &amp; <strong>chips</strong>'}}],
])('an unchanged %s sends nothing', async (_field, Page, fields) => {
    expect(await enter(Page, await withSavedExpense(fields))).toEqual(['back to /r/1']);
    expect(readSent()).toEqual([]);
});

// The last case counts bytes, not characters: `é` takes two bytes in UTF-8, so 128 of them make
// 256, one more than the limit. Counted as characters they would pass.
test.each([
    ['   ', 'This field is required'],
    [CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT, 'Please enter a valid merchant'],
    ['é'.repeat(128), 'Character limit exceeded (256/255)'],
])('a workspace refuses the merchant "%s"', async (merchant, message) => {
    expect(await enter(IOURequestStepMerchant, await withSavedExpense(), merchant)).toEqual([]);
    expect(screen.getByText(message, {exact: false})).toBeTruthy();
    // A refused text stays in the field for the user to correct, and no command is sent.
    expect([screen.getByRole<HTMLInputElement>('textbox').value, readSent()]).toEqual([merchant, []]);
});

test('a change of a bill goes into its draft alone', async () => {
    const params = await withBill(MAYA.accountID);
    await enter(IOURequestStepAmount, params, '30');
    expect(Korund.get(splitDraftKey(params.transactionID))).toMatchObject({modifiedAmount: 3000});
    // Neither the saved bill nor the ordinary draft may change, since the steps read a bill from
    // its split draft as soon as there is one.
    expect([getTransaction(params.transactionID)?.modifiedAmount, getDraftTransaction(params.transactionID), readSent()]).toEqual([undefined, undefined, []]);
});

// The cases fail at different points. The approved expense is refused by `canEditMoneyRequest`,
// and the bill because another member made it, though its amount is still 0. The split row has no
// split draft, so `withStepTransaction` already finds no expense and the guard is not reached.
test.each([
    ['an approved expense', () => withSavedExpense({}, STATE.approved)],
    ["somebody else's bill", () => withBill(BEN.accountID)],
    ['a row of a split that has no draft', async () => ({...(await withSavedExpense()), iouType: TYPE.SPLIT_EXPENSE, transactionID: DRAFT})],
])('%s is not found', async (_what, prepare) => {
    await renderInApp(<IOURequestStepMerchant route={{params: await prepare()}} />);
    expect(screen.getByTestId('FullPageNotFoundView')).toBeTruthy();
});

// With `shouldShowWrapper` off the step stands inside a start page that has the header, so a back
// button here would be a second one.
test('a tab that is not found has no way back of its own', async () => {
    await renderInApp(
        <StepScreenWrapper testID="step" headerTitle="Amount" onBackButtonPress={() => {}} shouldShowWrapper={false} shouldShowNotFoundPage>
            {null}
        </StepScreenWrapper>,
    );
    expect(screen.getByTestId('FullPageNotFoundView')).toBeTruthy();
    expect(screen.queryByRole('button', {name: 'Back'})).toBeNull();
});

// A known chat leads straight to the confirmation for `REQUEST` and `SEND`. Report 999 is not
// among the signed-in ones, so participants must be chosen, and `CREATE` asks for them even in a
// known chat. `backToReport` is passed in all four cases but appears only in the first address.
test.each([
    [TYPE.REQUEST, dm.reportID, 'create/submit/confirmation/new/1?backToReport=7'],
    [TYPE.SEND, dm.reportID, 'create/pay/confirmation/new/1'],
    [TYPE.SEND, '999', 'create/pay/participants/new/999'],
    [TYPE.CREATE, dm.reportID, 'create/create/participants/new/1'],
])('a new amount of the type %s in report %s leads to %s', async (iouType, reportID, next) => {
    await signInWith({reports: [dm]});
    // The draft starts with a tax amount of 99 that belongs to the old amount. It has to be gone
    // afterwards, or the new amount would carry a tax that was never worked out for it.
    await Korund.set(draftKey(DRAFT), anExpense(undefined, {transactionID: DRAFT, amount: 0, taxAmount: 99, iouRequestType: REQUEST_TYPE.MANUAL}));
    // The comma counts as a decimal separator, so `12,5` is stored as 1250.
    expect(await enter(IOURequestStepAmount, {action: ACTION.CREATE, iouType, transactionID: DRAFT, reportID, backToReport: '7'}, '12,5')).toEqual([next]);
    expect([getDraftTransaction()?.amount, getDraftTransaction()?.taxAmount]).toEqual([1250, undefined]);
});

// The first half changes only the amount and keeps the rate. The second changes only the currency
// and loses it, which shows that the currency is what clears the rate.
test('a chosen tax rate goes with the currency that it was chosen for', async () => {
    await signInWith({reports: [dm]});
    await Korund.merge(KORUNDKEYS.CURRENCY_LIST, {EUR: {name: 'Euro', symbol: '€', decimals: 2}, USD: {name: 'US Dollar', symbol: '$', decimals: 2}});
    await Korund.set(draftKey(DRAFT), anExpense(undefined, {transactionID: DRAFT, taxCode: 'HIGH', iouRequestType: REQUEST_TYPE.MANUAL}));
    const params = {action: ACTION.CREATE, iouType: TYPE.SUBMIT, transactionID: DRAFT, reportID: dm.reportID};
    await enter(IOURequestStepAmount, params, '30');
    expect(getDraftTransaction()?.taxCode).toBe('HIGH');
    // Takes the first page off the screen, so that the queries below find one button each. The
    // draft lives in the store and survives this.
    cleanup();

    // `enter` is not used here because the currency has to be picked between rendering and
    // pressing the button.
    await renderInApp(<IOURequestStepAmount route={{params}} />);
    fireEvent.click(screen.getByRole('button', {name: /currency/i}));
    await settle();
    fireEvent.click(screen.getByText(/^EUR/));
    await settle();
    fireEvent.click(screen.getByRole('button', {name: 'Next'}));
    await settle();
    // The cleared rate is an empty string, not a missing field, so the expectation names it
    // outright.
    expect(getDraftTransaction()).toMatchObject({currency: 'EUR', taxCode: ''});
});
