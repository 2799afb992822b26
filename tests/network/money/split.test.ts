/*
 * Checks how money is divided: a bill among people or with a workspace, a scanned receipt whose
 * amount comes later, and an expense that is split into parts. The table given to
 * `testConfirmations` holds one write per case, with figures worked out by hand. The tests after
 * it follow longer courses and compare the acting device with a new one or with the server's
 * store. The last one sends commands straight to the server to see what it refuses. Amounts are in
 * hundredths also for yen, and a cost in a workspace is stored as negative, while a debt between
 * people is positive.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {SplitExpense} from '@/types';
import {createID} from '../../../server/records/builders';
import {TestClient} from '../../../server/testing';
import {findDifferences} from '../compareRecords';
import type {TestDevice} from '../TestDevice';
import {setUpTestWorld} from '../testWorld';
import {waitUntil} from '../waitUntil';
import {watchNavigation} from '../watchNavigation';
import {aReceipt, chatWith, personOf, workspaceOf} from './createWays';
import {findNewExpense, spend, track} from './expenseActions';
import {byLogin, DINNER, finishBill, holdScans, listParts, loadSplitActions, readExpense, saveRows, scanBill, withAmounts} from './splitWays';
import {readMoney, testConfirmations} from './testConfirmations';

const world = setUpTestWorld(loadSplitActions);

const {COMPLETE_SPLIT_BILL, CREATE_DISTANCE_REQUEST, SPLIT_BILL, SPLIT_BILL_AND_OPEN_REPORT, SPLIT_TRANSACTION, START_SPLIT_BILL} = WRITE_COMMANDS;
type SplitDevice = TestDevice<ReturnType<typeof loadSplitActions>>;

/**
 * A shared bill, or an expense that has been split, is kept under this report ID and not on a real
 * report. The cases list it ahead of the shares or parts that came out of it.
 */
const ASIDE = {reportID: CONST.REPORT.SPLIT_REPORT_ID};
/**
 * Signs are those of the store, so a part of a cost is negative here and a part of a refund
 * positive. The rows of the split page have the opposite sign: a row of -333 is stored as 333.
 */
const amounts = (...stored: number[]) => stored.map((amount) => ({amount}));
const totals = (...stored: number[]) => stored.map((total) => ({total}));

/**
 * Without fields this is an expense of 12.50, the sum that later tests divide into 1000 and 250.
 */
const inWorkspace = (device: SplitDevice, fields = {}) => spend(device, world.findExpenseChat(device), fields);

/** The parts as they show at once, worked out by hand. */
function expectingParts(device: SplitDevice, originalID: string, expected: object[], act: () => void) {
    // Nothing happens until the returned function is called, so a case can prepare first and act
    // later. The check follows the act with no wait and so concerns the device's own figures.
    // `toMatchObject` also compares the length of a list, so a part too many fails.
    return () => {
        act();
        expect(listParts(device, originalID)).toMatchObject(expected);
    };
}

/**
 * The expense is made while preparing, and only the split belongs to the act. Without `rows` the
 * proposed halves are saved as they come: 101 gives 51 and 50, and 1,001 yen gives 501 and 500,
 * because a yen has no smaller coin.
 */
function splitting(fields: object, rows: number[] | undefined, expected: object[]) {
    return (device: SplitDevice) => {
        const {transactionID} = inWorkspace(device, fields);
        return expectingParts(device, transactionID, expected, () => saveRows(device, transactionID, rows ? withAmounts(...rows) : (halves) => halves));
    };
}

