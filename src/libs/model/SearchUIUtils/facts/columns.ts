/*
 * Answers what a column is called, which columns a kind of result or a grouping starts with and
 * offers, and how narrow a table may get. Titles and column sets are plain lookups by string, and
 * a string they don't know gives undefined or an empty list, not an error. The widths come from
 * COLUMN_WIDTHS. Lists of columns are handed out as new arrays, so a caller may sort or cut them
 * without touching the shared constants.
 */
import {CONST} from '@/CONST';
import {isKeyOf} from '@/common/isKeyOf';
import type {PlainTranslationKey} from '@/languages';
import type {Maybe, SearchColumnType} from '@/types';
import {COLUMN_WIDTHS} from './columnWidths';

const {TABLE_COLUMNS: COLUMN, DATA_TYPES, GROUP_BY, TYPE_DEFAULT_COLUMNS, TYPE_CUSTOM_COLUMNS, GROUP_DEFAULT_COLUMNS, GROUP_CUSTOM_COLUMNS} = CONST.SEARCH;

/**
 * Columns such as TYPE and AVATAR are left out because they have no title. "satisfies" checks the
 * keys and the translations but keeps the exact set of keys, on which TitledColumn depends; a
 * plain type annotation would lose it.
 */
const TITLES = {
    [COLUMN.RECEIPT]: 'common.receipt',
    [COLUMN.DATE]: 'common.date',
    [COLUMN.SUBMITTED]: 'common.submitted',
    [COLUMN.APPROVED]: 'search.filters.approved',
    [COLUMN.POSTED]: 'search.filters.posted',
    [COLUMN.EXPORTED]: 'search.filters.exported',
    [COLUMN.MERCHANT]: 'common.merchant',
    [COLUMN.DESCRIPTION]: 'common.description',
    [COLUMN.FROM]: 'common.from',
    [COLUMN.TO]: 'common.to',
    [COLUMN.CATEGORY]: 'common.category',
    [COLUMN.TAG]: 'common.tag',
    [COLUMN.ORIGINAL_AMOUNT]: 'common.originalAmount',
    [COLUMN.REIMBURSABLE]: 'common.reimbursable',
    [COLUMN.BILLABLE]: 'common.billable',
    [COLUMN.ACTION]: 'common.action',
    [COLUMN.TITLE]: 'common.title',
    [COLUMN.STATUS]: 'common.status',
    [COLUMN.EXCHANGE_RATE]: 'common.exchangeRate',
    [COLUMN.POLICY_NAME]: 'workspace.common.workspace',
    [COLUMN.CARD]: 'common.card',
    [COLUMN.REIMBURSABLE_TOTAL]: 'common.reimbursableTotal',
    [COLUMN.NON_REIMBURSABLE_TOTAL]: 'common.nonReimbursableTotal',
    [COLUMN.TAX_AMOUNT]: 'common.tax',
    [COLUMN.TAX_RATE]: 'iou.taxRate',
    [COLUMN.REPORT_ID]: 'common.longReportID',
    [COLUMN.BASE_62_REPORT_ID]: 'common.reportID',
    [COLUMN.TOTAL_AMOUNT]: 'iou.amount',
    [COLUMN.TOTAL]: 'common.total',
    [COLUMN.EXPORTED_TO]: 'search.exportedTo',
    [COLUMN.GROUP_FROM]: 'common.from',
    [COLUMN.GROUP_CARD]: 'common.card',
    [COLUMN.GROUP_FEED]: 'search.filters.feed',
    [COLUMN.GROUP_BANK_ACCOUNT]: 'common.bankAccount',
    [COLUMN.GROUP_WITHDRAWN]: 'search.filters.withdrawn',
    [COLUMN.GROUP_WITHDRAWAL_ID]: 'common.withdrawalID',
    [COLUMN.GROUP_EXPENSES]: 'common.expenses',
    [COLUMN.GROUP_TOTAL]: 'common.total',
} satisfies Partial<Record<SearchColumnType, PlainTranslationKey>>;
export type TitledColumn = keyof typeof TITLES;

