import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import type {ImportedSpreadsheet} from '@/types';

/** How an import has ended, for the dialog at its end. The new records come with the server's answer. */
export function updateImportSpreadsheetData(promptKey: string, promptKeyParams?: Record<string, number>) {
    const finishedImportID = Korund.get(KORUNDKEYS.IMPORTED_SPREADSHEET)?.importID;
    const open = (importFinalModal: ImportedSpreadsheet['importFinalModal']) => [
        mergeUpdate(KORUNDKEYS.IMPORTED_SPREADSHEET, {shouldFinalModalBeOpened: true, importFinalModal, ...(finishedImportID && {finishedImportID})}),
    ];
    return {
        successData: open({titleKey: 'spreadsheet.importSuccessfulTitle', promptKey, ...(promptKeyParams && {promptKeyParams})}),
        failureData: open({titleKey: 'spreadsheet.importFailedTitle', promptKey: 'spreadsheet.importFailedDescription'}),
    };
}

/** One line of a sheet of categories or tags. */
export type ImportedRow = {name: string; enabled: boolean; 'GL Code'?: number | string};

/** For the command, and how many there are. A name that comes twice is one. */
export function readImportedRows(rows: readonly ImportedRow[]): {json: string; count: number} {
    const json = JSON.stringify(rows.map(({name, enabled, 'GL Code': code}) => ({name, enabled, 'GL Code': String(code ?? '')})));
    return {json, count: new Set(rows.map(({name}) => name).filter(Boolean)).size};
}
