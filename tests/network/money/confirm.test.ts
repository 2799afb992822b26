/*
 * Confirms expenses of many kinds through one action and checks what reaches the server. A row of
 * the table describes the confirmation and its draft, prepare writes the drafts and gives back the
 * press of the button, and confirmTwice presses it twice while offline, reads the queue, goes
 * online and compares the money before and after. Further tests cover several receipts,
 * confirmations that must send nothing and a receipt whose file has vanished.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Confirmation} from '@/libs/actions/IOU';
import type {Transaction, TransactionParticipant} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {setUpTestWorld} from '../testWorld';
import {watchNavigation} from '../watchNavigation';
import {personOf, STRANGER} from './createWays';
import {loadMoneyActions, type MoneyDevice, track} from './expenseActions';
import {findChanges, readMoney} from './testConfirmations';

const world = setUpTestWorld(loadMoneyActions);

const {ACTION, OPTIMISTIC_TRANSACTION_ID: FIRST, PAYMENT_TYPE, REQUEST_TYPE, TYPE} = CONST.IOU;
const {SPLIT_REPORT_ID, UNREPORTED_REPORT_ID} = CONST.REPORT;

/**
 * What a row says beyond the usual confirmation. The draft overrides the basic one, and
 * furtherReceipts is the number of drafts added to the first.
 */
type Way = Partial<Confirmation> & {draft: Partial<Transaction>; furtherReceipts?: number};
/**
 * Partial, because a row names only the fields it cares about and the comparison ignores the
 * others.
 */
type Shown = Partial<ReturnType<typeof findChanges>['expenses'][number]>;

/**
 * The chat is looked up on the device, so the row must be a function that runs after signing in.
 */
const festival = (device: MoneyDevice): TransactionParticipant[] => [
    {isPolicyExpenseChat: true, reportID: world.findExpenseChat(device, FESTIVAL_ID).reportID},
];
const ownSpace = (device: MoneyDevice) => [{accountID: 0, reportID: world.findReport(device, ({chatType}) => chatType === 'selfDM').reportID}];
const people = (...names: string[]) => names.map((name) => personOf(world, name));

/**
 * Each call makes a new object address, so two drafts never share a file.
 */
const aPicture = () => ({source: URL.createObjectURL(new Blob(['%PDF-1.4'])), filename: 'receipt.pdf', type: 'application/pdf'});
/**
 * The amount is 0 and the merchant a placeholder, as with a receipt that hasn't been read yet.
 */
const aScan = (): Partial<Transaction> => ({
    iouRequestType: REQUEST_TYPE.SCAN,
    amount: 0,
    merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT,
    receipt: aPicture(),
});
/**
 * The amount stays 0 on purpose: it has to come from distance and rate. Ten miles give 700 at the
 * workspace's rate, thus 70 a mile, and 725 when tracked, thus 72.5.
 */
const TEN_MILES: Partial<Transaction> = {iouRequestType: REQUEST_TYPE.DISTANCE_MANUAL, amount: 0, comment: {customUnit: {quantity: 10}}};

/**
 * Tracks an expense first and then describes its move elsewhere. The draft carries the ID and the
 * action of the tracked one, so the confirmation changes that expense instead of making a new one.
 * It is tracked without a category, so one that shows up later can only come from the draft.
 */
function moved(device: MoneyDevice, action: Confirmation['action'], participants: TransactionParticipant[]): Way {
    const {transactionID, action: linkedTrackedExpenseReportAction} = track(device, {category: ''});
    return {action, transactionID, draft: {participants, linkedTrackedExpenseReportAction, accountant: STRANGER, category: 'Travel: Trains'}};
}

