/*
 * Moves tracked expenses out of a person's own space, to a workspace, a person or an accountant,
 * and checks what arrives there. A test tracks an expense on one device, lets the world settle,
 * starts the move, says who it goes to and confirms it. The confirming helper then signs in
 * afresh, so that the result comes from the server and not from the device that sent it, and a
 * summary reduces it to the fields that are compared. The last test takes the shorter way through
 * moveTracked and looks at two expenses together.
 */
import {CONST} from '@/CONST';
import type {EnteredExpense, MoveAction} from '@/libs/actions/IOU';
import type {Transaction} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {setUpTestWorld} from '../testWorld';
import {watchNavigation} from '../watchNavigation';
import {aReceipt, moveTracked, personOf, STRANGER, workspaceOf} from './createWays';
import {loadMoneyActions, type MoneyDevice, spend, track} from './expenseActions';
import {holdScans, readExpense} from './splitWays';

const world = setUpTestWorld(loadMoneyActions);

const {ACTION, RECEIPT_STATE, TYPE} = CONST.IOU;

const findOwnSpace = (device: MoneyDevice) => world.findReport(device, ({chatType}) => chatType === 'selfDM').reportID;

/** Presses the confirmation's button, and gives the expense as a device sees it that knows only what the server has. */
async function confirm({actions}: MoneyDevice, name: string, action: MoveAction, transactionID: string, reportID: string) {
    const {files, lostIDs} = await actions.checkDraftReceipts(actions.getFlowDrafts(transactionID));
    // The receipts are checked first because their files go into the confirmation. One comparison
    // covers both results: no draft lost its receipt, and confirmExpense returned true.
    expect([lostIDs, actions.confirmExpense({action, iouType: TYPE.SUBMIT, transactionID, reportID, receiptFiles: files})]).toEqual([[], true]);
    // The server must have the move before the next sign-in, or the fresh device could still get
    // the old state.
    await world.settle();
    return readExpense(await world.signIn(name), transactionID);
}

/**
 * Edited values win over the first ones, and an empty or zero edit falls back to them. A workspace
 * expense is stored as a negative amount, so -1250 becomes 1250. Subtracting from 0 keeps a zero
 * amount at 0, where a minus sign would give -0, which Jest does not hold equal to 0.
 */
const summarise = (expense: Transaction | undefined) => ({
    isReported: !!expense && expense.reportID !== CONST.REPORT.UNREPORTED_REPORT_ID,
    spent: 0 - Number(expense?.modifiedAmount || expense?.amount),
    merchant: expense?.modifiedMerchant || expense?.merchant,
    description: expense?.comment?.comment,
    hasReceipt: !!expense?.receipt?.source,
    reimbursable: expense?.reimbursable,
    billable: expense?.billable,
    taxCode: expense?.taxCode,
});

// A row names just the fields it cares about, as toMatchObject ignores the others. Where no amount
// is given, track spends 1250. The trip's amount comes from its distance: 10 at 70 cents is 700.
test.each<[string, () => Partial<EnteredExpense>, Partial<ReturnType<typeof summarise>>]>([
    ['a description with markup', () => ({comment: '*Tea* & cake'}), {spent: 1250, description: '<strong>Tea</strong> &amp; cake'}],
    ['a refund', () => ({amount: -800}), {spent: -800}],
    ['a receipt', () => ({receipt: Object.assign(aReceipt(), {state: RECEIPT_STATE.OPEN})}), {spent: 1250, hasReceipt: true}],
    ['a receipt that is being read', () => ({amount: 0, merchant: '', receipt: aReceipt()}), {spent: 0, hasReceipt: true}],
    ['a trip', () => ({amount: 0, distance: 10}), {spent: 700, reimbursable: true, billable: false}],
    [
        'what the company has paid, and bills',
        () => ({reimbursable: false, billable: true, taxCode: 'id_REDUCED'}),
        {spent: 1250, reimbursable: false, billable: true, taxCode: 'id_REDUCED'},
    ],
])('a tracked expense takes %s to a workspace', async (_what, describeExpense, expected) => {
    // The row with a receipt that is being read expects 0, so no reading may fill in an amount
    // meanwhile.
    holdScans(world);
    const maya = await world.signIn('maya');
    watchNavigation('/home', maya.app.Navigation);
    const {transactionID} = track(maya, {category: '', ...describeExpense()});
    await world.settle();
    const {reportID} = world.findExpenseChat(maya, FESTIVAL_ID);

    maya.actions.startMovingTrackedExpense(transactionID, findOwnSpace(maya), ACTION.SUBMIT);
    maya.actions.setMoneyRequestParticipants(transactionID, [{isPolicyExpenseChat: true, reportID}]);
    expect(summarise(await confirm(maya, 'maya', ACTION.SUBMIT, transactionID, reportID))).toMatchObject({isReported: true, ...expected});
});

