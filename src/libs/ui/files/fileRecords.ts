import {Str} from '@/common/Str';
import {cleanFileName, getFileName, splitExtensionFromFileName} from '@/libs/ui/fileAddresses';
import {createFileAddress, readFirstBytes} from '@/platform/localFiles';
import {getFileSize} from '@/platform/pictures';
import type {FileObject} from '@/types';

/** What a drag says about one of its files. A browser answers only while the drop is being handled. */
export type DraggedItem = Partial<Pick<DataTransferItem, 'getAsFile' | 'webkitGetAsEntry'>>;

export const isFolder = (item: DraggedItem | undefined): boolean => !!item?.webkitGetAsEntry?.()?.isDirectory;

export const getExtension = ({name = ''}: FileObject): string => splitExtensionFromFileName(name).fileExtension;

export function getFilesFromClipboardEvent(event: DragEvent | ClipboardEvent): File[] {
    return Array.from(('dataTransfer' in event ? event.dataTransfer : event.clipboardData)?.files ?? []);
}

/** A drag also lists its texts and links, which would shift the items against the files. */
export const getFileItems = ({dataTransfer}: DragEvent): DataTransferItem[] => Array.from(dataTransfer?.items ?? []).filter(({kind}) => kind === 'file');

export function cleanFileObject(file: File): FileObject {
    return {name: file.name, type: file.type, size: file.size, uri: createFileAddress(file)};
}

export function cleanFileObjectName(file: FileObject): FileObject | undefined {
    return file.uri ? {...file, name: cleanFileName(file.name ?? '')} : undefined;
}

/** Most systems name no type for a HEIC picture. */
function guessType(name: string): string {
    return Str.isImage(name) ? `image/${getExtension({name}).replace('jpg', 'jpeg')}` : 'application/octet-stream';
}

/** The record with its name, type and size. Fails for a file that can't be read. */
export async function normalizeFileObject(file: FileObject): Promise<FileObject & {uri: string; name: string; type: string; size: number}> {
    const {uri, width, height} = file;
    if (!uri) {
        throw new Error('The file has no address.');
    }
    const name = cleanFileName(file.name || getFileName(uri));
    return {uri, name, type: file.type || guessType(name), size: file.size ?? (await getFileSize(uri)), width, height};
}

/** The record of a chosen file as it is sent. */
export function getDataForUpload(file: FileObject): Promise<FileObject> {
    return normalizeFileObject({...file, name: file.name || 'chat_attachment', size: file.size || undefined});
}

/** @param formatSignatures in hexadecimal. Formats made of boxes, such as HEIC, have theirs behind four bytes of length */
export async function verifyFileFormat({fileUri, formatSignatures}: {fileUri: string; formatSignatures: readonly string[]}): Promise<boolean> {
    const start = Array.from(await readFirstBytes(fileUri, 16), (byte) => byte.toString(16).padStart(2, '0')).join('');
    return formatSignatures.some((signature) => start.startsWith(signature) || start.startsWith(signature, 8));
}
