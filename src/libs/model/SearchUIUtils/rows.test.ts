import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Report, ReportAction, SearchData, Transaction} from '@/types';
import {
    aComment,
    aCreatedAction,
    aDM,
    anAction,
    anExpense,
    anExpenseAction,
    anExpenseReport,
    anIOUReport,
    aWorkspace,
    BEN,
    EVERYBODY,
    MAYA,
    type Person,
    STATE,
    signInWith,
} from '../../../../tests/builders';
import {startModel} from '../../../../tests/setup/startModel';
import * as Search from '.';

const {POLICY, REPORT, REPORT_ACTIONS, REPORT_METADATA, TRANSACTION} = KORUNDKEYS.COLLECTION;
const {HOLD, EXPORTED_TO_CSV} = CONST.REPORT.ACTIONS.TYPE;

const localeCompare = new Intl.Collator('en', {numeric: true}).compare;
const policy = aWorkspace({role: CONST.POLICY.ROLE.ADMIN, reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL});

/** Expenses come before the actions that they name. */
function toData(reports: Report[], expenses: Transaction[], actions: Record<string, ReportAction[]> = {}): SearchData {
    return Object.fromEntries([
        ...expenses.map((expense) => [memberKey(TRANSACTION, expense.transactionID), expense]),
        ...reports.map((report) => [memberKey(REPORT, report.reportID), report]),
        ...Object.entries(actions).map(([id, list]) => [
            memberKey(REPORT_ACTIONS, id),
            Object.fromEntries(list.map((action) => [action.reportActionID, action])),
        ]),
        [memberKey(POLICY, policy.id), policy],
        [KORUNDKEYS.PERSONAL_DETAILS_LIST, Object.fromEntries(EVERYBODY.map((person) => [person.accountID, person]))],
    ]);
}

function build(text: string, data: SearchData | undefined, more: Partial<Search.SectionsInput> = {}) {
    const queryJSON = readSearchQuery(text);
    const {type, status, groupBy, sortBy, sortOrder} = queryJSON;
    const user = {currentAccountID: MAYA.accountID, currentUserEmail: MAYA.login, translate: translateLocal, formatPhoneNumber: (name: string) => name};
    const [rows, count] = Search.getSections({...user, type, groupBy, queryJSON, data, ...more});
    return {rows: Search.getSortedSections(type, status, rows, localeCompare, translateLocal, sortBy, sortOrder, groupBy), count};
}

const keysOf = (...search: Parameters<typeof build>) => build(...search).rows.map(({keyForList}) => keyForList);

startModel();
beforeEach(() => signInWith({workspaces: [policy]}));

test('a row has its actions, its last export and its texts, and gives its expense back as it came', () => {
    const report = anExpenseReport(STATE.submitted);
    const expense = anExpense(report, {
        merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT,
        posted: '20240229',
        comment: {hold: '71'},
        modifiedAmount: -900,
    });
    const [told, hold] = [anExpenseAction(expense), anAction(HOLD, undefined, {reportActionID: '71'})];
    const exports = ['2024-05-02', '2024-05-01'].map((created) => anAction(EXPORTED_TO_CSV, undefined, {created, reportActionID: created}));
    const {rows} = build('', toData([report], [expense], {[report.reportID]: [told, ...exports], thread: [hold]}));
    expect(rows).toMatchObject([
        {
            reportAction: told,
            holdReportAction: hold,
            exported: '2024-05-02',
            posted: '2024-02-29',
            formattedMerchant: '',
            formattedTotal: 900,
            formattedTo: BEN.displayName,
        },
    ]);
    expect(rows.filter(Search.isTransactionListItemType).map(Search.getTransactionFromTransactionListItem)).toEqual([expense]);
});

