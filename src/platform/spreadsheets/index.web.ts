import {readBytes} from '@/platform/localFiles';
import type {OldEncoding} from './encodings';
import {MissingReaderError} from './MissingReaderError';
import type {ReadingNews, ReadingOrder} from './messages';
import type {Table} from './readTable';
import {SpreadsheetError} from './SpreadsheetError';

export {guessOldEncoding, OLD_ENCODINGS, type OldEncoding} from './encodings';
export {MissingReaderError} from './MissingReaderError';
export {MOST_ROWS, SpreadsheetError, type SpreadsheetProblem} from './SpreadsheetError';

function readInWorker(order: ReadingOrder): Promise<Table> {
    const worker = new Worker(new URL('./worker', globalThis.location.href));
    const rows: string[][] = [];
    const reading = new Promise<Table>((resolve, reject) => {
        worker.onmessage = ({data}: MessageEvent<ReadingNews>) => {
            if ('problem' in data) {
                reject(new SpreadsheetError(data.problem));
            } else if (data.rows.length === 0) {
                resolve({...data, rows});
            } else {
                rows.push(...data.rows);
            }
        };
        worker.onerror = (event) => reject(new MissingReaderError(event.message));
    });
    worker.postMessage(order, [order.bytes.buffer]);
    return reading.finally(() => worker.terminate());
}

/** The first sheet of a file, row by row as texts, with the encoding of a text. Fails with a `SpreadsheetError` when there is nothing that could be imported. */
export async function readSpreadsheet(address: string, oldEncoding: OldEncoding): Promise<Table> {
    const bytes = await readBytes(address).catch((error: unknown) => {
        throw new SpreadsheetError('unreadable', {cause: error});
    });
    if (typeof Worker === 'undefined') {
        const {readTable} = await import('./readTable');
        return readTable(bytes, {oldEncoding, pause: async () => {}});
    }
    return readInWorker({bytes, oldEncoding});
}
