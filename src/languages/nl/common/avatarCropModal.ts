/*
 * Dutch title, instruction and rotate label for editing a photo in a crop frame.
 */
import type {TranslationTable} from '../../types';

export const avatarCropModal: TranslationTable['avatarCropModal'] = {
    description: 'Verplaats, zoom en draai de foto tot in het kader staat wat je wilt houden.',
    rotate: 'Linksom draaien',
    title: 'Foto bewerken',
};
