/*
 * Holds the Polish labels and upload errors for a profile picture, with the format, dimension and
 * size limits passed in by the caller.
 */
import type {TranslationTable} from '../../types';

export const avatarWithImagePicker: TranslationTable['avatarWithImagePicker'] = {
    deleteWorkspaceError: 'Niestety, wystąpił nieoczekiwany problem podczas usuwania awatara przestrzeni roboczej.',
    editImage: 'Edytuj zdjęcie',
    // Takes an array: ['jpg', 'png'] prints as "jpg, png".
    notAllowedExtension: ({allowedExtensions}) => `Zdjęcie profilowe musi być w jednym z tych formatów: ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Usuń zdjęcie',
    // Height comes before width in both pairs, so 80 high by 100 wide reads "80x100".
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `Prześlij obraz większy niż ${minHeightInPx}x${minWidthInPx} pikseli i mniejszy niż ${maxHeightInPx}x${maxWidthInPx} pikseli.`,
    sizeExceeded: ({maxUploadSizeInMB}) => `Wybrany obraz przekracza maksymalny rozmiar ${maxUploadSizeInMB} MB.`,
    uploadPhoto: 'Prześlij zdjęcie',
    viewPhoto: 'Pokaż zdjęcie',
};
