/*
 * Labels the dialog for moving, zooming and rotating a picture before it is used.
 */
import type {TranslationTable} from '../../types';

export const avatarCropModal: TranslationTable['avatarCropModal'] = {
    description: '移动、缩放和旋转图片，让要保留的部分位于框内。',
    rotate: '向左旋转',
    title: '编辑照片',
};