test('a person is asked for the amount as it was edited, and an expense that has left cannot be moved again', async () => {
    const maya = await world.signIn('maya');
    const {steps} = watchNavigation('/home', maya.app.Navigation);
    const {transactionID, threadID} = track(maya);
    maya.actions.updateMoneyRequestAmountAndCurrency({
        transactionID,
        transactionThreadReportID: threadID,
        amount: 1999,
        currency: 'EUR',
        taxAmount: 0,
        taxCode: '',
    });
    await world.settle();

    maya.actions.startMovingTrackedExpense(transactionID, findOwnSpace(maya), ACTION.SUBMIT);
    maya.actions.setMoneyRequestParticipants(transactionID, [personOf(world, 'leo')]);
    // Leo signs in here, not Maya. His expense holds 1999 with a positive sign, so the fields are
    // compared directly: summarise would turn them into -1999.
    const expense = await confirm(maya, 'leo', ACTION.SUBMIT, transactionID, '77');
    expect([expense?.modifiedAmount || expense?.amount, expense?.modifiedCurrency || expense?.currency]).toEqual([1999, 'EUR']);

    // Emptied in place, because watchNavigation goes on writing to this same array. What is in it
    // afterwards comes from the second attempt alone.
    steps.length = 0;
    maya.actions.startMovingTrackedExpense(transactionID, findOwnSpace(maya), ACTION.SUBMIT);
    expect(steps).toEqual([]);
});

test('somebody who is no admin anywhere shares through a workspace of their own', async () => {
    const priya = await world.signIn('priya');
    const {steps} = watchNavigation('/home', priya.app.Navigation);
    const {transactionID} = track(priya, {category: ''});
    await world.settle();

    priya.actions.startMovingTrackedExpense(transactionID, findOwnSpace(priya), ACTION.SHARE);
    priya.actions.setMoneyRequestAccountant(transactionID, STRANGER);
    priya.actions.chooseWorkspaceForTrackedExpense(transactionID, findOwnSpace(priya), ACTION.SHARE);
    expect(steps).toEqual([expect.stringContaining('/accountant/'), expect.stringContaining('/confirmation/')]);
    // The chat is not known beforehand: its ID is read from the draft once the workspace has been
    // chosen.
    const chatID = priya.actions.getDraftTransaction(transactionID)?.reportID ?? '';
    expect(summarise(await confirm(priya, 'priya', ACTION.SHARE, transactionID, chatID))).toMatchObject({isReported: true, spent: 1250});
    const {accounts, store} = world.server.services;
    // The path is an array, so that the account ID is taken as one key. If the stranger had no
    // account, the key would be "undefined" and the check would fail.
    expect(store.getReport(chatID)?.participants).toHaveProperty([String(accounts.findByLogin(STRANGER.login)?.accountID)]);
});

test('an accountant gets the expenses of a report that was there before, without opening it', async () => {
    const maya = await world.signIn('maya');
    // Spent before anything is shared, so that this expense is already there when the accountant
    // comes in.
    const {transactionID: earlierID} = spend(maya, world.findExpenseChat(maya));
    const shared = track(maya);
    moveTracked(maya, shared, ACTION.SHARE, workspaceOf(world, maya));
    await world.settle();

    const nadia = await world.signIn('nadia');
    // Nadia has done nothing but sign in, so both amounts must have come with that.
    expect([earlierID, shared.transactionID].map((transactionID) => readExpense(nadia, transactionID)?.amount)).toEqual([-1250, -1250]);
});
