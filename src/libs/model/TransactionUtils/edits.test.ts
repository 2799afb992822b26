/*
 * Checks what editing an expense does to its stored amount, currency, tax, distance and merchant
 * text, and how the change is then told in a message. One shared workspace is written to the store
 * once, before the tests run. Most tests build an expense or a trip, send it through `edit`, and
 * read the result with the same getters that the app uses. The others call rate choice, message
 * building or the making of a new expense directly. Amounts are in cents, and those on the report
 * `claim` are stored with the opposite sign.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {getCustomUnitRateID} from '@/libs/model/DistanceRequestUtils/facts/rates';
import {getModifiedExpenseOriginalMessage, getTransactionDetails} from '@/libs/model/ReportUtils/relations/transactionDetails';
import type {Receipt, Transaction, TransactionChanges, TransactionCustomUnit} from '@/types';
import {anExpense, anExpenseReport, anIOUReport, aWorkspace} from '../../../../tests/builders';
import {startModel} from '../../../../tests/setup/startModel';
import {getUpdatedTransaction} from './builders/editedTransaction';
import {buildOptimisticTransaction} from './builders/newTransaction';
import {getCurrency, getStoredAmount} from './facts/fields';
import {getRequestType} from './facts/kinds';
import {isPartialTransaction, isScanning} from './facts/states';
import {getMerchant} from './relations/merchant';
import {hasMissingLumireadFields} from './relations/requiredFields';
import {getTaxName} from './texts/taxNames';

const {COLLECTION} = KORUNDKEYS;

/**
 * The cases lean on these numbers. The rate `old` has the lowest index but is disabled, and `van`
 * stands before `car` although its index is higher, so a pick by position would differ from one by
 * index. `high` is reached only through the rule for the category `Car`; `low` and `none` are the
 * defaults for home and foreign currency.
 */
const policy = aWorkspace({
    outputCurrency: 'USD',
    taxRates: {
        name: 'Tax',
        defaultExternalID: 'low',
        foreignTaxDefault: 'none',
        taxes: {low: {name: 'Low', value: '5%'}, high: {name: 'High', value: '20%'}, none: {name: 'None', value: '0%'}},
    },
    rules: {expenseRules: [{applyWhen: [{condition: 'matches', field: 'category', value: 'Car'}], tax: {field_id_TAX: {externalID: 'high'}}}]},
    customUnits: {
        unit: {
            customUnitID: 'unit',
            name: 'Distance',
            attributes: {unit: 'km'},
            rates: {
                old: {customUnitRateID: 'old', rate: 20, currency: 'USD', enabled: false, index: 0},
                van: {customUnitRateID: 'van', rate: 50, currency: 'EUR', index: 2},
                car: {customUnitRateID: 'car', rate: 30, currency: 'USD', index: 1},
            },
        },
    },
});

/**
 * Stands for 12.00 USD spent: -1200 is the stored form on an expense report. A case on `debt` that
 * looks at the sign has to pass its own positive amount.
 */
const expense = (fields: Partial<Transaction> = {}) => anExpense(undefined, {reportID: 'claim', amount: -1200, currency: 'USD', ...fields});
/**
 * Ten units of distance unless the case says otherwise. `fields` is spread last, so a `comment` in
 * it would replace the whole custom unit.
 */
const trip = (unit: TransactionCustomUnit, fields?: Partial<Transaction>) =>
    expense({comment: {customUnit: {name: 'Distance', quantity: 10, ...unit}}, ...fields});
/**
 * The flag is true for `claim` alone. Unreported expenses go in with false and must still come out
 * with the sign turned, so the edit has to know them by their report ID.
 */
const edit = (transaction: Transaction, transactionChanges: TransactionChanges) =>
    getUpdatedTransaction({transaction, transactionChanges, isFromExpenseReport: transaction.reportID === 'claim', policy});

startModel();

// The expenses carry just a report ID, so both kinds of report must be in the store before a
// getter can tell how a sign is to be read.
beforeAll(async () => {
    await Korund.set(memberKey(COLLECTION.POLICY, policy.id), policy);
    await Korund.set(memberKey(COLLECTION.REPORT, 'claim'), anExpenseReport({reportID: 'claim', policyID: policy.id}));
    await Korund.set(memberKey(COLLECTION.REPORT, 'debt'), anIOUReport({reportID: 'debt'}));
});

// Typing 500 on `claim` stores -500, and a refund typed as -500 stores 500. Between people the
// sign stays as typed.
test.each([
    ['claim', 500, -500],
    ['claim', -500, 500],
    [CONST.REPORT.UNREPORTED_REPORT_ID, 500, -500],
    [CONST.REPORT.UNREPORTED_REPORT_ID, -500, 500],
    ['debt', 500, 500],
])('on the report "%s", %i is stored as %i and shown as it was typed', (reportID, amount, stored) => {
    // The first amount stays at -1200; the edit goes into `modifiedAmount`, which wins when the
    // amount is read.
    const edited = edit(expense({reportID}), {amount});
    expect(edited).toMatchObject({amount: -1200, modifiedAmount: stored, pendingFields: {amount: 'update'}});
    expect(getTransactionDetails(edited)?.amount).toBe(amount);
});

