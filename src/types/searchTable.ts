import type {CONST} from '@/CONST';
import type {ValueOf} from './utils';

export type SearchColumnType = ValueOf<typeof CONST.SEARCH.TABLE_COLUMNS>;
type CustomColumns = typeof CONST.SEARCH.TYPE_CUSTOM_COLUMNS;
type GroupColumns = typeof CONST.SEARCH.GROUP_CUSTOM_COLUMNS;
/** The columns that can be chosen for expenses. */
export type ExpenseColumn = ValueOf<CustomColumns['EXPENSE']>;
/** Pictures and buttons have no order. */
export type SortedExpenseColumn = Exclude<ExpenseColumn, 'receipt' | 'type' | 'action'>;
export type ChosenColumn =
    ExpenseColumn | ValueOf<CustomColumns['EXPENSE_REPORT']> | {[Group in keyof GroupColumns]: ValueOf<GroupColumns[Group]>}[keyof GroupColumns];
export type TableColumnSize = ValueOf<typeof CONST.SEARCH.TABLE_COLUMN_SIZES>;

/** Heads and rows of one table get the same sizes. One that is left out is normal. */
export type TableColumnSizes = {
    dateColumnSize?: TableColumnSize;
    submittedColumnSize?: TableColumnSize;
    approvedColumnSize?: TableColumnSize;
    postedColumnSize?: TableColumnSize;
    exportedColumnSize?: TableColumnSize;
    amountColumnSize?: TableColumnSize;
    taxAmountColumnSize?: TableColumnSize;
};

type RowAction = ValueOf<typeof CONST.SEARCH.ACTION_TYPES>;

/** A ticked row of the search, with what may be done with it. */
export type SelectedTransactionInfo = {
    isSelected: boolean;
    canDelete?: boolean;
    canReject?: boolean;
    canHold?: boolean;
    canUnhold?: boolean;
    isHeld?: boolean;
    canSplit?: boolean;
    hasBeenSplit?: boolean;
    canChangeReport?: boolean;
    action?: RowAction;
    reportID?: string;
    policyID?: string;
    amount: number;
    currency: string;
    groupAmount?: number;
    groupCurrency?: string;
    groupExchangeRate?: number;
    isFromOneTransactionReport?: boolean;
    ownerAccountID?: number;
};

/** By the row's key, which is the ID of its expense. A report without expenses stands under its own ID. */
export type SelectedTransactions = Readonly<Record<string, SelectedTransactionInfo>>;

/** A report that is ticked as a whole. */
export type SelectedReport = {
    reportID: string;
    action: RowAction;
    allActions: readonly RowAction[];
    total: number;
    currency?: string;
    policyID?: string;
    chatReportID?: string;
};
