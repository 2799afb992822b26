/** The server decides which results a page holds. The device orders them, in the user's language. All lists are sorted in place. */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {isCategoryMissing} from '@/libs/model/CategoryUtils/facts/categories';
import {isExpenseReport, isInvoiceReport, isIOUReport} from '@/libs/model/ReportUtils/facts/kinds';
import {getShownState} from '@/libs/model/ReportUtils/facts/states';
import {getPolicyName} from '@/libs/model/ReportUtils/texts/policyName';
import {getReportStatusTranslation} from '@/libs/model/ReportUtils/texts/status';
import {getDescription, getExchangeRate, getOriginalAmountForDisplay, getReimbursable, getTagForDisplay} from '@/libs/model/TransactionUtils/facts/fields';
import {getTaxName} from '@/libs/model/TransactionUtils/texts/taxNames';
import {Parser} from '@/libs/text/Parser';
import type {
    ReportActionListItemType,
    SearchDataType,
    SearchGroupBy,
    SearchListItem,
    SearchSortOrder,
    SortedExpenseColumn,
    TaskListItemType,
    TransactionCardGroupListItemType,
    TransactionListItemType,
    TransactionMemberGroupListItemType,
    TransactionReportGroupListItemType,
    TransactionWithdrawalIDGroupListItemType,
} from '@/types';
import {compareValues, type LocaleCompare} from '../facts/compareValues';

const {DATA_TYPES, GROUP_BY, SORT_ORDER, TABLE_COLUMNS: COLUMN} = CONST.SEARCH;

type Read<Row> = (row: Row, translate: Translate) => unknown;
type Columns<Row> = Readonly<Partial<Record<string, Read<Row>>>>;

type Order<Row> = {read: (row: Row) => unknown; sortOrder: SearchSortOrder; key?: string; breakTie?: (one: Row, other: Row) => number};

/** Each value is worked out once, not at every comparison. */
function sortRows<Row>(rows: Row[], localeCompare: LocaleCompare, {read, sortOrder, key = '', breakTie}: Order<Row>): Row[] {
    const entries = rows.map((row) => ({row, value: read(row)}));
    entries.sort((one, other) => compareValues(one.value, other.value, sortOrder, key, localeCompare) || (breakTie?.(one.row, other.row) ?? 0));
    entries.forEach(({row}, index) => {
        rows[index] = row;
    });
    return rows;
}

const findColumn = <Reader>(columns: Readonly<Partial<Record<string, Reader>>>, column = '') => (Object.hasOwn(columns, column) ? columns[column] : undefined);

const EXPENSE_COLUMNS = {
    [COLUMN.DATE]: (row) => row.date,
    [COLUMN.SUBMITTED]: (row) => row.submitted,
    [COLUMN.APPROVED]: (row) => row.approved,
    [COLUMN.POSTED]: (row) => row.posted,
    [COLUMN.EXPORTED]: (row) => row.exported,
    [COLUMN.MERCHANT]: (row) => row.formattedMerchant,
    [COLUMN.DESCRIPTION]: (row) => getDescription(row) && Parser.htmlToText(getDescription(row)),
    [COLUMN.FROM]: (row) => row.formattedFrom,
    [COLUMN.TO]: (row) => row.formattedTo,
    [COLUMN.CATEGORY]: (row) => (isCategoryMissing(row.category) ? '' : row.category),
    [COLUMN.TAG]: (row) => getTagForDisplay(row),
    [COLUMN.REIMBURSABLE]: (row) => Number(getReimbursable(row)),
    [COLUMN.BILLABLE]: (row) => Number(!!row.billable),
    [COLUMN.TAX_AMOUNT]: (row) => Math.abs(row.taxAmount ?? 0),
    [COLUMN.WITHDRAWAL_ID]: (row) => row.withdrawalID,
    [COLUMN.TOTAL_AMOUNT]: (row) => row.formattedTotal,
} satisfies Columns<TransactionListItemType>;

