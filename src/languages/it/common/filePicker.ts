/*
 * Reports in Italian that choosing or reading a file went wrong.
 */
import type {TranslationTable} from '../../types';

export const filePicker: TranslationTable['filePicker'] = {
    errorWhileSelectingFile: 'Si è verificato un errore durante la selezione del file. Riprova.',
    fileError: 'Errore con il file',
};
