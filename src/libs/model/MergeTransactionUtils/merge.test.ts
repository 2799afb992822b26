/*
 * Follows the merging of two expenses through its stages: whether they may be merged, which one
 * stays, which fields settle themselves and which must be asked, how the choices are shown, and
 * how a merge under way keeps up with later edits. Most cases build both expenses from one base
 * and change only the fields in question. The reports they refer to are put into an in-memory
 * store before the first test, and the texts are loaded in English because rows are compared as
 * shown.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import {IntlStore} from '@/languages';
import {translateLocal} from '@/libs/text/Localize';
import type {MergeTransaction, Transaction} from '@/types';
import {
    areTransactionsEligibleForMerge,
    buildMergeFieldsData,
    getMergeableDataAndConflictFields,
    getMergeFieldUpdatedValues,
    refreshMerge,
    selectTargetAndSourceTransactionsForMerge,
} from '.';

type Fields = Partial<Transaction>;

/**
 * The amount is stored as a negative number for money spent, so the merged results below expect
 * 1234. The given fields are spread last and replace whole values, including the comment.
 */
const anExpense = (fields: Fields = {}, transactionID = '1'): Transaction => ({
    transactionID,
    reportID: '7',
    amount: -1234,
    currency: 'USD',
    merchant: 'Shop',
    created: '2026-01-15',
    ...fields,
});
const compare = (first: string, second: string) => first.localeCompare(second);
const CARD: Fields = {managedCard: true, cardID: 5, bank: 'visa', cardName: 'Visa', transactionType: CONST.SEARCH.TRANSACTION_TYPE.CARD};
/**
 * PART, TRIP and the two helpers below each set the entire comment. Spreading two of them keeps
 * just the last one's, so the case that needs a part of a trip joins the comments itself.
 */
const PART: Fields = {comment: {originalTransactionID: '9', source: CONST.IOU.TYPE.SPLIT}};
const TRIP: Fields = {comment: {type: 'customUnit', customUnit: {name: CONST.CUSTOM_UNITS.NAME_DISTANCE, quantity: 10}}};
const attendedBy = (...emails: string[]): Fields => ({comment: {attendees: emails.map((email) => ({email}))}});
/**
 * Guests with a name but no address: a comparison by address alone would take Ann and Ben for the
 * same person.
 */
const invited = (displayName: string): Fields => ({comment: {attendees: [{displayName, email: ''}]}});

beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS, storage: createMemoryStorage()});
    await IntlStore.load('en');
    // Report 7 is an ordinary expense report and the default of anExpense, 8 is a debt, which
    // rules out a merge, and 9 belongs to workspace B, for the case of a card paid by workspace A.
    await Korund.multiSet({
        [memberKey(KORUNDKEYS.COLLECTION.REPORT, '7')]: {reportID: '7', type: 'expense', reportName: 'Lisbon'},
        [memberKey(KORUNDKEYS.COLLECTION.REPORT, '8')]: {reportID: '8', type: 'iou'},
        [memberKey(KORUNDKEYS.COLLECTION.REPORT, '9')]: {reportID: '9', type: 'expense', policyID: 'B'},
    });
});

// In areMergeableKinds, cards, split parts and zero amounts rule out a pair only when both
// expenses are such, while a pending deletion or a failed creation in one of them is enough. A
// trip can go only with another trip.
test.each<[string, Fields, Fields, boolean]>([
    ['a card and cash', CARD, {}, true],
    ['two cards', CARD, CARD, false],
    ['two parts of splits', PART, PART, false],
    ['two zeros', {amount: 0}, {amount: 0}, false],
    ['a trip and a purchase', TRIP, {}, false],
    ['a debt', {reportID: '8'}, {}, false],
    ['one that is being deleted', {pendingAction: 'delete'}, {}, false],
    ['one that the server has refused to make', {pendingAction: 'add', errors: {1: 'No'}}, {}, false],
])('may be merged: %s', (_title, first, second, isEligible) => {
    // Asked in both orders, as the answer must not depend on which expense was picked first. Both
    // carry the ID 1 here, so the ID plays no part in it.
    expect(areTransactionsEligibleForMerge(anExpense(first), anExpense(second))).toBe(isEligible);
    expect(areTransactionsEligibleForMerge(anExpense(second), anExpense(first))).toBe(isEligible);
});

