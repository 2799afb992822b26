import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {getFile} from '@/platform/packagedFiles';
import type {FileObject} from '@/types';

/** Hands on a picture that came with the app as if the user had picked it, for those who try expenses without a receipt at hand. */
export function setTestReceipt(
    asset: number | string,
    extension: string,
    onFileRead: (source: string, file: FileObject, filename: string) => void,
    onFileError?: (error: unknown) => void,
): Promise<void> {
    const name = `${CONST.TEST_RECEIPT.FILENAME}_${Date.now()}.${extension}`;
    return getFile(asset, name).then(
        (uri) => onFileRead(uri, {uri, name, type: CONST.TEST_RECEIPT.FILE_TYPE, size: 0}, name),
        (error: unknown) => {
            Log.warn('Error reading test receipt:', {message: error});
            onFileError?.(error);
        },
    );
}