// In each case `prepare` sets the scene and returns the act that sends the command. `shows` gives
// the figures expected from it, and `later` names the fields that the device can't know before the
// server answers, such as a total that needs an exchange rate.
testConfirmations(world, [
    {
        command: SPLIT_BILL_AND_OPEN_REPORT,
        what: '100.00 among three in a new group: the payer keeps the odd cent',
        // A third of 10000 is 3333.33, so each of the two others owes 3333 and 3334 stay with the
        // payer.
        prepare: (device) => () => device.actions.splitBillAndOpenReport({...DINNER, participants: byLogin('tomas', 'leo')}),
        shows: {reports: totals(3333, 3333), expenses: [{...ASIDE, amount: 10_000}, ...amounts(3333, 3333)]},
    },
    {
        command: SPLIT_BILL_AND_OPEN_REPORT,
        what: '1,000 yen among three, in whole yen',
        // A third of 1,000 yen is 333.33, so the others owe 333 whole yen, stored as 33300, and
        // 334 stay with the payer.
        prepare: (device) => () => device.actions.splitBillAndOpenReport({...DINNER, amount: 100_000, currency: 'JPY', participants: byLogin('tomas', 'leo')}),
        shows: {reports: totals(33_300, 33_300)},
    },
    {
        command: SPLIT_BILL_AND_OPEN_REPORT,
        what: 'a typed share of 40.01 leaves 59.99 to the other two, and one of nothing is no debt',
        prepare: (device) => () => {
            // Both shares are marked as modified, so they stay as typed and the rest is divided:
            // 10000 - 4001 - 0 = 5999, which makes 2999 and 3000. Priya's share of nothing brings
            // no report, hence two totals for three participants.
            const splitShares = {[device.accountID]: {amount: 4001, isModified: true}, [personOf(world, 'priya').accountID]: {amount: 0, isModified: true}};
            device.actions.splitBillAndOpenReport({...DINNER, splitShares, participants: byLogin('tomas', 'priya', 'leo')});
        },
        shows: {reports: totals(2999, 3000)},
    },
    {
        command: SPLIT_BILL,
        what: 'a half of 100.00 turns a debt of 12.50 round',
        prepare: async (maya) => {
            const tomas = await world.signIn('tomas');
            const chat = world.findChat(maya, tomas);
            // Tomas pays 1250 first, so Maya owes him. Half of her bill is 5000 the other way, and
            // 5000 - 1250 = 3750 remains on the one report that holds both expenses.
            spend(tomas, chat);
            return () => maya.actions.splitBill({...DINNER, participants: byLogin('tomas'), existingSplitChatReportID: chat.reportID});
        },
        shows: {reports: [{total: 3750, transactionCount: 2}]},
    },
    {
        command: SPLIT_BILL_AND_OPEN_REPORT,
        what: 'twice with a stranger, in one chat and on one report',
        // The second bill follows before the server has answered the first, so the device has to
        // find the chat and the report it has just begun. Half of 10000 is 5000 and the share of
        // 301 is 151, together 5151.
        prepare: (device) => () => {
            device.actions.splitBillAndOpenReport({...DINNER, participants: byLogin('nadia')});
            device.actions.splitBillAndOpenReport({...DINNER, amount: 301, participants: byLogin('nadia')});
        },
        shows: {reports: totals(5151)},
        // Only the server knows a stranger's account.
        later: ['reports.#.managerID', 'reports.#.nextStep.actorAccountID'],
    },
    {
        command: SPLIT_BILL,
        what: 'with a workspace, which owes half of it and of its tax',
        // The workspace's half is a cost and so negative: 5000 of 10000, and 250 of the tax of
        // 500.
        prepare: (device) => () => device.actions.splitBill({...DINNER, taxAmount: 500, reimbursable: true, participants: [workspaceOf(world, device)]}),
        shows: {expenses: [ASIDE, {amount: -5000, taxAmount: -250}]},
    },
    {
        command: CREATE_DISTANCE_REQUEST,
        what: 'a shared trip',
        // The distance stays with the shared trip that is kept aside; the two shares are plain
        // debts without one.
        prepare: (device) => () =>
            device.actions.createDistanceRequest({
                iouType: CONST.IOU.TYPE.SPLIT,
                participants: byLogin('tomas', 'leo'),
                transactionParams: {...DINNER, amount: 0, distance: 10, customUnitRateID: CONST.CUSTOM_UNITS.FAKE_P2P_ID},
            }),
        shows: {expenses: [{...ASIDE, distance: 10}, {distance: undefined}, {distance: undefined}]},
    },
    {
        command: START_SPLIT_BILL,
        prepare: (device) => {
            // With the scan held back the amount stays at 0, and as long as it isn't known nobody
            // owes anything: there is the bill, but no report.
            holdScans(world);
            return () => scanBill(device, 'tomas', 'leo');
        },
        shows: {reports: [], expenses: [{...ASIDE, amount: 0}]},
    },
    {
        command: COMPLETE_SPLIT_BILL,
        prepare: (device) => {
            holdScans(world);
            const bill = scanBill(device, 'tomas', 'leo');
            // A third of 20000 is 6666.67, so the two others owe 6667 each and 6666 stay with the
            // payer.
            return () => finishBill(device, bill, 20_000);
        },
        shows: {reports: totals(6667, 6667)},
    },
    {command: SPLIT_TRANSACTION, what: 'halves of 1.01', prepare: splitting({amount: 101}, undefined, amounts(-51, -50))},
    {
        command: SPLIT_TRANSACTION,
        what: 'halves of 1,001 yen',
        prepare: splitting({amount: 100_100, currency: 'JPY'}, undefined, amounts(-50_100, -50_000)),
        // The report is in dollars.
        later: ['reports.#.total', 'reports.#.unheldTotal'],
    },
    {command: SPLIT_TRANSACTION, what: 'a refund', prepare: splitting({amount: -1000}, [-333, -333, -334], amounts(333, 333, 334))},
    {
        command: SPLIT_TRANSACTION,
        what: 'the tax of 1.00 is all there',
        prepare: splitting({amount: 1000, taxAmount: 100}, [331, 334, 335], [{taxAmount: -33}, {taxAmount: -34}, {taxAmount: -33}]),
    },
    {
        command: SPLIT_TRANSACTION,
        what: 'parts are changed, removed and added',
        prepare: (device) => {
            const {transactionID} = inWorkspace(device, {amount: -900});
            saveRows(device, transactionID, withAmounts(-200, -300, -400));
            const expected = [{amount: 150, category: ''}, {amount: 300}, {amount: 450, comment: {comment: 'Now <strong>more</strong>'}}];
            // The page is opened from one of the parts here, not from the original expense, and
            // must still change the whole set. The new rows make -150 - 300 - 450 = -900, the same
            // refund as before.
            return expectingParts(device, transactionID, expected, () =>
                saveRows(device, listParts(device, transactionID)[0]?.transactionID ?? '', (rows) =>
                    rows.flatMap((row) => {
                        const added = {...row, transactionID: createID(), amount: -150, category: ''};
                        // Rows are picked by their old amount. The one of -200 gives way to a row
                        // with a new ID, which removes one part and adds another; the one of -400
                        // keeps its ID and is changed; -300 isn't in the table and passes through.
                        return {[-200]: [added], [-400]: [{...row, amount: -450, description: 'Now *more*'}]}[row.amount] ?? [row];
                    }),
                ),
            );
        },
    },
    {
        command: SPLIT_TRANSACTION,
        what: "by an admin, of a member's expense on hold",
        prepare: async (maya) => {
            const priya = await world.signIn('priya');
            const {transactionID, reportID, threadID} = inWorkspace(priya);
            priya.actions.putOnHold(transactionID, 'Unsure', threadID);
            // The hold has to reach the server before Maya opens the report, since she splits what
            // her own device has loaded. Both parts must then be held as the whole was.
            await world.settle();
            await maya.openReport(reportID);
            return () => saveRows(maya, transactionID, withAmounts(1000, 250));
        },
        shows: {reports: [{transactionCount: expect.any(Number)}], expenses: [ASIDE, {isHeld: true}, {isHeld: true}]},
    },
    {
        command: SPLIT_TRANSACTION,
        what: 'in the personal space',
        prepare: (device) => {
            const {transactionID} = track(device);
            // The tracked expense of 1250 belongs to no workspace, yet its halves are stored as
            // negative costs too.
            return expectingParts(device, transactionID, amounts(-625, -625), () => saveRows(device, transactionID, (halves) => halves));
        },
    },
    ...[undefined, CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE].map((choice) => ({
        command: WRITE_COMMANDS.CREATE_WORKSPACE,
        what: `and its first expense, for ${choice ?? 'no choice'}`,
        prepare: (device: SplitDevice) => () => {
            // The ID of the expense chat is there at once, so the first expense goes into the
            // workspace before the server has confirmed that it exists.
            const {expenseChatReportID} = device.actions.createWorkspace({introSelectedParam: {choice}, currency: 'USD'});
            spend(device, {reportID: expenseChatReportID});
        },
        shows: {reports: totals(-1250)},
    })),
]);

