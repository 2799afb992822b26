/*
 * Fixed texts for private notes, with the save failure nested under `error`.
 */
import type {TranslationTable} from '../../types';

export const privateNotes: TranslationTable['privateNotes'] = {
    title: 'Privénotities',
    explanation: 'Bewaar hier notities over deze chat. Alleen jij kunt ze zien.',
    myNote: 'Jouw notitie',
    error: {
        genericFailureMessage: 'De privénotities konden niet worden opgeslagen.',
    },
};
