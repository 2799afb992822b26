/*
 * Provides the Polish texts for picking, photographing and checking attachments. Two size messages
 * are finished once at load from the configured limits, while the messages written as functions
 * get their limit or file type from the caller at display time.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Divides the configured byte limit into megabytes: 10485760 bytes gives 10. Nothing rounds the
 * result, so a limit of 1572864 would print as 1.5.
 */
const BYTES_PER_MEGABYTE = 1_048_576;

export const attachmentPicker: TranslationTable['attachmentPicker'] = {
    attachmentError: 'Błąd załącznika',
    attachmentImageResized: 'Ten obraz został zmniejszony na potrzeby podglądu. Pobierz go, aby zobaczyć pełną rozdzielczość.',
    attachmentImageTooLarge: 'Ten obraz jest za duży, aby wyświetlić jego podgląd przed przesłaniem.',
    attachmentTooLarge: 'Załącznik jest za duży',
    attachmentTooSmall: 'Załącznik jest za mały',
    cameraPermissionRequired: 'Dostęp do aparatu',
    cameraPermissionText: 'Ledgerra nie może robić zdjęć bez dostępu do aparatu. Możesz na to zezwolić w ustawieniach.',
    chooseDocument: 'Wybierz plik',
    chooseFromGallery: 'Wybierz z galerii',
    conversionFailed: 'Nie udało się przekonwertować tego zdjęcia. Spróbuj ponownie lub wybierz inne.',
    errorWhileSelectingAttachment: 'Wystąpił błąd podczas wybierania załącznika. Spróbuj ponownie.',
    errorWhileSelectingCorruptedAttachment: 'Ten plik wygląda na uszkodzony. Wybierz inny.',
    folderNotAllowed: 'Nie można przesłać folderu. Wybierz pliki, które się w nim znajdują.',
    leftOut: 'Pominięto:',
    learnMoreAboutSupportedFiles: 'Dowiedz się więcej o obsługiwanych plikach.',
    notAllowedExtension: 'Ten typ pliku jest niedozwolony. Wybierz plik innego typu.',
    protectedFile: 'Ten plik PDF jest chroniony hasłem. Wybierz plik bez hasła.',
    sizeExceeded: `Załącznik przekracza limit ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_SIZE / BYTES_PER_MEGABYTE} MB.`,
    // Expects megabytes already, so passing bytes would print a huge number. This wording speaks
    // of several files, while sizeExceededByOne speaks of one.
    sizeExceededWithValue: ({maxUploadSizeInMB}) => `Pliki przekraczają limit ${maxUploadSizeInMB} MB.`,
    sizeNotMet: `Załącznik musi mieć więcej niż ${CONST.API_ATTACHMENT_VALIDATIONS.MIN_SIZE} bajtów.`,
    sizeExceededByOne: ({maxUploadSizeInMB}) => `Plik przekracza limit ${maxUploadSizeInMB} MB.`,
    takePhoto: 'Zrób zdjęcie',
    tooManyFilesTitle: 'Za dużo plików',
    // The form "plików" agrees with limits such as 5 or 30.
    tooManyFiles: ({fileLimit}) => `Jednorazowo możesz przesłać maksymalnie ${fileLimit} plików.`,
    unsupportedFileType: ({fileType}) => `Pliki ${fileType} nie są obsługiwane.`,
    wrongFileType: 'Nieprawidłowy typ pliku',
};