/**
 * Undefined means that the column has no title, so a caller needs something else to show, such as
 * an icon.
 */
export function getSearchColumnTranslationKey(column: SearchColumnType): PlainTranslationKey | undefined {
    return isKeyOf(TITLES, column) ? TITLES[column] : undefined;
}

/**
 * The defaults are a list in the order of display. Of the choices the values count, and their keys
 * are not used here.
 */
type ColumnSet = [defaults: readonly SearchColumnType[], choices: Readonly<Record<string, SearchColumnType>>];

/**
 * Kinds of results and groupings share one record, so that a single string finds either. This
 * holds as long as no grouping has the same string as a kind; otherwise the later entry would
 * replace the earlier one.
 */
const COLUMN_SETS: Readonly<Record<string, ColumnSet>> = {
    [DATA_TYPES.EXPENSE]: [TYPE_DEFAULT_COLUMNS.EXPENSE, TYPE_CUSTOM_COLUMNS.EXPENSE],
    [DATA_TYPES.EXPENSE_REPORT]: [TYPE_DEFAULT_COLUMNS.EXPENSE_REPORT, TYPE_CUSTOM_COLUMNS.EXPENSE_REPORT],
    [DATA_TYPES.INVOICE]: [TYPE_DEFAULT_COLUMNS.INVOICE, TYPE_CUSTOM_COLUMNS.INVOICE],
    [DATA_TYPES.TASK]: [TYPE_DEFAULT_COLUMNS.TASK, TYPE_CUSTOM_COLUMNS.TASK],
    [DATA_TYPES.TRIP]: [TYPE_DEFAULT_COLUMNS.TRIP, TYPE_CUSTOM_COLUMNS.TRIP],
    [DATA_TYPES.CHAT]: [TYPE_DEFAULT_COLUMNS.CHAT, TYPE_CUSTOM_COLUMNS.CHAT],
    [GROUP_BY.CARD]: [GROUP_DEFAULT_COLUMNS.CARD, GROUP_CUSTOM_COLUMNS.CARD],
    [GROUP_BY.FROM]: [GROUP_DEFAULT_COLUMNS.FROM, GROUP_CUSTOM_COLUMNS.FROM],
    [GROUP_BY.WITHDRAWAL_ID]: [GROUP_DEFAULT_COLUMNS.WITHDRAWAL_ID, GROUP_CUSTOM_COLUMNS.WITHDRAWAL_ID],
};

/**
 * Invoices and trips are made of expenses too. Reports, tasks and messages are not in the list,
 * even though reports contain expenses.
 */
const EXPENSE_TYPES: readonly string[] = [DATA_TYPES.EXPENSE, DATA_TYPES.INVOICE, DATA_TYPES.TRIP];

/** Whether the results are expenses, which have their columns and can be grouped. */
export const isExpenseSearch = (type: string | undefined): boolean => EXPENSE_TYPES.includes(type ?? '');

/** What a kind of result, or a grouping, shows until somebody chooses. */
export function getCustomColumnDefault(typeOrGrouping: string | undefined): SearchColumnType[] {
    // Copied, because the defaults belong to CONST and a change by one caller would show up for
    // all others.
    return [...(COLUMN_SETS[typeOrGrouping ?? '']?.[0] ?? [])];
}

/** What can be chosen. */
export function getCustomColumns(typeOrGrouping: string | undefined): SearchColumnType[] {
    return Object.values(COLUMN_SETS[typeOrGrouping ?? '']?.[1] ?? {});
}

/**
 * Where the sum below begins, so a table without columns still counts for 24.
 */
const TABLE_EDGES = 24;

/** In less room than this the table scrolls sideways. */
export function getTableMinWidth(columns: readonly SearchColumnType[]): number {
    // Adds the reckoned widths, not the drawn ones, so the result stays the same when a date or an
    // amount turns wide. A receipt and a date give 24 + 36 + 48 = 108.
    return columns.reduce((width, column) => width + COLUMN_WIDTHS[column].reckoned, TABLE_EDGES);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function columnsSelector<Columns>(record: Maybe<{columns?: Columns}>): Columns | undefined {
    return record?.columns;
}
