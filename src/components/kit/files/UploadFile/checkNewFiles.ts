/*
 * Decides whether a new choice of files may join those already uploaded. The checks run in the
 * order total size, number, extension, and the first that fails gives the error; after them, files
 * that are there already are dropped from the choice. Nothing is changed or stored: the caller
 * gets a new list or an error key with the params for its translation.
 */
import type {FileObject} from '@/types';

const BYTES_PER_MEGABYTE = 1_048_576;

export type UploadLimits = {
    /** Bytes of all files together. */
    totalFilesSizeLimit?: number;
    fileLimit?: number;
    /** Extensions. None means any. */
    acceptedFileTypes?: readonly string[];
};

export type UploadError =
    | {key: 'attachmentPicker.sizeExceededWithValue'; params: {maxUploadSizeInMB: number}}
    | {key: 'attachmentPicker.tooManyFiles'; params: {fileLimit: number}}
    | {key: 'attachmentPicker.notAllowedExtension'};

/**
 * `a.PDF` gives `pdf`; a name without a dot gives the whole name in lower case.
 */
const getExtension = ({name = ''}: FileObject) => name.split('.').pop()?.toLowerCase() ?? '';
/**
 * A file of unknown size adds nothing.
 */
const addUp = (files: readonly FileObject[]) => files.reduce((sum, {size = 0}) => sum + size, 0);

/** Which files of a new choice join those that are there, or why none does. */
export function checkNewFiles(
    uploadedFiles: readonly FileObject[],
    newFiles: readonly FileObject[],
    {totalFilesSizeLimit, fileLimit, acceptedFileTypes = []}: UploadLimits,
): {files: FileObject[]} | {error: UploadError} {
    // No limit or a limit of 0 skips this check.
    if (totalFilesSizeLimit && addUp(uploadedFiles) + addUp(newFiles) > totalFilesSizeLimit) {
        return {error: {key: 'attachmentPicker.sizeExceededWithValue', params: {maxUploadSizeInMB: totalFilesSizeLimit / BYTES_PER_MEGABYTE}}};
    }
    if (fileLimit && uploadedFiles.length + newFiles.length > fileLimit) {
        return {error: {key: 'attachmentPicker.tooManyFiles', params: {fileLimit}}};
    }
    const accepted = acceptedFileTypes.map((extension) => extension.toLowerCase());
    // One file of another type refuses the whole choice.
    if (accepted.length > 0 && !newFiles.every((file) => accepted.includes(getExtension(file)))) {
        return {error: {key: 'attachmentPicker.notAllowedExtension'}};
    }
    // Two different documents may have one name.
    const isKnown = (file: FileObject) => uploadedFiles.some(({name, size}) => name === file.name && size === file.size);
    return {files: newFiles.filter((file) => !isKnown(file))};
}
