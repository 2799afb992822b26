import type {TranslationTable} from '../../types';

export const avatarCropModal: TranslationTable['avatarCropModal'] = {
    description: 'Mueve, amplía y gira la imagen hasta que el marco muestre lo que quieres conservar.',
    rotate: 'Girar a la izquierda',
    title: 'Editar foto',
};
