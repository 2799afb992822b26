import {CONST} from '@/CONST';

const BYTES_PER_MEGABYTE = 1_048_576;

export const attachmentPicker = {
    attachmentError: 'Attachment error',
    attachmentImageResized: 'This image has been resized for previewing. Download it for full resolution.',
    attachmentImageTooLarge: 'This image is too large to preview before uploading.',
    attachmentTooLarge: 'Attachment is too large',
    attachmentTooSmall: 'Attachment is too small',
    cameraPermissionRequired: 'Camera access',
    cameraPermissionText: "Ledgerra can't take photos without access to your camera. You can allow it in the settings.",
    chooseDocument: 'Choose file',
    chooseFromGallery: 'Choose from gallery',
    conversionFailed: "This picture couldn't be converted. Please try again, or choose another one.",
    errorWhileSelectingAttachment: 'An error occurred while selecting an attachment. Please try again.',
    errorWhileSelectingCorruptedAttachment: 'This file looks damaged. Please try another one.',
    folderNotAllowed: "A folder can't be uploaded. Please choose the files in it.",
    leftOut: 'These are left out:',
    learnMoreAboutSupportedFiles: 'Learn more about supported files.',
    notAllowedExtension: 'This file type is not allowed. Please try a different file type.',
    protectedFile: 'This PDF is protected by a password. Please choose one without.',
    sizeExceeded: `The attachment is larger than the ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_SIZE / BYTES_PER_MEGABYTE} MB limit.`,
    sizeExceededWithValue: ({maxUploadSizeInMB}: {maxUploadSizeInMB: number}) => `The files are larger than the ${maxUploadSizeInMB} MB limit.`,
    sizeNotMet: `The attachment must be larger than ${CONST.API_ATTACHMENT_VALIDATIONS.MIN_SIZE} bytes.`,
    sizeExceededByOne: ({maxUploadSizeInMB}: {maxUploadSizeInMB: number}) => `The file is larger than the ${maxUploadSizeInMB} MB limit.`,
    takePhoto: 'Take photo',
    tooManyFilesTitle: 'Too many files',
    tooManyFiles: ({fileLimit}: {fileLimit: number}) => `You can upload up to ${fileLimit} files at a time.`,
    unsupportedFileType: ({fileType}: {fileType: string}) => `${fileType} files are not supported.`,
    wrongFileType: 'Invalid file type',
};