// The second expense stays if it is a card's, or if it is a part of a split and the first is not a
// card's. That is why a part wins against cash in row three but loses to the card in row four.
test.each<[Fields, Fields, string]>([
    [{}, {}, '1'],
    [PART, CARD, '2'],
    [{}, PART, '2'],
    [CARD, PART, '1'],
])('a card stays before a part, and that before the first: %j, %j', (first, second, keptID) => {
    expect(selectTargetAndSourceTransactionsForMerge(anExpense(first), anExpense(second, '2')).targetTransaction.transactionID).toBe(keptID);
});

// Each row gives the target's fields, the source's fields, what is settled without asking, and
// what is left to ask. An expense and its refund, -1234 and 1234, count as different amounts
// although their size is the same.
test.each<[string, Fields, Fields, object, string[]]>([
    ['zero gives way, with its currency', {amount: 0}, {currency: 'EUR'}, {amount: 1234, currency: 'EUR', reportName: 'Lisbon'}, []],
    ['one amount in two currencies', {}, {currency: 'EUR'}, {}, ['amount']],
    ['an expense and its refund', {}, {amount: 1234}, {}, ['amount']],
    ["a card's amount and flag hold", {...CARD, reimbursable: false}, {amount: -1}, {amount: 1234, reimbursable: false}, []],
    ["a card's day holds", CARD, {created: '2025-12-31'}, {created: '2026-01-15'}, []],
    ['what a company has paid stays in its workspace', {...CARD, payingPolicyID: 'A'}, {reportID: '9'}, {reportID: '7'}, []],
    ['what a part of a trip is worth holds', {comment: {...TRIP.comment, ...PART.comment}}, {...TRIP, amount: -9900, merchant: 'Far away'}, {amount: 1234}, []],
    [
        'an empty field gives way, and "no" does not',
        {merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT, billable: false},
        {tag: 'Clinic', billable: true},
        {merchant: 'Shop', tag: 'Clinic'},
        ['billable'],
    ],
    ['the same people in another order', attendedBy('a@b.c', 'd@e.f'), attendedBy('d@e.f', 'a@b.c'), {}, []],
    ['other guests, whose addresses nobody knows', invited('Ann'), invited('Ben'), {}, ['attendees']],
    ['other people on another report', attendedBy('a@b.c'), {...attendedBy('d@e.f'), reportID: '0'}, {}, ['attendees', 'reportID']],
])('what has to be asked: %s', (_title, target, source, mergeableData, conflictFields) => {
    // toMatchObject checks only the listed keys of mergeableData, so an empty object there asserts
    // nothing, whereas conflictFields has to match in full and in order.
    expect(getMergeableDataAndConflictFields(anExpense(target), anExpense(source, '2'), compare)).toMatchObject({mergeableData, conflictFields});
});

// getMergeFields does not ask for the amount of a trip, so choosing the merchant has to carry it
// along. Routes and waypoints must be null, not absent, or those taken from the other expense
// would survive when the values are spread over the state.
test("a trip's merchant brings its price and its way, and clears those of the other", () => {
    expect(getMergeFieldUpdatedValues(anExpense(TRIP), 'merchant', '10 mi')).toMatchObject({
        amount: 1234,
        currency: 'USD',
        customUnit: {quantity: 10},
        routes: null,
        waypoints: null,
    });
});

