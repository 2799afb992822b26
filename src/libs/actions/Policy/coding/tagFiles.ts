import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {downloadCSV} from '@/libs/actions/ExpenseReport/exports';
import {write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists} from '@/libs/records/updateLists';
import {createCacheFile} from '@/platform/cacheFiles';
import {readFileAsync} from '@/platform/localFiles';
import type {ImportedSpreadsheet, Maybe} from '@/types';
import {type ImportedRow, readImportedRows, updateImportSpreadsheetData} from './importResult';

const {IMPORTED_SPREADSHEET} = KORUNDKEYS;

type Translate = Parameters<typeof downloadCSV>[3];

/** Downloads at once, past the queue. Not for a device that is offline. */
export function downloadTagsCSV(policyID: string, onDownloadFailed: () => void, translate: Translate): void {
    downloadCSV(WRITE_COMMANDS.EXPORT_TAGS_CSV, {policyID}, onDownloadFailed, translate, 'Tags.csv');
}

/** Downloads the tags of a workspace that has several levels of them. */
export function downloadMultiLevelTagsCSV(policyID: string, onDownloadFailed: () => void, areTagsDependent: boolean, translate: Translate): void {
    const command = areTagsDependent ? WRITE_COMMANDS.EXPORT_MULTI_LEVEL_DEPENDENT_TAGS_CSV : WRITE_COMMANDS.EXPORT_MULTI_LEVEL_INDEPENDENT_TAGS_CSV;
    downloadCSV(command, {policyID}, onDownloadFailed, translate, CONST.MULTI_LEVEL_TAGS_FILE_NAME);
}

/** The tags come with the server's answer. */
export function importPolicyTags(policyID: string, rows: readonly ImportedRow[]): void {
    const {json, count} = readImportedRows(rows);
    const lists = updateImportSpreadsheetData('spreadsheet.importTagsSuccessfulDescription', {tags: count});
    write(WRITE_COMMANDS.IMPORT_TAGS_SPREADSHEET, {policyID, tags: json}, lists);
}

/** The cells as a text that every server reads alike. */
function writeCells(columns: readonly string[][]): Uint8Array<ArrayBuffer> {
    const lines = (columns[0] ?? []).map((_, row) => columns.map((cells) => `"${(cells[row] ?? '').replaceAll('"', '""')}"`).join(','));
    return new TextEncoder().encode(`${lines.join('\r\n')}\r\n`);
}

/** Sends what the page has shown, and not the file: that may be in an old encoding, which nobody can tell from its bytes. */
export async function importMultiLevelTags(policyID: string, spreadsheet: Maybe<ImportedSpreadsheet>): Promise<void> {
    if (!spreadsheet) {
        return;
    }
    const {containsHeader = false, isImportingIndependentMultiLevelTags = false, isGLAdjacent = false, data, fileName} = spreadsheet;
    const {successData, failureData} = updateImportSpreadsheetData('spreadsheet.importMultiLevelTagsSuccessfulDescription');
    const tell = (hasMultipleTagLists: boolean) => [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {hasMultipleTagLists})];
    const hadMultipleTagLists = !!getPolicy(policyID)?.hasMultipleTagLists;
    // A phone may be full. Without an address there is nothing to read, which the page is told.
    const address = await createCacheFile(CONST.MULTI_LEVEL_TAGS_FILE_NAME, writeCells(data)).catch(() => '');
    await readFileAsync(
        address,
        fileName || CONST.MULTI_LEVEL_TAGS_FILE_NAME,
        (file) => {
            const parameters = {policyID, isFirstLineHeader: containsHeader, isIndependent: isImportingIndependentMultiLevelTags, isGLAdjacent, file};
            const lists = joinUpdateLists({successData: tell(true), failureData: tell(hadMultipleTagLists)}, {successData, failureData});
            write(WRITE_COMMANDS.IMPORT_MULTI_LEVEL_TAGS, parameters, lists);
        },
        () => Korund.update(failureData),
    );
}

const setImportFlag = (flag: Partial<ImportedSpreadsheet>) => void Korund.merge(IMPORTED_SPREADSHEET, flag);

export function setImportedSpreadsheetIsImportingMultiLevelTags(isImportingMultiLevelTags: boolean): void {
    setImportFlag({isImportingMultiLevelTags});
}

export function setImportedSpreadsheetIsFirstLineHeader(containsHeader: boolean): void {
    setImportFlag({containsHeader});
}

export function setImportedSpreadsheetIsImportingIndependentMultiLevelTags(isImportingIndependentMultiLevelTags: boolean): void {
    setImportFlag({isImportingIndependentMultiLevelTags});
}

export function setImportedSpreadsheetIsGLAdjacent(isGLAdjacent: boolean): void {
    setImportFlag({isGLAdjacent});
}
