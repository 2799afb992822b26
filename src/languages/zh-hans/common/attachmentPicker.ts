/*
 * Supplies the texts for choosing, checking and previewing attachments. The two general size
 * limits are read from CONST and built into their strings once, when the module loads; limits that
 * vary are passed in by the caller.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Binary megabytes, 1024 * 1024 bytes. The quotient is not rounded, so a limit of 10,485,760 bytes
 * reads as 10 MB, but one that is no exact multiple shows decimals.
 */
const BYTES_PER_MEGABYTE = 1_048_576;

export const attachmentPicker: TranslationTable['attachmentPicker'] = {
    attachmentError: '附件错误',
    attachmentImageResized: '为便于预览，此图片已缩小。下载后可查看原始分辨率。',
    attachmentImageTooLarge: '此图片太大，上传前无法预览。',
    attachmentTooLarge: '附件太大',
    attachmentTooSmall: '附件太小',
    cameraPermissionRequired: '相机权限',
    cameraPermissionText: 'Ledgerra 需要相机权限才能拍照。您可以在设置中允许。',
    chooseDocument: '选择文件',
    chooseFromGallery: '从相册中选择',
    conversionFailed: '无法转换此图片。请重试，或选择其他图片。',
    errorWhileSelectingAttachment: '选择附件时出错。请重试。',
    errorWhileSelectingCorruptedAttachment: '此文件似乎已损坏。请尝试其他文件。',
    folderNotAllowed: '无法上传文件夹。请选择其中的文件。',
    leftOut: '以下文件未添加：',
    learnMoreAboutSupportedFiles: '详细了解支持的文件类型。',
    notAllowedExtension: '不允许此文件类型。请尝试其他类型的文件。',
    protectedFile: '此 PDF 受密码保护。请选择没有密码的文件。',
    sizeExceeded: `附件超过 ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_SIZE / BYTES_PER_MEGABYTE} MB 的大小限制。`,
    // The caller passes megabytes, not bytes; nothing is converted here.
    sizeExceededWithValue: ({maxUploadSizeInMB}) => `这些文件超过 ${maxUploadSizeInMB} MB 的大小限制。`,
    sizeNotMet: `附件必须大于 ${CONST.API_ATTACHMENT_VALIDATIONS.MIN_SIZE} 字节。`,
    sizeExceededByOne: ({maxUploadSizeInMB}) => `此文件超过 ${maxUploadSizeInMB} MB 的大小限制。`,
    takePhoto: '拍照',
    tooManyFilesTitle: '文件过多',
    tooManyFiles: ({fileLimit}) => `一次最多可上传 ${fileLimit} 个文件。`,
    unsupportedFileType: ({fileType}) => `不支持 ${fileType} 文件。`,
    wrongFileType: '文件类型无效',
};