test('the choices are shown as plain texts', () => {
    const [target, source] = [
        anExpense({comment: {comment: 'With<br /><strong>Ingrid</strong>'}}),
        anExpense({reportID: '0', amount: 500, billable: true}, '2'),
    ];
    // Only the amount has been chosen, so no other row shows a selected option.
    const state = {targetTransactionID: '1', selectedTransactionByField: {amount: '2'}};
    const rows = buildMergeFieldsData(['amount', 'description', 'billable', 'reportID'], target, source, state, translateLocal);
    // The options come as target, then source. The stored 500 is a refund and reads -$5.00, a
    // missing flag reads "No", and report 0 reads "None".
    expect(rows.map(({options}) => options.map(({displayValue, isSelected}) => `${displayValue}${isSelected ? ' *' : ''}`))).toEqual([
        ['$12.34', '-$5.00 *'],
        ['With Ingrid', ''],
        ['No', 'Yes'],
        ['Lisbon', 'None'],
    ]);
});

test('two reports of one name are told apart', () => {
    const lisbon = {type: 'expense', reportName: 'Lisbon', currency: 'USD'} as const;
    // These reports are handed in as an argument and are not in the store. Since the names are
    // equal, total and date are added, which the single "Lisbon" above does without.
    const reports = [
        {...lisbon, reportID: '70', total: -1234, created: '2025-03-01 09:00:00.000'},
        {...lisbon, reportID: '71', total: -500, created: '2025-02-03 09:00:00.000'},
    ];
    const [target, source] = [anExpense({reportID: '70'}), anExpense({reportID: '71'}, '2')];
    const [row] = buildMergeFieldsData(['reportID'], target, source, undefined, translateLocal, reports);
    expect(row?.options.map(({displayValue}) => displayValue)).toEqual(['Lisbon, $12.34, Mar 1, 2025', 'Lisbon, $5.00, Feb 3, 2025']);
});

test('a merge follows the expenses until it is sent, and asks where they have begun to differ', () => {
    const [target, source] = [anExpense({category: 'Travel', tag: 'Fair'}), anExpense({amount: -99, category: 'Travel'}, '2')];
    const asked = getMergeableDataAndConflictFields(target, source, compare);
    expect(asked.conflictFields).toEqual(['amount']);
    // Built up as the choices would be: first what settled itself, then the source's amount,
    // together with a note of which expense it came from.
    const state = {
        targetTransactionID: '1',
        ...asked.mergeableData,
        ...getMergeFieldUpdatedValues(source, 'amount', 99),
        selectedTransactionByField: {amount: '2'},
    };

    const refresh = (ofTarget: Fields, ofSource: Fields) =>
        refreshMerge(state as MergeTransaction, {...target, ...ofTarget}, {...source, ...ofSource}, compare);
    // The amount was chosen from the source and so follows it to 77, while the tag follows the
    // target. In the next check the categories, equal until then, part ways and have to be asked;
    // the amount has its answer already and stays closed.
    expect(refresh({tag: 'Shop'}, {modifiedAmount: -77})).toMatchObject({state: {amount: 77, category: 'Travel', tag: 'Shop'}, openFields: []});
    expect(refresh({category: 'Materials'}, {})).toMatchObject({openFields: ['category']});
});

// The upload changes the receipt's source and gives it an ID, so comparing receipts would no
// longer find the chosen one. The choice is kept as the ID of the expense, whose present receipt
// is then taken.
test('the chosen receipt stays chosen when its upload ends meanwhile', () => {
    const [receipt, uploaded] = [{source: 'blob:1'}, {source: '/receipt_1', receiptID: '7'}];
    const [target, source] = [anExpense({receipt: {source: '/receipt_2', receiptID: '8'}}), anExpense({receipt: uploaded}, '2')];
    const choose = (transactionID: string) =>
        refreshMerge({targetTransactionID: '1', receipt, selectedTransactionByField: {receipt: transactionID}}, target, source, compare).state.receipt;
    expect([choose('2'), choose('1')]).toEqual([uploaded, target.receipt]);
});