test('a new workspace is on the server what it was on the device', async () => {
    const maya = await world.signIn('maya');
    const featuresMap = [{id: CONST.POLICY.MORE_FEATURES.ARE_TAGS_ENABLED, enabled: true}];
    const {policyID} = maya.actions.createWorkspace({featuresMap, currency: 'EUR', introSelectedParam: {choice: CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE}});
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID);
    // The pending marks and the field list are taken out, as they concern the device's unfinished
    // write and not the workspace. What is left is read before settling and is thus the device's
    // forecast.
    const {pendingAction, pendingFields, fieldList, ...shown} = maya.app.Korund.get(key) ?? {};
    await world.settle();
    // This also guards the comparison below: if nothing were stored under the key, `shown` would
    // be empty and would match whatever the server has.
    expect(shown).toMatchObject({areTagsEnabled: true, areWorkflowsEnabled: false, approvalMode: CONST.POLICY.APPROVAL_MODE.OPTIONAL});
    expect((await world.signIn('maya')).app.Korund.get(key)).toMatchObject(shown);
});

test('a receipt that has been read is shared out, and each sees the bill and only their own debt', async () => {
    const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
    const {transactionID} = scanBill(maya, 'tomas', 'leo');
    // Scans aren't held here, so the amount really is read from the receipt, and the shares exist
    // only after that. This is why the test waits for them and has a longer time limit.
    await waitUntil('the shares have come', () => listParts(maya, transactionID).length === 2);
    await world.settle();
    // The receipt comes to 426 + 427 + 427 = 1280. Tomas can see all three shares on the bill, but
    // among the debts he gets just his own of 427.
    expect(readExpense(tomas, transactionID)?.comment?.splits).toMatchObject(amounts(426, 427, 427));
    expect(listParts(tomas, transactionID)).toMatchObject([{amount: 427, receipt: {filename: 'dinner.pdf'}}]);
    expect(findDifferences(readMoney(tomas), readMoney(await world.signIn('tomas')))).toEqual([]);
}, 60_000);

