/*
 * Reports in Italian that loading more messages failed, and offers a retry.
 */
import type {TranslationTable} from '../../types';

export const listBoundary: TranslationTable['listBoundary'] = {
    errorMessage: 'Si è verificato un errore durante il caricamento di altri messaggi.',
    tryAgain: 'Riprova',
};
