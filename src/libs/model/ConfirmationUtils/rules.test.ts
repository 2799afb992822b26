/*
 * Pins down the confirmation rules through the module's index: the choice of operation, the checks
 * and their order, the sharing of an amount, and what completing a draft fills in. Small helpers
 * build drafts and workspaces that differ from a valid one only in the fields a case names. The
 * larger tables run through test.each, with the expected result beside its input.
 */
import {CONST} from '@/CONST';
import type {Policy, Transaction} from '@/types';
import {anExpense, aWorkspace} from '../../../../tests/builders';
import {
    type ConfirmationInput,
    canPolicyTakeExpenses,
    chooseOperation,
    completeDraft,
    findConfirmationError,
    getDraftShares,
    getTimeDifferenceIntervals,
    type Way,
} from '.';

const {ACTION, REQUEST_TYPE, TYPE} = CONST.IOU;
const {DISTANCE_MANUAL, DISTANCE_MAP, MANUAL, PER_DIEM, SCAN} = REQUEST_TYPE;

/**
 * The fields go last, so a case overrides just what it is about. The amount of 10000 is the base
 * of the sums expected below.
 */
const aDraft = (fields: Partial<Transaction> = {}): Transaction => ({...anExpense(), amount: 10_000, merchant: 'Bakery', iouRequestType: MANUAL, ...fields});

// Results stand in the order manual, scan, distance, per diem. The kept-back rows show that only
// the submit row is swapped for tracking, and the row with ACTION.SUBMIT shows that a move ignores
// being kept back.
test.each<[Partial<Way>, Array<string | undefined>]>([
    [{iouType: TYPE.SUBMIT}, ['requestMoney', 'requestMoney', 'createDistanceRequest', 'submitPerDiemExpense']],
    [{iouType: TYPE.CREATE, isKeptBack: true}, ['trackExpense', 'trackExpense', 'trackExpense', 'submitPerDiemExpense']],
    [{iouType: TYPE.SPLIT, isKeptBack: true}, ['splitBill', 'startSplitBill', 'createDistanceRequest', undefined]],
    [{iouType: TYPE.SPLIT, isFromGlobalCreate: true}, ['splitBillAndOpenReport', 'startSplitBill', 'createDistanceRequest', undefined]],
    [{iouType: TYPE.SEND}, ['sendMoney', undefined, undefined, undefined]],
    [{iouType: TYPE.SPLIT_EXPENSE}, Array(4).fill(undefined)],
    [{action: ACTION.SUBMIT, isKeptBack: true}, Array(4).fill('requestMoney')],
    [{action: ACTION.SHARE}, Array(4).fill('trackExpense')],
    [{action: ACTION.EDIT}, Array(4).fill(undefined)],
])('%j by hand, by scan, by distance and per diem', (way, operations) => {
    // The way is spread last, so it replaces the default action and type.
    expect([MANUAL, SCAN, DISTANCE_MAP, PER_DIEM].map((kind) => chooseOperation({action: ACTION.CREATE, iouType: TYPE.SUBMIT, kind, ...way}))).toEqual(
        operations,
    );
});

const policyCategories = {Meals: {name: 'Meals', enabled: true}, Old: {name: 'Old', enabled: false}};
/**
 * With Sales switched off the list has no enabled tag, and the table below then expects even the
 * unknown tag Gone to pass.
 */
const tagged = (enabled: boolean) => ({Team: {name: 'Team', orderWeight: 0, required: true, tags: {Sales: {name: 'Sales', enabled}}}});
/**
 * The keys count from 1 and serve as the sharers' IDs: typed(9000, 1500) gives 9000 to 1 and 1500
 * to 2, and leaves 3 without a typed share.
 */
const typed = (...amounts: number[]) => Object.fromEntries(amounts.map((amount, index) => [index + 1, {amount, isModified: true}]));
/**
 * The rate of 5000 differs from the 6050 that offering has for the same line, so an amount reveals
 * which of the two was used.
 */
const perDiem = (customUnitRateID: string, ...lines: string[]): Partial<Transaction> => ({
    iouRequestType: PER_DIEM,
    comment: {customUnit: {customUnitRateID, subRates: lines.map((id) => ({id, name: id, quantity: 2, rate: 5000}))}},
});
/**
 * Oslo with its single line 'day' is all there is, which makes Bergen a lost destination and
 * 'night' a lost line. A case can switch the rates off while the unit itself stays.
 */
