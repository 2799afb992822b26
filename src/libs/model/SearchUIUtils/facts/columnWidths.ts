/*
 * Holds the widths of the columns, one entry for each, so a new column does not compile until it
 * has one. An entry has two sides that need not agree: the reckoned width, which getTableMinWidth
 * adds up to decide when a table scrolls, and what is used for drawing, which is either a fixed
 * width or a share of the space left over.
 */
import {CONST} from '@/CONST';
import type {SearchColumnType, TableColumnSizes} from '@/types';

const {TABLE_COLUMNS: COLUMN} = CONST.SEARCH;

/**
 * A column is either drawn at a width or gets a share. With three values in drawn, the last names
 * the size that picks between the first two: a date is 60 or 104 wide, depending on
 * dateColumnSize. With one value the width does not change.
 */
type ColumnWidth = {
    /** What the column counts for when a table asks whether it has to scroll sideways. */
    reckoned: number;
} & (
    | {/** The normal width, the wide one, and the size that chooses. */ drawn: readonly [normal: number, wide?: number, size?: keyof TableColumnSizes]}
    | {/** How much the column gets of what the others leave. */ share: number}
);

/**
 * A flat figure for columns that grow and for amounts alike. The total amount is drawn at 104 or
 * 156 but reckoned at 200.
 */
const TEXT = 200;
/**
 * Without "as const" this would be a list of any length, and spreading it into drawn would no
 * longer fit the type.
 */
const DATE = [60, 104] as const;
/**
 * Just the normal width differs from DATE, 76 against 60. The wide one is the same.
 */
const TITLED_DATE = [76, 104] as const;
const AMOUNT = [104, 156] as const;
/**
 * Takes the second value, 156, for amounts that have no size to choose by and are drawn wide in
 * any case. A change to AMOUNT reaches them too.
 */
const [, WIDE_AMOUNT] = AMOUNT;

/** People have a face before their name, and reports and bank accounts often differ only at the end of their names. */
export const COLUMN_WIDTHS: Readonly<Record<SearchColumnType, ColumnWidth>> = {
    [COLUMN.RECEIPT]: {reckoned: 36, drawn: [44]},
    [COLUMN.TYPE]: {reckoned: 20, drawn: [28]},
    [COLUMN.AVATAR]: {reckoned: 40, drawn: [40]},
    [COLUMN.COMMENTS]: {reckoned: 36, drawn: [36]},
    [COLUMN.STATUS]: {reckoned: 80, drawn: [88]},
    [COLUMN.ACTION]: {reckoned: 80, drawn: [80]},
    [COLUMN.REIMBURSABLE]: {reckoned: 92, drawn: [92]},
    [COLUMN.BILLABLE]: {reckoned: 92, drawn: [92]},
    [COLUMN.DATE]: {reckoned: 48, drawn: [...DATE, 'dateColumnSize']},
    [COLUMN.SUBMITTED]: {reckoned: 72, drawn: [...TITLED_DATE, 'submittedColumnSize']},
    [COLUMN.APPROVED]: {reckoned: 72, drawn: [...TITLED_DATE, 'approvedColumnSize']},
    [COLUMN.POSTED]: {reckoned: 72, drawn: [...TITLED_DATE, 'postedColumnSize']},
    [COLUMN.EXPORTED]: {reckoned: TEXT, drawn: [...TITLED_DATE, 'exportedColumnSize']},
    [COLUMN.TOTAL_AMOUNT]: {reckoned: TEXT, drawn: [...AMOUNT, 'amountColumnSize']},
    [COLUMN.ORIGINAL_AMOUNT]: {reckoned: TEXT, drawn: [WIDE_AMOUNT]},
    [COLUMN.TAX_AMOUNT]: {reckoned: TEXT, drawn: [...AMOUNT, 'taxAmountColumnSize']},
    [COLUMN.TOTAL]: {reckoned: TEXT, drawn: [...AMOUNT, 'amountColumnSize']},
    [COLUMN.REIMBURSABLE_TOTAL]: {reckoned: TEXT, drawn: [WIDE_AMOUNT]},
    [COLUMN.NON_REIMBURSABLE_TOTAL]: {reckoned: TEXT, drawn: [WIDE_AMOUNT]},
    [COLUMN.GROUP_EXPENSES]: {reckoned: TEXT, drawn: [84]},
    [COLUMN.GROUP_TOTAL]: {reckoned: TEXT, drawn: [WIDE_AMOUNT]},
    [COLUMN.MERCHANT]: {reckoned: TEXT, share: 1.4},
    [COLUMN.DESCRIPTION]: {reckoned: TEXT, share: 1.4},
    [COLUMN.FROM]: {reckoned: TEXT, share: 1.25},
    [COLUMN.TO]: {reckoned: TEXT, share: 1.25},
    [COLUMN.TITLE]: {reckoned: TEXT, share: 2},
    [COLUMN.GROUP_BANK_ACCOUNT]: {reckoned: TEXT, share: 1.6},
    [COLUMN.CATEGORY]: {reckoned: TEXT, share: 1},
    [COLUMN.TAG]: {reckoned: TEXT, share: 1},
    [COLUMN.EXCHANGE_RATE]: {reckoned: TEXT, share: 1},
    [COLUMN.POLICY_NAME]: {reckoned: TEXT, share: 1},
    [COLUMN.CARD]: {reckoned: TEXT, share: 1},
    [COLUMN.TAX_RATE]: {reckoned: TEXT, share: 1},
    [COLUMN.REPORT_ID]: {reckoned: TEXT, share: 1},
    [COLUMN.BASE_62_REPORT_ID]: {reckoned: TEXT, share: 1},
    [COLUMN.EXPORTED_TO]: {reckoned: TEXT, share: 1},
    [COLUMN.WITHDRAWAL_ID]: {reckoned: TEXT, share: 1},
    [COLUMN.IN]: {reckoned: TEXT, share: 1},
    [COLUMN.ASSIGNEE]: {reckoned: TEXT, share: 1},
    [COLUMN.GROUP_FROM]: {reckoned: TEXT, share: 1},
    [COLUMN.GROUP_CARD]: {reckoned: TEXT, share: 1},
    [COLUMN.GROUP_FEED]: {reckoned: TEXT, share: 1},
    [COLUMN.GROUP_WITHDRAWN]: {reckoned: TEXT, share: 1},
    [COLUMN.GROUP_WITHDRAWAL_ID]: {reckoned: TEXT, share: 1},
};
