/*
 * Puts expenses through entering, editing, copying, splitting, merging, moving, scanning and card
 * payment, and compares the tax they end up with to a plain formula. A row carries an action that
 * yields the ID of the expense to judge, together with the expected outcome. The actions run in
 * order and their IDs are collected; then both sides are turned into sentences and compared, first
 * for the device and last for the server's store. Where the device is offline, it is compared once
 * before it reconnects and once after, so its own reckoning and the server's answer have to agree.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey} from '@/korund';
import {listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import type {CustomUnit, MergeTransaction, Policy, Transaction, TransactionParticipant} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {FESTIVAL_FUND_ID} from '../../../server/demo/year';
import {getStoredAmount} from '../../../server/records/reports/moneyReports';
import type {TestDevice} from '../TestDevice';
import {setUpTestWorld} from '../testWorld';
import {aReceipt} from './createWays';
import {loadEditActions, readExpense, readReport} from './editWays';
import {changeWorkspace, findNewExpense, type MadeExpense} from './expenseActions';
import {listParts, saveRows, withAmounts} from './splitWays';
import {readWorkspace} from './workflowActions';

// The tax follows its expense, whatever is done with that. Each row says what was spent in the end, and at which rate: the rest is plain arithmetic.

const loadActions = () => ({...loadEditActions(), ...(require('@/libs/model/ConfirmationUtils') as typeof import('@/libs/model/ConfirmationUtils'))});
const world = setUpTestWorld(loadActions);

type Device = TestDevice<ReturnType<typeof loadActions>>;
/** What it is, what was spent, its tax rate, that rate in percent, and the part of the amount on which there is tax. */
type Row = [what: string, act: (device: Device) => Promise<string> | string, spent: number, taxCode: string, percentage: number, claimable?: number];

const {ACTION, OPTIMISTIC_TRANSACTION_ID: DRAFT, REQUEST_TYPE, TYPE} = CONST.IOU;
/**
 * The row "another category" rests on this rule: changing the category to trains must bring the
 * rate from id_SALES at 8% to id_REDUCED at 5%, though the row itself names no tax.
 */
const TRAINS_ARE_REDUCED: MergeInput<Policy> = {
    rules: {expenseRules: [{applyWhen: [{condition: 'matches', field: 'category', value: 'Travel: Trains'}], tax: {field_id_TAX: {externalID: 'id_REDUCED'}}}]},
};
/**
 * A hundred miles come to 7000 at the first rate and to 2000 at the second.
 */
const [CAR, BICYCLE] = ['F0E1D2C3B4A50011', 'F0E1D2C3B4A50013'];
const {CHASE} = CONST.COMPANY_CARD.FEED_BANK_NAME;

/**
 * Gives, for example, "108.00 with 8.00 by id_SALES of 8%". Without a code the percentage is left
 * out, so an expense with no rate reads the same whatever percentage came with it.
 */
const describeTax = (spent: number, tax: number, taxCode = '', percentage = '') =>
    `${(spent / 100).toFixed(2)} with ${(tax / 100).toFixed(2)} by ${taxCode ? `${taxCode} of ${percentage}` : 'no rate'}`;
/**
 * Turns the stored sign round, so that money spent is positive and a refund negative. A missing
 * tax amount counts as zero, and a missing expense becomes a word, which shows up in the
 * comparison instead of throwing.
 */
const tell = (expense: Transaction | undefined) =>
    expense ? describeTax(0 - getStoredAmount(expense), 0 - (expense.taxAmount ?? 0), expense.taxCode, expense.taxValue) : 'nothing';
/**
 * The tax is contained in the amount, hence the division by 100 plus the rate: 10800 at 8% holds
 * 10800 * 8 / 108 = 800. If only half is claimable, 7000 gives 3500 * 8 / 108, rounded to 259.
 */
const expectation = ([, , spent, taxCode, percentage, claimable = 1]: Row) =>
    describeTax(spent, Math.round((spent * claimable * percentage) / (100 + percentage)), taxCode, `${percentage}%`);

const festival = (device: Device): TransactionParticipant => ({isPolicyExpenseChat: true, reportID: world.findExpenseChat(device, FESTIVAL_ID).reportID});

