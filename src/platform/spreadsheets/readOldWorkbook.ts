import {type CellObject, read} from '@e965/xlsx';
import {Str} from '@/common/Str';
import {unquoteFormula} from '@/common/textMark';
import type {NumberedRow} from './NumberedRow';
import {MOST_COLUMNS, MOST_ROWS} from './SpreadsheetError';
import {showNumber} from './showNumber';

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

function getText(isPage: boolean, isFrom1904: boolean, {t: type, v: value, z: format}: CellObject): string {
    if (type === 'e') {
        return ERRORS[Number(value)] ?? '#ERROR!';
    }
    if (typeof value === 'number') {
        return showNumber(value, String(format ?? ''), isFrom1904);
    }
    // The library knows few names of letters
    return isPage ? Str.htmlDecode(String(value ?? '')) : String(value ?? '');
}

/** The first sheet of a workbook of the 1990s, or of one that is a single page of HTML or XML: that comes as a text. */
export function readOldWorkbook(content: Uint8Array | string): NumberedRow[] {
    const isPage = typeof content === 'string';
    const workbook = read(content, {
        type: isPage ? 'string' : 'array',
        // A page says "28,00", which the library would take for 2800
        raw: isPage,
        cellNF: true,
        sheets: 0,
        sheetRows: MOST_ROWS + 2,
        dense: true,
        cellFormula: false,
        cellHTML: false,
        cellText: false,
    });
    const sheet = workbook.Sheets[workbook.SheetNames[0] ?? ''];
    const isFrom1904 = !!workbook.Workbook?.WBProps?.date1904;
    // A damaged file can name a cell in row four billion, so only cells that are there are looked at.
    const rows: ReadonlyArray<ReadonlyArray<CellObject | undefined> | undefined> = sheet?.['!data'] ?? [];
    return Object.entries(rows).map(([index, row = []]) => ({
        number: Number(index) + 1,
        cells: Array.from(row.slice(0, MOST_COLUMNS), (cell) => (cell ? unquoteFormula(getText(isPage, isFrom1904, cell)) : '')),
    }));
}