// The tax is contained in the amount: 1200 × 20 / 120 = 200, and 1200 × 5 / 105 = 57.14, rounded
// to 57. It takes the sign of the stored amount, hence -200 for a purchase and 200 for a refund.
test.each([
    ['its rule', {}, 'Car', 'high', -200],
    ['the default', {}, 'Meals', 'low', -57],
    ['the default for a foreign currency', {modifiedCurrency: 'EUR'}, 'Meals', 'none', 0],
    ['its rule, on a refund', {amount: 1200}, 'Car', 'high', 200],
])('a new category brings the tax of %s', (_name, fields, category, taxCode, taxAmount) => {
    expect(edit(expense(fields), {category})).toMatchObject({taxCode, taxAmount});
});

test('typing in an amount ends a scan, and choosing a category does not', () => {
    const scan = expense({amount: 0, receipt: {source: 'a.png', state: 'SCANNING'}});
    expect([edit(scan, {amount: 100}), edit(scan, {category: 'Car'})].map(isScanning)).toEqual([false, true]);
});

test.each([
    ['deleted', undefined],
    ['switched off', {name: 'High', value: '20%', isDisabled: true}],
])('a category does not give a tax that was %s', (_how, high) => {
    // A copy, so that the `delete` below leaves the shared workspace whole for later tests.
    // Spreading an undefined `high` adds nothing and removes nothing, which is why deletion needs
    // its own step.
    const taxes = {...policy.taxRates?.taxes, ...(high && {high})};
    if (!high) {
        delete taxes.high;
    }
    // `taxes` has to come last, or the spread of `policy.taxRates` would bring the old list back.
    const changed = aWorkspace({...policy, taxRates: {name: 'Tax', defaultExternalID: 'low', foreignTaxDefault: 'none', ...policy.taxRates, taxes}});
    // Calls the function itself because `edit` is bound to the shared workspace.
    const edited = getUpdatedTransaction({
        transaction: expense({taxCode: 'low'}),
        transactionChanges: {category: 'Car'},
        isFromExpenseReport: true,
        policy: changed,
    });
    expect(edited.taxCode).toBe('low');
});

test('an expense keeps the tax and a trip the rate by which they were made, until they are made anew', () => {
    // Both edits happen under the first workspace. Whatever they need later, the 20% and the 0.30
    // per km, must be on the expense by then.
    const [taxed, priced] = [edit(expense(), {category: 'Car'}), edit(trip({customUnitRateID: 'car', distanceUnit: 'km'}), {distance: 12.5})];
    const later = (isDeleted: boolean) => {
        const unit = policy.customUnits?.unit;
        const rates = {...unit?.rates, car: {customUnitRateID: 'car', rate: 95, currency: 'EUR', index: 1}};
        const taxes = {...policy.taxRates?.taxes, high: {name: 'High', value: '25%'}};
        if (isDeleted) {
            // TypeScript refuses a plain `delete` here, since `car` and `high` are required
            // properties of these objects.
            Reflect.deleteProperty(rates, 'car');
            Reflect.deleteProperty(taxes, 'high');
        }
        return aWorkspace({
            ...policy,
            taxRates: {name: 'Tax', defaultExternalID: 'low', foreignTaxDefault: 'none', taxes},
            customUnits: {unit: {customUnitID: 'unit', name: 'Distance', attributes: {unit: 'mi'}, rates}},
        });
    };
    // The same texts must come out with the workspace unchanged, with new values under the same
    // IDs, and with the IDs gone.
    for (const changed of [policy, later(false), later(true)]) {
        expect([getMerchant(priced, changed), getTaxName(changed, taxed)]).toEqual(['12.5 km @ $0.30 / km', 'High (20%)']);
    }
    // The 10 is still in the trip's kilometres. Pricing it anew takes over the unit of the changed
    // workspace, so 10 km becomes 6.21 mi, at the new rate in euros.
    const changes = {distance: 10};
    const anew = getUpdatedTransaction({transaction: priced, transactionChanges: changes, isFromExpenseReport: true, policy: later(false)});
    expect(getMerchant(anew, later(false))).toBe('6.21 mi @ €0.95 / mi');
});

