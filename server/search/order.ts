/** The order that decides which results a page holds. It follows the app's, which sorts again what it has. */
import {CONST} from '@/CONST';
import {isCategoryMissing} from '@/libs/model/CategoryUtils/facts/categories';
import {getShownState} from '@/libs/model/ReportUtils/facts/states';
import {getCreated, getExchangeRate, getOriginalAmountForDisplay, getTagForDisplay} from '@/libs/model/TransactionUtils/facts/fields';
import {getDefaultTaxCode} from '@/libs/model/TransactionUtils/facts/taxes';
import type {Report, SearchSortOrder, SortedExpenseColumn} from '@/types';
import {getAmountDue, toStoredAmount} from '../records/reports/moneyReports';
import {getWords} from '../words';
import {getMerchant, getRecipientID, getRecipientOfExpense, getSpent, toText} from './fields';
import type {Value} from './match';
import type {Expense, Reader} from './Reader';

const {SORT_ORDER, TABLE_COLUMNS: COLUMN} = CONST.SEARCH;
const {STATUS_NUM, TYPE} = CONST.REPORT;

export type Columns<Item> = Readonly<Partial<Record<string, (item: Item) => Value>>>;

export const STATUS_WORDS = {
    [STATUS_NUM.OPEN]: 'draft',
    [STATUS_NUM.SUBMITTED]: 'outstanding',
    [STATUS_NUM.CLOSED]: 'done',
    [STATUS_NUM.APPROVED]: 'approvedStatus',
    [STATUS_NUM.REIMBURSED]: 'paid',
} as const;

/** As the reader's app calls it. */
export function nameStatus({call: {accountID, store}}: Reader, report: Report): string {
    return getWords(store, accountID).sheet[STATUS_WORDS[getShownState(report).statusNum ?? STATUS_NUM.OPEN]];
}

/** A number for each value, since comparing texts by language is slow and many are the same. What is empty is the smallest. */
function rank(compare: Reader['compareTexts'], values: readonly Value[]): number[] {
    const texts = [...new Set(values.filter((value): value is string => typeof value === 'string' && value !== ''))].sort(compare);
    const places = new Map<Value, number>(texts.map((text, place) => [text, place]));
    return values.map((value) => (typeof value === 'number' ? value : (places.get(value) ?? Number.MIN_SAFE_INTEGER)));
}

/** @param getTieBreak the same for no two, or pages would overlap */
export function sortBy<Item>(
    {compareTexts}: Reader,
    items: readonly Item[],
    sortOrder: SearchSortOrder,
    read: (item: Item) => Value,
    getTieBreak: (item: Item) => string,
): Item[] {
    const ranks = rank(compareTexts, items.map(read));
    const sign = sortOrder === SORT_ORDER.ASC ? 1 : -1;
    return items
        .map((item, index) => ({item, place: ranks[index] ?? 0, tie: getTieBreak(item)}))
        .sort((one, other) => sign * (one.place - other.place || (one.tie < other.tie ? -1 : 1)))
        .map(({item}) => item);
}

export function findColumn<Item>(columns: Columns<Item>, column: string): ((item: Item) => Value) | undefined {
    return Object.hasOwn(columns, column) ? columns[column] : undefined;
}

function columnsOfPlace(reader: Reader) {
    const getLastExport = (report: Report) => reader.history(report).listExports().at(-1)?.created;
    return {
        [COLUMN.APPROVED]: ({approved}) => approved,
        [COLUMN.BASE_62_REPORT_ID]: ({reportID}) => reportID,
        [COLUMN.EXPORTED]: getLastExport,
        [COLUMN.EXPORTED_TO]: (report) => (getLastExport(report) ? 1 : undefined),
        [COLUMN.POLICY_NAME]: ({policyID, policyName}) => reader.policy(policyID)?.name ?? policyName,
        [COLUMN.REPORT_ID]: ({reportID}) => reportID,
        [COLUMN.STATUS]: (report) => nameStatus(reader, report),
        [COLUMN.SUBMITTED]: ({submitted}) => submitted,
        [COLUMN.TITLE]: ({reportName}) => reportName,
        [COLUMN.TO]: (report) => reader.name(getRecipientID(report)),
        [COLUMN.WITHDRAWAL_ID]: (report) => reader.withdrawal(report)?.entryID,
    } satisfies Columns<Report>;
}

