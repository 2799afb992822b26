/*
 * Supplies two Dutch errors for choosing a file, one of which invites a retry.
 */
import type {TranslationTable} from '../../types';

export const filePicker: TranslationTable['filePicker'] = {
    errorWhileSelectingFile: 'Er is een fout opgetreden bij het kiezen van een bestand. Probeer het opnieuw.',
    fileError: 'Fout met bestand',
};
