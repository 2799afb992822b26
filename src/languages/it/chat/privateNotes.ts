/*
 * Italian texts for notes on a chat that only their writer sees.
 */
import type {TranslationTable} from '../../types';

export const privateNotes: TranslationTable['privateNotes'] = {
    title: 'Note private',
    explanation: 'Tieni qui le tue note su questa chat. Le vedi solo tu.',
    myNote: 'La tua nota',
    error: {
        genericFailureMessage: 'Non è stato possibile salvare le note private.',
    },
};