/** Goes through the steps of a new expense, and confirms it. */
async function enter(device: Device, draft: Partial<Transaction> = {}, iouType: (typeof TYPE)[keyof typeof TYPE] = TYPE.SUBMIT): Promise<MadeExpense> {
    const {actions, app} = device;
    const participants = [festival(device)];
    const basis = {amount: 10_800, currency: 'USD', created: '2026-01-15', merchant: 'Noodle Bar', iouRequestType: REQUEST_TYPE.MANUAL, participants};
    // This comes before the draft is written below, so that the values set there are the ones that
    // get confirmed.
    actions.initMoneyRequest({reportID: participants[0]?.reportID ?? '', newIouRequestType: REQUEST_TYPE.MANUAL});
    // The caller's fields override the basis, but the ID comes last and stays that of the draft.
    // No tax is set unless the caller gives one, so the code under test has to find it.
    app.Korund.set(actions.draftKey(DRAFT), {...basis, ...draft, transactionID: DRAFT});
    const {files} = await actions.checkDraftReceipts(actions.getFlowDrafts(DRAFT));
    return findNewExpense(device, () =>
        actions.confirmExpense({action: ACTION.CREATE, iouType, transactionID: DRAFT, reportID: participants[0]?.reportID ?? '', receiptFiles: files}),
    );
}

const SCAN: Partial<Transaction> = {iouRequestType: REQUEST_TYPE.SCAN, amount: 0, merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT};
const aScan = (): Partial<Transaction> => ({...SCAN, receipt: {source: aReceipt().source, filename: 'receipt.pdf', type: 'application/pdf'}});
/**
 * The amount stays 0 because it is worked out from the quantity and the rate: 100 miles by car
 * become 7000.
 */
const miles = (quantity: number, customUnitRateID = CAR): Partial<Transaction> => ({
    iouRequestType: REQUEST_TYPE.DISTANCE_MANUAL,
    amount: 0,
    comment: {customUnit: {quantity, customUnitRateID}},
});

/** Enters another amount, as its page does. */
function change(device: Device, {transactionID, threadID}: MadeExpense, amount: number, currency = 'USD'): string {
    const expense = readExpense(device, {transactionID});
    // The workspace is looked up through the report that the expense is in now. After a move, the
    // tax is therefore worked out with the settings of the new workspace.
    const policy = device.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, readReport(device, expense.reportID ?? '')?.policyID ?? ''));
    // The currency counts as well as the amount: 12300 in euros gets id_VAT at 23%, where dollars
    // get id_SALES at 8%.
    const tax = device.actions.getTaxOfAmount(policy, expense, amount, currency);
    device.actions.updateMoneyRequestAmountAndCurrency({transactionID, transactionThreadReportID: threadID, amount, currency, ...tax});
    return transactionID;
}

function copy(device: Device, {transaction, reportID}: MadeExpense): string {
    const chat = device.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.REPORT, festival(device).reportID ?? ''));
    const policy = readWorkspace(device, FESTIVAL_ID);
    const act = () => device.actions.duplicateExpenseTransaction(transaction, chat?.reportID ?? '', reportID, false, undefined, policy, {}, chat);
    // Gives the ID of the copy, so the row judges the copy and not the expense it was made from.
    return findNewExpense(device, act).transactionID;
}

/**
 * The target lives on under its own ID, which is why that one is returned. Both expenses are read
 * at the time of the call, with whatever has happened to them since they were made. The chosen
 * values can replace the currency.
 */
function merge(device: Device, {transactionID, reportID}: MadeExpense, source: MadeExpense, chosen: Partial<MergeTransaction>): string {
    const [targetTransaction, sourceTransaction] = [readExpense(device, {transactionID}), readExpense(device, source)];
    const mergeTransaction = {targetTransactionID: transactionID, reportID, currency: 'USD', ...chosen};
    device.actions.mergeTransactionRequest({mergeTransaction, targetTransaction, sourceTransaction});
    return transactionID;
}

/** The device and the server have the tax that belongs to each expense: the device at once, and still when the server has answered. */
async function expectTaxes(device: Device, rows: Row[], madeIDs: string[]): Promise<void> {
    // IDs and rows are paired by position, so madeIDs must be in the order of the rows. The row's
    // name goes into the text, so a difference tells which case it is.
    const list = (read: (transactionID: string) => Transaction | undefined) => rows.map(([what], index) => `${what}: ${tell(read(madeIDs[index] ?? ''))}`);
    const expected = rows.map((row) => `${row[0]}: ${expectation(row)}`);
    const onDevice = () => list((transactionID) => device.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID)));
    expect(onDevice()).toEqual(expected);
    // A device that is already online skips this second look, as its changes have had their
    // answer; callers let the world settle beforehand.
    if (device.app.isOffline()) {
        await device.goOnline();
        await world.settle();
        expect(onDevice()).toEqual(expected);
    }
    expect(list((transactionID) => world.server.services.store.getTransaction(transactionID))).toEqual(expected);
}

