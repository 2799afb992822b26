import {CONST} from '@/CONST';
import {fileDownload} from '@/libs/services/fileDownload';
import {translateLocal} from '@/libs/text/Localize';
import {setDownload} from './Download';
import {addEncryptedAuthTokenToURL} from './Link/vetusLinks';

/** Under this ID the store says whether the file is on its way. Only files of messages have one. */
export const getDownloadID = (source: string | undefined): string | undefined => CONST.REGEX.ATTACHMENT_ID.exec(source ?? '')?.[1];

export async function downloadAttachment(source: string, fileName: string, isAuthTokenRequired: boolean): Promise<void> {
    const downloadID = getDownloadID(source);
    const mark = (isDownloading: boolean) => downloadID && setDownload(downloadID, isDownloading);
    mark(true);
    await fileDownload(translateLocal, isAuthTokenRequired ? addEncryptedAuthTokenToURL(source) : source, fileName);
    mark(false);
}
