import type {ImportedSpreadsheet} from '@/types';
import type {ColumnRole} from './columns';

/** The cells beneath the titles. */
export type Sheet = {
    rowCount: number;
    /** Where the first of these rows stands among all that have text. */
    firstRowNumber: number;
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

export function readSheet({data, containsHeader}: Pick<ImportedSpreadsheet, 'data' | 'containsHeader'>, roles: readonly string[]): Sheet {
    const start = containsHeader ? 1 : 0;
    const rowCount = Math.max((data[0]?.length ?? 0) - start, 0);
    return {
        rowCount,
        firstRowNumber: start + 1,
        has: (role) => roles.includes(role),
        getCells: (role) => data[roles.indexOf(role)]?.slice(start) ?? Array<string>(rowCount).fill(''),
    };
}
