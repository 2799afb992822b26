import {type CellObject, read} from '@e965/xlsx';
import {MOST_COLUMNS, MOST_ROWS} from './SpreadsheetError';

/** As sheets show them. */
const ERRORS: Readonly<Record<number, string>> = {
    0: '#NULL!',
    7: '#DIV/0!',
    15: '#VALUE!',
    23: '#REF!',
    29: '#NAME?',
    36: '#NUM!',
    42: '#N/A',
};

function getText({t: type, v: value}: CellObject): string {
    return type === 'e' ? (ERRORS[Number(value)] ?? '#ERROR!') : String(value ?? '');
}

/** The first sheet of a workbook of the 1990s, or of one that is a single page of HTML or XML. */
export function readOldWorkbook(bytes: Uint8Array): string[][] {
    const workbook = read(bytes, {
        type: 'array',
        sheets: 0,
        sheetRows: MOST_ROWS + 2,
        dense: true,
        cellFormula: false,
        cellHTML: false,
        cellText: false,
    });
    const sheet = workbook.Sheets[workbook.SheetNames[0] ?? ''];
    // A damaged file can name a cell in row four billion, so only cells that are there are looked at.
    const rows: ReadonlyArray<ReadonlyArray<CellObject | undefined> | undefined> = sheet?.['!data'] ?? [];
    return Object.values(rows).map((row = []) => Array.from(row.slice(0, MOST_COLUMNS), (cell) => (cell ? getText(cell) : '')));
}
