/*
 * German texts for changing a profile or workspace picture, including the reasons an upload is
 * refused.
 */
import type {TranslationTable} from '../../types';

export const avatarWithImagePicker: TranslationTable['avatarWithImagePicker'] = {
    deleteWorkspaceError: 'Beim Löschen deines Workspace-Avatars ist leider ein unerwartetes Problem aufgetreten.',
    editImage: 'Foto bearbeiten',
    // Joins the list with commas, so ['jpg', 'png'] ends the sentence as "jpg, png."
    notAllowedExtension: ({allowedExtensions}) => `Das Profilbild muss einen der folgenden Dateitypen haben: ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Foto entfernen',
    // Height stands before width in both pairs: a minimum 80 high and 100 wide prints as 80x100.
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `Bitte lade ein Bild hoch, das größer als ${minHeightInPx}x${minWidthInPx} Pixel und kleiner als ${maxHeightInPx}x${maxWidthInPx} Pixel ist.`,
    sizeExceeded: ({maxUploadSizeInMB}) => `Das ausgewählte Bild überschreitet die maximale Größe von ${maxUploadSizeInMB} MB.`,
    uploadPhoto: 'Foto hochladen',
    viewPhoto: 'Foto ansehen',
};
