import {readBytes} from '@/platform/localFiles';
import {MissingReaderError} from './MissingReaderError';
import type {ReadingNews, ReadingOrder} from './messages';
import {SpreadsheetError} from './SpreadsheetError';

export {MissingReaderError} from './MissingReaderError';
export {MOST_ROWS, SpreadsheetError, type SpreadsheetProblem} from './SpreadsheetError';

function readInWorker(order: ReadingOrder): Promise<string[][]> {
    const worker = new Worker(new URL('./worker', globalThis.location.href));
    const rows: string[][] = [];
    const reading = new Promise<string[][]>((resolve, reject) => {
        worker.onmessage = ({data}: MessageEvent<ReadingNews>) => {
            if ('problem' in data) {
                reject(new SpreadsheetError(data.problem));
            } else if (data.rows.length === 0) {
                resolve(rows);
            } else {
                rows.push(...data.rows);
            }
        };
        worker.onerror = (event) => reject(new MissingReaderError(event.message));
    });
    worker.postMessage(order, [order.bytes.buffer]);
    return reading.finally(() => worker.terminate());
}

/** The first sheet of a file, row by row as texts. Fails with a `SpreadsheetError` when there is nothing that could be imported. */
export async function readSpreadsheet(address: string, locale: string): Promise<string[][]> {
    const bytes = await readBytes(address).catch((error: unknown) => {
        throw new SpreadsheetError('unreadable', {cause: error});
    });
    if (typeof Worker === 'undefined') {
        const {readTable} = await import('./readTable');
        return readTable(bytes, {locale, pause: async () => {}});
    }
    return readInWorker({bytes, locale});
}
