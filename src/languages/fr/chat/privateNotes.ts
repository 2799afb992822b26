/*
 * Supplies the French wording for private notes on a chat, including the error when saving fails.
 */
import type {TranslationTable} from '../../types';

export const privateNotes: TranslationTable['privateNotes'] = {
    title: 'Notes privées',
    explanation: 'Gardez ici des notes sur cette discussion. Vous seul(e) pouvez les voir.',
    myNote: 'Votre note',
    error: {
        genericFailureMessage: 'Les notes privées n’ont pas pu être enregistrées.',
    },
};
