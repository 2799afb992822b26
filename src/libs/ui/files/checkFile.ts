import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {getVideoSize} from '@/platform/video/getVideoSize';
import type {FileObject} from '@/types';
import {normalizeFileObject} from './fileRecords';
import {convertHeicImage, hasHeicOrHeifExtension, needsShrinking, resizeImageIfNeeded, validateImageForCorruption} from './pictureFiles';
import {type FileValidationError, type FileValidationOptions, validateAttachment} from './validateAttachment';

const ERRORS = CONST.FILE_VALIDATION_ERRORS;

/** Without an error the file is ready to be sent, and may be another than the given one. */
export type CheckedFile = {file: FileObject; error?: FileValidationError};

type Helpers = {
    /** Told before a step that may take seconds. */
    onLongWork: () => void;
    findPDFError: (uri: string) => Promise<FileValidationError | undefined>;
};

async function preparePicture(file: FileObject): Promise<FileObject> {
    return resizeImageIfNeeded(await new Promise<FileObject>((onSuccess, onError) => convertHeicImage(file, {onSuccess, onError})));
}

/** The size gives a message its height, which so doesn't change once the file has been uploaded. */
async function measure(file: FileObject & {uri: string; type: string}): Promise<Pick<FileObject, 'width' | 'height'> | undefined> {
    return file.type.startsWith('video') && !file.width ? getVideoSize(file.uri) : validateImageForCorruption(file);
}

/** Checks one file, converts it and shrinks it. Never fails. */
export async function checkFile(given: FileObject, options: FileValidationOptions, {onLongWork, findPDFError}: Helpers): Promise<CheckedFile> {
    const file = await normalizeFileObject(given)
        .then(async (record) => ({...record, ...(await measure(record))}))
        .catch(() => undefined);
    if (!file) {
        return {file: given, error: ERRORS.FILE_CORRUPTED};
    }
    const error = validateAttachment(file, options);
    if (error) {
        return {file, error};
    }
    if (Str.isPDF(file.name)) {
        onLongWork();
        return {file, error: await findPDFError(file.uri)};
    }
    if (!hasHeicOrHeifExtension(file) && !needsShrinking(file)) {
        return {file};
    }
    onLongWork();
    try {
        return {file: await preparePicture(hasHeicOrHeifExtension(file) ? {...file, type: 'image/heic'} : file)};
    } catch {
        return {file, error: ERRORS.CONVERSION_FAILED};
    }
}
