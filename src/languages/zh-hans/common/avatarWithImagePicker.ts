/*
 * Texts for viewing, replacing and removing an avatar, with errors that state the allowed types,
 * dimensions and size.
 */
import type {TranslationTable} from '../../types';

export const avatarWithImagePicker: TranslationTable['avatarWithImagePicker'] = {
    deleteWorkspaceError: '抱歉，删除工作区头像时出现意外问题。',
    editImage: '编辑照片',
    notAllowedExtension: ({allowedExtensions}) => `头像必须是以下类型之一：${allowedExtensions.join(', ')}。`,
    removePhoto: '移除照片',
    // Height comes before width in both pairs, so a minimum height of 80 and width of 100 reads
    // 80x100.
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `请上传大于 ${minHeightInPx}x${minWidthInPx} 像素且小于 ${maxHeightInPx}x${maxWidthInPx} 像素的图片。`,
    sizeExceeded: ({maxUploadSizeInMB}) => `所选图片超过 ${maxUploadSizeInMB} MB 的大小上限。`,
    uploadPhoto: '上传照片',
    viewPhoto: '查看照片',
};
