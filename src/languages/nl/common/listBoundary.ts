/*
 * Supplies the Dutch error and retry label for loading more messages.
 */
import type {TranslationTable} from '../../types';

export const listBoundary: TranslationTable['listBoundary'] = {
    errorMessage: 'Er is een fout opgetreden bij het laden van meer berichten.',
    tryAgain: 'Opnieuw proberen',
};
