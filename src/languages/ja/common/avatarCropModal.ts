/*
 * Supplies the Japanese title, instructions and rotate label for editing a photo.
 */
import type {TranslationTable} from '../../types';

export const avatarCropModal: TranslationTable['avatarCropModal'] = {
    description: '残したい部分が枠に収まるように、画像を移動、拡大、回転してください。',
    rotate: '左に回転',
    title: '写真を編集',
};
