import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {replaceSpreadsheetCells, setSpreadsheetData} from '@/libs/actions/ImportSpreadsheet';
import {Log} from '@/libs/base/Log';
import {splitExtensionFromFileName} from '@/libs/ui/fileAddresses';
import {
    guessOldEncoding,
    MissingReaderError,
    MOST_ROWS,
    type OldEncoding,
    readSpreadsheet,
    SpreadsheetError,
    type SpreadsheetProblem,
} from '@/platform/spreadsheets';
import type {FileObject} from '@/types';

export type FileFault = {title: string; prompt: string};

/** @param isImportingMultiLevelTags The server reads such a file itself, and it knows no workbooks. */
export function validateFile(file: FileObject, translate: Translate, isImportingMultiLevelTags = false): FileFault | undefined {
    const allowed: readonly string[] = isImportingMultiLevelTags ? CONST.MULTILEVEL_TAG_ALLOWED_SPREADSHEET_EXTENSIONS : CONST.ALLOWED_SPREADSHEET_EXTENSIONS;
    const extension = splitExtensionFromFileName(file.name ?? '').fileExtension.toLowerCase();
    if (!allowed.includes(extension)) {
        const isWorkbook = CONST.ALLOWED_SPREADSHEET_EXTENSIONS.some((known) => known === extension);
        return {
            title: translate('attachmentPicker.wrongFileType'),
            prompt: translate(isWorkbook ? 'spreadsheet.textNeeded' : 'attachmentPicker.notAllowedExtension'),
        };
    }
    return file.size && file.size > 0 ? undefined : {title: translate('attachmentPicker.attachmentTooSmall'), prompt: translate('spreadsheet.sizeNotMet')};
}

const PROMPTS: Readonly<Record<SpreadsheetProblem, (translate: Translate) => string>> = {
    unreadable: (translate) => translate('spreadsheet.invalidFileMessage'),
    empty: (translate) => translate('spreadsheet.emptySheet'),
    tooLarge: (translate) => translate('spreadsheet.tooLarge'),
    tooManyRows: (translate) => translate('spreadsheet.tooManyRows', {limit: MOST_ROWS}),
};

async function readAndKeep(
    address: string,
    oldEncoding: OldEncoding,
    translate: Translate,
    keep: (table: Awaited<ReturnType<typeof readSpreadsheet>>) => Promise<void>,
): Promise<FileFault | undefined> {
    try {
        await keep(await readSpreadsheet(address, oldEncoding));
        return undefined;
    } catch (error) {
        const title = translate('spreadsheet.importFailedTitle');
        if (error instanceof MissingReaderError) {
            Log.warn('Failed to load XLSX library:', {error: String(error.cause ?? error.message)});
            return {title, prompt: translate('spreadsheet.importSpreadsheetLibraryError')};
        }
        return {title, prompt: PROMPTS[error instanceof SpreadsheetError ? error.problem : 'unreadable'](translate)};
    }
}

/** Reads a chosen file and keeps its sheet. Gives what is wrong with it, and then the sheet before it stays. */
export async function readImportedFile(
    file: FileObject,
    {translate, locale, isImportingMultiLevelTags}: {translate: Translate; locale: string; isImportingMultiLevelTags: boolean},
): Promise<FileFault | undefined> {
    const address = file.uri ?? '';
    return (
        validateFile(file, translate, isImportingMultiLevelTags) ??
        readAndKeep(address, guessOldEncoding(locale), translate, (table) =>
            setSpreadsheetData(table, address, file.type, file.name, isImportingMultiLevelTags),
        )
    );
}

/** Reads the file of the kept sheet once more, as somebody has seen that its letters are others. */
export const readInEncoding = (address: string, encoding: OldEncoding, translate: Translate): Promise<FileFault | undefined> =>
    readAndKeep(address, encoding, translate, replaceSpreadsheetCells);
