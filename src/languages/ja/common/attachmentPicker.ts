/*
 * Supplies the Japanese wording for picking, previewing and rejecting attachments. Two size
 * messages are built once, when the module loads, from the limits in CONST; the other variable
 * messages are functions filled in by the caller on each call.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Converts the byte limit in CONST to the MB shown to the user: a limit of 10,485,760 bytes would
 * read as 10. The quotient is not rounded, so a limit that is no whole multiple shows decimals.
 */
const BYTES_PER_MEGABYTE = 1_048_576;
export const attachmentPicker: TranslationTable['attachmentPicker'] = {
    attachmentError: '添付ファイルエラー',
    attachmentImageResized: 'この画像はプレビュー用に縮小されています。元の解像度で見るにはダウンロードしてください。',
    attachmentImageTooLarge: 'この画像は大きすぎるため、アップロード前にプレビューできません。',
    attachmentTooLarge: '添付ファイルが大きすぎます',
    attachmentTooSmall: '添付ファイルが小さすぎます',
    cameraPermissionRequired: 'カメラへのアクセス',
    cameraPermissionText: 'カメラへのアクセスがないと、Ledgerra で写真を撮れません。設定で許可できます。',
    chooseDocument: 'ファイルを選択',
    chooseFromGallery: 'ギャラリーから選択',
    conversionFailed: 'この画像を変換できませんでした。もう一度お試しいただくか、別の画像を選択してください。',
    errorWhileSelectingAttachment: '添付ファイルの選択中にエラーが発生しました。もう一度お試しください。',
    errorWhileSelectingCorruptedAttachment: 'このファイルは破損しているようです。別のファイルをお試しください。',
    folderNotAllowed: 'フォルダはアップロードできません。中のファイルを選択してください。',
    leftOut: '次のファイルは除外されます：',
    learnMoreAboutSupportedFiles: '対応ファイルの詳細を見る。',
    notAllowedExtension: 'このファイル形式は使用できません。別の形式をお試しください。',
    protectedFile: 'この PDF はパスワードで保護されています。保護されていないものを選択してください。',
    sizeExceeded: `添付ファイルが上限の ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_SIZE / BYTES_PER_MEGABYTE} MB を超えています。`,
    // Expects a value already in megabytes, unlike sizeExceeded, which divides bytes itself.
    sizeExceededWithValue: ({maxUploadSizeInMB}) => `ファイルが上限の ${maxUploadSizeInMB} MB を超えています。`,
    sizeNotMet: `添付ファイルは ${CONST.API_ATTACHMENT_VALIDATIONS.MIN_SIZE} バイトより大きい必要があります。`,
    sizeExceededByOne: ({maxUploadSizeInMB}) => `このファイルは上限の ${maxUploadSizeInMB} MB を超えています。`,
    takePhoto: '写真を撮る',
    tooManyFilesTitle: 'ファイルが多すぎます',
    tooManyFiles: ({fileLimit}) => `一度にアップロードできるのは ${fileLimit} 件までです。`,
    unsupportedFileType: ({fileType}) => `${fileType} ファイルには対応していません。`,
    wrongFileType: 'ファイル形式が無効です',
};
