import {CONST} from '@/CONST';
import type {SearchColumnType} from '@/types';

const {TOTAL_AMOUNT, TOTAL, GROUP_TOTAL, GROUP_FROM, GROUP_CARD, GROUP_WITHDRAWAL_ID} = CONST.SEARCH.TABLE_COLUMNS;
const {CARD, FROM, WITHDRAWAL_ID} = CONST.SEARCH.GROUP_BY;
const {EXPENSE, EXPENSE_REPORT} = CONST.SEARCH.DATA_TYPES;

/** Every table keeps its amount, and a group also what it is the group of. */
const REQUIRED_COLUMNS: Readonly<Record<string, readonly SearchColumnType[]>> = {
    [EXPENSE]: [TOTAL_AMOUNT],
    [EXPENSE_REPORT]: [TOTAL],
    [FROM]: [GROUP_FROM, GROUP_TOTAL],
    [CARD]: [GROUP_CARD, GROUP_TOTAL],
    [WITHDRAWAL_ID]: [GROUP_WITHDRAWAL_ID, GROUP_TOTAL],
};

export type ColumnEntry = {columnId: SearchColumnType; isSelected: boolean};

export function getRequiredColumns(typeOrGrouping: string): readonly SearchColumnType[] {
    return REQUIRED_COLUMNS[typeOrGrouping] ?? [];
}

/** The chosen ones in their order, then the others by their names. */
export function listEntries(
    chosen: readonly SearchColumnType[],
    offered: readonly SearchColumnType[],
    compare: (first: SearchColumnType, second: SearchColumnType) => number,
): ColumnEntry[] {
    const others = offered.filter((column) => !chosen.includes(column)).sort(compare);
    return [...chosen, ...others].map((columnId, index) => ({columnId, isSelected: index < chosen.length}));
}

/** A new one joins the end. */
export function toggleColumn(chosen: readonly SearchColumnType[], column: SearchColumnType): SearchColumnType[] {
    return chosen.includes(column) ? chosen.filter((other) => other !== column) : [...chosen, column];
}
