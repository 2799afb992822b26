/*
 * Checks the pages where one value of an expense is chosen, and the way the stops of a saved trip
 * are changed. Most cases build a signed-in workspace with one expense, open a page, click an
 * option, and look at the commands handed to the mocked write or at the records in the store. The
 * later cases seed or make a route copy and follow whether it is dropped, kept or sent. Since the
 * write mock is shared, its calls are cleared before each test.
 */
import {fireEvent, screen} from '@testing-library/react';
import type {ComponentType} from 'react';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {splitDraftKey} from '@/libs/actions/IOU';
import {getRouteCopy, updateWaypoints} from '@/libs/actions/Transaction';
import {write} from '@/libs/network/API';
import {getTransaction} from '@/libs/records/transactions';
import {replaceLaunchURLSource} from '@/platform/launchURL';
import type {Transaction} from '@/types';
import {anExpense, anExpenseAction, anExpenseChat, anExpenseReport, aThread, aWorkspace, MAYA, STATE, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {IOURequestStepCategory} from '../category';
import type {Step, StepParams, StepRouteProps} from '../frame';
import {IOURequestStepTag} from '../tag';
import {IOURequestStepTaxRatePage} from '../tax';
import {IOURequestStepDistance, IOURequestStepDistanceRate} from '.';
import {prepareStopsChange, sendStops} from './saveStops';
import {isSameWay} from './stops';

// Jest lifts this above the imports, so the pages get the mocked write as well and their commands
// can be read from its calls.
jest.mock('@/libs/network/API');

const {ACTION, OPTIMISTIC_TRANSACTION_ID: ROW, TYPE} = CONST.IOU;
const {COLLECTION} = KORUNDKEYS;
const {NAME_DISTANCE} = CONST.CUSTOM_UNITS;

const aRate = (name: string, rate: number) => ({customUnitRateID: name, name, rate, currency: 'USD', enabled: true});
/**
 * The numbers are picked for easy sums: ten miles by Car at 70 make 700, and a tax of 25%
 * contained in 2500 is 500.
 */
const workspace = aWorkspace({
    tax: {trackingEnabled: true},
    taxRates: {name: 'Tax', defaultExternalID: 'LOW', foreignTaxDefault: 'LOW', taxes: {LOW: {name: 'Low', value: '5%'}, HIGH: {name: 'High', value: '25%'}}},
    customUnits: {unit: {customUnitID: 'unit', name: NAME_DISTANCE, attributes: {unit: 'mi'}, rates: {Car: aRate('Car', 70), Van: aRate('Van', 110)}}},
});

/**
 * The rate here is the price the trip was paid at. It can differ from the 70 that the workspace
 * now asks for Car, which makes the trip outdated.
 */
const aTripAt = (rate: number): Partial<Transaction> => ({
    comment: {type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit: {name: NAME_DISTANCE, customUnitRateID: 'Car', quantity: 10, rate}},
});

beforeAll(() => startTestApp());
beforeEach(() => jest.mocked(write).mockClear());

/**
 * Builds a whole chain, from the chat over the report and the expense with its action to the
 * thread, and returns the route parameters for editing that expense. Tests pass only the fields
 * that matter to them.
 */
async function withExpense(fields: Partial<Transaction>): Promise<StepParams> {
    const report = anExpenseReport(STATE.open);
    const expense = anExpense(report, fields);
    const action = anExpenseAction(expense, {actorAccountID: MAYA.accountID});
    const thread = aThread(report, action);
    await signInWith({workspaces: [workspace], reports: [anExpenseChat(), report, thread], expenses: [expense], actions: {[report.reportID]: [action]}});
    await Korund.set(memberKey(COLLECTION.POLICY_CATEGORIES, workspace.id), {Food: {name: 'Food', enabled: true}});
    // In the stored name a backslash stands before the colon. The test looks for the option as A:B
    // but expects the stored form in the expense.
    const tags = {'A\\:B': {name: 'A\\:B', enabled: true}};
    await Korund.set(memberKey(COLLECTION.POLICY_TAGS, workspace.id), {Tag: {name: 'Tag', orderWeight: 0, required: false, tags}});
    return {action: ACTION.EDIT, iouType: TYPE.SUBMIT, transactionID: expense.transactionID, reportID: thread.reportID, orderWeight: '0', backTo: '/r/1'};
}

async function choose(Page: ComponentType<StepRouteProps>, params: StepParams, name: RegExp) {
    // The watching has to begin before the page is rendered, so that no navigation is missed.
    const {steps} = watchNavigation();
    await renderInApp(<Page route={{params}} />);
    fireEvent.click(screen.getByRole('option', {name}));
    await settle();
    // The whole list is compared, so a page that goes back twice, or somewhere else first, fails
    // here.
    expect(steps).toEqual(['back to /r/1']);
    // Hands back each command with its parameters and its optimistic data, in the order of the
    // calls. An empty list means that nothing was sent.
    return jest.mocked(write).mock.calls.map(([command, parameters, data]) => ({command, parameters, shown: data?.optimisticData}));
}

test.each([
    ['a category', IOURequestStepCategory, {}, /Food/, {category: 'Food'}],
    ['the same category again', IOURequestStepCategory, {category: 'Food'}, /Food/, {category: ''}],
    ['a tag with a colon', IOURequestStepTag, {}, /A:B/, {tag: 'A\\:B'}],
    ['a tax rate', IOURequestStepTaxRatePage, {}, /High/, {taxCode: 'HIGH', taxAmount: 500}],
])('%s goes into the row of a split, and nothing is sent', async (_name, Page, fields, option, expected) => {
    const params = await withExpense(fields);
    const expense = getTransaction(params.transactionID);
    // The row of the split is a copy of the expense under the ID of the optimistic transaction,
    // and the page is then opened with that ID.
    await Korund.set(splitDraftKey(ROW), expense ? {...expense, transactionID: ROW} : null);
    // The choice must stay in the split draft, so no command may have been handed over. Choosing
    // the category the row already has empties it.
    expect(await choose(Page, {...params, iouType: TYPE.SPLIT_EXPENSE, transactionID: ROW}, option)).toEqual([]);
    expect(Korund.get(splitDraftKey(ROW))).toMatchObject(expected);
});

test('the tax of a refund is a refund too', async () => {
    // The tax is contained in the amount: 2500 × 25 / 125 = 500. It keeps the sign of the stored
    // amount, so a positive amount gives a positive tax, where the -2500 in a later test gives a
    // negative one.
    const [sent] = await choose(IOURequestStepTaxRatePage, await withExpense({amount: 2500}), /High/);
    expect(sent?.shown).toContainEqual(expect.objectContaining({value: expect.objectContaining({taxCode: 'HIGH', taxAmount: 500})}));
});

test('only the command changes the rate of a saved trip, and the next trip begins with it', async () => {
    const customUnit = {name: NAME_DISTANCE, customUnitRateID: 'Car', quantity: 10};
    const params = await withExpense({comment: {type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit}});
    const sent = await choose(IOURequestStepDistanceRate, params, /Van/);
    expect(sent).toMatchObject([{command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE_RATE, parameters: {customUnitRateID: 'Van'}}]);
    // The saved trip still has its old rate after the click: the page makes no change to it apart
    // from the command, and it leaves no draft behind either.
    expect(getTransaction(params.transactionID)?.comment?.customUnit).toEqual(customUnit);
    expect(Korund.getAll(COLLECTION.TRANSACTION_DRAFT)).toEqual({});
    expect(Korund.get(KORUNDKEYS.NVP_LAST_SELECTED_DISTANCE_RATES)).toEqual({[workspace.id]: 'Van'});
});

// Each pair has one value that has changed since and one that has not. At 5% now, the tax in -2500
// is 2500 × 5 / 105, rounded to 119 and negative. Ten miles at the new price give -700 instead of
// -600. The unchanged values expect no command.
test.each([
    ['tax rate', '4%, now 5%,', IOURequestStepTaxRatePage, {taxCode: 'LOW', taxValue: '4%'}, /Low/, [{taxCode: 'LOW', taxValue: '5%', taxAmount: -119}]],
    ['tax rate', 'still 5%', IOURequestStepTaxRatePage, {taxCode: 'LOW', taxValue: '5%'}, /Low/, []],
    ['price', '60 cents, now 70,', IOURequestStepDistanceRate, aTripAt(60), /Car/, [{modifiedAmount: -700}]],
    ['price', 'still 70 cents', IOURequestStepDistanceRate, aTripAt(70), /Car/, []],
])('choosing the same %s of %s again takes it as it is now', async (_name, _value, Page, fields, option, expected) => {
    const sent = await choose(Page, await withExpense({amount: -2500, ...fields}), option);
    // Both lists must have the same length, so an empty expectation also proves that nothing was
    // sent.
    expect(sent.map(({shown}) => shown)).toEqual(
        expected.map((value) => expect.arrayContaining([expect.objectContaining({value: expect.objectContaining(value)})])),
    );
});

// An ordinary address decides by itself, even when its latitude moves from 1 to 2. The text for
// the user's own location can mean different places, so there the coordinates count.
test.each([
    ['Main Street 1', true],
    [CONST.YOUR_LOCATION_TEXT, false],
])('"%s" with other coordinates is the same stop: %s', (address, expected) => {
    expect(isSameWay({waypoint0: {address, lat: 1, lng: 1}}, {waypoint0: {address, lat: 2, lng: 1}})).toBe(expected);
});

const aStop = (address: string, lat: number) => ({address, lat, lng: 1});
const way = {waypoint0: aStop('Home', 1), waypoint1: aStop('Shop', 2)};

function withTrip(transactionID = '500'): Promise<StepParams> {
    const customUnit = {name: NAME_DISTANCE, customUnitRateID: 'Car', quantity: 10};
    return withExpense({transactionID, comment: {type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit, waypoints: way}});
}

/**
 * Only the second stop differs, so seeing Pier means that the copy is shown, and seeing Shop means
 * that the saved trip is.
 */
const otherWay = {comment: {waypoints: {...way, waypoint1: aStop('Pier', 3)}}};

// The copy survives in just one case: when the app was launched at the distance page of this very
// transaction. Launched elsewhere, it is dropped and the saved stops return. The first case has a
// copy without stops and no launch address.
test.each([
    ['was answered after its page had been left', '501', {comment: {isLoading: false}}, null, 'Shop'],
    ['ended with the load of another page', '502', otherWay, 'https://ledgerra.test/inbox', 'Shop'],
    ['is reloaded', '503', otherWay, 'https://ledgerra.test/edit/submit/distance/503/1', 'Pier'],
])('a change of stops that %s', async (_what, transactionID, copy, launchURL, last) => {
    const params = await withTrip(transactionID);
    // The copy and the launch address must be in place before the page is rendered, because the
    // page deals with a leftover copy as soon as it mounts.
    await Korund.merge(memberKey(COLLECTION.TRANSACTION_BACKUP, transactionID), copy);
    replaceLaunchURLSource(() => Promise.resolve(launchURL));
    await renderInApp(<IOURequestStepDistance route={{params}} />);
    await settle();
    // Names are looked up in a fixed order, so this checks which stops are shown and that the
    // other one is absent, but not their order on the page.
    expect(['Home', 'Shop', 'Pier'].filter((name) => screen.queryByText(name))).toEqual(['Home', last]);
});

test('the stops of a saved trip are changed beside it, and come into it when they are sent', async () => {
    const params = await withTrip();
    const {transactionID} = params;
    const readWay = () => getTransaction(transactionID)?.comment?.waypoints;
    // Built by hand with just the fields this path needs, hence the cast. The transaction is added
    // later, when the copy is there to be sent.
    const step = {...params, place: 'saved', isEditing: true, isTab: false, isNotFound: false} as Step;

    const longer = {...way, waypoint2: aStop('Pier', 3)};
    await updateWaypoints(transactionID, longer, prepareStopsChange(step));
    // The longer way is in the copy by now, and the saved trip must still have its two stops.
    expect(readWay()).toEqual(way);
    // The copy is read at this moment and handed over as the step's transaction, in the way the
    // page does it with the step from useChangedStops.
    sendStops({...step, transaction: getRouteCopy(transactionID)});
    expect(jest.mocked(write).mock.calls.map(([command]) => command)).toEqual([WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE]);
    // After the sending, the saved trip has all three stops and the copy is gone, so a later visit
    // does not find old changes.
    expect([readWay(), getRouteCopy(transactionID)]).toEqual([longer, undefined]);
});
