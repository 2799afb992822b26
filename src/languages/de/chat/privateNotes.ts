/*
 * Holds the German texts for private notes on a chat, including the error for a failed save.
 */
import type {TranslationTable} from '../../types';

export const privateNotes: TranslationTable['privateNotes'] = {
    title: 'Private Notizen',
    explanation: 'Mach dir hier Notizen zu diesem Chat. Nur du kannst sie sehen.',
    myNote: 'Deine Notiz',
    error: {
        genericFailureMessage: 'Private Notizen konnten nicht gespeichert werden.',
    },
};