async function act(device: Device, rows: Row[]): Promise<string[]> {
    const madeIDs: string[] = [];
    // One at a time, since findNewExpense has to tell which expense an action made, and since
    // scans take their amounts in turn.
    for (const [, go] of rows) {
        madeIDs.push(await go(device));
    }
    return madeIDs;
}

async function expectTaxesOffline(device: Device, rows: Row[]): Promise<void> {
    // What was prepared online must have reached the server before the connection goes. After
    // that, the rows act with nothing but what the device knows.
    await world.settle();
    await device.goOffline();
    await expectTaxes(device, rows, await act(device, rows));
}

/**
 * Builds a row's action: enter an expense, then do something with it. If the second step yields no
 * ID, the entered expense is judged; copying and splitting yield another one.
 */
const after =
    (go: (device: Device, made: MadeExpense) => string | undefined, draft: Partial<Transaction> = {}): Row[1] =>
    async (device) => {
        const made = await enter(device, draft);
        return go(device, made) ?? made.transactionID;
    };

test('made and changed', async () => {
    const priya = await world.signIn('priya');
    await changeWorkspace(world, [priya], TRAINS_ARE_REDUCED, FESTIVAL_ID);
    // Made while still online, in another workspace, so that the row about moving has a report to
    // go to.
    const elsewhere = priya.actions.createNewReport({accountID: priya.accountID}, readWorkspace(priya, WORKSPACE_ID));
    // The source of the merge. Its 5400 is the amount which that row chooses over the 10800 of the
    // target.
    const taxi = await enter(priya, {amount: 5400});
    await expectTaxesOffline(priya, [
        ['typed', after(() => undefined), 10_800, 'id_SALES', 8],
        ['typed in euros', after(() => undefined, {currency: 'EUR'}), 10_800, 'id_VAT', 23],
        ['a refund', after(() => undefined, {amount: -5400}), -5400, 'id_SALES', 8],
        ['another amount', after((device, made) => change(device, made, 21_600)), 21_600, 'id_SALES', 8],
        ['another currency', after((device, made) => change(device, made, 12_300, 'EUR')), 12_300, 'id_VAT', 23],
        [
            'another category',
            after(({actions}, {transactionID}) => void actions.updateMoneyRequestCategory({transactionID, category: 'Travel: Trains'})),
            10_800,
            'id_REDUCED',
            5,
        ],
        ['copied', after(copy), 10_800, 'id_SALES', 8],
        [
            'half of it, when it is split',
            after((device, {transactionID}) => {
                // Two halves of 10800. Either one holds 5400 * 8 / 108 = 400 in tax, so it doesn't
                // matter which of them is listed first.
                saveRows(device, transactionID, withAmounts(5400, 5400));
                return listParts(device, transactionID)[0]?.transactionID;
            }),
            5400,
            'id_SALES',
            8,
        ],
        ['merged with another amount', after((device, made) => merge(device, made, taxi, {amount: 5400})), 5400, 'id_SALES', 8],
        [
            'moved to a workspace without that rate, and changed there',
            after((device, made) => {
                // The move has to come before the change, so that the new amount is taxed under
                // the other workspace. The expense keeps its 8% there: 21600 holds 1600.
                device.actions.changeTransactionsReport([made.transactionID], readReport(device, elsewhere.reportID));
                return change(device, made, 21_600);
            }),
            21_600,
            'id_SALES',
            8,
        ],
        ['a trip, half of it taxed', after(() => undefined, miles(100)), 7000, 'id_SALES', 8, 0.5],
        [
            'a trip by bicycle after all',
            after(({actions}, {transactionID}) => void actions.updateMoneyRequestDistanceRate({transactionID, rateID: BICYCLE}), miles(100)),
            2000,
            'id_EXEMPT',
            0,
        ],
    ]);
});

