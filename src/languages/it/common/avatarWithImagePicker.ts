/*
 * Holds the Italian texts for changing a profile or workspace picture, including the upload
 * limits, which the caller passes in.
 */
import type {TranslationTable} from '../../types';

export const avatarWithImagePicker: TranslationTable['avatarWithImagePicker'] = {
    deleteWorkspaceError: "Si è verificato un problema imprevisto durante l'eliminazione dell'avatar del workspace.",
    editImage: 'Modifica foto',
    // The list becomes one phrase here: ['jpg', 'png'] ends the sentence with "jpg, png."
    notAllowedExtension: ({allowedExtensions}) => `L'immagine del profilo deve essere di uno di questi tipi: ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Rimuovi foto',
    // Height comes before width in both pairs, so swapping them would mislead the user.
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `Carica un'immagine più grande di ${minHeightInPx}x${minWidthInPx} pixel e più piccola di ${maxHeightInPx}x${maxWidthInPx} pixel.`,
    sizeExceeded: ({maxUploadSizeInMB}) => `L'immagine selezionata supera la dimensione massima di ${maxUploadSizeInMB} MB.`,
    uploadPhoto: 'Carica foto',
    viewPhoto: 'Vedi foto',
};
