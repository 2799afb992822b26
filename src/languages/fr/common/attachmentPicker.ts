/*
 * Supplies the French texts for choosing attachments, covering permissions, file types, sizes and
 * counts. Limits come from two sources: two messages read theirs from CONST when the module loads,
 * and the others receive theirs as arguments.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * This is 1024 * 1024, used to turn the byte limit from CONST into the megabytes shown in
 * sizeExceeded. The quotient is not rounded, so a limit of 1,572,864 bytes would read "1.5 Mo".
 * MIN_SIZE is printed in bytes and needs no conversion.
 */
const BYTES_PER_MEGABYTE = 1_048_576;

export const attachmentPicker: TranslationTable['attachmentPicker'] = {
    attachmentError: 'Problème de pièce jointe',
    attachmentImageResized: 'Cette image a été réduite pour l’aperçu. Téléchargez-la pour la voir en pleine résolution.',
    attachmentImageTooLarge: 'Cette image est trop volumineuse pour être affichée avant l’envoi.',
    attachmentTooLarge: 'Pièce jointe trop volumineuse',
    attachmentTooSmall: 'Pièce jointe trop petite',
    cameraPermissionRequired: 'Accès à l’appareil photo',
    cameraPermissionText: 'Ledgerra ne peut pas prendre de photos sans accès à votre appareil photo. Vous pouvez l’autoriser dans les réglages.',
    chooseDocument: 'Choisir un fichier',
    chooseFromGallery: 'Choisir dans la galerie',
    conversionFailed: 'Cette image n’a pas pu être convertie. Veuillez réessayer ou en choisir une autre.',
    errorWhileSelectingAttachment: 'Une erreur est survenue lors du choix de la pièce jointe. Veuillez réessayer.',
    errorWhileSelectingCorruptedAttachment: 'Ce fichier semble endommagé. Veuillez en essayer un autre.',
    folderNotAllowed: 'Un dossier ne peut pas être envoyé. Veuillez choisir les fichiers qu’il contient.',
    leftOut: 'Ces fichiers sont laissés de côté :',
    learnMoreAboutSupportedFiles: 'En savoir plus sur les fichiers acceptés.',
    notAllowedExtension: 'Ce type de fichier n’est pas autorisé. Veuillez en essayer un autre.',
    protectedFile: 'Ce PDF est protégé par un mot de passe. Veuillez en choisir un sans mot de passe.',
    sizeExceeded: `La pièce jointe dépasse la limite de ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_SIZE / BYTES_PER_MEGABYTE} Mo.`,
    // Speaks of several files, while sizeExceededByOne speaks of one. Both expect a limit already
    // in megabytes.
    sizeExceededWithValue: ({maxUploadSizeInMB}) => `Les fichiers dépassent la limite de ${maxUploadSizeInMB} Mo.`,
    sizeNotMet: `La pièce jointe doit faire plus de ${CONST.API_ATTACHMENT_VALIDATIONS.MIN_SIZE} octets.`,
    sizeExceededByOne: ({maxUploadSizeInMB}) => `Le fichier dépasse la limite de ${maxUploadSizeInMB} Mo.`,
    takePhoto: 'Prendre une photo',
    tooManyFilesTitle: 'Trop de fichiers',
    // fileLimit is the highest number still accepted, as "jusqu’à" includes it.
    tooManyFiles: ({fileLimit}) => `Vous pouvez envoyer jusqu’à ${fileLimit} fichiers à la fois.`,
    unsupportedFileType: ({fileType}) => `Les fichiers ${fileType} ne sont pas pris en charge.`,
    wrongFileType: 'Type de fichier non valide',
};
