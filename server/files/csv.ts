import {addTextMark} from '@/common/textMark';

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
    return `"${addTextMark(cell).replaceAll('"', '""')}"`;
}

/** Begins with the mark by which spreadsheets know the encoding. */
export function writeCSV(rows: ReadonlyArray<ReadonlyArray<string | NumberCell>>): string {
    return `\uFEFF${rows.map((row) => `${row.map(writeCell).join(',')}\r\n`).join('')}`;
}
