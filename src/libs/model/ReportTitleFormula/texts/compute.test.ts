/*
 * Runs formulas against one report with three expenses and compares the finished titles, then
 * checks the periods of scheduled submission by themselves. Expenses and report actions are stored
 * again before each test, because compute reads both from the store, whereas it counts the
 * expenses in the context.
 */
import {format} from 'date-fns';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Policy} from '@/types';
import {aComment, aCreatedAction, anExpense, anExpenseReport, aWorkspace, MAYA, signInWith} from '../../../../../tests/builders';
import {startModel} from '../../../../../tests/setup/startModel';
import {parse} from '../facts/syntax';
import {getAutoReportingDates} from '../relations/dates';
import {compute, requiresBackendComputation} from './compute';

const {AUTO_REPORTING_FREQUENCIES: FREQUENCIES, AUTO_REPORTING_OFFSET} = CONST.POLICY;

/**
 * The stated count of 7 must lose to the two expenses in the context that aren't being deleted. Of
 * 25.00 in total, 5.00 isn't reimbursable, which leaves 20.00.
 */
const report = anExpenseReport({reportID: '3843', spend: 2500, nonReimbursableTotal: -500, transactionCount: 7});
/**
 * The third expense has the earliest date but is being deleted, so a start of 2024-03-01 shows
 * that it is passed over.
 */
const expenses = [
    anExpense(report, {transactionID: '1', created: '2024-03-05'}),
    anExpense(report, {transactionID: '2', created: '2024-03-01'}),
    anExpense(report, {transactionID: '3', created: '2024-01-01', pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE}),
];
const policy = aWorkspace({employeeList: {[MAYA.login]: {email: MAYA.login, employeePayrollID: 'P-7'}}});
const context = {report, policy, reportTransactions: expenses, submitterPersonalDetails: MAYA};

startModel();
beforeEach(async () => {
    await signInWith({reports: [report], expenses, actions: {3843: [aComment(), aCreatedAction({created: '2023-06-15 12:00:30.000'})]}});
    await Korund.set(KORUNDKEYS.CURRENCY_LIST, {USD: {symbol: '$', name: 'Dollar', ISO4217: '840'}, EUR: {symbol: '€', name: 'Euro', ISO4217: '978'}});
});

// IDs are written in base 62 and padded with zeros: 3843 is 61 × 62 + 61, hence "zz". A date
// pattern may itself hold a colon, and formatAmount trims and capitalizes " usd".
test.each([
    ['{report:type} {report:id}, {Report:STATUS}', 'Expense Report R000000000zz, Open'],
    ['{report:expensescount} at {report:policyname|substr:0:3}', '2 at Stu'],
    ['{report:startdate} to {report:enddate:MMM d}', '2024-03-01 to Mar 5'],
    ['{report:startdate:DD/MM/YYYY}', '01/03/2024'],
    ['{report:created:yyyy-MM :ss}', '2023-06 :30'],
    ['{report:total} {report:reimbursable:nosymbol} {report:total: usd}', '$25.00 20.00 $25.00'],
    ['{report:submit:from:email|frontpart} {report:submit:from:payrollid}', 'maya P-7'],
    ['[{report:submit:to:fullname}{report:submit:when}]', '[]'],
])('%j gives %j', (formula, title) => {
    expect(compute(formula, context)).toBe(title);
});

test('a report whose only receipt is still being read begins today', () => {
    const newReport = anExpenseReport({reportID: '9'});
    const scan = anExpense(newReport, {amount: 0, merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT});
    expect(compute('{report:startdate}', {report: newReport, transaction: scan})).toBe(format(new Date(), 'yyyy-MM-dd'));
});

// This ID lies beyond 2 to the power of 53, so passing it through a plain number would round it
// and change the last characters.
test('the ID of a report has more digits than a number keeps', () => {
    expect(compute('{report:id}', {report: {...report, reportID: '659643274386782929'}})).toBe('R0mjAjlDWmaf');
});

test.each([
    '{report:colour} {report} {report:constructor} {field:Client} {user:email}',
    '{report:total:EUR} {report:total:nonsense}',
    '{report:startdate:not a pattern} {report:autoreporting} {report:autoreporting:middle}',
    '\\{report:id} {report: id} {report:id',
    '}{|}{:}{{{',
])('%j stays as it was written', (formula) => {
    expect(compute(formula, context)).toBe(formula);
});

// The report's 25.00 USD would need a rate to become EUR, but 0 is written without one.
test('only the server converts, but nothing is the same in every currency', () => {
    const parts = parse('{report:total:EUR}');
    expect(requiresBackendComputation(parts, context)).toBe(true);
    expect(requiresBackendComputation(parts, {report: anExpenseReport({spend: 0})})).toBe(false);
});

// An offset past the end of a month shrinks to its last day, as 31 does in February. With offset
// 30, March 31 already belongs to the period that ends in April. March 31, 2024 is a Sunday, so
// the last business day is Friday the 29th.
test.each<[Policy['autoReportingFrequency'], Policy['autoReportingOffset'], string, string]>([
    [FREQUENCIES.WEEKLY, undefined, '2024-03-03', '2024-02-26 to 2024-03-03'],
    [FREQUENCIES.SEMI_MONTHLY, undefined, '2024-02-15', '2024-02-01 to 2024-02-15'],
    [FREQUENCIES.SEMI_MONTHLY, undefined, '2024-02-16', '2024-02-16 to 2024-02-29'],
    [FREQUENCIES.MONTHLY, 31, '2023-02-10', '2023-02-01 to 2023-02-28'],
    [FREQUENCIES.MONTHLY, 30, '2023-03-31', '2023-03-31 to 2023-04-30'],
    [FREQUENCIES.MONTHLY, 15, '2024-01-10', '2023-12-16 to 2024-01-15'],
    [FREQUENCIES.MONTHLY, 15, '2024-12-20', '2024-12-16 to 2025-01-15'],
    [FREQUENCIES.MONTHLY, AUTO_REPORTING_OFFSET.LAST_BUSINESS_DAY_OF_MONTH, '2024-03-10', '2024-03-01 to 2024-03-29'],
    [FREQUENCIES.TRIP, undefined, '2024-03-10', '2024-03-01 to 2024-03-10'],
])('%s (%s) on %s is %s', (autoReportingFrequency, autoReportingOffset, day, period) => {
    // Noon without a zone is local time, which keeps the day the same on any device. A missing
    // date falls back to 0 and fails the comparison visibly.
    const {startDate = 0, endDate = 0} = getAutoReportingDates(aWorkspace({autoReportingFrequency, autoReportingOffset}), report, new Date(`${day}T12:00`));
    expect(`${format(startDate, 'yyyy-MM-dd')} to ${format(endDate, 'yyyy-MM-dd')}`).toBe(period);
});
