import {addTextMark} from '@/common/textMark';
import type {Locale} from '@/types';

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

/** A spreadsheet would make a number or a day of these, and write that its own way: "0070", "6000.10", "7-11", "1E5", or more digits than a number keeps. */
const isCode = (cell: string) => /^\d[\de.,:/-]*$/i.test(cell) && !/^(0|[1-9]\d{0,14}|\d{4}-\d\d-\d\d)$/.test(cell);

/** Begins with the mark by which spreadsheets know the encoding. Where a comma begins the decimals, their programs expect semicolons between the cells. */
export function writeCSV(rows: ReadonlyArray<ReadonlyArray<string | NumberCell>>, locale: Locale): string {
    const hasDecimalComma = new Intl.NumberFormat(locale).format(0.5).includes(',');
    const writeCell = (cell: string | NumberCell) => {
        if (typeof cell === 'string') {
            return isCode(cell) ? `"=""${cell}"""` : `"${addTextMark(cell).replaceAll('"', '""')}"`;
        }
        return hasDecimalComma ? cell.number.replace('.', ',') : cell.number;
    };
    return `\uFEFF${rows.map((row) => `${row.map(writeCell).join(hasDecimalComma ? ';' : ',')}\r\n`).join('')}`;
}
