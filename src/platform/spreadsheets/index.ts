import {createPacer} from '@/korund/nextTask';
import {readBytes} from '@/platform/localFiles';
import {MissingReaderError} from './MissingReaderError';
import {SpreadsheetError} from './SpreadsheetError';

export {MissingReaderError} from './MissingReaderError';
export {MOST_ROWS, SpreadsheetError, type SpreadsheetProblem} from './SpreadsheetError';

/** The first sheet of a file, row by row as texts. Fails with a `SpreadsheetError` when there is nothing that could be imported. */
export async function readSpreadsheet(address: string, locale: string): Promise<string[][]> {
    const {readTable} = await import('./readTable').catch((error: unknown) => {
        throw new MissingReaderError(undefined, {cause: error});
    });
    const bytes = await readBytes(address).catch((error: unknown) => {
        throw new SpreadsheetError('unreadable', {cause: error});
    });
    const pacer = createPacer();
    return readTable(bytes, {locale, pause: async () => (pacer.isDue() ? pacer.pause() : undefined)});
}