/** Writes the drafts as the steps would, and gives the press of the button. */
function prepare({actions, app}: MoneyDevice, {draft, furtherReceipts = 0, ...address}: Way) {
    // The address comes last, so a row can replace each default, even the transaction ID, as the
    // moved expenses do.
    const confirmation = {action: ACTION.CREATE, iouType: TYPE.SUBMIT, transactionID: FIRST, reportID: '77', ...address};
    const basis = {amount: 1080, currency: 'USD', created: '2026-01-15', merchant: 'Noodle Bar', iouRequestType: REQUEST_TYPE.MANUAL, ...draft};
    // The first draft has the ID of the confirmation and the further ones are numbered from "900":
    // two further receipts give "900" and "901".
    for (const [index, transactionID] of [confirmation.transactionID, ...Array.from({length: furtherReceipts}, (_, place) => `90${place}`)].entries()) {
        // The first draft keeps the receipt its row has given, and each further one gets a picture
        // of its own.
        app.Korund.set(actions.draftKey(transactionID), {...basis, transactionID, ...(index > 0 && {receipt: aPicture()})});
    }
    const drafts = actions.getFlowDrafts(confirmation.transactionID);
    // The files are checked now but the press is only handed back, so the caller can read the
    // money and go offline in between.
    return actions.checkDraftReceipts(drafts).then(
        ({files}) =>
            () =>
                actions.confirmExpense({...confirmation, receiptFiles: files}),
    );
}

/**
 * A row holds a name, the way, the commands expected in the queue and the expenses expected on the
 * server, which must be listed by rising amount because confirmTwice sorts them. In the split of
 * three, Leo's share is typed as 600, the remaining 480 is halved between the other two, and the
 * list is 240, 600 and the whole of 1080. A shared trip of 725 gives 362.5 each, expected as 363.
 * Money spent on a workspace is negative, and a refund turns that round.
 */
