/*
 * Words the private notes of a chat in Polish, with the error for a failed save.
 */
import type {TranslationTable} from '../../types';

export const privateNotes: TranslationTable['privateNotes'] = {
    title: 'Prywatne notatki',
    explanation: 'Zapisuj tu notatki o tym czacie. Widzisz je tylko Ty.',
    myNote: 'Twoja notatka',
    error: {
        genericFailureMessage: 'Nie udało się zapisać prywatnych notatek.',
    },
};