test('a receipt that did not get through is sent again, with its day, into the chat that was begun for it', async () => {
    const maya = await world.signIn('maya');
    holdScans(world);
    await world.refuse(START_SPLIT_BILL);
    const refused = scanBill(maya, 'tomas', 'leo');
    await world.settle();
    const [error] = Object.values(readExpense(maya, refused.transactionID)?.errors ?? {});
    // The retry starts from the error that the refused bill carries, and is made only if that is
    // an object and not a plain text. `findNewExpense` then yields the expense that the retry
    // adds.
    const again = findNewExpense(maya, () => typeof error === 'object' && error && maya.actions.handleFileRetry(error, aReceipt(), jest.fn(), jest.fn()));
    await world.settle();
    // The chat is taken from the refused bill. Finding the new expense there, and nothing else,
    // shows that the retry neither began a second chat nor left the first attempt behind.
    const chatID = refused.transaction.comment?.splits?.[0]?.chatReportID ?? '';
    const {store} = world.server.services;
    expect(store.listTransactionsOfReport(chatID)).toEqual([again.transactionID]);
    expect(store.getTransaction(again.transactionID)?.created).toBe('2024-03-01');
    expect(maya.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.REPORT, chatID))?.errorFields?.createChat).toBeUndefined();
});

test('saving the split page twice splits once, and leads to the report', async () => {
    const maya = await world.signIn('maya');
    const {transactionID, reportID, action} = inWorkspace(maya);
    const splitExpenses = [1000, 250].map((amount) =>
        maya.actions.initSplitExpenseItemData(readExpense(maya, transactionID), {amount, transactionID: createID()}),
    );
    const searchContext = {clearSelectedTransactions: jest.fn()};
    const save = {transactionData: {reportID, originalTransactionID: transactionID, splitExpenses}, firstIOU: action, searchContext};
    // The expense must have gone out before the device is offline, or its own write would stand in
    // the queue as well. Offline, the queue keeps what the two saves add, so a length of one means
    // that the second did nothing.
    await world.settle();
    await maya.goOffline();
    const {steps} = watchNavigation('/r/1', maya.app.Navigation);
    maya.actions.updateSplitTransactionsFromSplitExpensesFlow(save);
    maya.actions.updateSplitTransactionsFromSplitExpensesFlow(save);
    expect(Object.values(await maya.app.readCollectionOnce(KORUNDKEYS.COLLECTION.QUEUED_WRITE))).toHaveLength(1);
    expect(searchContext.clearSelectedTransactions).toHaveBeenCalledWith(undefined, true);
    expect(JSON.stringify(steps)).toContain(reportID);
});