/** By its day an expense is sorted where nothing else is asked for. */
type OwnColumn = Exclude<SortedExpenseColumn, keyof ReturnType<typeof columnsOfPlace> | typeof COLUMN.DATE>;

export function sortExpenses(reader: Reader, expenses: readonly Expense[], column: string, sortOrder: SearchSortOrder): Expense[] {
    const own: Columns<Expense> & Record<OwnColumn, (expense: Expense) => Value> = {
        [COLUMN.BILLABLE]: ({transaction}) => Number(!!transaction.billable),
        [COLUMN.CARD]: ({transaction: {cardName}}) => (cardName === CONST.EXPENSE.TYPE.CASH_CARD_NAME ? '' : cardName),
        [COLUMN.CATEGORY]: ({transaction: {category}}) => (isCategoryMissing(category) ? '' : category),
        [COLUMN.DESCRIPTION]: ({transaction}) => toText(transaction.comment?.comment),
        [COLUMN.EXCHANGE_RATE]: ({transaction}) => getExchangeRate(transaction),
        [COLUMN.FROM]: ({ownerID}) => reader.name(ownerID),
        [COLUMN.MERCHANT]: ({transaction}) => getMerchant(transaction),
        [COLUMN.ORIGINAL_AMOUNT]: ({transaction, report}) => getOriginalAmountForDisplay(transaction, report?.type === TYPE.EXPENSE),
        [COLUMN.POSTED]: ({transaction}) => transaction.posted,
        [COLUMN.REIMBURSABLE]: ({transaction}) => Number(transaction.reimbursable !== false),
        [COLUMN.TAG]: ({transaction}) => getTagForDisplay(transaction),
        [COLUMN.WITHDRAWAL_ID]: (expense) => reader.withdrawalFor(expense)?.entryID,
        [COLUMN.TAX_AMOUNT]: ({transaction}) => Math.abs(transaction.taxAmount ?? 0),
        [COLUMN.TAX_RATE]: ({transaction, report}) => {
            const policy = reader.policy(report?.policyID);
            return policy?.taxRates?.taxes?.[transaction.taxCode || (getDefaultTaxCode(policy, transaction) ?? '')]?.name;
        },
        [COLUMN.TO]: (expense) => reader.name(getRecipientOfExpense(expense)),
        [COLUMN.TOTAL_AMOUNT]: (expense) => Math.abs(getSpent(expense)),
    };
    const ofPlace = findColumn(columnsOfPlace(reader), column);
    const read = findColumn(own, column) ?? (({report, transaction}: Expense) => (ofPlace ? report && ofPlace(report) : getCreated(transaction)));
    return sortBy(reader, expenses, sortOrder, read, ({transaction}) => `${transaction.created} ${transaction.transactionID.padStart(20, '0')}`);
}

const byID = ({created, reportID}: Report) => `${created} ${reportID}`;

export function sortReports(reader: Reader, reports: readonly Report[], column: string, sortOrder: SearchSortOrder): Report[] {
    const columns: Columns<Report> = {
        ...columnsOfPlace(reader),
        [COLUMN.FROM]: ({ownerAccountID}) => reader.name(ownerAccountID),
        [COLUMN.NON_REIMBURSABLE_TOTAL]: (report) => toStoredAmount(report, report.nonReimbursableTotal ?? 0),
        [COLUMN.REIMBURSABLE_TOTAL]: getAmountDue,
        [COLUMN.TOTAL]: (report) => toStoredAmount(report, report.total ?? 0),
    };
    return sortBy(reader, reports, sortOrder, findColumn(columns, column) ?? (({created}) => created), byID);
}

export function sortTasks(reader: Reader, tasks: readonly Report[], column: string, sortOrder: SearchSortOrder): Report[] {
    const columns: Columns<Report> = {
        [COLUMN.ASSIGNEE]: ({managerID}) => reader.name(managerID),
        [COLUMN.DESCRIPTION]: ({description}) => toText(description),
        [COLUMN.FROM]: ({ownerAccountID}) => reader.name(ownerAccountID),
        [COLUMN.TITLE]: ({reportName}) => toText(reportName),
    };
    return sortBy(reader, tasks, sortOrder, findColumn(columns, column) ?? (({created}) => created), byID);
}