/** Rows that are alike in one of these stay as they came, and amounts keep their sign. */
const LOOSE_EXPENSE_COLUMNS: Readonly<Record<Exclude<SortedExpenseColumn, keyof typeof EXPENSE_COLUMNS>, Read<TransactionListItemType>>> = {
    [COLUMN.REPORT_ID]: (row) => row.reportID,
    [COLUMN.BASE_62_REPORT_ID]: (row) => row.reportID,
    [COLUMN.EXPORTED_TO]: (row) => String(!!row.exported),
    [COLUMN.POLICY_NAME]: ({report, policy}) => (isExpenseReport(report) || isInvoiceReport(report) ? getPolicyName({report, policy}) : ''),
    [COLUMN.TITLE]: (row) => row.report?.reportName,
    [COLUMN.CARD]: ({cardName}) => (cardName === CONST.EXPENSE.TYPE.CASH_CARD_NAME ? '' : cardName),
    [COLUMN.STATUS]: ({report}, translate) => getReportStatusTranslation({...getShownState(report), translate}),
    [COLUMN.EXCHANGE_RATE]: (row) => getExchangeRate(row),
    [COLUMN.TAX_RATE]: (row) => getTaxName(row.policy, row),
    [COLUMN.ORIGINAL_AMOUNT]: (row) => getOriginalAmountForDisplay(row, isExpenseReport(row.report)),
};

export function getSortedTransactionData(
    rows: TransactionListItemType[],
    localeCompare: LocaleCompare,
    translate: Translate,
    sortBy?: string,
    sortOrder?: SearchSortOrder,
): TransactionListItemType[] {
    const readLoose = findColumn(LOOSE_EXPENSE_COLUMNS, sortBy);
    const read = readLoose ?? findColumn(EXPENSE_COLUMNS, sortBy);
    if (!read || !sortOrder) {
        return rows;
    }
    const breakTie = (one: TransactionListItemType, other: TransactionListItemType) =>
        compareValues(one.created, other.created, sortOrder, 'created', localeCompare) ||
        compareValues(one.transactionID, other.transactionID, sortOrder, 'transactionID', localeCompare);
    return sortRows(rows, localeCompare, {read: (row) => read(row, translate), sortOrder, ...(!readLoose && {key: sortBy, breakTie})});
}

/** Expense reports and invoices keep their totals the other way round. */
const asShown = (row: TransactionReportGroupListItemType, stored: number) => (isIOUReport(row) ? stored : -stored);

const REPORT_COLUMNS: Columns<TransactionReportGroupListItemType> = {
    [COLUMN.DATE]: (row) => row.created,
    [COLUMN.SUBMITTED]: (row) => row.submitted,
    [COLUMN.APPROVED]: (row) => row.approved,
    [COLUMN.EXPORTED]: (row) => row.exported,
    [COLUMN.STATUS]: (row) => row.formattedStatus,
    [COLUMN.TITLE]: (row) => row.reportName,
    [COLUMN.FROM]: (row) => row.formattedFrom,
    [COLUMN.TO]: (row) => row.formattedTo,
    [COLUMN.POLICY_NAME]: (report) => getPolicyName({report}),
    [COLUMN.TOTAL]: (row) => asShown(row, row.total ?? 0),
    [COLUMN.REIMBURSABLE_TOTAL]: (row) => asShown(row, (row.total ?? 0) - (row.nonReimbursableTotal ?? 0)),
    [COLUMN.NON_REIMBURSABLE_TOTAL]: (row) => asShown(row, row.nonReimbursableTotal ?? 0),
    [COLUMN.REPORT_ID]: (row) => row.reportID,
    [COLUMN.BASE_62_REPORT_ID]: (row) => row.reportID,
    [COLUMN.EXPORTED_TO]: (row) => String(!!row.exported),
};

export function getSortedReportData(
    rows: TransactionReportGroupListItemType[],
    localeCompare: LocaleCompare,
    translate: Translate,
    sortBy?: string,
    sortOrder?: SearchSortOrder,
): TransactionReportGroupListItemType[] {
    for (const {transactions} of rows) {
        getSortedTransactionData(transactions, localeCompare, translate, COLUMN.DATE, SORT_ORDER.DESC);
    }
    if (!sortBy || !sortOrder) {
        return sortRows(rows, localeCompare, {read: (row) => row.created, sortOrder: SORT_ORDER.DESC});
    }
    const read = findColumn(REPORT_COLUMNS, sortBy);
    return read ? sortRows(rows, localeCompare, {read: (row) => read(row, translate), sortOrder}) : rows;
}

