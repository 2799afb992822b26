import {createPacer} from '@/korund/nextTask';
import {readBytes} from '@/platform/localFiles';
import type {OldEncoding} from './encodings';
import {MissingReaderError} from './MissingReaderError';
import type {Table} from './readTable';
import {SpreadsheetError} from './SpreadsheetError';

export {guessOldEncoding, OLD_ENCODINGS, type OldEncoding} from './encodings';
export {MissingReaderError} from './MissingReaderError';
export {MOST_ROWS, SpreadsheetError, type SpreadsheetProblem} from './SpreadsheetError';

/** The first sheet of a file, row by row as texts, with the encoding of a text. Fails with a `SpreadsheetError` when there is nothing that could be imported. */
export async function readSpreadsheet(address: string, oldEncoding: OldEncoding): Promise<Table> {
    const {readTable} = await import('./readTable').catch((error: unknown) => {
        throw new MissingReaderError(undefined, {cause: error});
    });
    const bytes = await readBytes(address).catch((error: unknown) => {
        throw new SpreadsheetError('unreadable', {cause: error});
    });
    const pacer = createPacer();
    return readTable(bytes, {oldEncoding, pause: async () => (pacer.isDue() ? pacer.pause() : undefined)});
}
