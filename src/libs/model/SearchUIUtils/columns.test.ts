/*
 * Pins down which columns a table of search results shows, in what order, how wide they are and
 * what stands in their heads. The data comes from found, which builds one open report with one
 * plain expense, so a case names just the fields that matter to it. The results then go straight
 * into the functions under test, with Maya as the person who looks at them. Dates are built from
 * the current year, because shouldShowYear compares with the clock.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Report, ReportAction, SearchData, Transaction} from '@/types';
import {anAction, anExpenseAction} from '../../../../tests/builders/actions';
import {anExpense} from '../../../../tests/builders/expenses';
import {BEN, MAYA} from '../../../../tests/builders/people';
import {anExpenseReport, STATE} from '../../../../tests/builders/reports';
import {getColumnsToShow, getSearchColumns, getShouldShowMerchant, getTableMinWidth, getWideAmountIndicators, shouldShowYear} from '.';

const {TABLE_COLUMNS: COLUMN, DATA_TYPES, GROUP_BY, CATEGORY_EMPTY_VALUE} = CONST.SEARCH;
const {REPORT, REPORT_ACTIONS, TRANSACTION} = KORUNDKEYS.COLLECTION;
/**
 * Taken out of the result before it is compared, so the cases below list what the data adds and
 * nothing else.
 */
const ALWAYS: string[] = [COLUMN.RECEIPT, COLUMN.TYPE, COLUMN.DATE, COLUMN.TOTAL_AMOUNT, COLUMN.ACTION];
const PLACEHOLDER = CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT;
/**
 * Used twice with different outcomes: getColumnsToShow still gives this expense a merchant column,
 * while getShouldShowMerchant counts the placeholder as no merchant.
 */
const SCANNING = {spend: 0, merchant: PLACEHOLDER, receipt: {source: 'a.jpg', state: CONST.IOU.RECEIPT_STATE.SCANNING}};
const YEAR = new Date().getFullYear();

type Found = {expense?: Partial<Transaction> & {spend?: number}; report?: Partial<Report>; actorAccountID?: number; actions?: ReportAction[]};

/**
 * The defaults fill no optional column: no merchant, an empty comment, an open report, and Maya
 * herself as the spender. The fields of a case are spread last, so they win over these. The report
 * is built first because the expense is made from it.
 */
function found({expense, report: fields, actorAccountID = MAYA.accountID, actions = []}: Found): SearchData {
    const report = anExpenseReport({...STATE.open, managerID: BEN.accountID, created: `${YEAR}-01-02`, ...fields});
    const transaction = anExpense(report, {merchant: '', comment: {}, created: `${YEAR}-01-02`, ...expense});
    // The index becomes the key of the action, so the expense action sits at 0 and extra actions
    // follow it under the same report.
    const all = [anExpenseAction(transaction, {actorAccountID, created: `${YEAR}-01-02`}), ...actions];
    return {
        [memberKey(TRANSACTION, transaction.transactionID)]: transaction,
        [memberKey(REPORT, report.reportID)]: report,
        [memberKey(REPORT_ACTIONS, report.reportID)]: Object.fromEntries(all.map((action, index) => [index, action])),
        [KORUNDKEYS.PERSONAL_DETAILS_LIST]: {[BEN.accountID]: BEN},
    };
}

// A row holds a name, the data and the columns expected beyond the usual ones. The first row shows
// that the placeholder merchant and the empty category count as nothing; the second that an empty
// change does not hide "Mill".
it.each<[string, Found, string[]]>([
    ['nothing', {expense: {merchant: PLACEHOLDER, category: CATEGORY_EMPTY_VALUE}}, []],
    ['a merchant whose change is empty', {expense: {merchant: 'Mill', modifiedMerchant: ''}}, [COLUMN.MERCHANT]],
    ['a receipt that is being read', {expense: SCANNING}, [COLUMN.MERCHANT]],
    ['texts', {expense: {comment: {comment: 'Ink'}, category: 'Office', tag: 'Oslo'}}, [COLUMN.DESCRIPTION, COLUMN.CATEGORY, COLUMN.TAG]],
    ['another spender', {actorAccountID: BEN.accountID}, [COLUMN.FROM]],
    ['a report that has gone to somebody', {report: STATE.submitted}, [COLUMN.TO]],
])('adds the columns that %s fills', (_name, results, expected) => {
    // toEqual also compares the order, so description, category and tag must come out in just that
    // sequence.
    expect(getColumnsToShow(MAYA.accountID, found(results)).filter((column) => !ALWAYS.includes(column))).toEqual(expected);
});

