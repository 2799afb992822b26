/*
 * Holds the Spanish wording for private notes on a chat, with the save failure under a nested
 * error key.
 */
import type {TranslationTable} from '../../types';

export const privateNotes: TranslationTable['privateNotes'] = {
    title: 'Notas privadas',
    explanation: 'Guarda aquí notas sobre este chat. Solo tú puedes verlas.',
    myNote: 'Tu nota',
    error: {
        genericFailureMessage: 'No se han podido guardar las notas privadas.',
    },
};
