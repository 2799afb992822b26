/*
 * Dutch texts for viewing, uploading, editing and removing a profile or workspace picture, with
 * the errors for a wrong type, resolution or size.
 */
import type {TranslationTable} from '../../types';

export const avatarWithImagePicker: TranslationTable['avatarWithImagePicker'] = {
    deleteWorkspaceError: 'Sorry, er ging onverwacht iets mis bij het verwijderen van de avatar van je werkruimte.',
    editImage: 'Foto bewerken',
    // The extensions arrive as a list and are joined with commas: jpg and png give "jpg, png".
    notAllowedExtension: ({allowedExtensions}) => `De profielfoto moet een van deze bestandstypen hebben: ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Foto verwijderen',
    // Height comes before width in both pairs, so a minimum height of 80 and width of 100 reads
    // "80x100".
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `Upload een afbeelding die groter is dan ${minHeightInPx}x${minWidthInPx} pixels en kleiner dan ${maxHeightInPx}x${maxWidthInPx} pixels.`,
    // The limit must already be in megabytes, as nothing is converted here.
    sizeExceeded: ({maxUploadSizeInMB}) => `De gekozen afbeelding is groter dan het maximum van ${maxUploadSizeInMB} MB.`,
    uploadPhoto: 'Foto uploaden',
    viewPhoto: 'Foto bekijken',
};
