/*
 * Follows the making of expenses through what can happen around it: double presses, navigation, a
 * restart without a connection, refusals and their errors. Most tests compare a device before and
 * after, or a device with the server's store, and settle the world in between so that pending
 * writes are through. What is read before settling is the device's own guess, and what is read
 * after it is the outcome. Refusals have to be arranged before the write that they are meant for.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils/facts/customUnits';
import type {ReceiptError, Report} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {findDifferences, findErrors} from '../compareRecords';
import {setUpTestWorld} from '../testWorld';
import {waitUntil} from '../waitUntil';
import {watchNavigation} from '../watchNavigation';
import {aReceipt, chatWith, drive, moveTracked, pay, personOf, prepareInvoice, preparePerDiem, readPolicy, STRANGER, workspaceOf} from './createWays';
import {changeWorkspace, findNewExpense, LUNCH, loadMoneyActions, type MoneyDevice, spend, track} from './expenseActions';
import {findChanges, readMoney} from './testConfirmations';

const world = setUpTestWorld(() => ({...loadMoneyActions(), ...(require('@/libs/actions/Report') as typeof import('@/libs/actions/Report'))}));

const {REPORT, REPORT_ACTIONS, TRANSACTION} = KORUNDKEYS.COLLECTION;
const {ACTION, REQUEST_TYPE} = CONST.IOU;

/**
 * Confirming belongs to a draft: one draft yields one expense however often it is confirmed, and a
 * new draft makes the same function yield another.
 */
const beginDraft = (device: MoneyDevice) => device.actions.initMoneyRequest({reportID: '1', newIouRequestType: REQUEST_TYPE.MANUAL});

/** Only reports that the server has: each with its actions and expenses. */
async function findAllDifferences(device: MoneyDevice, isNew: (report: Report) => boolean): Promise<string[]> {
    // The predicate decides which reports are compared; a caller may also let through old ones
    // that it has changed.
    const reports = world.server.services.store.listReportsFor(device.accountID).filter(isNew);
    return device.findDifferencesFromServer(...reports.map(({reportID}) => reportID));
}

// Each entry prepares its case and returns the confirming function, directly or as a promise; the
// test awaits either.
test.each<[string, (device: MoneyDevice) => Promise<() => unknown> | (() => unknown)]>([
    ['an expense', (device) => () => device.actions.requestMoney({participantParams: {participant: workspaceOf(world, device)}, transactionParams: LUNCH})],
    ['a tracked expense', (device) => () => device.actions.trackExpense({participantParams: {participant: {}}, transactionParams: LUNCH})],
    ['a trip', (device) => () => drive(device, STRANGER, {distance: 3})],
    ['a payment', (device) => () => pay(device, WRITE_COMMANDS.SEND_MONEY_ELSEWHERE, personOf(world, 'tomas'))],
    ['an invoice', (device) => prepareInvoice(world, device, STRANGER)],
    ['per diem', (device) => preparePerDiem(world, device)],
])('a double press makes one of %s, and the next draft another', async (_what, prepare) => {
    const maya = await world.signIn('maya');
    const {steps} = watchNavigation('/home', maya.app.Navigation);
    const confirm = await prepare(maya);
    // Taken after the preparation, so that only the confirmed expenses count as changes. Both
    // checks below measure against this one snapshot, which is why the second expects 2 and not 1.
    const before = readMoney(maya);
    beginDraft(maya);
    confirm();
    confirm();
    await world.settle();
    expect(findChanges(before, readMoney(maya)).expenses).toHaveLength(1);
    expect(steps.filter((step) => step === 'dismiss')).toHaveLength(1);
    // The old draft has to be gone before the next one begins, or the second half would not start
    // from a fresh draft.
    await waitUntil('the draft has gone', () => !maya.actions.getDraftTransaction());

    beginDraft(maya);
    confirm();
    await world.settle();
    expect(findChanges(before, readMoney(maya)).expenses).toHaveLength(2);
});

test('three receipts for a stranger, offline and across a restart, lie on one report of one chat, and only the last leaves the flow', async () => {
    const maya = await world.signIn('maya');
    await maya.goOffline();
    const {steps} = watchNavigation('/home', maya.app.Navigation);
    const before = readMoney(maya);
    // All three requests name the same made-up chat and actions. For a stranger there is no chat
    // to find yet, so these ids hold the batch together.
    const batch = {
        participantParams: {participant: STRANGER},
        optimisticChatReportID: '501',
        optimisticCreatedReportActionID: '502',
        optimisticReportPreviewActionID: '503',
    };
    // Each request hands its report to the next, and only the first starts without one. That puts
    // all three amounts on one report: 100 + 200 + 400 = 700.
    let existingIOUReport: Report | undefined;
    beginDraft(maya);
    for (const amount of [100, 200, 400]) {
        const options = {...batch, existingIOUReport, transactionParams: {...LUNCH, amount}, shouldHandleNavigation: amount === 400};
        existingIOUReport = maya.actions.requestMoney(options).iouReport;
    }
    expect(steps).toEqual(['dismiss', 'r/501']);
    // The requests have not reached the server yet, so they have to survive the restart on the
    // device.
    await maya.restart();
    await maya.goOnline();
    await world.settle();

    // The stranger turns out to be Nadia's account. The report and the chat must name her
    // afterwards, with nothing left of the account that the device made up.
    const nadia = personOf(world, 'nadia').accountID;
    expect(findChanges(before, readMoney(maya)).reports).toMatchObject([{total: 700, chatReportID: '501', managerID: nadia}]);
    expect(Object.keys((await maya.read(memberKey(REPORT, '501')))?.participants ?? {}).map(Number)).toEqual([maya.accountID, nadia]);
    expect(await maya.findDifferencesFromServer(existingIOUReport?.reportID ?? '')).toEqual([]);
});

