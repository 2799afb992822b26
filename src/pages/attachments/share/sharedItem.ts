import {Alert} from 'react-native';
import {CONST} from '@/CONST';
import {shouldValidateFile} from '@/components/attachments/receipts/getThumbnailAndImageURIs';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {Navigation} from '@/libs/Navigation';
import {cleanFileName, splitExtensionFromFileName} from '@/libs/ui/fileAddresses';
import {getFileSize} from '@/platform/pictures';
import type {ShareTempFile} from '@/types';

const TYPES = CONST.SHARE_FILE_MIMETYPE;
const {MAX_SIZE, MIN_SIZE} = CONST.API_ATTACHMENT_VALIDATIONS;

const ACCEPTED_TYPES: readonly string[] = Object.values(TYPES);
const RECEIPT_TYPES: readonly string[] = [
    TYPES.JPG,
    TYPES.JPEG,
    TYPES.GIF,
    TYPES.PNG,
    TYPES.HEIC,
    TYPES.IMG,
    TYPES.PDF,
    TYPES.MSWORD,
    TYPES.DOCX,
    TYPES.RTF,
    TYPES.HTML,
    TYPES.XML,
];

export type ShareError = [title: PlainTranslationKey, message: PlainTranslationKey];

export const WRONG_TYPE: ShareError = ['attachmentPicker.wrongFileType', 'attachmentPicker.notAllowedExtension'];
export const CORRUPTED: ShareError = ['attachmentPicker.attachmentError', 'attachmentPicker.errorWhileSelectingCorruptedAttachment'];

export const isAccepted = ({mimeType}: ShareTempFile): boolean => ACCEPTED_TYPES.includes(mimeType);

export const isText = (item: ShareTempFile | undefined): boolean => item?.mimeType === TYPES.TXT;

export const canBeReceipt = ({mimeType, content}: ShareTempFile): boolean =>
    RECEIPT_TYPES.includes(mimeType) && !!splitExtensionFromFileName(content).fileExtension;

export const toFileRecord = ({id, content, mimeType}: ShareTempFile) => ({name: cleanFileName(id), uri: content, type: mimeType});

export const getSharedItem = (): ShareTempFile | undefined => Korund.get(KORUNDKEYS.SHARE_TEMP_FILE);

/** What is sent. Nothing for a text, or while a picture is still being converted. */
export function getSharedFile(): ReturnType<typeof toFileRecord> | undefined {
    const item = getSharedItem();
    if (!item || isText(item)) {
        return undefined;
    }
    if (!shouldValidateFile(item)) {
        return toFileRecord(item);
    }
    const {uri, name = '', type = ''} = Korund.get(KORUNDKEYS.VALIDATED_FILE_OBJECT) ?? {};
    return uri ? {uri, name, type} : undefined;
}

export async function findSizeError(uri: string): Promise<ShareError | undefined> {
    const size = await getFileSize(uri).catch(() => undefined);
    if (size === undefined) {
        return CORRUPTED;
    }
    if (size > MAX_SIZE) {
        return ['attachmentPicker.attachmentTooLarge', 'attachmentPicker.sizeExceeded'];
    }
    return size < MIN_SIZE ? ['attachmentPicker.attachmentTooSmall', 'attachmentPicker.sizeNotMet'] : undefined;
}

/** Going there as to any page would leave the share open beneath it. */
export const leaveForHome = (): void => Navigation.resetToHome();

/** Ends the flow. The alert stands over the home screen. */
export function showErrorAlert(title: string, message: string): void {
    Alert.alert(title, message, [{onPress: leaveForHome}]);
    leaveForHome();
}