it('shows chosen columns in their order, empty or not, and only those that the rows have', () => {
    // Tag is chosen twice, "nonsense" is no column, and the group total belongs to groups alone.
    const visibleColumns = [COLUMN.TAG, 'nonsense', COLUMN.GROUP_TOTAL, COLUMN.DATE, COLUMN.TAG];
    // Tag stays although the expense has none, its repetition goes, and so do the two that a plain
    // expense row lacks.
    expect(getColumnsToShow(MAYA.accountID, found({}), {visibleColumns})).toEqual([COLUMN.TAG, COLUMN.DATE]);
    // Grouped by card, the group total is what remains of the same choice, and the avatar is put
    // before it although nobody chose it.
    expect(getColumnsToShow(MAYA.accountID, found({}), {visibleColumns, groupBy: GROUP_BY.CARD})).toEqual([COLUMN.AVATAR, COLUMN.GROUP_TOTAL]);
    // A choice may also be a single string. Tasks then show their defaults and not an empty table.
    expect(getColumnsToShow(MAYA.accountID, found({}), {visibleColumns: COLUMN.TAG, type: DATA_TYPES.TASK})).toEqual(CONST.SEARCH.TYPE_DEFAULT_COLUMNS.TASK);
});

// The third entry is what a list of expenses needs, the fourth what a list of reports needs. The
// old export gets no date here, so its flags rest on the one the builder gives it. "Created" is
// missing from its second list because the dates of actions count just for expenses.
it.each<[string, Found, string[], string[]]>([
    ['this year and the next', {expense: {created: `${YEAR + 1}-01-01`}}, [], []],
    ['an old expense', {expense: {modifiedCreated: `${YEAR - 1}-12-31`, posted: `${YEAR - 1}1231`}}, ['Created', 'Posted'], []],
    ['an old report', {report: {submitted: `${YEAR - 1}-05-01 10:00:00`}}, ['Submitted'], ['Submitted']],
    ['an old export', {actions: [anAction(CONST.REPORT.ACTIONS.TYPE.EXPORTED_TO_CSV)]}, ['Created', 'Exported'], ['Exported']],
])('makes room for the years of %s', (_name, results, forExpenses, forReports) => {
    // Turns the flags that are set into short names, so shouldShowYearPosted becomes "Posted".
    // They come in the order in which shouldShowYear declares them, and the expected lists must
    // follow it.
    const list = (isReportsOnly: boolean) =>
        Object.entries(shouldShowYear(found(results), isReportsOnly)).flatMap(([flag, isSet]) => (isSet ? flag.replace('shouldShowYear', '') : []));
    expect([list(false), list(true)]).toEqual([forExpenses, forReports]);
});

it('widens the amount for a large refund, and counts no scan as a merchant', () => {
    // The size of -1,000,000 is exactly the limit, which already counts as too long.
    expect(getWideAmountIndicators(found({expense: {spend: -1_000_000}}))).toEqual({
        shouldShowAmountInWideColumn: true,
        shouldShowTaxAmountInWideColumn: false,
    });
    expect(getShouldShowMerchant(found({expense: SCANNING}))).toBe(false);
    // The edges and the six reckoned widths: 24 + 36 + 20 + 48 + 200 + 200 + 80 = 608.
    expect(getTableMinWidth([COLUMN.RECEIPT, COLUMN.TYPE, COLUMN.DATE, COLUMN.MERCHANT, COLUMN.TOTAL_AMOUNT, COLUMN.ACTION])).toBe(608);
});

it('heads groups, the expenses inside them, and no messages', () => {
    const icons = {Profile: 'person', CreditCard: 'card', Bank: 'bank'};
    expect(getSearchColumns(DATA_TYPES.CHAT, icons)).toBeUndefined();
    // The avatar column has an icon in place of a title, so "card" stands for it at the front.
    expect(getSearchColumns(DATA_TYPES.EXPENSE, icons, GROUP_BY.CARD)?.map(({icon, translationKey}) => icon ?? translationKey)).toEqual([
        'card',
        'common.card',
        'search.filters.feed',
        'common.expenses',
        'common.total',
    ]);
    // Heads and cells are worked out by different functions. If their lists differed, titles would
    // stand over the wrong cells.
    for (const type of [DATA_TYPES.EXPENSE, DATA_TYPES.INVOICE, DATA_TYPES.TRIP]) {
        const heads = getSearchColumns(type, icons, GROUP_BY.FROM)?.map(({columnName}) => columnName);
        expect(getColumnsToShow(MAYA.accountID, found({}), {type, groupBy: GROUP_BY.FROM})).toEqual(heads);
    }
    // The last argument asks for the heads of the expenses inside a group, not those of the group
    // itself.
    const inside = getSearchColumns(DATA_TYPES.EXPENSE, icons, GROUP_BY.FROM, true) ?? [];
    expect(inside.filter(({translationKey}) => translationKey)).toHaveLength(29);
    // Differs from the title in TITLES, which is "iou.amount" for this column.
    expect(inside.find(({columnName}) => columnName === COLUMN.TOTAL_AMOUNT)?.translationKey).toBe('common.total');
    // Compares with false on purpose: a head that leaves the flag out counts as sortable.
    expect(inside.flatMap((head) => (head.isColumnSortable === false ? head.columnName : []))).toEqual([
        COLUMN.RECEIPT,
        COLUMN.TYPE,
        COLUMN.EXPORTED_TO,
        COLUMN.ACTION,
    ]);
});
