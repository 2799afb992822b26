/*
 * Starts downloads of attachments and tells whether one is under way, the second by looking up a
 * record under an ID made from the same source.
 */
import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {downloadAttachment, getDownloadID} from '@/libs/actions/downloadAttachment';
import {getMember} from '@/libs/records/getMember';
import {getFileName} from '@/libs/ui/fileAddresses';
import {KeyboardUtils} from '@/libs/ui/KeyboardUtils';
import type {ImageAsset} from '@/styles';
import type {FileObject} from '@/types';

export type DownloadAttachment = (attachment: {source: string | ImageAsset | undefined; file?: FileObject}) => void;

/** A drawing of the app is no file, and is not downloaded. */
export function useDownloadAttachment({isAuthTokenRequired = false, type}: {isAuthTokenRequired?: boolean; type?: string} = {}): DownloadAttachment {
    return ({source, file}) => {
        if (typeof source === 'string') {
            // A search result is named after its address. Elsewhere the file's own name counts,
            // and a missing one becomes an empty string.
            downloadAttachment(source, type === CONST.ATTACHMENT_TYPE.SEARCH ? getFileName(source) : (file?.name ?? ''), isAuthTokenRequired);
        }
        // Stands outside the check, so it also runs for a drawing or a missing source.
        KeyboardUtils.dismiss();
    };
}

export function useIsDownloading(source: string | undefined): boolean {
    return useComputed(() => !!getMember(KORUNDKEYS.COLLECTION.DOWNLOAD, getDownloadID(source))?.isDownloading, [source]);
}