describe('distances', () => {
    const byCar = trip({customUnitRateID: 'car', distanceUnit: 'km'});
    const stops = {waypoint0: {address: 'A'}, waypoint1: {address: 'B'}};
    // Route distances are in metres: 25,000 gives 25 km, and 25 × 30 = 750.
    const routes = {route0: {distance: 25_000, geometry: {coordinates: null}}};

    // Distance times rate gives the amount: 12.5 × 30 = 375. A rate in another unit converts the
    // distance first: 10 mi is 16.09 km, and times 30 that rounds to 483. New stops without a
    // route keep the amount of -1200, and the route already on the expense must not price them.
    test.each([
        ['a new distance', byCar, {distance: 12.5}, [-375, 'USD', '12.5 km @ $0.30 / km']],
        ['a rate in another currency', byCar, {customUnitRateID: 'van'}, [-500, 'EUR', '10 km @ €0.50 / km']],
        ['a rate in another unit', trip({customUnitRateID: 'old', distanceUnit: 'mi'}), {customUnitRateID: 'car'}, [-483, 'USD', '16.09 km @ $0.30 / km']],
        ['a rate that was switched off since', trip({customUnitRateID: 'old', distanceUnit: 'km'}), {distance: 5}, [-100, 'USD', '5 km @ $0.20 / km']],
        ['new stops with their route', byCar, {waypoints: stops, routes}, [-750, 'USD', '25 km @ $0.30 / km']],
        ['new stops without one', {...byCar, routes}, {waypoints: stops}, [-1200, 'USD', 'Pending...']],
        [
            'between people, at the rate of its day',
            trip({customUnitRateID: CONST.CUSTOM_UNITS.FAKE_P2P_ID, distanceUnit: 'mi', defaultP2PRate: 67}, {reportID: 'debt', amount: 670}),
            {distance: 20},
            [1340, 'USD', '20 mi @ $0.67 / mi'],
        ],
    ])('%s', (_name, transaction, changes, expected) => {
        const edited = edit(transaction, changes);
        expect([getStoredAmount(edited), getCurrency(edited), getMerchant(edited)]).toEqual(expected);
    });

    // A last rate that is disabled or unknown gives way to the enabled one with the lowest index:
    // `car` has 1, `van` has 2.
    test.each([
        ['van', 'van'],
        ['old', 'car'],
        ['gone', 'car'],
    ])('after the rate "%s", a new expense starts with "%s"', (last, rateID) => {
        expect(getCustomUnitRateID({reportID: 'chat', isPolicyExpenseChat: true, policy, lastSelectedDistanceRates: {[policy.id]: last}})).toBe(rateID);
    });

    test('the message about a new distance between people has no minus in it', () => {
        const before = trip({customUnitRateID: CONST.CUSTOM_UNITS.FAKE_P2P_ID, distanceUnit: 'mi'}, {reportID: 'debt', amount: 725});
        // The change holds a distance but no amount, so the new amount has to come from the edited
        // expense in the last argument: 725 for 10 miles makes 1450 for 20.
        const message = getModifiedExpenseOriginalMessage(before, {distance: 20}, false, undefined, edit(before, {distance: 20}));
        expect(message).toMatchObject({oldAmount: 725, amount: 1450, currency: 'USD'});
    });
});

// An amount or currency edit tells both amounts and both currencies, even if one of them stayed.
// Tax that changes along with the amount is left out, and a new tax code is told by its rates
// alone.
test.each([
    [{currency: 'EUR'}, {oldAmount: 1200, amount: 1200, oldCurrency: 'USD', currency: 'EUR'}],
    [
        {amount: 500, taxCode: 'high', taxAmount: 83},
        {oldAmount: 1200, amount: 500, oldCurrency: 'USD', currency: 'USD'},
    ],
    [
        {taxCode: 'high', taxAmount: 200},
        {oldTaxRate: '5%', taxRate: '20%'},
    ],
    [{taxAmount: 60}, {oldTaxAmount: 57, taxAmount: 60, currency: 'USD'}],
    [{billable: false}, {oldBillable: 'billable', billable: 'non-billable'}],
])('the edit %j is told as %j', (changes, message) => {
    // `toEqual` also fails on extra fields with a value, so each message must hold nothing beyond
    // what is listed.
    expect(getModifiedExpenseOriginalMessage(expense({taxCode: 'low', taxAmount: -57, billable: true}), changes, true, policy)).toEqual(message);
});

test('a new expense has a placeholder for a missing merchant, and a receipt only with a file', () => {
    const build = (receipt: Receipt) =>
        buildOptimisticTransaction({transactionParams: {amount: 0, currency: 'USD', reportID: 'claim', receipt, filename: 'a.png'}});
    // A filename alone makes no receipt; it takes a source.
    expect(build({}).receipt).toBeUndefined();
    const scan = build({source: 'blob:1'});
    expect(scan).toMatchObject({receipt: {filename: 'a.png', state: 'SCAN_READY'}, pendingAction: 'add', reimbursable: true});
    // While the scan is pending, the expense counts as partial but not as missing fields.
    expect([isPartialTransaction(scan), getRequestType(scan), hasMissingLumireadFields(scan)]).toEqual([true, 'scan', false]);
    // Once the scan is complete, the gaps count. The amount is filled in here, but the merchant
    // still is the placeholder.
    expect(hasMissingLumireadFields({...scan, modifiedAmount: -500, receipt: {source: 'a', state: 'SCAN_COMPLETE'}})).toBe(true);
});
