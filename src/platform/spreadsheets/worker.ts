/*
 * Reads a spreadsheet in a worker and posts its rows in batches, then the rest of the result with
 * an empty batch, or a problem if reading fails.
 */
import type {ReadingNews, ReadingOrder} from './messages';
import {readTable} from './readTable';
import {SpreadsheetError} from './SpreadsheetError';

const ROWS_IN_MESSAGE = 2000;

const tell = (news: ReadingNews) => globalThis.postMessage(news);

globalThis.onmessage = async ({data: {bytes, oldEncoding}}: MessageEvent<ReadingOrder>) => {
    try {
        const {rows, ...rest} = await readTable(bytes, {oldEncoding, pause: async () => {}});
        for (let start = 0; start < rows.length; start += ROWS_IN_MESSAGE) {
            tell({rows: rows.slice(start, start + ROWS_IN_MESSAGE)});
        }
        // For 4,500 rows this follows batches of 2,000, 2,000 and 500.
        tell({rows: [], ...rest});
    } catch (error) {
        tell({problem: error instanceof SpreadsheetError ? error.problem : 'unreadable'});
    }
};
