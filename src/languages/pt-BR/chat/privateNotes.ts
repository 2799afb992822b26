/*
 * Supplies the Brazilian Portuguese wording for notes on a chat that just their writer can see.
 */
import type {TranslationTable} from '../../types';

export const privateNotes: TranslationTable['privateNotes'] = {
    title: 'Notas privadas',
    explanation: 'Guarde aqui notas sobre este chat. Só você pode vê-las.',
    myNote: 'Sua nota',
    error: {
        genericFailureMessage: 'Não foi possível salvar as notas privadas.',
    },
};
