import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {readStoredTexts} from '@/platform/recordStorage';
import {saveTextFile} from '@/platform/textFiles';
import {type KorundState, maskKorundState} from './maskKorundState';

/** Gives every record on this device. One that is damaged is left out; a disk that can't be read rejects. */
async function readFromKorundDatabase(): Promise<KorundState> {
    const state: Record<string, unknown> = {};
    for (const [key, text] of await readStoredTexts(CONST.DEFAULT_DB_NAME, CONST.DEFAULT_TABLE_NAME)) {
        try {
            state[key] = JSON.parse(text);
        } catch {
            // The error's own text would quote the value.
            Log.hmmm('[ExportKorundState] A stored value is damaged and was left out', {key});
        }
    }
    return state;
}

/** Hands a state over as a file: to the app that the person chooses, or to the browser's downloads. Nothing of it stays in this app's folders. */
async function shareAsFile(text: string): Promise<void> {
    try {
        await saveTextFile(CONST.DEFAULT_KORUND_DUMP_FILE_NAME, text);
    } catch (error) {
        console.error('Error renaming and sharing file:', error);
    }
}

/** What the troubleshooting tools do with the store as a whole. */
export const ExportKorundState = {readFromKorundDatabase, maskKorundState, shareAsFile};