test('after every way of making or moving an expense, its reports and threads are as the server has them', async () => {
    const maya = await world.signIn('maya');
    // Noted before anything is made, so that every later report can be told from the old ones.
    const known = new Set(world.server.services.store.listReportsFor(maya.accountID).map(({reportID}) => reportID));
    // Prepared while there is still a connection; only the confirming functions run offline.
    const [perDiem, invoice] = [await preparePerDiem(world, maya), await prepareInvoice(world, maya, personOf(world, 'leo'))];
    const places = [world.findExpenseChat(maya), chatWith(world, maya, 'tomas'), world.findReport(maya, ({chatType}) => chatType === 'selfDM')];
    await maya.goOffline();
    perDiem();
    invoice();
    spend(maya, world.findExpenseChat(maya), {receipt: aReceipt(), attendees: [{email: 'leo@example.com', displayName: 'Leo', selected: true}]});
    drive(maya, workspaceOf(world, maya), {distance: 5});
    pay(maya, WRITE_COMMANDS.SEND_MONEY_ELSEWHERE, personOf(world, 'tomas'));
    track(maya);
    moveTracked(maya, track(maya), ACTION.SUBMIT, personOf(world, 'tomas'));
    moveTracked(maya, track(maya, {distance: 4}), ACTION.CATEGORIZE, workspaceOf(world, maya));
    await maya.goOnline();
    await world.settle();
    expect(findErrors(await maya.readRecords())).toEqual([]);
    // Compares the new reports and, besides them, the three chats that were there before and
    // received something.
    expect(await findAllDifferences(maya, ({reportID}) => !known.has(reportID) || places.some((place) => place.reportID === reportID))).toEqual([]);
});

test('when the expense that began a report is refused, the next one still makes the report, without its amount', async () => {
    const maya = await world.signIn('maya');
    const chat = world.findExpenseChat(maya);
    await maya.goOffline();
    // Only the writes made inside the callback are refused, so the second expense goes through
    // although it was made on a report that the server never accepted.
    await world.refuseWritesOf(maya, () => spend(maya, chat, {amount: 100}));
    const {reportID} = spend(maya, chat, {amount: 200});
    await maya.goOnline();
    await world.settle();
    // The refused 100 must not remain in the total, which would then be -300 with two expenses.
    expect(await maya.read(memberKey(REPORT, reportID))).toMatchObject({total: -200, transactionCount: 1, nextStep: {messageKey: 'waitingToSubmit'}});
    expect(spend(maya, chat, {amount: 400}).reportID).toBe(reportID);
});

test('a second expense on a report leaves what was said last in the row of its chat', async () => {
    const maya = await world.signIn('maya');
    const chat = world.findExpenseChat(maya);
    spend(maya, chat);
    await world.settle();
    maya.actions.addComment(chat.reportID, chat.reportID, [], 'Said later');
    await world.settle();
    spend(maya, chat);
    // Read before the world settles, so this is what the device itself wrote for the second
    // expense.
    expect(maya.app.Korund.get(memberKey(REPORT, chat.reportID))?.lastMessageText).toBe('Said later');
    await world.settle();
});

test('a trip at a rate that was deleted meanwhile says so', async () => {
    const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
    const unit = getDistanceRateCustomUnit(readPolicy(maya, FESTIVAL_ID));
    const vanID = Object.values(unit?.rates ?? {}).find(({name}) => name === 'Van')?.customUnitRateID ?? '';
    // Maya is offline while Tomas deletes the rate, so her device still prices the trip with it.
    await maya.goOffline();
    const {transactionID} = findNewExpense(maya, () =>
        drive(maya, workspaceOf(world, maya, FESTIVAL_ID), {distance: 100, customUnitRateID: vanID, category: 'Production'}),
    );
    // A null in the change removes the rate from the unit.
    await changeWorkspace(world, [tomas], {customUnits: {[unit?.customUnitID ?? '']: {rates: {[vanID]: null}}}}, FESTIVAL_ID);
    await maya.goOnline();
    await world.settle();
    // The trip keeps its rate and its price, 100 × 70 cents, and gets the violation. The list is
    // matched whole, so a further violation would fail the test.
    expect(readMoney(maya).expenses[transactionID]).toMatchObject({amount: -7000, rateID: vanID, violations: ['customUnitOutOfPolicy']});
});

