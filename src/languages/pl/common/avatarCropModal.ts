/*
 * Labels the photo editor in Polish, where the picture is moved, zoomed and rotated.
 */
import type {TranslationTable} from '../../types';

export const avatarCropModal: TranslationTable['avatarCropModal'] = {
    description: 'Przesuń, powiększ i obróć zdjęcie tak, aby w ramce znalazło się to, co chcesz zachować.',
    rotate: 'Obróć w lewo',
    title: 'Edytuj zdjęcie',
};