const WAYS: Array<[string, (device: MoneyDevice) => Way, string[], Shown[]]> = [
    ['to a person', () => ({draft: {participants: people('leo')}}), [WRITE_COMMANDS.REQUEST_MONEY], [{amount: 1080, merchant: 'Noodle Bar', taxAmount: 0}]],
    [
        'to a workspace, with its tax',
        (device) => ({draft: {participants: festival(device), billable: true}}),
        [WRITE_COMMANDS.REQUEST_MONEY],
        [{amount: -1080, taxCode: 'id_SALES', taxAmount: -80, billable: true}],
    ],
    ['a refund', (device) => ({draft: {participants: festival(device), amount: -1080}}), [WRITE_COMMANDS.REQUEST_MONEY], [{amount: 1080, taxAmount: 80}]],
    [
        'to a workspace, on no report',
        (device) => ({reportID: festival(device)[0]?.reportID, draft: {participants: festival(device), reportID: UNREPORTED_REPORT_ID}}),
        [WRITE_COMMANDS.TRACK_EXPENSE],
        [{amount: -1080, reportID: UNREPORTED_REPORT_ID}],
    ],
    [
        'tracked',
        (device) => ({iouType: TYPE.TRACK, draft: {participants: ownSpace(device)}}),
        [WRITE_COMMANDS.TRACK_EXPENSE],
        [{amount: -1080, reportID: UNREPORTED_REPORT_ID}],
    ],
    [
        'a test receipt',
        () => ({draft: {...aScan(), participants: people('leo'), receipt: {...aPicture(), isTestReceipt: true}}}),
        [WRITE_COMMANDS.REQUEST_MONEY],
        [{amount: 1275}],
    ],
    ['tracked, then submitted', (device) => moved(device, ACTION.SUBMIT, people('leo')), [WRITE_COMMANDS.CONVERT_TRACKED_EXPENSE_TO_REQUEST], [{amount: 1080}]],
    [
        'tracked, then categorised',
        (device) => moved(device, ACTION.CATEGORIZE, festival(device)),
        [WRITE_COMMANDS.CATEGORIZE_TRACKED_EXPENSE],
        [{amount: -1080, category: 'Travel: Trains'}],
    ],
    ['tracked, then shared', (device) => moved(device, ACTION.SHARE, festival(device)), [WRITE_COMMANDS.SHARE_TRACKED_EXPENSE], [{amount: -1080}]],
    [
        'a split of three with one share typed',
        () => ({
            iouType: TYPE.SPLIT,
            draft: {
                participants: people('leo', 'priya'),
                isFromGlobalCreate: true,
                splitShares: {[personOf(world, 'leo').accountID]: {amount: 600, isModified: true}},
            },
        }),
        [WRITE_COMMANDS.SPLIT_BILL_AND_OPEN_REPORT],
        [{amount: 240}, {amount: 600}, {amount: 1080, reportID: SPLIT_REPORT_ID}],
    ],
    [
        'a split with a workspace',
        (device) => ({iouType: TYPE.SPLIT, draft: {participants: festival(device)}}),
        [WRITE_COMMANDS.SPLIT_BILL],
        [{amount: -540}, {amount: 1080}],
    ],
    [
        'two scanned splits',
        () => ({iouType: TYPE.SPLIT, furtherReceipts: 1, draft: {...aScan(), participants: people('leo', 'priya')}}),
        [WRITE_COMMANDS.START_SPLIT_BILL, WRITE_COMMANDS.START_SPLIT_BILL],
        [{reportID: SPLIT_REPORT_ID}, {reportID: SPLIT_REPORT_ID}],
    ],
    [
        'a trip at the workspace’s rate, half of it taxed',
        (device) => ({draft: {...TEN_MILES, participants: festival(device)}}),
        [WRITE_COMMANDS.CREATE_DISTANCE_REQUEST],
        [{amount: -700, distance: 10, taxAmount: -26}],
    ],
    [
        'a trip typed in kilometres, at a rate in miles',
        (device) => ({draft: {...TEN_MILES, participants: festival(device), comment: {customUnit: {quantity: 16.09, distanceUnit: 'km'}}}}),
        [WRITE_COMMANDS.CREATE_DISTANCE_REQUEST],
        [{amount: -700, distance: 10}],
    ],
    [
        'a tracked trip',
        (device) => ({iouType: TYPE.TRACK, draft: {...TEN_MILES, participants: ownSpace(device)}}),
        [WRITE_COMMANDS.TRACK_EXPENSE],
        [{amount: -725, distance: 10}],
    ],
    [
        'a shared trip',
        () => ({iouType: TYPE.SPLIT, draft: {...TEN_MILES, participants: people('leo')}}),
        [WRITE_COMMANDS.CREATE_DISTANCE_REQUEST],
        [{amount: 363}, {amount: 725}],
    ],
    [
        'per diem, in the currency of its destination',
        (device) => {
            // The workspace has several kinds of units, and the one for per diem is told by its
            // default category.
            const unit = Object.values(device.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, FESTIVAL_ID))?.customUnits ?? {}).find(
                ({defaultCategory}) => defaultCategory,
            );
            const [portugal] = Object.values(unit?.rates ?? {});
            // Takes one line of the rate, three times. The row expects 15,000, so the line is
            // worth 5,000.
            const subRates = portugal?.subRates?.slice(0, 1).map((line) => ({...line, quantity: 3}));
            const attributes = {dates: {start: '2026-01-05 08:00:00', end: '2026-01-07 18:00:00'}};
            // Unit, rate and lines are read from the workspace's own records, so the IDs are ones
            // that the server knows.
            const customUnit = {customUnitID: unit?.customUnitID, customUnitRateID: portugal?.customUnitRateID, subRates, attributes};
            // The amount is 0 and the basic draft says USD, so both the sum and the euros expected
            // by the row must come from the rate.
            return {draft: {iouRequestType: REQUEST_TYPE.PER_DIEM, amount: 0, participants: festival(device), comment: {customUnit}}};
        },
        [WRITE_COMMANDS.CREATE_PER_DIEM_REQUEST],
        [{amount: -15_000, currency: 'EUR'}],
    ],
    [
        'a payment',
        () => ({iouType: TYPE.PAY, paymentType: PAYMENT_TYPE.ELSEWHERE, draft: {participants: people('leo')}}),
        [WRITE_COMMANDS.SEND_MONEY_ELSEWHERE],
        [{amount: 1080}],
    ],
    [
        'an invoice',
        () => ({
            iouType: TYPE.INVOICE,
            company: {companyName: 'Tidewater', companyWebsite: 'http://tidewater.example.com'},
            draft: {participants: [STRANGER, {policyID: FESTIVAL_ID, isSender: true, selected: false}]},
        }),
        [WRITE_COMMANDS.SEND_INVOICE],
        [{amount: -1080}],
    ],
];

