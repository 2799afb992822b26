import {decodeText} from './decodeText';
import type {OldEncoding} from './encodings';
import type {NumberedRow} from './NumberedRow';
import {readOldWorkbook} from './readOldWorkbook';
import {readTextTable} from './readTextTable';
import {readWorkbook} from './readWorkbook';
import {MOST_BYTES, MOST_COLUMNS, MOST_ROWS, SpreadsheetError} from './SpreadsheetError';

export type ReadingOptions = {
    /** What a text is taken for that doesn't tell its encoding. */
    oldEncoding: OldEncoding;
    /** Lets others in between two pieces of work. */
    pause: () => Promise<void>;
};

export type Table = {
    rows: string[][];
    /** Where each row stands in the file, if empty ones lie between them. */
    rowNumbers?: number[];
    /** Of a text. Workbooks have none. */
    encoding?: string;
};

const ZIP = [0x50, 0x4b, 0x03, 0x04];
const OLD_WORKBOOK = [0xd0, 0xcf, 0x11, 0xe0];

/** Signs that no text has. */
// biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is looked for
const BINARY = /[\x00-\x08\x0e-\x1a\x1c-\x1f]/;

const MARKUP = /^\s*<(\?xml|!doctype|html|head|table|meta|workbook)\b/i;

const startsWith = (bytes: Uint8Array, start: readonly number[]) => start.every((byte, index) => bytes[index] === byte);

/** Goes by the content: programs give their files names of other kinds. */
async function readAnyTable(bytes: Uint8Array, {oldEncoding, pause}: ReadingOptions): Promise<{rows: NumberedRow[]; encoding?: string}> {
    if (startsWith(bytes, ZIP)) {
        return {rows: await readWorkbook(bytes, pause)};
    }
    if (startsWith(bytes, OLD_WORKBOOK)) {
        return {rows: readOldWorkbook(bytes)};
    }
    const {text, encoding} = decodeText(bytes, oldEncoding);
    if (BINARY.test(text)) {
        throw new SpreadsheetError('unreadable');
    }
    return MARKUP.test(text) ? {rows: readOldWorkbook(text)} : {rows: await readTextTable(text, pause), encoding};
}

/** The cells of a file's first sheet, row by row as texts. Rows without any text are left out. */
export async function readTable(bytes: Uint8Array, options: ReadingOptions): Promise<Table> {
    if (bytes.length > MOST_BYTES) {
        throw new SpreadsheetError('tooLarge');
    }
    try {
        const {rows: allRows, encoding} = await readAnyTable(bytes, options);
        const rows = allRows.filter(({cells}) => cells.some(Boolean));
        if (rows.length === 0) {
            throw new SpreadsheetError('empty');
        }
        if (rows.length > MOST_ROWS + 1) {
            throw new SpreadsheetError('tooManyRows');
        }
        const isUnbroken = rows.at(-1)?.number === rows.length;
        return {
            rows: rows.map(({cells}) => (cells.length > MOST_COLUMNS ? cells.slice(0, MOST_COLUMNS) : cells)),
            rowNumbers: isUnbroken ? undefined : rows.map(({number}) => number),
            encoding,
        };
    } catch (error) {
        throw error instanceof SpreadsheetError ? error : new SpreadsheetError('unreadable', {cause: error});
    }
}