// Unlike the other tests, this one stays online throughout, because the server has to read the
// receipts and take in the charges.
test('read, and paid by card', async () => {
    const priya = await world.signIn('priya');
    const [card] = listCards(world.server.services.store.get(getFeedListKey(FESTIVAL_FUND_ID, CHASE)));
    const happen = (event: string, sent: Record<string, unknown>) => world.order({do: 'happenOutside', system: 'cardIssuer', event, sent});
    /** As much as the receipt that is read next. */
    const pay = (amount: number) => happen('charge', {cardID: card?.cardID, merchant: 'Corner Coffee Ltd', amount});
    const scan = async (device: Device, draft: Partial<Transaction> = {}) => {
        // Replaces the fixed date of the basis with the current day of the world's clock. A row's
        // own draft still comes last and can override it.
        const {transactionID} = await enter(device, {...aScan(), created: world.server.services.clock.text().slice(0, 10), ...draft});
        await world.settle();
        // The first wait brings the receipt to the server. Reading it is work put off for later,
        // so the clock has to move on before the second wait can deliver the amount.
        await world.order({do: 'moveClock', milliseconds: 10_000});
        await world.settle();
        return transactionID;
    };
    // Finds the card's expense that is still pending. It is called after the earlier charge has
    // been booked, so it is meant to find the new charge of 1510.
    const findPaid = (device: Device) => {
        const paid = Object.values(device.app.Korund.getAll(KORUNDKEYS.COLLECTION.TRANSACTION)).filter((expense) => expense?.cardID === card?.cardID);
        return paid.find((expense) => expense?.status === CONST.TRANSACTION.STATUS.PENDING)?.transactionID ?? '';
    };
    // The order of the rows matters, as the receipts are read with a fixed run of amounts: 1280,
    // 1395, 1510, 1625, and then 1280 again for the bill, half of which is 640. A row moved or
    // added in between shifts the amounts of those after it.
    const rows: Row[] = [
        ['in euros', (device) => scan(device, {currency: 'EUR'}), 1280, 'id_VAT', 23],
        [
            'before its charge, which is booked with a tip',
            async (device) => {
                const transactionID = await scan(device);
                await pay(1395);
                // The booking names the expense that was scanned, so charge and receipt have to be
                // one expense by now. Its tax follows the booked amount: 2160 holds 160, not the
                // share of 1395.
                await happen('book', {transactionID, amount: 2160});
                return transactionID;
            },
            2160,
            'id_SALES',
            8,
        ],
        [
            'after its charge',
            async (device) => {
                await pay(1510);
                await scan(device, {billable: true});
                // Here the charge was first, so the expense to judge is the one paid by card and
                // not the one the scan began with.
                return findPaid(device);
            },
            1510,
            'id_SALES',
            8,
        ],
        ['without a card', (device) => scan(device), 1625, 'id_SALES', 8],
        [
            'half of a bill that is shared with the workspace',
            async (device) => {
                // The shares are expenses of their own that point back to the bill, so the bill is
                // entered directly and one share is looked up after the reading.
                const {transactionID} = await enter(device, aScan(), TYPE.SPLIT);
                await world.settle();
                await world.order({do: 'moveClock', milliseconds: 10_000});
                await world.settle();
                return listParts(device, transactionID)[0]?.transactionID ?? '';
            },
            640,
            'id_SALES',
            8,
        ],
    ];
    const madeIDs = await act(priya, rows);
    await world.settle();
    await expectTaxes(priya, rows, madeIDs);
    // The third row set billable on its scan alone. Finding it on the paid expense shows that the
    // two were joined and that the choice came along.
    expect(readExpense(priya, {transactionID: madeIDs[2] ?? ''}).billable).toBe(true);
});