/** Presses the button twice, and tells what was sent and what the server has made of it. */
async function confirmTwice(describeWay: (device: MoneyDevice) => Way) {
    // The order matters: the way may itself track an expense, which has to be settled before the
    // money is read for the first time. Otherwise that expense would be counted among the changes.
    const maya = await world.signIn('maya');
    // Set before the button is pressed, so that leaving the flow is recorded.
    const {steps} = watchNavigation('/home', maya.app.Navigation);
    const way = describeWay(maya);
    await world.settle();
    const press = await prepare(maya, way);
    const before = readMoney(maya);
    // Offline, the writes stay in the queue, where their commands can be read before they are
    // sent.
    await maya.goOffline();
    press();
    // The second press stands for an impatient double tap and must add neither a command nor an
    // expense.
    press();
    const commands = (await maya.read(KORUNDKEYS.PERSISTED_REQUESTS))?.map(({command}) => command);
    await maya.goOnline();
    await world.settle();
    // A device that signs in afterwards knows only what the server has.
    const {expenses, reports} = findChanges(before, readMoney(await world.signIn('maya')));
    // Sorted by amount to make the order independent of the IDs. The exits are the steps that
    // closed the flow.
    return {commands, reports, expenses: expenses.sort((one, other) => one.amount - other.amount), exits: steps.filter((step) => step === 'dismiss').length};
}

test.each(WAYS)('%s reaches the server once', async (_what, describeWay, commands, expenses) => {
    // Lists must agree in length, so an expense too many fails, while fields that a row doesn't
    // name are ignored. One exit for two presses shows that the second did nothing.
    expect(await confirmTwice(describeWay)).toMatchObject({commands, expenses, exits: 1});
});

test('three receipts land on one report', async () => {
    const {expenses, exits} = await confirmTwice((device) => ({furtherReceipts: 2, draft: {...aScan(), participants: festival(device)}}));
    // Three expenses, one distinct report among them, and the flow left once.
    expect([expenses.length, new Set(expenses.map(({reportID}) => reportID)).size, exits]).toEqual([3, 1, 1]);
});

test.each<[string, () => Way]>([
    ['nobody to send it to', () => ({draft: {participants: []}})],
    ['a payment without a way to pay', () => ({iouType: TYPE.PAY, draft: {participants: people('leo')}})],
    ['a scanned invoice', () => ({iouType: TYPE.INVOICE, draft: {...aScan(), participants: people('leo')}})],
])('nothing is sent with %s', async (_what, describeWay) => {
    // With no exit the person stays in the flow and can still complete what the confirmation
    // needs.
    expect(await confirmTwice(describeWay)).toMatchObject({expenses: [], exits: 0});
});

test('of three receipts the vanished first one goes, and the others stay', async () => {
    const maya = await world.signIn('maya');
    const {actions} = maya;
    const draft = {...aScan(), participants: people('leo')};
    // The press that comes back isn't used; only the drafts are needed here.
    await prepare(maya, {draft, furtherReceipts: 2});
    const kept = actions.getFlowDrafts(FIRST).slice(1);
    // An address of a page that is gone.
    await maya.app.Korund.merge(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_DRAFT, FIRST), {receipt: {source: 'blob:nodedata:gone'}});

    // Drafts are read again, since the first one has just been given an address that leads
    // nowhere.
    const {files, lostIDs} = await actions.checkDraftReceipts(actions.getFlowDrafts(FIRST));
    // Only the first is lost, and the two other files are ready to be scanned.
    expect([lostIDs, Object.values(files).map((file) => file?.state)]).toEqual([[FIRST], Array(2).fill(CONST.IOU.RECEIPT_STATE.SCAN_READY)]);
    actions.removeFlowDrafts(lostIDs);
    // The flow needs a draft under the first ID, so the second receipt moves from "900" to it,
    // while the third keeps "901".
    expect(actions.getFlowDrafts(FIRST)).toEqual([{...kept[0], transactionID: FIRST}, kept[1]]);
});
