/*
 * Gives the French instructions and button texts for cropping a photo.
 */
import type {TranslationTable} from '../../types';

export const avatarCropModal: TranslationTable['avatarCropModal'] = {
    description: 'Déplacez, agrandissez et tournez l’image jusqu’à ce que le cadre contienne ce que vous voulez garder.',
    rotate: 'Tourner à gauche',
    title: 'Modifier la photo',
};
