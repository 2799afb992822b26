import {CONST} from '@/CONST';
import type {FileObject, ValueOf} from '@/types';
import {cleanFileObject, cleanFileObjectName, type DraggedItem, getExtension, isFolder} from './fileRecords';
import {canShrink, hasHeicOrHeifExtension, validateImageForCorruption} from './pictureFiles';

const {FILE_VALIDATION_ERRORS: ERRORS, API_ATTACHMENT_VALIDATIONS: LIMITS} = CONST;
const RECEIPT_TYPES: readonly string[] = LIMITS.RECEIPT_ALLOWED_FILE_TYPES;

export type FileValidationError = ValueOf<typeof ERRORS>;

export type FileValidationOptions = {isValidatingMultipleFiles?: boolean; isValidatingReceipts?: boolean};

export const getSizeLimit = (isReceipt: boolean | undefined): number => (isReceipt ? LIMITS.RECEIPT_MAX_SIZE : LIMITS.MAX_SIZE);

/** What is wrong with a file's type or size. No picture that can be shrunk is too large. */
export function validateAttachment(
    file: FileObject,
    {isValidatingMultipleFiles, isValidatingReceipts}: FileValidationOptions = {},
): FileValidationError | undefined {
    if (isValidatingReceipts && !RECEIPT_TYPES.includes(getExtension(file)) && !hasHeicOrHeifExtension(file)) {
        return isValidatingMultipleFiles ? ERRORS.WRONG_FILE_TYPE_MULTIPLE : ERRORS.WRONG_FILE_TYPE;
    }
    if (file.size === undefined) {
        return undefined;
    }
    if (file.size > getSizeLimit(isValidatingReceipts) && !canShrink(file)) {
        return isValidatingMultipleFiles ? ERRORS.FILE_TOO_LARGE_MULTIPLE : ERRORS.FILE_TOO_LARGE;
    }
    return file.size < LIMITS.MIN_SIZE ? ERRORS.FILE_TOO_SMALL : undefined;
}

export type AttachmentValidation =
    | {isValid: true; fileType: 'uri' | 'file'; source: string; file: FileObject}
    | {isValid: false; error: 'fileDoesNotExist' | 'fileInvalid' | 'error' | 'tooLarge' | 'tooSmall'};

const isDraggedItem = (input: FileObject | DraggedItem): input is DraggedItem => 'getAsFile' in input;

/** The last look at a file before it is shown for sending. Never fails. */
export async function validateAttachmentFile(input: FileObject | File | DraggedItem | undefined): Promise<AttachmentValidation> {
    if (!input || (isDraggedItem(input) && isFolder(input))) {
        return {isValid: false, error: 'fileDoesNotExist'};
    }
    const given = isDraggedItem(input) ? input.getAsFile?.() : input;
    const isBrowserFile = typeof File !== 'undefined' && given instanceof File;
    const file = isBrowserFile ? cleanFileObjectName(cleanFileObject(given)) : given;
    if (!file || !('uri' in file) || !file.uri) {
        return {isValid: false, error: 'fileInvalid'};
    }
    try {
        await validateImageForCorruption(file);
    } catch {
        return {isValid: false, error: 'error'};
    }
    if (file.size && (file.size > LIMITS.MAX_SIZE || file.size < LIMITS.MIN_SIZE)) {
        return {isValid: false, error: file.size > LIMITS.MAX_SIZE ? 'tooLarge' : 'tooSmall'};
    }
    return {isValid: true, fileType: isBrowserFile ? 'file' : 'uri', source: file.uri, file};
}
