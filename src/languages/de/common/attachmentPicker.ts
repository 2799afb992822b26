/*
 * German texts for choosing, checking and refusing attachments. Two size texts are built when the
 * module loads, from the byte limits in CONST, while the texts with parameters are built per call
 * from limits the caller passes in. A changed constant therefore reaches the fixed texts without
 * an edit here, but callers supply their own numbers for the others.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Equals 1024 * 1024, so a limit of 10485760 bytes prints as 10 MB. The quotient is not rounded,
 * so a limit that is no whole multiple would show decimals.
 */
const BYTES_PER_MEGABYTE = 1_048_576;

export const attachmentPicker: TranslationTable['attachmentPicker'] = {
    attachmentError: 'Fehler beim Anhang',
    attachmentImageResized: 'Dieses Bild wurde für die Vorschau verkleinert. Lade es herunter, um es in voller Auflösung zu sehen.',
    attachmentImageTooLarge: 'Dieses Bild ist zu groß für eine Vorschau vor dem Hochladen.',
    attachmentTooLarge: 'Anhang zu groß',
    attachmentTooSmall: 'Anhang zu klein',
    cameraPermissionRequired: 'Kamerazugriff',
    cameraPermissionText: 'Ohne Zugriff auf deine Kamera kann Ledgerra keine Fotos aufnehmen. Du kannst ihn in den Einstellungen erlauben.',
    chooseDocument: 'Datei auswählen',
    chooseFromGallery: 'Aus Galerie auswählen',
    conversionFailed: 'Dieses Bild konnte nicht umgewandelt werden. Bitte versuche es erneut oder wähle ein anderes.',
    errorWhileSelectingAttachment: 'Beim Auswählen des Anhangs ist ein Fehler aufgetreten. Bitte versuche es erneut.',
    errorWhileSelectingCorruptedAttachment: 'Diese Datei scheint beschädigt zu sein. Bitte versuche es mit einer anderen.',
    folderNotAllowed: 'Ordner können nicht hochgeladen werden. Bitte wähle die Dateien darin aus.',
    leftOut: 'Diese werden ausgelassen:',
    learnMoreAboutSupportedFiles: 'Mehr über unterstützte Dateien erfahren.',
    notAllowedExtension: 'Dieser Dateityp ist nicht erlaubt. Bitte versuche es mit einem anderen.',
    protectedFile: 'Dieses PDF ist mit einem Passwort geschützt. Bitte wähle eines ohne Passwort.',
    sizeExceeded: `Der Anhang überschreitet das Limit von ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_SIZE / BYTES_PER_MEGABYTE} MB.`,
    // Plural wording for several files; sizeExceededByOne is the singular counterpart. The value
    // is already in megabytes and is not divided here.
    sizeExceededWithValue: ({maxUploadSizeInMB}) => `Die Dateien überschreiten das Limit von ${maxUploadSizeInMB} MB.`,
    sizeNotMet: `Der Anhang muss größer als ${CONST.API_ATTACHMENT_VALIDATIONS.MIN_SIZE} Byte sein.`,
    sizeExceededByOne: ({maxUploadSizeInMB}) => `Die Datei überschreitet das Limit von ${maxUploadSizeInMB} MB.`,
    takePhoto: 'Foto aufnehmen',
    tooManyFilesTitle: 'Zu viele Dateien',
    // Concerns the number of files picked at once, not their size.
    tooManyFiles: ({fileLimit}) => `Du kannst bis zu ${fileLimit} Dateien auf einmal hochladen.`,
    // The type is inserted as passed, so the caller decides its spelling.
    unsupportedFileType: ({fileType}) => `Dateien vom Typ ${fileType} werden nicht unterstützt.`,
    wrongFileType: 'Ungültiger Dateityp',
};
