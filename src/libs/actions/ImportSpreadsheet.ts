import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund} from '@/korund';
import {createPacer} from '@/korund/nextTask';
import {findLocalColumnName} from '@/libs/model/SpreadsheetUtils';

const {IMPORTED_SPREADSHEET} = KORUNDKEYS;

/** Short rows are filled up. Fails without any text. */
async function toColumns(rows: ReadonlyArray<readonly string[]>): Promise<string[][]> {
    const width = rows.reduce((widest, row) => Math.max(widest, row.findLastIndex(Boolean) + 1), 0);
    if (width === 0) {
        throw new Error('The sheet has no text.');
    }
    const pacer = createPacer();
    const data: string[][] = [];
    for (let column = 0; column < width; column += 1) {
        data.push(rows.map((row) => row[column] ?? ''));
        if (pacer.isDue()) {
            await pacer.pause();
        }
    }
    return data;
}

type Table = {
    /** Each a list of cells. */
    rows: ReadonlyArray<readonly string[]>;
    rowNumbers?: number[];
    encoding?: string;
};

/**
 * Keeps a sheet that was just read, in place of the one before and of all that belonged to that. Fails when it has no text.
 */
export async function setSpreadsheetData(
    {rows, rowNumbers, encoding}: Table,
    fileURI: string,
    fileType: string | undefined,
    fileName: string | undefined,
    isImportingMultiLevelTags: boolean,
): Promise<void> {
    const data = await toColumns(rows);
    const roles = data.map(([title]) => findLocalColumnName(title));
    const record = {
        importID: rand64(),
        data,
        rowNumbers,
        columns: {...roles},
        containsHeader: roles.some(Boolean),
        fileURI,
        fileType,
        fileName,
        encoding,
        isImportingMultiLevelTags,
    };
    await isSaved(Korund.set(IMPORTED_SPREADSHEET, record));
}

/** The same file, read in another encoding. What has been said about its columns stays. */
export async function replaceSpreadsheetCells({rows, rowNumbers, encoding}: Table): Promise<void> {
    const data = await toColumns(rows);
    const known = Korund.get(IMPORTED_SPREADSHEET)?.columns ?? {};
    const columns = {...data.map(([title], column) => known[column] || findLocalColumnName(title))};
    await isSaved(Korund.merge(IMPORTED_SPREADSHEET, {data, rowNumbers, columns, encoding}));
}

/** @param role empty for a column that is left out */
export function setColumnRole(column: number, role: string): void {
    void Korund.merge(IMPORTED_SPREADSHEET, {columns: {[column]: role}});
}

export function setContainsHeader(containsHeader: boolean): void {
    void Korund.merge(IMPORTED_SPREADSHEET, {containsHeader});
}

/** The message about an import has been read. */
export function dismissImportResult(): void {
    void Korund.merge(IMPORTED_SPREADSHEET, {shouldFinalModalBeOpened: false, importFinalModal: null});
}

export function clearImportedSpreadsheet(): void {
    void Korund.set(IMPORTED_SPREADSHEET, null);
}
