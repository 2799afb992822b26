/*
 * Words the problems of picking attachments: size, type, number and damage. Limits known from
 * CONST are built into fixed strings when the module loads, while limits that vary by call come in
 * as parameters.
 */
import {CONST} from '@/CONST';

/**
 * Divides the byte limit in sizeExceeded. A limit of 25,165,824 bytes reads as 24 MB, while one
 * that is no whole multiple would show its decimals.
 */
const BYTES_PER_MEGABYTE = 1_048_576;

export const attachmentPicker = {
    attachmentError: 'Attachment error',
    attachmentImageResized: 'This image has been resized for previewing. Download it for full resolution.',
    attachmentImageTooLarge: 'This image is too large to preview before uploading.',
    attachmentTooLarge: 'Attachment is too large',
    attachmentTooSmall: 'Attachment is too small',
    errorWhileSelectingCorruptedAttachment: 'This file looks damaged. Please try another one.',
    learnMoreAboutSupportedFiles: 'Learn more about supported files.',
    notAllowedExtension: 'This file type is not allowed. Please try a different file type.',
    sizeExceeded: `The attachment is larger than the ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_SIZE / BYTES_PER_MEGABYTE} MB limit.`,
    // The value has to be in megabytes already, as no division happens here.
    sizeExceededWithValue: ({maxUploadSizeInMB}: {maxUploadSizeInMB: number}) => `The files are larger than the ${maxUploadSizeInMB} MB limit.`,
    sizeNotMet: `The attachment must be larger than ${CONST.API_ATTACHMENT_VALIDATIONS.MIN_SIZE} bytes.`,
    tooManyFiles: ({fileLimit}: {fileLimit: number}) => `You can upload up to ${fileLimit} files at a time.`,
    wrongFileType: 'Invalid file type',
};