const offering = (fields: Partial<Policy>) => {
    const subRates = [{id: 'day', name: 'Whole day', rate: 6050}];
    const rates = {Oslo: {customUnitRateID: 'Oslo', name: 'Oslo', currency: 'NOK', rate: 0, subRates}};
    const customUnits = {U: {customUnitID: 'U', name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, rates}};
    return aWorkspace({isPolicyExpenseChatEnabled: true, arePerDiemRatesEnabled: true, customUnits, ...fields});
};
const NO_MERCHANT = {merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT};

// Some cases hold two faults at once and so fix the order of the checks: a missing participant
// comes before an overlong category, scanned fields before the merchant, and the length of a
// category before its absence from the workspace. Others sit at a limit, such as a tax of 10001 on
// an amount of 10000.
test.each<[Partial<Transaction>, Partial<ConfirmationInput>, string | undefined]>([
    [{category: 'x'.repeat(256)}, {participantCount: 0}, 'participants iou.error.noParticipantSelected'],
    [NO_MERCHANT, {isMerchantRequired: true}, 'merchant iou.error.invalidMerchant'],
    [{...NO_MERCHANT, amount: 0}, {isMerchantRequired: true, isEditingSplitBill: true}, 'scannedFields iou.error.genericLumireadFailureMessage'],
    [{category: 'x'.repeat(256)}, {policyCategories}, 'category iou.error.invalidCategoryLength'],
    [{category: 'Old'}, {policyCategories}, 'category violations.categoryOutOfPolicy'],
    [{category: 'Old'}, {}, undefined],
    [{category: '', tag: ''}, {policyCategories, policyTags: tagged(true)}, undefined],
    [{tag: 'x'.repeat(256)}, {}, 'tag iou.error.invalidTagLength'],
    [{tag: 'Gone'}, {policyTags: tagged(true)}, 'tag violations.tagOutOfPolicy'],
    [{tag: 'Gone'}, {policyTags: tagged(false)}, undefined],
    [{iouRequestType: PER_DIEM}, {}, 'subrates iou.error.invalidSubrateLength'],
    [perDiem('Bergen', 'day'), {policy: offering({})}, 'destination violations.customUnitOutOfPolicy'],
    [perDiem('Oslo', 'day'), {policy: offering({arePerDiemRatesEnabled: false})}, 'destination violations.customUnitOutOfPolicy'],
    [perDiem('Oslo', 'day', 'night'), {policy: offering({})}, 'subrates violations.customUnitOutOfPolicy 1'],
    [perDiem('Oslo', 'day'), {policy: offering({})}, undefined],
    [{iouRequestType: DISTANCE_MANUAL, amount: 10 ** 14}, {}, 'amount common.error.invalidAmount'],
    [{iouRequestType: DISTANCE_MAP, amount: 0}, {}, undefined],
    [{taxAmount: 10_001}, {}, 'taxAmount iou.error.invalidTaxAmount'],
    [{amount: -10_000, taxAmount: -800}, {}, undefined],
    [{splitShares: typed(10_001)}, {sharerIDs: [1, 2]}, 'shares confirmation.sharesOver'],
    [{splitShares: typed(4000, 4000)}, {sharerIDs: [1, 2]}, 'shares confirmation.sharesUnder'],
])('the check of case %#', (fields, input, expected) => {
    // One participant is the default, so a case must set the count to 0 to get that error.
    const error = findConfirmationError({transaction: aDraft(fields), participantCount: 1, ...input});
    // A place of 0 or undefined becomes an empty array, which flat removes, so only the case with
    // 'night', at index 1, ends in a number. Without an error, undefined itself is compared.
    expect(error && [error.row, error.key, error.place || []].flat().join(' ')).toBe(expected);
});

test('typed shares stay, the payer takes the odd cent, and a difference is told', () => {
    const share = (...amounts: number[]) => getDraftShares(aDraft({splitShares: typed(...amounts)}), [1, 2, 3]);
    // Untouched, 10000 splits into 3333 each with the odd cent for the first. After a typed 999,
    // the other two share 9001 as 4500 and 4501. Typed shares of 9000 and 1500 are 500 too much,
    // so the third gets 0. When all three are typed nobody can fill the gap, and 6 - 10000 gives
    // -9994.
    expect([share(), share(999), share(9000, 1500), share(1, 2, 3)]).toEqual([
        {amounts: [3334, 3333, 3333], excess: 0},
        {amounts: [999, 4500, 4501], excess: 0},
        {amounts: [9000, 1500, 0], excess: 500},
        {amounts: [1, 2, 3], excess: -9994},
    ]);
});

