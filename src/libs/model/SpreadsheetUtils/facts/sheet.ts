import type {ImportedSpreadsheet} from '@/types';
import type {ColumnRole} from './columns';

/** The cells beneath the titles. */
export type Sheet = {
    rowCount: number;
    /** Where the first of these rows stands among all that have text. */
    firstRowNumber: number;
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
    return rows.length > 0 ? Math.min(...rows) + 1 : undefined;
}

export function readSheet(spreadsheet: Pick<ImportedSpreadsheet, 'data' | 'containsHeader' | 'encoding'>, roles: readonly string[]): Sheet {
    const {data, containsHeader} = spreadsheet;
    const start = containsHeader ? 1 : 0;
    const rowCount = Math.max((data[0]?.length ?? 0) - start, 0);
    return {
        rowCount,
        firstRowNumber: start + 1,
        longRowNumber: findLongRow(spreadsheet),
        has: (role) => roles.includes(role),
        getCells: (role) => data[roles.indexOf(role)]?.slice(start) ?? Array<string>(rowCount).fill(''),
    };
}
