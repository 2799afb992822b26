import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {splitExtensionFromFileName} from '@/libs/ui/fileAddresses';
import {saveHeicAsJPEG} from '@/platform/heic';
import {cropOrRotateImage, getSize} from '@/platform/pictures';
import type {FileObject} from '@/types';
import {getExtension} from './fileRecords';

const {RECEIPT_MAX_SIZE} = CONST.API_ATTACHMENT_VALIDATIONS;

/** Of the longer side of a shrunk picture, in pixels. The small print of a receipt can still be read. */
const SHRUNK_LENGTH = 3000;

/** A GIF would lose its motion. */
const SHRINKABLE = ['jpg', 'jpeg', 'png', 'bmp', 'webp', 'avif', 'heic', 'heif'];

/** Many devices can't read these, however sound the file is. */
const NOT_READ_EVERYWHERE = ['heic', 'heif', 'tif', 'tiff'];

type Resolution = {width: number; height: number};

export const hasHeicOrHeifExtension = (file: FileObject): boolean => ['heic', 'heif'].includes(getExtension(file));

export const canShrink = (file: FileObject): boolean => SHRINKABLE.includes(getExtension(file));

export const getJPEGName = ({name = ''}: FileObject): string => `${splitExtensionFromFileName(name).fileName}.${CONST.IMAGE_FILE_FORMAT.JPG}`;

export async function getImageResolution({uri = ''}: FileObject): Promise<Resolution> {
    const {width, height} = await getSize(uri);
    return {width, height};
}

/** Fails for a picture that can't be decoded. Gives the size of one that can. */
export async function validateImageForCorruption(file: FileObject): Promise<Resolution | undefined> {
    return Str.isImage(file.name ?? '') && !NOT_READ_EVERYWHERE.includes(getExtension(file)) ? getImageResolution(file) : undefined;
}

export const needsShrinking = (file: FileObject): boolean => canShrink(file) && (file.size ?? 0) > RECEIPT_MAX_SIZE;

export async function resizeImageIfNeeded(file: FileObject): Promise<FileObject> {
    if (!file.uri || !needsShrinking(file)) {
        return file;
    }
    const {width, height} = await getImageResolution(file);
    const scale = SHRUNK_LENGTH / Math.max(width, height);
    const steps = scale < 1 ? [{resize: {width: Math.max(1, Math.round(width * scale))}}] : [];
    return cropOrRotateImage(file.uri, steps, {compress: 0.85, name: getJPEGName(file)});
}

type ConversionCallbacks = {
    onStart?: () => void;
    onSuccess?: (file: FileObject) => void;
    onError?: (error: unknown, file: FileObject) => void;
    onFinish?: () => void;
};

/** The result has the size of the new file, which is often twice that of its source. */
export async function convertHeicImage(file: FileObject, {onStart, onSuccess, onError, onFinish}: ConversionCallbacks = {}): Promise<void> {
    if (!hasHeicOrHeifExtension(file) || !file.uri || !file.type?.startsWith('image')) {
        onSuccess?.(file);
        return;
    }
    onStart?.();
    await saveHeicAsJPEG(file.uri, getJPEGName(file)).then(onSuccess, (error: unknown) => {
        console.error('Error converting HEIC/HEIF to JPEG:', error);
        onError?.(error, file);
    });
    onFinish?.();
}
