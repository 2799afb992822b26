/*
 * Gives the Polish title and message for a failed file selection.
 */
import type {TranslationTable} from '../../types';

export const filePicker: TranslationTable['filePicker'] = {
    errorWhileSelectingFile: 'Wystąpił błąd podczas wybierania pliku. Spróbuj ponownie.',
    fileError: 'Błąd pliku',
};
