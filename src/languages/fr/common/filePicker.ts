/*
 * Contains the French title and message for a failed file selection.
 */
import type {TranslationTable} from '../../types';

export const filePicker: TranslationTable['filePicker'] = {
    errorWhileSelectingFile: 'Une erreur est survenue lors du choix du fichier. Veuillez réessayer.',
    fileError: 'Problème de fichier',
};
