import type {Translate} from '@/languages';
import {Log} from '@/libs/base/Log';
import {appendTimeToFileName} from '@/libs/ui/fileAddresses';
import {createTextFile, saveTextFile} from '@/platform/textFiles';
import {showGeneralErrorAlert, showSuccessAlert} from './fileDownload';

export type LocalTextFile = {
    path: string;
    /** Without its ending. */
    newFileName: string;
    /** In bytes. */
    size: number;
};

const createdPaths = new Set<string>();

/** Makes a text file that can be attached to a message. */
export async function localFileCreate(fileName: string, text: string): Promise<LocalTextFile> {
    const newFileName = appendTimeToFileName(fileName);
    const file = await createTextFile(`${newFileName}.txt`, text);
    createdPaths.add(file.path);
    return {...file, newFileName};
}

/** Whether `localFileCreate` has made it in this run of the app. An address in a link may name any file of the device. */
export const isCreatedHere = (path: string): boolean => createdPaths.has(path);

/**
 * Saves a text where the person finds it. Never fails.
 * @param successMessage Without one nothing is said: the browser, or the app that was chosen, shows what becomes of the file.
 */
export async function localFileDownload(fileName: string, text: string, translate: Translate, successMessage?: string): Promise<void> {
    try {
        await saveTextFile(`${appendTimeToFileName(fileName)}.txt`, text);
        if (successMessage) {
            showSuccessAlert(translate, successMessage);
        }
    } catch (error) {
        Log.hmmm('A text file could not be saved', {error});
        showGeneralErrorAlert(translate);
    }
}
