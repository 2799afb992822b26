import {Alert, Linking} from 'react-native';
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {type FileValidationError, getSizeLimit} from './validateAttachment';

const ERRORS = CONST.FILE_VALIDATION_ERRORS;
const BYTES_PER_MEGABYTE = 1_048_576;

export function getFileValidationErrorText(
    translate: Translate,
    error: FileValidationError,
    {fileType}: {fileType?: string} = {},
    isValidatingReceipts = false,
): {title: string; reason: string} {
    const title = translate('attachmentPicker.attachmentError');
    switch (error) {
        case ERRORS.WRONG_FILE_TYPE:
        case ERRORS.WRONG_FILE_TYPE_MULTIPLE:
            return {
                title: translate('attachmentPicker.wrongFileType'),
                reason: fileType
                    ? translate('attachmentPicker.unsupportedFileType', {fileType: fileType.toUpperCase()})
                    : translate('attachmentPicker.notAllowedExtension'),
            };
        case ERRORS.FILE_TOO_LARGE:
        case ERRORS.FILE_TOO_LARGE_MULTIPLE:
            return {
                title: translate('attachmentPicker.attachmentTooLarge'),
                reason: translate('attachmentPicker.sizeExceededByOne', {maxUploadSizeInMB: getSizeLimit(isValidatingReceipts) / BYTES_PER_MEGABYTE}),
            };
        case ERRORS.FILE_TOO_SMALL:
            return {title: translate('attachmentPicker.attachmentTooSmall'), reason: translate('attachmentPicker.sizeNotMet')};
        case ERRORS.MAX_FILE_LIMIT_EXCEEDED:
            return {
                title: translate('attachmentPicker.tooManyFilesTitle'),
                reason: translate('attachmentPicker.tooManyFiles', {fileLimit: CONST.API_ATTACHMENT_VALIDATIONS.MAX_FILE_LIMIT}),
            };
        case ERRORS.FILE_CORRUPTED:
            return {title, reason: translate('attachmentPicker.errorWhileSelectingCorruptedAttachment')};
        default:
            return {title, reason: translate(`attachmentPicker.${error}`)};
    }
}

/** On phones. A browser says itself that a camera is blocked. */
export function showCameraPermissionsAlert(translate: Translate): void {
    Alert.alert(translate('attachmentPicker.cameraPermissionRequired'), translate('attachmentPicker.cameraPermissionText'), [
        {text: translate('common.cancel'), style: 'cancel'},
        {text: translate('common.settings'), onPress: () => Linking.openSettings()},
    ]);
}
