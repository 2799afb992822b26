import {CONST} from '@/CONST';
import {getSize} from '@/platform/pictures';
import type {FileObject} from '@/types';
import {splitExtensionFromFileName} from './fileAddresses';

const BYTES_PER_MEGABYTE = 1_048_576;

/** What a picture fails by, with the values that its message names. */
export type AvatarError =
    | {errorKey: 'avatarWithImagePicker.notAllowedExtension'; errorParams: {allowedExtensions: readonly string[]}}
    | {errorKey: 'avatarWithImagePicker.sizeExceeded'; errorParams: {maxUploadSizeInMB: number}}
    | {errorKey: 'attachmentPicker.errorWhileSelectingCorruptedAttachment'; errorParams: Record<string, never>}
    | {
          errorKey: 'avatarWithImagePicker.resolutionConstraints';
          errorParams: {minHeightInPx: number; minWidthInPx: number; maxHeightInPx: number; maxWidthInPx: number};
      };

export type AvatarValidation = {isValid: true} | ({isValid: false} & AvatarError);

const ALLOWED_EXTENSIONS: readonly string[] = CONST.AVATAR_ALLOWED_EXTENSIONS;
const isWithin = (length: number, least: number, most: number) => length >= least && length <= most;

export const isValidExtension = ({name = ''}: FileObject): boolean => ALLOWED_EXTENSIONS.includes(splitExtensionFromFileName(name).fileExtension);

export const isValidSize = ({size = 0}: FileObject): boolean => size < CONST.AVATAR_MAX_ATTACHMENT_SIZE;

const hasGoodSize = ({width, height}: {width: number; height: number}) =>
    isWithin(height, CONST.AVATAR_MIN_HEIGHT_PX, CONST.AVATAR_MAX_HEIGHT_PX) && isWithin(width, CONST.AVATAR_MIN_WIDTH_PX, CONST.AVATAR_MAX_WIDTH_PX);

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const isValidResolution = ({uri = ''}: FileObject): Promise<boolean> => getSize(uri).then(hasGoodSize, () => false);

/** Whether a chosen file can become a picture of somebody, before it is cropped. */
export async function validateAvatarImage(file: FileObject): Promise<AvatarValidation> {
    if (!isValidExtension(file)) {
        return {isValid: false, errorKey: 'avatarWithImagePicker.notAllowedExtension', errorParams: {allowedExtensions: ALLOWED_EXTENSIONS}};
    }
    if (!isValidSize(file)) {
        return {
            isValid: false,
            errorKey: 'avatarWithImagePicker.sizeExceeded',
            errorParams: {maxUploadSizeInMB: CONST.AVATAR_MAX_ATTACHMENT_SIZE / BYTES_PER_MEGABYTE},
        };
    }
    const picture = await getSize(file.uri ?? '').catch(() => undefined);
    if (!picture) {
        return {isValid: false, errorKey: 'attachmentPicker.errorWhileSelectingCorruptedAttachment', errorParams: {}};
    }
    if (!hasGoodSize(picture)) {
        return {
            isValid: false,
            errorKey: 'avatarWithImagePicker.resolutionConstraints',
            errorParams: {
                minHeightInPx: CONST.AVATAR_MIN_HEIGHT_PX,
                minWidthInPx: CONST.AVATAR_MIN_WIDTH_PX,
                maxHeightInPx: CONST.AVATAR_MAX_HEIGHT_PX,
                maxWidthInPx: CONST.AVATAR_MAX_WIDTH_PX,
            },
        };
    }
    return {isValid: true};
}
