import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getSpendOfReport} from '@/libs/model/ReportUtils';
import type {Report, SearchColumnType, SearchSortOrder, Transaction} from '@/types';
import {anExpenseAction} from '../../../../tests/builders/actions';
import {anExpense} from '../../../../tests/builders/expenses';
import {BEN, MAYA} from '../../../../tests/builders/people';
import {anExpenseChat, anExpenseReport, STATE} from '../../../../tests/builders/reports';
import {signInWith} from '../../../../tests/builders/store';
import {aWorkspace} from '../../../../tests/builders/workspaces';
import {getSelectionActions, groupTransactionsByCategory, groupTransactionsByTag, sortReportTransactions} from '.';

const {TABLE_COLUMNS: COLUMN, CATEGORY_DEFAULT_VALUE, TAG_EMPTY_VALUE} = CONST.SEARCH;
const REPORT = anExpenseReport();
const compare = (first: string, second: string) => first.localeCompare(second);
const expensesOf = (...fields: Array<Partial<Transaction> & {spend?: number}>) =>
    fields.map((own, index) => anExpense(REPORT, {transactionID: `${index}`, ...own}));

beforeAll(() => Korund.init({keys: KORUNDKEYS}));

it('adds up each group in the currency of the report, and puts the one without a value last', () => {
    const expenses = expensesOf(
        {spend: 700, category: CATEGORY_DEFAULT_VALUE, tag: TAG_EMPTY_VALUE},
        {spend: 1500, category: 'Travel', tag: 'Oslo'},
        {spend: 400, category: 'Travel', currency: 'EUR', convertedAmount: -500},
        {spend: 900, category: 'Travel', currency: 'EUR'},
        {spend: 900, category: 'Travel', pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE},
        {spend: 800, category: 'Travel', pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD, errors: {1: 'iou.error.other'}},
        {spend: -300, category: 'Food &amp; drink'},
        {spend: 100, modifiedAmount: -200},
    );
    const describe = (groups: ReturnType<typeof groupTransactionsByTag>) => groups.map(({groupName, subTotalAmount}) => [groupName, subTotalAmount]);
    expect(describe(groupTransactionsByCategory(expenses, REPORT, compare))).toEqual([
        ['Food & drink', -300],
        ['Travel', 2000],
        ['', 900],
    ]);
    expect(describe(groupTransactionsByTag(expenses, REPORT, compare))).toEqual([
        ['Oslo', 1500],
        ['', 1100],
    ]);
    expect(groupTransactionsByTag(expenses, undefined, compare)).toEqual([]);
});

it('has a total also when a refund that is not paid back is as large as it', () => {
    expect(getSpendOfReport({...REPORT, total: -5000, nonReimbursableTotal: 5000})).toEqual({
        totalDisplaySpend: 5000,
        reimbursableSpend: 10000,
        nonReimbursableSpend: -5000,
    });
});

it.each<[SearchColumnType, SearchSortOrder, string]>([
    [COLUMN.TOTAL_AMOUNT, 'asc', '102'],
    [COLUMN.TOTAL_AMOUNT, 'desc', '201'],
    [COLUMN.DESCRIPTION, 'asc', '210'],
    [COLUMN.DATE, 'desc', '021'],
    [COLUMN.MERCHANT, 'asc', '120'],
    [COLUMN.CATEGORY, 'asc', '120'],
    [COLUMN.CATEGORY, 'desc', '021'],
    [COLUMN.TAG, 'desc', '201'],
])('sorts by %s %s', (sortBy, sortOrder, expected) => {
    const expenses = expensesOf(
        {spend: 500, comment: {comment: '<em>Zinc</em>'}, modifiedCreated: '2024-04-01', merchant: 'Smith', category: 'Travel', tag: 'Oslo'},
        {spend: -900, comment: {comment: 'Ink'}, inserted: '2024-03-01 12:00:00', merchant: 'Zoo', modifiedMerchant: 'Aquarium', category: ''},
        {spend: 700, comment: {}, inserted: '2024-03-01 09:00:00', merchant: 'Mill', category: 'Food', tag: 'Porto'},
    );
    expect(
        sortReportTransactions(expenses, {sortBy, sortOrder}, REPORT, compare)
            .map(({transactionID}) => transactionID)
            .join(''),
    ).toBe(expected);
});

describe('the menu of ticked expenses', () => {
    const HELD = {comment: {hold: '77'}};
    const OF_BEN = {...STATE.submitted, ownerAccountID: BEN.accountID, managerID: MAYA.accountID};

    it.each<[string, Partial<Report>, Partial<Transaction>[], string]>([
        ['one of my draft', STATE.open, [{}], 'export hold move split merge delete'],
        ['one that the server has refused to make', STATE.open, [{pendingAction: 'add', errors: {1: 'No'}}], 'delete'],
        ['it and another', STATE.open, [{pendingAction: 'add', errors: {1: 'No'}}, {}], 'export delete'],
        ['three of my draft', STATE.open, [{}, {}, {}], 'export hold move delete'],
        ['some that I am to approve', OF_BEN, [{}, {}, {}], 'export hold reject move'],
        ['held ones', OF_BEN, [HELD, HELD, HELD], 'export unhold reject move'],
        ['held ones and another', OF_BEN, [HELD, HELD, {}], 'export reject move'],
        ['a paid one', STATE.paid, [{}], 'export'],
    ])('offers what fits %s', async (_name, fields, ticked, expected) => {
        const report = anExpenseReport({ownerAccountID: MAYA.accountID, ...fields});
        const expenses = expensesOf(...ticked);
        const actions = expenses.map((expense, index) =>
            anExpenseAction(expense, {reportActionID: `9${index}`, childReportID: `8${index}`, actorAccountID: report.ownerAccountID}),
        );
        const workspace = aWorkspace({role: CONST.POLICY.ROLE.ADMIN, approver: MAYA.login, isPolicyExpenseChatEnabled: true});
        await signInWith({workspaces: [workspace], reports: [report, anExpenseChat()], expenses, actions: {[report.reportID]: actions}});
        expect(getSelectionActions(report.reportID, expenses).join(' ')).toBe(expected);
    });
});
