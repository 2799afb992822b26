import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {setSpreadsheetData} from '@/libs/actions/ImportSpreadsheet';
import {Log} from '@/libs/base/Log';
import {splitExtensionFromFileName} from '@/libs/ui/fileAddresses';
import {MissingReaderError, MOST_ROWS, readSpreadsheet, SpreadsheetError, type SpreadsheetProblem} from '@/platform/spreadsheets';
import type {FileObject} from '@/types';

export type FileFault = {title: string; prompt: string};

/** @param isImportingMultiLevelTags The server reads such a file itself, and it knows no workbooks. */
export function validateFile(file: FileObject, translate: Translate, isImportingMultiLevelTags = false): FileFault | undefined {
    const allowed: readonly string[] = isImportingMultiLevelTags ? CONST.MULTILEVEL_TAG_ALLOWED_SPREADSHEET_EXTENSIONS : CONST.ALLOWED_SPREADSHEET_EXTENSIONS;
    if (!allowed.includes(splitExtensionFromFileName(file.name ?? '').fileExtension.toLowerCase())) {
        return {title: translate('attachmentPicker.wrongFileType'), prompt: translate('attachmentPicker.notAllowedExtension')};
    }
    return file.size && file.size > 0 ? undefined : {title: translate('attachmentPicker.attachmentTooSmall'), prompt: translate('spreadsheet.sizeNotMet')};
}

const PROMPTS: Readonly<Record<SpreadsheetProblem, (translate: Translate) => string>> = {
    unreadable: (translate) => translate('spreadsheet.invalidFileMessage'),
    empty: (translate) => translate('spreadsheet.emptySheet'),
    tooLarge: (translate) => translate('spreadsheet.tooLarge'),
    tooManyRows: (translate) => translate('spreadsheet.tooManyRows', {limit: MOST_ROWS}),
};

/** Reads a chosen file and keeps its sheet. Gives what is wrong with it, and then the sheet before it stays. */
export async function readImportedFile(
    file: FileObject,
    {translate, locale, isImportingMultiLevelTags}: {translate: Translate; locale: string; isImportingMultiLevelTags: boolean},
): Promise<FileFault | undefined> {
    const fault = validateFile(file, translate, isImportingMultiLevelTags);
    if (fault) {
        return fault;
    }
    try {
        const uri = file.uri ?? '';
        await setSpreadsheetData(await readSpreadsheet(uri, locale), uri, file.type, file.name, isImportingMultiLevelTags);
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
