/**
 * A spreadsheet takes a cell that begins with one of these for a formula, also in their wide forms, and behind blanks and signs that nobody sees.
 */
const FORMULA_START = /^([\s\p{C}\p{Default_Ignorable_Code_Point}]*[=+\-@＝＋－＠]|[\t\r])/u;

/** In front of such a cell, so that it is taken for the text that it is. Where a text has the mark already, it gets another one. */
const TEXT_MARK = "'";
const getText = (cell: string) => cell.replace(/^'+/, '');

/** What the server has worked out itself, and a spreadsheet should count with. */
export type NumberCell = {number: string};

/** Hundredths as "-12.50". */
export function writeAmount(hundredths: number): string {
    const digits = String(Math.abs(hundredths)).padStart(3, '0');
    return `${hundredths < 0 ? '-' : ''}${digits.slice(0, -2)}.${digits.slice(-2)}`;
}

export function toNumberCell(hundredths: number): NumberCell {
    return {number: writeAmount(hundredths)};
}

function writeCell(cell: string | NumberCell): string {
    if (typeof cell !== 'string') {
        return cell.number;
    }
    return `"${FORMULA_START.test(getText(cell)) ? TEXT_MARK : ''}${cell.replaceAll('"', '""')}"`;
}

/** A cell that was written here, as it was before. */
export function readCell(cell: string): string {
    return cell.startsWith(TEXT_MARK) && FORMULA_START.test(getText(cell)) ? cell.slice(TEXT_MARK.length) : cell;
}

/** Begins with the mark by which spreadsheets know the encoding. */
export function writeCSV(rows: ReadonlyArray<ReadonlyArray<string | NumberCell>>): string {
    return `\uFEFF${rows.map((row) => `${row.map(writeCell).join(',')}\r\n`).join('')}`;
}