test('what either of two friends has paid went to the other', () => {
    const debt = anIOUReport();
    const expenses = [MAYA, BEN].map(({accountID}) => anExpense(debt, {transactionID: `${accountID}`}));
    const actions = expenses.map((expense) => anExpenseAction(expense, {actorAccountID: Number(expense.transactionID)}));
    const {rows} = build('type:expense sort-by:from sort-order:desc', toData([debt], expenses, {[debt.reportID]: actions}));
    expect(rows).toMatchObject([
        {formattedFrom: MAYA.displayName, formattedTo: BEN.displayName},
        {formattedFrom: BEN.displayName, formattedTo: MAYA.displayName},
    ]);
});

test('a row whose report no longer has the status goes, but not while its step waits', () => {
    const report = anExpenseReport(STATE.submitted);
    const data = toData([report], [anExpense(report), anExpense(undefined, {transactionID: '501'})]);
    const isActionLoadingSet = new Set([memberKey(REPORT_METADATA, report.reportID)]);
    expect([keysOf('status:drafts', data), keysOf('status:drafts', data, {isActionLoadingSet}), keysOf('status:drafts,unreported', data)]).toEqual([
        [],
        ['500'],
        ['501'],
    ]);
    expect([keysOf('type:expense-report status:drafts', data), keysOf('type:expense-report', data), keysOf('', undefined)]).toEqual([
        [],
        [report.reportID],
        [],
    ]);
});

const scanning = {receipt: {state: CONST.IOU.RECEIPT_STATE.SCANNING}, spend: 0, merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT};
const held = {comment: {hold: '1'}};

test.each<[string, Person, Partial<Report>, Partial<Transaction>, ofReport: string[], ofExpense?: string[]]>([
    ['a draft', MAYA, STATE.open, {}, ['submit']],
    ['a draft with a hold', MAYA, STATE.open, held, ['submit']],
    ['a submitted report, for its owner', MAYA, STATE.submitted, {}, ['view']],
    ['the same for its approver', BEN, STATE.submitted, {}, ['approve']],
    ['the same with more expenses', BEN, {...STATE.submitted, transactionCount: 2}, {}, ['approve'], ['view']],
    ['the same with a hold', BEN, STATE.submitted, held, ['view']],
    ['the same while it is scanned', BEN, STATE.submitted, scanning, ['view']],
    ['the same with an error', BEN, {...STATE.submitted, errors: {}}, {}, ['view']],
    ['an approved report', BEN, STATE.approved, {}, ['pay']],
    ['the same with a hold', BEN, STATE.approved, held, ['view']],
    ['the same with a hold that only its totals tell', BEN, {...STATE.approved, transactionCount: 2, unheldTotal: -1}, {}, ['view']],
    ['a closed report with nothing to pay', BEN, {...STATE.closed, nonReimbursableTotal: -2500}, {}, ['done']],
    ['a paid report', BEN, STATE.paid, {}, ['paid']],
])('what is offered for %s', async (_what, user, state, fields, ofReport, ofExpense = ofReport) => {
    await signInWith({workspaces: [policy]}, user);
    const report = anExpenseReport(state);
    const data = toData([report], [anExpense(report, fields)]);
    const actionsOf = (key: string) => Search.getActions(data, {}, key, undefined, user.login);
    expect([actionsOf(memberKey(REPORT, report.reportID)), actionsOf(memberKey(TRANSACTION, '500'))]).toEqual([ofReport, ofExpense]);
});

test.each([
    ['amount asc', ['4', '2', '1', '3']],
    ['originalamount asc', ['3', '4', '1', '2']],
    ['category asc', ['4', '2', '3', '1']],
    ['category desc', ['1', '3', '2', '4']],
    ['card desc', ['2', '1', '3', '4']],
    ['receipt desc', ['1', '2', '3', '4']],
])('expenses by %s', (order, keys) => {
    const report = anExpenseReport();
    const expenses = [
        {spend: 300, category: 'Travel', cardName: CONST.EXPENSE.TYPE.CASH_CARD_NAME},
        {spend: 300, category: 'équipment', cardName: 'Amex', created: '2024-02-01'},
        {spend: -500, category: 'équipment', created: '2024-02-01'},
        {spend: 100},
    ].map((fields, index) => anExpense(report, {...fields, transactionID: String(index + 1)}));
    expect(keysOf(`sort-by:${order.replace(' ', ' sort-order:')}`, toData([report], expenses))).toEqual(keys);
});

