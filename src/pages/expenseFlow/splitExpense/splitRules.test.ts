/*
 * Checks the rules of a split as tables of cases: what amount a typed text gives, and what a press
 * on Save comes to. A last test stores real parts and follows them through the check and into the
 * shown rows. Drafts are built by two small helpers, while the original expense stays the same
 * except for the traits that a case adds.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages/IntlStore';
import {initSplitExpenseItemData} from '@/libs/actions/IOU';
import {translateLocal as translate} from '@/libs/text/Localize';
import type {SplitExpense, Transaction} from '@/types';
import {anExpenseReport, signInWith} from '../../../../tests/builders';
import {buildSplitRows} from './splitRows';
import {checkSplit, readTypedAmount} from './splitRules';

const {AMOUNT, PERCENTAGE} = CONST.TAB.SPLIT;
const report = anExpenseReport();
/**
 * The stored expense has the opposite sign of the draft: its -10000 is the 10000 that withRows
 * uses by default.
 */
const HOTEL: Transaction = {transactionID: '1', reportID: report.reportID, amount: -10000, currency: 'USD', created: '2020-03-01', merchant: 'Hotel'};

const withRows = (splitExpenses: SplitExpense[], amount = 10000, currency = 'USD'): Transaction => ({...HOTEL, amount, currency, comment: {splitExpenses}});
/**
 * The IDs follow the position, so "row1" is the second row.
 */
const rowsOf = (amounts: number[]) => amounts.map((amount, index) => initSplitExpenseItemData(HOTEL, {amount, transactionID: `row${index}`}));

Korund.init({keys: KORUNDKEYS});
// The expected messages are English, so the texts must be loaded before any case runs.
beforeAll(() => IntlStore.load('en'));
beforeEach(() => signInWith({reports: [report]}));

// For the odd amount, 50% of 10001 lies a cent at most from the 5000 that the other row leaves,
// and the rest is taken. For the whole of 100 the rest is 50 and the share 49. That cent is a full
// percent, which could have been typed, so 49 stays.
test.each([
    ['an amount', 10000, 'USD', 0, '12.5', AMOUNT, 1250],
    ['an amount of a refund', -10000, 'USD', 0, '12.5', AMOUNT, -1250],
    ['an emptied field of a refund', -10000, 'USD', 0, '', AMOUNT, 0],
    ['a lone point', 10000, 'USD', 0, '.', PERCENTAGE, 0],
    ['more than all', 10000, 'USD', 0, '150', PERCENTAGE, 10000],
    ['a percentage of yen, in whole yen', 100100, 'JPY', 0, '12.5', PERCENTAGE, 12500],
    ['the second half of an odd amount', 10001, 'USD', 5001, '50', PERCENTAGE, 5000],
    ['a percentage that misses a small whole by a cent', 100, 'USD', 50, '49', PERCENTAGE, 49],
] as const)('typing %s', (_what, total, currency, other, text, mode, amount) => {
    // toBe tells 0 from -0, so the emptied field of a refund has to give a plain 0.
    expect(readTypedAmount(withRows(rowsOf([other, 0]), total, currency), 'row1', text, mode)).toBe(amount);
});

// No parts are stored here, so a single row is compared with the expense itself. "Too much" also
// has a row of zero, which shows that the difference is reported first: 6000 + 5000 - 10000 =
// 1000, or $10.00. The credit case adds up to exactly 10000, so it gets past that check and fails
// on the sign of -900000.
test.each<[string, number, number[], Partial<Transaction>, ReturnType<typeof checkSplit>]>([
    ['the expense as its only row', 10000, [10000], {}, {isUnchanged: true}],
    ['one row that differs', 10000, [9000], {}, {error: 'Please add at least one more split.'}],
    ['too much', 10000, [6000, 5000, 0], {}, {error: 'Total amount is $10.00 greater than the original expense.'}],
    ['too much of a refund', -10000, [-6000, -5000], {}, {error: 'Total amount is $10.00 greater than the original expense.'}],
    ['less of a refund', -10000, [-5000, -4000], {}, {isUnchanged: false}],
    ['less than a card has paid', 10000, [5000, 4000], {managedCard: true}, {error: 'Total amount is $10.00 less than the original expense.'}],
    ['a credit among what a card has paid', 10000, [910000, -900000], {managedCard: true}, {error: 'No split can be more than what the card has paid.'}],
    ['a row of nothing', 10000, [10000, 0], {}, {error: 'Each split needs an amount other than zero.', isAboutEmptyRows: true}],
])('saving %s', (_what, total, amounts, traits, outcome) => {
    expect(checkSplit(withRows(rowsOf(amounts), total), {...HOTEL, ...traits}, translate)).toEqual(outcome);
});

test('parts that are left as they are save nothing, and an approved one is locked and says so', async () => {
    const {STATE_NUM, STATUS_NUM} = CONST.REPORT;
    const approved = {...report, reportID: '55', stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED};
    const original = {...HOTEL, reportID: CONST.REPORT.SPLIT_REPORT_ID};
    const comment = {originalTransactionID: HOTEL.transactionID, source: CONST.IOU.TYPE.SPLIT};
    const parts = [report, approved].map(({reportID}, index) => ({...HOTEL, transactionID: `2${index}`, reportID, amount: -5000, comment}));
    // Signs in again because the approved report is not among those of beforeEach.
    await signInWith({reports: [report, approved]});
    // The check finds the parts of an expense in the store, so they have to be there before it is
    // called.
    await Promise.all([original, ...parts].map((expense) => Korund.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, expense.transactionID), expense)));
    // The parts carry no status, only a report ID, so the lock expected below depends on the
    // reports stored above.
    const rows = parts.map((part) => initSplitExpenseItemData(part));

    expect(checkSplit(withRows(rows), original, translate)).toEqual({isUnchanged: true});
    // The amounts still add up to 10000, so the new category alone makes the difference.
    expect(checkSplit(withRows(rows.map((row) => ({...row, category: 'Meals'}))), original, translate)).toEqual({isUnchanged: false});
    expect(buildSplitRows(withRows(rows), original, '20', translate)).toMatchObject([
        {headerText: 'Mar 1, 2020 • Cash', percentage: 50, isEditable: true, isSelected: true},
        {headerText: 'Mar 1, 2020 • Cash • Approved', percentage: 50, isEditable: false, isSelected: false},
    ]);
});
