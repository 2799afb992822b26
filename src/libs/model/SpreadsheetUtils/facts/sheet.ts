import type {ImportedSpreadsheet} from '@/types';
import type {ColumnRole} from './columns';

/** The cells beneath the titles. */
export type Sheet = {
    rowCount: number;
    /** How the person's own program counts one of these rows. */
    getRowNumber: (row: number) => number;
    /** The first row of a text with more cells than there are titles: an amount with a decimal comma may have fallen in two. */
    longRowNumber?: number;
    has: (role: ColumnRole) => boolean;
    /** All cells of the column with this role, from top to bottom. Empty texts when no column has it. */
    getCells: (role: ColumnRole) => readonly string[];
};

/** The roles column by column. One that the import doesn't know counts as none. */
export function getColumnRoles({data, columns}: Pick<ImportedSpreadsheet, 'data' | 'columns'>, known: readonly string[]): string[] {
    return data.map((_, column) => {
        const role = columns[column] ?? '';
        return known.includes(role) ? role : '';
    });
}

function findLongRow({data, containsHeader, encoding}: Pick<ImportedSpreadsheet, 'data' | 'containsHeader' | 'encoding'>): number | undefined {
    if (!containsHeader || !encoding) {
        return undefined;
    }
    const untitled = data.slice(data.findLastIndex(([title]) => !!title) + 1);
    const rows = untitled.map((cells) => cells.findIndex(Boolean)).filter((row) => row >= 0);
    return rows.length > 0 ? Math.min(...rows) : undefined;
}

export function readSheet(spreadsheet: Pick<ImportedSpreadsheet, 'data' | 'rowNumbers' | 'containsHeader' | 'encoding'>, roles: readonly string[]): Sheet {
    const {data, containsHeader} = spreadsheet;
    const start = containsHeader ? 1 : 0;
    const getNumber = (row: number) => spreadsheet.rowNumbers?.[row] ?? row + 1;
    const longRow = findLongRow(spreadsheet);
    const rowCount = Math.max((data[0]?.length ?? 0) - start, 0);
    return {
        rowCount,
        getRowNumber: (row) => getNumber(start + row),
        longRowNumber: longRow && getNumber(longRow),
        has: (role) => roles.includes(role),
        getCells: (role) => data[roles.indexOf(role)]?.slice(start) ?? Array<string>(rowCount).fill(''),
    };
}
