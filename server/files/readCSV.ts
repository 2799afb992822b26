import {unquoteFormula} from '@/common/textMark';

const SEPARATORS = [',', ';', '\t'];

/** Some programs name the separator in a line of its own. */
const SEPARATOR_LINE = /^\uFEFF?"?sep=."?\r?\n/i;

/** Spreadsheet programs write UTF-8, UTF-16 with a mark in front, or the old encoding of Windows. */
function decode(content: Uint8Array): string {
    const [first, second] = content;
    if (first === 0xff && second === 0xfe) {
        return new TextDecoder('utf-16le').decode(content);
    }
    if (first === 0xfe && second === 0xff) {
        return new TextDecoder('utf-16be').decode(content);
    }
    try {
        return new TextDecoder('utf-8', {fatal: true}).decode(content);
    } catch {
        return new TextDecoder('windows-1252').decode(content);
    }
}

/** The one that the first line has most of, outside of quotes. */
function findSeparator(text: string): string {
    const firstLine = text.replace(/"[^"]*"/g, '').split(/\r?\n/, 1)[0] ?? '';
    const count = (separator: string) => firstLine.split(separator).length;
    return SEPARATORS.reduce((best, separator) => (count(separator) > count(best) ? separator : best));
}

/** The rows of a text file of cells. Quoted ones may hold line breaks, separators and doubled quotes. Empty rows are left out. */
export function readCSV(content: Uint8Array): string[][] {
    const text = decode(content).replace(SEPARATOR_LINE, '');
    const separator = findSeparator(text);
    const rows: string[][] = [];
    let row: string[] = [];
    let cell = '';
    let isQuoted = false;
    const endRow = () => {
        row.push(cell);
        if (row.some(Boolean)) {
            rows.push(row.map(unquoteFormula));
        }
        row = [];
        cell = '';
    };
    for (let index = 0; index < text.length; index++) {
        const sign = text[index] ?? '';
        if (isQuoted) {
            if (sign !== '"') {
                cell += sign;
            } else if (text[index + 1] === '"') {
                cell += sign;
                index++;
            } else {
                isQuoted = false;
            }
        } else if (sign === '"' && cell === '') {
            isQuoted = true;
        } else if (sign === separator) {
            row.push(cell);
            cell = '';
        } else if (sign === '\n') {
            endRow();
        } else if (sign !== '\r') {
            cell += sign;
        }
    }
    endRow();
    return rows;
}
