import Papa, {type ParseResult, type Parser} from 'papaparse';
import {unquoteFormula} from '@/common/textMark';
import type {NumberedRow} from './NumberedRow';
import {SpreadsheetError} from './SpreadsheetError';

/** How much is read in one go. */
const PIECE = 100_000;

/** Some programs name the separator in a line of its own. */
const SEPARATOR_LINE = /^\uFEFF?"?sep=(.)"?\r?\n/i;

/** One with commas in its amounts has another sign between its cells, so that one is tried first. */
const SEPARATORS = ['\t', ';', ',', '|'];

/** Empty lines would count as rows without a separator. */
const guessSeparator = (text: string) => Papa.parse(text.slice(0, PIECE), {delimitersToGuess: SEPARATORS, skipEmptyLines: true, preview: 1}).meta.delimiter;

/** @param pause lets others in between two pieces */
export function readTextTable(text: string, pause: () => Promise<void>): Promise<NumberedRow[]> {
    const [line = '', separator] = SEPARATOR_LINE.exec(text.slice(0, 20)) ?? [];
    // Scripts that add to a file end its lines in two ways
    const table = text
        .slice(line.length)
        .replace(/^\uFEFF/, '')
        .replace(/\r\n?/g, '\n');
    const rows: NumberedRow[] = [];
    return new Promise((resolve, reject) => {
        Papa.parse<string[]>(table, {
            delimiter: separator ?? guessSeparator(table),
            newline: '\n',
            chunkSize: PIECE,
            chunk: ({data, errors}: ParseResult<string[]>, parser: Parser) => {
                if (errors.some(({code}) => code === 'MissingQuotes')) {
                    // All that follows an open quotation mark would be one cell
                    reject(new SpreadsheetError('unreadable'));
                }
                for (const row of data) {
                    rows.push({number: rows.length + 1, cells: row.map(unquoteFormula)});
                }
                parser.pause();
                void pause().then(() => parser.resume());
            },
            complete: () => resolve(rows),
            error: reject,
        });
    });
}
