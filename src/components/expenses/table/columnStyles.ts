import type {ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {IntlStore} from '@/languages';
import {COLUMN_WIDTHS} from '@/libs/model/SearchUIUtils';
import type {Locale, SearchColumnFlags, SearchColumnType, TableColumnSizes} from '@/types';

const {TABLE_COLUMNS: COLUMN, TABLE_COLUMN_SIZES: SIZE} = CONST.SEARCH;

export const THUMBNAIL_SIZE = {width: 36, height: 40};
export const ARROW_WIDTH = 16;

/** Of the row and of the heads above it. Without a column that stretches, the cells spread out. */
export const TABLE_LINE: ViewStyle = {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 12};

/** A finger's room around the box, which takes none of the row's. */
export const CHECKBOX_TARGET: ViewStyle = {width: 44, height: 44, margin: -12, marginRight: -10, alignItems: 'center', justifyContent: 'center'};

type LocalWidths = {/** Without a year, and with one. */ date?: readonly [normal: number, wide: number]; status?: number; action?: number};

/** What languages need that write longer days, states or buttons. */
const LOCAL_WIDTHS: Partial<Record<Locale, LocalWidths>> = {
    [CONST.LOCALES.DE]: {date: [70, 112], action: 96},
    [CONST.LOCALES.FR]: {date: [64, 106], action: 84},
    [CONST.LOCALES.JA]: {date: [72, 126], action: 92},
    [CONST.LOCALES.NL]: {status: 92, action: 94},
    [CONST.LOCALES.PL]: {status: 100, action: 84},
    [CONST.LOCALES.PT_BR]: {date: [82, 146], action: 84},
    [CONST.LOCALES.ZH_HANS]: {date: [72, 126]},
};

const AMOUNTS: readonly SearchColumnType[] = [
    COLUMN.TOTAL_AMOUNT,
    COLUMN.ORIGINAL_AMOUNT,
    COLUMN.TAX_AMOUNT,
    COLUMN.TOTAL,
    COLUMN.REIMBURSABLE_TOTAL,
    COLUMN.NON_REIMBURSABLE_TOTAL,
    COLUMN.GROUP_TOTAL,
];
const DATES: readonly SearchColumnType[] = [COLUMN.DATE, COLUMN.SUBMITTED, COLUMN.APPROVED, COLUMN.POSTED, COLUMN.EXPORTED];

function getLocalWidth(column: SearchColumnType, isWide: boolean): number {
    const {date, status = 0, action = 0} = LOCAL_WIDTHS[IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT] ?? {};
    if (DATES.includes(column)) {
        return date?.[isWide ? 1 : 0] ?? 0;
    }
    return column === COLUMN.STATUS ? status : column === COLUMN.ACTION ? action : 0;
}

/** The box of a cell or of its head. Widths follow from the column alone, so they stay as they are when more rows come. */
export function getColumnStyle(column: SearchColumnType, sizes: TableColumnSizes = {}): ViewStyle {
    const width = COLUMN_WIDTHS[column];
    if ('share' in width) {
        return {flex: width.share, minWidth: 0};
    }
    const [normal, wide, size] = width.drawn;
    const isWide = !!size && sizes[size] === SIZE.WIDE;
    return {width: Math.max((isWide && wide) || normal, getLocalWidth(column, isWide)), alignItems: AMOUNTS.includes(column) ? 'flex-end' : undefined};
}

/** From the flags that the rows of a search carry. */
export function getColumnSizes(flags: Partial<SearchColumnFlags>): Required<TableColumnSizes> {
    const toSize = (isWide: boolean | undefined) => (isWide ? SIZE.WIDE : SIZE.NORMAL);
    return {
        dateColumnSize: toSize(flags.shouldShowYear),
        submittedColumnSize: toSize(flags.shouldShowYearSubmitted),
        approvedColumnSize: toSize(flags.shouldShowYearApproved),
        postedColumnSize: toSize(flags.shouldShowYearPosted),
        exportedColumnSize: toSize(flags.shouldShowYearExported),
        amountColumnSize: toSize(flags.isAmountColumnWide),
        taxAmountColumnSize: toSize(flags.isTaxAmountColumnWide),
    };
}
