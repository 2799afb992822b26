import {CONST} from '@/CONST';
import {getColumnStyle, TABLE_LINE} from '@/components/expenses/table/columnStyles';
import type {SearchColumnType, TableColumnSizes} from '@/types';

const COLUMN = CONST.SEARCH.TABLE_COLUMNS;

/** The paddings of page and row, and the box. */
const TABLE_EDGES = 86;
/** With less room than this, a text would be cut down to a letter or two. */
const LEAST_TEXT_WIDTH = 56;
/** A face and a name, or the usual title of a report. */
const READABLE_TEXT_WIDTH = 104;

/** In the order in which they go. */
const DISPENSABLE = [COLUMN.AVATAR, COLUMN.TAG, COLUMN.TO, COLUMN.DESCRIPTION, COLUMN.TYPE, COLUMN.CATEGORY, COLUMN.RECEIPT];

/** The width that a table needs. */
export function measureTable(columns: readonly SearchColumnType[], sizes: TableColumnSizes, textWidth = LEAST_TEXT_WIDTH): number {
    return columns.reduce((sum, column) => {
        const {width, flex = 1} = getColumnStyle(column, sizes);
        return sum + (typeof width === 'number' ? width : flex * textWidth) + Number(TABLE_LINE.columnGap);
    }, TABLE_EDGES);
}

/**
 * Leaves out the lesser of the usual columns until the others can be read and the button is in sight. The one that the rows are sorted by stays.
 *
 * @param hasUnnamedRows some have a description, but no merchant
 */
export function fitColumns(
    columns: readonly SearchColumnType[],
    sizes: TableColumnSizes,
    room: number,
    sortBy?: string,
    hasUnnamedRows = false,
): readonly SearchColumnType[] {
    // Without a merchant or a title, only the description says what a row is.
    const isNamed = (columns.includes(COLUMN.MERCHANT) && !hasUnnamedRows) || columns.includes(COLUMN.TITLE);
    const isNeeded = (column: SearchColumnType) => column === sortBy || (column === COLUMN.DESCRIPTION && !isNamed);
    return DISPENSABLE.reduce(
        (kept, column) => (isNeeded(column) || measureTable(kept, sizes, READABLE_TEXT_WIDTH) <= room ? kept : kept.filter((other) => other !== column)),
        columns,
    );
}