test.each(['total', 'reimbursableTotal'])('reports by %s are in the order of the amounts that they show, whichever way they store them', (column) => {
    const reports = [
        anExpenseReport({reportID: '21', spend: 900}),
        anIOUReport({reportID: '22', spend: 500}),
        anExpenseReport({reportID: '23', spend: 100, reportName: 'Ink &amp; paper'}),
    ];
    const {rows} = build(`type:expense-report sort-by:${column} sort-order:asc`, toData([...reports, aDM()], []));
    expect(rows).toMatchObject([{reportID: '23', reportName: 'Ink & paper'}, {reportID: '22', reportName: `${BEN.displayName} owes $5.00`}, {reportID: '21'}]);
});

const withReceipt = (state: 'SCANNING' | 'SCAN_FAILED') => anExpense(undefined, {spend: 0, receipt: {source: 'a.jpg', state}});

test.each<[what: string, total: number | undefined, transactions: Transaction[], text: string]>([
    ['a closed group whose receipts are being read', undefined, [], 'Pending...'],
    ['the same, opened', undefined, [withReceipt('SCANNING')], 'Pending...'],
    ['a receipt that could not be read', undefined, [withReceipt('SCAN_FAILED')], 'Missing amount'],
    ['a purchase and its refund', 0, [anExpense(undefined, {spend: 500}), anExpense(undefined, {spend: -500})], '$0.00'],
    ['what is known, beside a receipt that is being read', 500, [withReceipt('SCANNING')], '$5.00'],
])('the total of %s', (_what, total, transactions, text) => {
    expect(Search.getTotalText({total, currency: 'USD', transactions})).toBe(text);
});

test('messages that are not shown still count, for the next page', () => {
    const said = ['2024-03-01', '2024-03-03', '2024-03-02'].map((created, index) => aComment(index < 2 ? 'Hello' : '', {created, reportActionID: `8${index}`}));
    const {rows, count} = build('type:chat', toData([aDM()], [], {[aDM().reportID]: [aCreatedAction(), ...said]}));
    expect([rows.map(({keyForList}) => keyForList), count]).toEqual([['81', '80'], 4]);
});

test("a group's own search names it alone, whomever the query has named", () => {
    const data = {...toData([], []), group_102: {accountID: BEN.accountID, count: 1, total: 5, currency: 'USD'}};
    const [row] = build('group-by:from from:101,102 -from:103 merchant:"A & B"', data).rows;
    expect(row).toMatchObject({formattedFrom: BEN.displayName, transactionsQueryJSON: {hash: readSearchQuery('merchant:"A & B" from:102').hash}});
    expect(keysOf('group-by:card', data)).toEqual([]);
    const ofCards = {
        group_7: {accountID: BEN.accountID, cardID: 7, bank: 'visaFile', cardName: 'Visa', lastFourPAN: '0007', count: 1, total: 5, currency: 'USD'},
    };
    const [card] = build('group-by:card feed:5_visaFile card:8', {...toData([], []), ...ofCards}).rows;
    expect(card).toMatchObject({transactionsQueryJSON: {hash: readSearchQuery('card:7').hash}});
});

test('results count as loaded for the same type and statuses in any order, and as empty when all are being deleted', () => {
    const data = toData([], [anExpense(undefined, {pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE})]);
    const snapshot = {data, search: {type: CONST.SEARCH.DATA_TYPES.EXPENSE, status: 'paid,drafts'}};
    const loaded = ['status:drafts,paid', 'status:drafts', 'type:expense-report status:drafts,paid'].map((text) =>
        Search.isSearchDataLoaded(snapshot, readSearchQuery(text)),
    );
    expect([loaded, Search.isSearchResultsEmpty(snapshot)]).toEqual([[true, false, false], true]);
});
