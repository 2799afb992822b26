/*
 * Supplies the Italian texts for choosing, checking and uploading attachments. Two limits come
 * from CONST and are built into their strings once, when the module loads. Limits that vary, such
 * as the upload size or the number of files, are passed to functions on each call.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * 1024 * 1024. It converts the byte limit for sizeExceeded without rounding, so a limit of
 * 10,485,760 bytes would read 10 MB, and one that is not a whole multiple would show decimals.
 */
const BYTES_PER_MEGABYTE = 1_048_576;
export const attachmentPicker: TranslationTable['attachmentPicker'] = {
    attachmentError: "Errore con l'allegato",
    attachmentImageResized: "Questa immagine è stata ridimensionata per l'anteprima. Scaricala per vederla a piena risoluzione.",
    attachmentImageTooLarge: "Questa immagine è troppo grande per l'anteprima prima del caricamento.",
    attachmentTooLarge: "L'allegato è troppo grande",
    attachmentTooSmall: "L'allegato è troppo piccolo",
    cameraPermissionRequired: 'Accesso alla fotocamera',
    cameraPermissionText: 'Ledgerra non può scattare foto senza accedere alla fotocamera. Puoi consentirlo nelle impostazioni.',
    chooseDocument: 'Scegli file',
    chooseFromGallery: 'Scegli dalla galleria',
    conversionFailed: "Non è stato possibile convertire questa immagine. Riprova o scegline un'altra.",
    errorWhileSelectingAttachment: "Si è verificato un errore durante la selezione dell'allegato. Riprova.",
    errorWhileSelectingCorruptedAttachment: 'Questo file sembra danneggiato. Provane un altro.',
    folderNotAllowed: 'Non è possibile caricare una cartella. Scegli i file che contiene.',
    leftOut: 'Questi file restano esclusi:',
    learnMoreAboutSupportedFiles: 'Scopri quali file sono supportati.',
    notAllowedExtension: 'Questo tipo di file non è consentito. Prova con un altro tipo.',
    protectedFile: 'Questo PDF è protetto da password. Scegline uno senza.',
    sizeExceeded: `L'allegato supera il limite di ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_SIZE / BYTES_PER_MEGABYTE} MB.`,
    // The limit is already in megabytes and must not be divided again. This is the wording for
    // several files; sizeExceededByOne is for one.
    sizeExceededWithValue: ({maxUploadSizeInMB}) => `I file superano il limite di ${maxUploadSizeInMB} MB.`,
    sizeNotMet: `L'allegato deve superare i ${CONST.API_ATTACHMENT_VALIDATIONS.MIN_SIZE} byte.`,
    sizeExceededByOne: ({maxUploadSizeInMB}) => `Il file supera il limite di ${maxUploadSizeInMB} MB.`,
    takePhoto: 'Scatta foto',
    tooManyFilesTitle: 'Troppi file',
    // "file" does not change in the Italian plural, so the sentence also works for a limit of 1.
    tooManyFiles: ({fileLimit}) => `Puoi caricare al massimo ${fileLimit} file alla volta.`,
    // fileType is printed as given, in the middle of the sentence.
    unsupportedFileType: ({fileType}) => `I file ${fileType} non sono supportati.`,
    wrongFileType: 'Tipo di file non valido',
};
