/*
 * German texts for a failed file selection, worded for files rather than attachments.
 */
import type {TranslationTable} from '../../types';

export const filePicker: TranslationTable['filePicker'] = {
    errorWhileSelectingFile: 'Beim Auswählen der Datei ist ein Fehler aufgetreten. Bitte versuche es erneut.',
    fileError: 'Dateifehler',
};