test('a typed tax stays in its workspace, and goes with a rate that the workspace lacks', () => {
    const taxRates = {name: 'Tax', defaultExternalID: 'A', foreignTaxDefault: 'A', taxes: {A: {name: 'A', value: '25%'}}};
    const policy = aWorkspace({tax: {trackingEnabled: true}, taxRates});
    const taxOf = (fields: Partial<Transaction>) => completeDraft(aDraft(fields), policy).taxAmount;
    // A tax of 25% included in 10000 is 10000 * 25 / 125 = 2000. A typed 0 counts as entered and
    // stays, as does the 7 under the known code A. The workspace lacks B, so its 7 is dropped and
    // the default rate gives 2000 again.
    expect([taxOf({}), taxOf({taxAmount: 0}), taxOf({taxCode: 'A', taxAmount: 7}), taxOf({taxCode: 'B', taxAmount: 7})]).toEqual([2000, 0, 7, 2000]);
    // Without a workspace no tax is tracked, nothing is billable, and reimbursable is true even
    // though the draft says false.
    expect(completeDraft(aDraft({taxCode: 'A', taxAmount: 7, billable: true, reimbursable: false}), undefined)).toMatchObject({
        taxAmount: undefined,
        billable: false,
        reimbursable: true,
    });
});

test('a per diem is claimed at the amounts that the workspace has by now', () => {
    // Two at 6050 make 12100, where the draft's own rate would give 10000. Name and currency come
    // from the workspace as well, while the quantity stays the draft's.
    expect(completeDraft(aDraft(perDiem('Oslo', 'day')), offering({}))).toMatchObject({
        amount: 12_100,
        currency: 'NOK',
        comment: {customUnit: {subRates: [{id: 'day', name: 'Whole day', quantity: 2, rate: 6050}]}},
    });
});

test('a workspace that pays everything back leaves out what the company has paid by card', () => {
    const policy = aWorkspace({defaultReimbursable: true, disabledFields: {reimbursable: true}});
    const isPaidBack = (fields: Partial<Transaction>) => completeDraft(aDraft({reimbursable: false, ...fields}), policy).reimbursable;
    // The fixed setting discards the draft's false and takes the default, true. A managed card
    // lifts that, so the false survives.
    expect([isPaidBack({}), isPaidBack({managedCard: true})]).toEqual([true, false]);
});

// Within one day all hours count as firstDay. From the 7th at 8:00 to the 10th at 6:00, the first
// day has 24 - 8 = 16 hours, the 8th and 9th are whole days, and 6 hours remain. An empty end
// fails the test that the end is later than the start, which gives zeros.
test.each([
    ['2026-03-07 08:00:00', '2026-03-07 17:30:00', {firstDay: 9.5, tripDays: 0, lastDay: 0}],
    ['2026-03-07 08:00:00', '2026-03-10 06:00:00', {firstDay: 16, tripDays: 2, lastDay: 6}],
    ['2026-03-07 08:00:00', '', {firstDay: 0, tripDays: 0, lastDay: 0}],
])('a trip from %s to %s', (start, end, parts) => {
    expect(getTimeDifferenceIntervals(aDraft({comment: {customUnit: {attributes: {dates: {start, end}}}}}))).toEqual(parts);
});

test('a per diem only moves to a workspace that has its unit switched on', () => {
    const perDiem = aDraft({iouRequestType: PER_DIEM, comment: {customUnit: {customUnitID: 'U'}}});
    const customUnits = {U: {customUnitID: 'U', name: 'Per diem', rates: {}}};
    const workspaces = [{customUnits, arePerDiemRatesEnabled: true}, {customUnits, arePerDiemRatesEnabled: false}, {arePerDiemRatesEnabled: true}];
    // The second workspace has the unit but not the switch, the third the switch but not the unit.
    // One per diem that cannot go holds back the ordinary expense beside it.
    expect(workspaces.map((fields) => canPolicyTakeExpenses(aWorkspace(fields), [aDraft(), perDiem]))).toEqual([true, false, false]);
});

test('what a company has paid only moves to its own workspace', () => {
    // A single expense with a payingPolicyID ties the whole selection to that workspace.
    const expenses = [aDraft(), aDraft({payingPolicyID: 'COMPANY'})];
    expect(['COMPANY', 'MINE'].map((id) => canPolicyTakeExpenses(aWorkspace({id}), expenses))).toEqual([true, false]);
});