test('the taxes of the parts make up the tax when some are split anew', async () => {
    const maya = await world.signIn('maya');
    const {transactionID} = inWorkspace(maya, {amount: 1000, taxAmount: 100});
    // The expected taxes fit a rounding of the running total: 331 gives 33.1, so 33; 331 + 334 =
    // 665 gives 66.5, so 67, which leaves 34 for the second; the last gets the remaining 33.
    // Rounded one by one, 33.4 would have become 33.
    saveRows(maya, transactionID, withAmounts(331, 334, 335));
    await world.settle();
    // 3.34 has 0.34 by rounding up; behind 0.10 it would have 0.33.
    const resize = (amount: number) => ({331: 100, 335: 566})[amount] ?? amount;
    const [part] = listParts(maya, transactionID);
    // The rows are sorted by their old amounts before these are changed to 100, 334 and 566, which
    // still make 1000. The untouched part keeps its 34, the one of 100 gets 10, and the last takes
    // what is left, 100 - 34 - 10 = 56, although 56.6 would round to 57.
    const inOrder = (rows: SplitExpense[]) => rows.toSorted((one, other) => one.amount - other.amount).map((row) => ({...row, amount: resize(row.amount)}));
    saveRows(maya, part?.transactionID ?? '', inOrder);
    const taxes = [{taxAmount: -56}, {taxAmount: -34}, {taxAmount: -10}];
    expect(listParts(maya, transactionID)).toMatchObject(taxes);
    await world.settle();
    expect(listParts(await world.signIn('maya'), transactionID)).toMatchObject(taxes);
});

test("the first part takes over the thread, an approver's hold binds all parts, and one that is lifted doesn't come back", async () => {
    const [priya, maya] = [await world.signIn('priya'), await world.signIn('maya')];
    const {transactionID, threadID} = inWorkspace(priya);
    await world.settle();
    maya.actions.putOnHold(transactionID, 'Whose lunch?', threadID);
    await world.settle();
    saveRows(priya, transactionID, withAmounts(1000, 250));
    const [first = '', second = ''] = listParts(priya, transactionID).map((part) => part.transactionID);
    // Read before settling, so that the link the device gives the thread can be compared with the
    // server's. All three values must agree: the first part's action leads to the old thread, and
    // the thread names that same action as its parent.
    const shownThread = priya.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.REPORT, threadID));
    await world.settle();
    const {store} = world.server.services;
    const {childReportID, reportActionID} = store.findActionOfExpense(first)?.action ?? {};
    expect([childReportID, store.getReport(threadID)?.parentReportActionID, shownThread?.parentReportActionID]).toEqual([
        threadID,
        reportActionID,
        reportActionID,
    ]);
    expect(JSON.stringify(await priya.readMessages(threadID))).toContain('Whose lunch?');

    // Also when the thread has gone, with the name of who holds them.
    saveRows(priya, second, (rows) => rows.filter((row) => row.transactionID === second).map((row) => ({...row, amount: 1250})));
    // Only the second part is left by now, with the full 1250. Priya tries to lift a hold that
    // Maya has placed, and the server must keep it.
    priya.actions.unholdRequest(second, threadID);
    await world.settle();
    expect(store.getTransaction(second)?.comment?.hold).toBeTruthy();

    maya.actions.unholdRequest(second, threadID);
    await world.settle();
    // Maya has lifted her own hold, and then the expense is split anew. The new parts mustn't take
    // a hold from the original, neither at once on her device nor later on Priya's.
    saveRows(maya, second, withAmounts(1000, 250));
    const listHolds = (device: SplitDevice) => listParts(device, transactionID).map(({comment}) => !!comment?.hold);
    expect(listHolds(maya)).toEqual([false, false]);
    await world.settle();
    expect(listHolds(priya)).toEqual([false, false]);
});

test('whoever has put an expense on hold can release each of its parts', async () => {
    const priya = await world.signIn('priya');
    const {reportID, threadID, transactionID} = inWorkspace(priya);
    // The hold and the split follow each other without settling, so the split has to copy a hold
    // that the server hasn't confirmed yet.
    priya.actions.putOnHold(transactionID, 'Is it mine?', threadID);
    saveRows(priya, transactionID, withAmounts(1000, 250));
    await world.settle();
    for (const part of listParts(priya, transactionID)) {
        expect(priya.actions.getSelectionActions(reportID, [part])).toContain('unhold');
        // The state is looked up for each part when its turn comes, after the release of the one
        // before. A release that reached only one part would show as true on the new device below.
        priya.actions.changeMoneyRequestHoldStatus(priya.actions.getExpenseActions(reportID).get(part.transactionID));
    }
    await world.settle();
    expect(listParts(await world.signIn('priya'), transactionID).map(({comment}) => !!comment?.hold)).toEqual([false, false]);
});

