/*
 * Provides the French texts for choosing, viewing and removing a picture, with messages for files
 * of the wrong type or size.
 */
import type {TranslationTable} from '../../types';

export const avatarWithImagePicker: TranslationTable['avatarWithImagePicker'] = {
    deleteWorkspaceError: 'Désolé, un problème inattendu est survenu lors de la suppression de l’avatar de votre espace de travail.',
    editImage: 'Modifier la photo',
    // Takes an array and joins it here: jpg and png give "jpg, png."
    notAllowedExtension: ({allowedExtensions}) => `La photo de profil doit être de l’un des types suivants : ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Supprimer la photo',
    // Height is printed before width in both pairs, so the minimum and maximum must be changed
    // together to stay comparable.
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `Veuillez choisir une image de plus de ${minHeightInPx}x${minWidthInPx} pixels et de moins de ${maxHeightInPx}x${maxWidthInPx} pixels.`,
    sizeExceeded: ({maxUploadSizeInMB}) => `L’image choisie dépasse la taille maximale de ${maxUploadSizeInMB} Mo.`,
    uploadPhoto: 'Ajouter une photo',
    viewPhoto: 'Voir la photo',
};