test('in a workspace that has changed its taxes since', async () => {
    const priya = await world.signIn('priya');
    // Keeps the settings as they were, to put them back after each story.
    const {customUnits = {}, ...before} = readWorkspace(priya, FESTIVAL_ID);
    const trips = Object.values(customUnits).find(({name}) => name === CONST.CUSTOM_UNITS.NAME_DISTANCE);
    // Builds a change to the distance unit alone. Rates that aren't named stay as they are, since
    // this is merged in and does not replace the unit.
    const changeTrips = (attributes: CustomUnit['attributes'], rates: MergeInput<CustomUnit['rates']> = {}): MergeInput<Policy> => ({
        customUnits: {[trips?.customUnitID ?? '']: {attributes, rates}},
    });
    const lunch = () => enter(priya, {taxCode: 'id_REDUCED'});
    const trip = (quantity = 100) => enter(priya, miles(quantity));
    const double = (device: Device, made: MadeExpense) => change(device, made, 21_600);
    const taxesOff = {tax: {trackingEnabled: false}};
    const carAt = (rate: number) => changeTrips({}, {[CAR]: {rate}});
    // Made at 70 cents, before any story changes the price: 50 miles are 3500, which the merge
    // below still expects although the car rate is 35 by then.
    const shorter = await trip(50);

    // The settings to change, an expense from before the change if there is one, and then the
    // parts of a row, with an action that is also given that expense.
    type Story = [
        MergeInput<Policy>,
        MadeExpense | undefined,
        string,
        (device: Device, made: MadeExpense) => string | undefined,
        number,
        string,
        number,
        number?,
    ];
    // The awaits run while the list is being built, so the known expenses are made under the first
    // settings, before any story begins. That is why a trip keeps its 70 cents after the price
    // falls to 35: 54 miles lengthened to 108 cost 7560, not 3780.
    const stories: Story[] = [
        [taxesOff, undefined, 'switched off, and none appears', double, 21_600, '', 0],
        [taxesOff, await lunch(), 'switched off, and it follows as before', double, 21_600, 'id_REDUCED', 5],
        [{taxRates: {taxes: {id_REDUCED: {value: '10%'}}}}, await lunch(), 'raised', double, 21_600, 'id_REDUCED', 10],
        [{taxRates: {taxes: {id_REDUCED: null}}}, await lunch(), 'deleted', double, 21_600, 'id_REDUCED', 5],
        [
            carAt(35),
            await trip(),
            'the tax rate of a trip made at an earlier price',
            ({actions}, {transactionID, threadID}) =>
                void actions.updateMoneyRequestTaxRate({transactionID, optimisticReportActionID: threadID, taxCode: 'id_VAT'}),
            ...([7000, 'id_VAT', 23, 0.5] as const),
        ],
        [
            carAt(35),
            await trip(),
            'a trip that takes the way of another from then',
            (device, made) => merge(device, made, shorter, {amount: 3500, customUnit: readExpense(device, shorter).comment?.customUnit}),
            3500,
            'id_SALES',
            8,
            0.5,
        ],
        [
            changeTrips({taxEnabled: false}, {[BICYCLE]: {attributes: {taxRateExternalID: null}}}),
            await trip(),
            'a trip at a rate without tax',
            ({actions}, {transactionID}) => void actions.updateMoneyRequestDistanceRate({transactionID, rateID: BICYCLE}),
            ...([2000, '', 0] as const),
        ],
        [
            {taxRates: {taxes: {id_SALES: null}}, ...changeTrips({}, {[CAR]: {attributes: {taxRateExternalID: null, taxClaimablePercentage: null}}})},
            await trip(54),
            'a trip of another length, when its tax has gone',
            ({actions}, {transactionID}) => void actions.updateMoneyRequestDistance({transactionID, distance: 108}),
            ...([7560, 'id_SALES', 8, 0.5] as const),
        ],
        // 160.93 km at 35 cents
        [changeTrips({unit: 'km'}, {[CAR]: {rate: 35}}), await trip(), 'a copied trip, where kilometres count by now', copy, 5633, 'id_SALES', 8, 0.5],
    ];
    for (const [settings, known, what, go, ...outcome] of stories) {
        await world.settle();
        await changeWorkspace(world, [priya], settings, FESTIVAL_ID);
        // Without a known expense, one is entered under the changed settings. With the taxes
        // switched off it gets no rate, and doubling its amount must not bring one in.
        const made = known ?? (await enter(priya));
        // Goes offline for the action and comes back online while checking, so the next change of
        // the workspace reaches this device again.
        await expectTaxesOffline(priya, [[what, (device) => go(device, made) ?? made.transactionID, ...outcome]]);
        // Brings back the deleted or raised rates, the switch and the trip settings, because the
        // next story starts from them. The expenses made so far stay in place.
        await changeWorkspace(world, [priya], {tax: before.tax, taxRates: before.taxRates, ...changeTrips(trips?.attributes, trips?.rates)}, FESTIVAL_ID);
    }
});

test('a rate that changes while somebody is offline leaves their taxes as they were worked out, and says by which rate', async () => {
    const [priya, tomas] = [await world.signIn('priya'), await world.signIn('tomas')];
    const lunch = await enter(priya, {taxCode: 'id_REDUCED'});
    await world.settle();
    await priya.goOffline();
    // Tomas raises the rate while Priya is offline, so her device still works with 5% and the
    // server already has 10%.
    await changeWorkspace(world, [tomas], {taxRates: {taxes: {id_REDUCED: {value: '10%'}}}}, FESTIVAL_ID);
    // The empty actions are never run: expectTaxes takes only names and outcomes from the rows,
    // and the IDs come from the last argument, worked out while still offline. Both expenses must
    // keep 5% after reconnecting, on the server too: 10800 holds 514 and 21600 holds 1029.
    await expectTaxes(
        priya,
        [
            ['new', () => '', 10_800, 'id_REDUCED', 5],
            ['changed', () => '', 21_600, 'id_REDUCED', 5],
        ],
        [(await enter(priya, {taxCode: 'id_REDUCED'})).transactionID, change(priya, lunch, 21_600)],
    );
});