test('a payment that was refused is not shown as paid', async () => {
    const maya = await world.signIn('maya');
    await world.refuse(WRITE_COMMANDS.SEND_MONEY_WITH_WALLET);
    const {reportID} = findNewExpense(maya, () => pay(maya, WRITE_COMMANDS.SEND_MONEY_WITH_WALLET, personOf(world, 'tomas')));
    // A function, because the status is read twice: the device first shows the payment as done and
    // takes that back after the refusal.
    const readStatus = async () => (await maya.read(memberKey(REPORT, reportID)))?.statusNum;
    expect(await readStatus()).toBe(CONST.REPORT.STATUS_NUM.REIMBURSED);
    await world.settle();
    expect(await readStatus()).toBe(CONST.REPORT.STATUS_NUM.SUBMITTED);
});

test('closing the error of a refused report leaves nothing of it', async () => {
    const maya = await world.signIn('maya');
    const chat = world.findExpenseChat(maya);
    // Reads whole collections, so that anything left over in them is found, not just the records
    // known to this test. The order stays the same, as the results are compared by index.
    const readReports = () => [REPORT, REPORT_ACTIONS, TRANSACTION].map((collection) => maya.app.Korund.getAll<unknown>(collection));
    const before = readReports();
    await world.refuse(WRITE_COMMANDS.REQUEST_MONEY);
    const {reportID} = spend(maya, chat);
    await world.settle();
    // The error is closed on the preview in the chat, which is found by the report that it stands
    // for.
    const preview = Object.values((await maya.read(memberKey(REPORT_ACTIONS, chat.reportID))) ?? {}).find(({childReportID}) => childReportID === reportID);
    maya.actions.clearAllRelatedReportActionErrors(chat.reportID, preview);
    expect(findErrors(await maya.readRecords())).toEqual([]);
    expect(readReports().flatMap((records, index) => findDifferences(records, before[index]))).toEqual([]);
});

test('a refused receipt is sent again from its error, as the kind of file that it is', async () => {
    const maya = await world.signIn('maya');
    await world.refuse(WRITE_COMMANDS.REQUEST_MONEY);
    // The merchant serves as a mark, by which the expense is found again among all those in the
    // store.
    const {transactionID} = spend(maya, world.findExpenseChat(maya), {receipt: aReceipt('hotel.pdf'), merchant: 'Hotel Tejo'});
    await world.settle();
    const [error] = Object.values((await maya.read(memberKey(TRANSACTION, transactionID)))?.errors ?? {}) as ReceiptError[];
    const [onRetry, onCannotRetry] = [jest.fn(), jest.fn()];
    // Two spoiled copies come first: one whose file can no longer be read and one without an
    // action. Both must end in onCannotRetry, and only the untouched error in onRetry. Without any
    // error the loop is empty, and the counts below fail.
    for (const retried of error ? [{...error, source: 'blob:gone'}, {...error, action: ''}, error] : []) {
        await maya.actions.handleRetryPress(retried, onRetry, onCannotRetry);
    }
    await world.settle();
    expect([onRetry.mock.calls.length, onCannotRetry.mock.calls]).toEqual([1, [[true], [true]]]);
    const {store} = world.server.services;
    const saved = store.listTransactionsFor(maya.accountID).map((id) => store.getTransaction(id));
    // Exactly one expense may match: the refused request left none behind, and the retry made one,
    // with its file name intact.
    expect(saved.filter((expense) => expense?.merchant === 'Hotel Tejo')).toMatchObject([{amount: -1250, receipt: {filename: 'hotel.pdf'}}]);
});

test('an accountant can read what was shared, and only an admin brings in a new one', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    // Both expenses are tracked in the same way, so the different outcome comes from who shares
    // them.
    const [refused, shared] = [track(priya), track(maya)];
    moveTracked(priya, refused, ACTION.SHARE, workspaceOf(world, priya));
    await world.settle();
    moveTracked(maya, shared, ACTION.SHARE, workspaceOf(world, maya));
    await world.settle();
    const {store} = world.server.services;
    // Priya's share was not carried out, so her expense is still on no report.
    expect(store.getTransaction(refused.transactionID)?.reportID).toBe(CONST.REPORT.UNREPORTED_REPORT_ID);
    // Nadia opens the report that the server put Maya's expense on. It is the only expense on her
    // device, so she sees neither Priya's nor any other.
    const nadia = await world.signIn('nadia');
    await nadia.openReport(store.getTransaction(shared.transactionID)?.reportID ?? '');
    expect(Object.keys(readMoney(nadia).expenses)).toEqual([shared.transactionID]);
});