test('the server takes no split that makes money or goes round a right', async () => {
    const maya = await world.signIn('maya');
    // Two expenses for the tries below: one still whole, of 1000, and one already split, of 600 in
    // parts of 400 and 200.
    const [whole, parted] = [inWorkspace(maya, {amount: 1000}), inWorkspace(maya, {amount: 600})];
    saveRows(maya, parted.transactionID, withAmounts(400, 200));
    const debt = spend(maya, chatWith(world, maya, 'tomas'));
    holdScans(world);
    const scanned = scanBill(maya, 'tomas');
    await world.settle();
    // These clients send commands without the app's code in between, so the refusals expected
    // below are the server's own.
    const clients = {maya: new TestClient(world.server.url), tomas: new TestClient(world.server.url), priya: new TestClient(world.server.url)};
    await Promise.all(Object.entries(clients).map(([name, client]) => client.signIn(`${name}@example.com`)));
    // The payer comes first, marked as the creator, and the others are named by email, as the
    // server has to match them to accounts. The function doesn't check that the shares make up the
    // bill, so a try can pass ones that don't.
    const shares = (own: number, ...others: Array<[string, number]>) =>
        JSON.stringify([{isCreator: true, amount: own}, ...others.map(([name, amount]) => ({email: `${name}@example.com`, amount}))]);
    // Each call makes new IDs, so a try can't be refused because of an earlier one's. What is
    // given in `more` comes last and replaces the defaults.
    const bill = (splits: string, more = {}) => ({...DINNER, reportID: createID(), transactionID: createID(), reportActionID: createID(), splits, ...more});
    const parts = ({transactionID, reportID}: typeof whole, ...sizes: number[]) => ({
        transactionID,
        reportID,
        splits: JSON.stringify(sizes.map((amount) => ({amount, created: '2026-01-15', transactionID: createID(), reportActionID: createID()}))),
    });
    const finished = {...DINNER, transactionID: scanned.transactionID, splits: shares(5000, ['tomas', 5000])};
    // The tries run in this order, and `finished` depends on it: Tomas is refused while the bill
    // is still open, Maya completes it, and the same command fails once it's done. Many sums are
    // right on purpose, so that another rule must catch them: -100 and 10100 make 10000, 50.50 yen
    // can't be paid, and 300 and 300 make up the 600 that was split before.
    const tries = [
        ['maya', SPLIT_BILL, bill(shares(5000, ['tomas', 5001])), /add up/],
        ['maya', SPLIT_BILL, bill(shares(-100, ['tomas', 10_100])), /add up/],
        ['maya', SPLIT_BILL, bill(shares(5050, ['tomas', 4950]), {currency: 'JPY'}), /can be paid/],
        ['maya', SPLIT_BILL, bill(shares(0, ['tomas', 5000], ['tomas', 5000])), /person of its own/],
        ['maya', SPLIT_BILL, bill(shares(5000, ['leo', 5000]), {reportID: chatWith(world, maya, 'tomas').reportID}), /no chat of those/],
        ['tomas', COMPLETE_SPLIT_BILL, finished, /expense/i],
        ['maya', COMPLETE_SPLIT_BILL, finished, undefined],
        ['maya', COMPLETE_SPLIT_BILL, finished, /no bill of yours/],
        ['maya', WRITE_COMMANDS.DELETE_MONEY_REQUEST, {transactionID: scanned.transactionID}, /not for you/],
        ['maya', SPLIT_TRANSACTION, parts(whole, 600, 401), /more than/],
        ['maya', SPLIT_TRANSACTION, parts(whole, -600, -400), /more than/],
        ['maya', SPLIT_TRANSACTION, parts(whole, 1000, 0), /zero/],
        ['priya', SPLIT_TRANSACTION, parts(whole, 600, 400), /expense/],
        ['maya', SPLIT_TRANSACTION, parts(parted, 300, 300), /more than/],
        ['maya', SPLIT_TRANSACTION, parts(debt, 600, 650), /cannot be split/],
    ] as const;
    for (const [name, command, parameters, refusal] of tries) {
        const {jsonCode, message} = await clients[name].send(command, parameters);
        // No pattern means that the command must be accepted. The message is put into the compared
        // object in both cases, so an unexpected refusal shows its reason in the failure.
        expect({isAccepted: jsonCode === 200, message}).toMatchObject(
            refusal ? {isAccepted: false, message: expect.stringMatching(refusal)} : {isAccepted: true},
        );
    }
});
