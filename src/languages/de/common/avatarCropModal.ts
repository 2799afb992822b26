/*
 * German texts for the dialog that moves, zooms and rotates a photo within a crop frame.
 */
import type {TranslationTable} from '../../types';

export const avatarCropModal: TranslationTable['avatarCropModal'] = {
    description: 'Verschiebe, vergrößere und drehe das Bild, bis der Rahmen den gewünschten Ausschnitt zeigt.',
    rotate: 'Nach links drehen',
    title: 'Foto bearbeiten',
};
