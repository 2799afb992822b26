/*
 * Brazilian Portuguese wording for the dialog that moves, zooms and turns a photo within its
 * frame.
 */
import type {TranslationTable} from '../../types';

export const avatarCropModal: TranslationTable['avatarCropModal'] = {
    description: 'Mova, amplie e gire a imagem até que a moldura contenha o que você quer manter.',
    rotate: 'Girar para a esquerda',
    title: 'Editar foto',
};
