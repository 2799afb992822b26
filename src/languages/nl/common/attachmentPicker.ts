/*
 * Dutch texts for choosing and uploading attachments: the menu, the camera permission and the
 * reasons a file is refused. Two size limits are read from the shared constants and put into fixed
 * strings when the module loads. The other limits are passed in per call, already in megabytes.
 * The caller chooses between the wording for one file and for several.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * 1024 * 1024, used to turn the limit in bytes into megabytes.
 */
const BYTES_PER_MEGABYTE = 1_048_576;

/**
 * The maximum is divided but not rounded: 10,485,760 bytes would show as 10, while a limit that
 * isn't a whole number of megabytes would show decimals. The minimum stays in bytes.
 */
export const attachmentPicker: TranslationTable['attachmentPicker'] = {
    attachmentError: 'Fout met bijlage',
    attachmentImageResized: 'Deze afbeelding is verkleind voor het voorbeeld. Download de afbeelding voor de volledige resolutie.',
    attachmentImageTooLarge: 'Deze afbeelding is te groot voor een voorbeeld vóór het uploaden.',
    attachmentTooLarge: 'Bijlage is te groot',
    attachmentTooSmall: 'Bijlage is te klein',
    cameraPermissionRequired: 'Cameratoegang',
    cameraPermissionText: "Ledgerra kan geen foto's maken zonder toegang tot je camera. Je kunt dit toestaan in de instellingen.",
    chooseDocument: 'Bestand kiezen',
    chooseFromGallery: 'Kiezen uit galerij',
    conversionFailed: 'Deze foto kon niet worden omgezet. Probeer het opnieuw of kies een andere.',
    errorWhileSelectingAttachment: 'Er is een fout opgetreden bij het kiezen van een bijlage. Probeer het opnieuw.',
    errorWhileSelectingCorruptedAttachment: 'Dit bestand lijkt beschadigd. Probeer een ander bestand.',
    folderNotAllowed: 'Je kunt geen map uploaden. Kies de bestanden in de map.',
    leftOut: 'Deze worden overgeslagen:',
    learnMoreAboutSupportedFiles: 'Meer informatie over ondersteunde bestanden.',
    notAllowedExtension: 'Dit bestandstype is niet toegestaan. Probeer een ander bestandstype.',
    protectedFile: 'Deze pdf is beveiligd met een wachtwoord. Kies een pdf zonder wachtwoord.',
    sizeExceeded: `De bijlage is groter dan de limiet van ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_SIZE / BYTES_PER_MEGABYTE} MB.`,
    // For several files at once; sizeExceededByOne is the counterpart for one file.
    sizeExceededWithValue: ({maxUploadSizeInMB}) => `De bestanden zijn groter dan de limiet van ${maxUploadSizeInMB} MB.`,
    sizeNotMet: `De bijlage moet groter zijn dan ${CONST.API_ATTACHMENT_VALIDATIONS.MIN_SIZE} bytes.`,
    sizeExceededByOne: ({maxUploadSizeInMB}) => `Het bestand is groter dan de limiet van ${maxUploadSizeInMB} MB.`,
    takePhoto: 'Foto maken',
    tooManyFilesTitle: 'Te veel bestanden',
    // The noun is always plural, so the wording assumes a limit above 1.
    tooManyFiles: ({fileLimit}) => `Je kunt maximaal ${fileLimit} bestanden tegelijk uploaden.`,
    // The type is joined to the noun with a hyphen, as in "HEIC-bestanden".
    unsupportedFileType: ({fileType}) => `${fileType}-bestanden worden niet ondersteund.`,
    wrongFileType: 'Ongeldig bestandstype',
};