/** The newest first. */
export function getSortedReportActionData(rows: ReportActionListItemType[], localeCompare: LocaleCompare): ReportActionListItemType[] {
    return sortRows(rows, localeCompare, {read: (row) => row.created, sortOrder: SORT_ORDER.DESC});
}

/** @param readDefault the order for a column that these rows don't have, such as the date of a group: from A to Z */
function sorterOf<Row>(columns: Readonly<Record<string, (row: Row) => unknown>>, readDefault?: (row: Row) => unknown) {
    return (rows: Row[], localeCompare: LocaleCompare, sortBy?: string, sortOrder?: SearchSortOrder): Row[] => {
        const read = findColumn(columns, sortBy);
        if (read && sortOrder) {
            return sortRows(rows, localeCompare, {read, sortOrder});
        }
        return readDefault ? sortRows(rows, localeCompare, {read: readDefault, sortOrder: SORT_ORDER.ASC}) : rows;
    };
}

export const getSortedTaskData = sorterOf<TaskListItemType>({
    [COLUMN.DATE]: (row) => row.created,
    [COLUMN.TITLE]: (row) => row.reportName,
    [COLUMN.DESCRIPTION]: (row) => row.description,
    [COLUMN.FROM]: (row) => row.formattedCreatedBy,
    [COLUMN.ASSIGNEE]: (row) => row.formattedAssignee,
});

const GROUP_COLUMNS = {[COLUMN.GROUP_EXPENSES]: (row: {count: number}) => row.count, [COLUMN.GROUP_TOTAL]: (row: {total?: number}) => row.total ?? 0};

export const getSortedMemberData = sorterOf<TransactionMemberGroupListItemType>(
    {...GROUP_COLUMNS, [COLUMN.GROUP_FROM]: (row) => row.formattedFrom},
    (row) => row.formattedFrom,
);

export const getSortedCardData = sorterOf<TransactionCardGroupListItemType>(
    {...GROUP_COLUMNS, [COLUMN.GROUP_CARD]: (row) => row.formattedCardName, [COLUMN.GROUP_FEED]: (row) => row.formattedFeedName},
    (row) => row.formattedCardName,
);

export const getSortedWithdrawalIDData = sorterOf<TransactionWithdrawalIDGroupListItemType>({
    ...GROUP_COLUMNS,
    [COLUMN.DATE]: (row) => row.debitPosted,
    [COLUMN.GROUP_WITHDRAWN]: (row) => row.debitPosted,
    [COLUMN.GROUP_BANK_ACCOUNT]: (row) => `${row.bankName} ${row.accountNumber}`,
    [COLUMN.GROUP_WITHDRAWAL_ID]: (row) => row.formattedWithdrawalID,
});

/** @param rows what `getSections` has given for the same type and grouping */
export function getSortedSections(
    type: SearchDataType,
    _status: string[] | string,
    rows: SearchListItem[],
    localeCompare: LocaleCompare,
    translate: Translate,
    sortBy?: string,
    sortOrder?: SearchSortOrder,
    groupBy?: SearchGroupBy,
): SearchListItem[] {
    // Type and grouping say which kind the rows are.
    const ofKind = rows as never[];
    if (type === DATA_TYPES.CHAT) {
        return getSortedReportActionData(ofKind, localeCompare);
    }
    if (type === DATA_TYPES.TASK) {
        return getSortedTaskData(ofKind, localeCompare, sortBy, sortOrder);
    }
    if (type === DATA_TYPES.EXPENSE_REPORT) {
        return getSortedReportData(ofKind, localeCompare, translate, sortBy, sortOrder);
    }
    switch (groupBy) {
        case GROUP_BY.FROM:
            return getSortedMemberData(ofKind, localeCompare, sortBy, sortOrder);
        case GROUP_BY.CARD:
            return getSortedCardData(ofKind, localeCompare, sortBy, sortOrder);
        case GROUP_BY.WITHDRAWAL_ID:
            return getSortedWithdrawalIDData(ofKind, localeCompare, sortBy, sortOrder);
        default:
            return getSortedTransactionData(ofKind, localeCompare, translate, sortBy, sortOrder);
    }
}
