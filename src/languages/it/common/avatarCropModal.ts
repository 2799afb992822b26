/*
 * Gives the Italian texts for adjusting a photo: instructions, a rotate label and the title.
 */
import type {TranslationTable} from '../../types';

export const avatarCropModal: TranslationTable['avatarCropModal'] = {
    description: "Sposta, ingrandisci e ruota l'immagine finché nella cornice c'è ciò che vuoi tenere.",
    rotate: 'Ruota a sinistra',
    title: 'Modifica foto',
};
