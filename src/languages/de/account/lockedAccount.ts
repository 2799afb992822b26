/*
 * Holds the German message shown when a locked account prevents an action.
 */
import type {TranslationTable} from '../../types';

export const lockedAccount: TranslationTable['lockedAccount'] = {
    title: 'Gesperrtes Konto',
    description: 'Du kannst diese Aktion nicht ausführen, weil dein Konto gesperrt ist. Bitte wende dich für die nächsten Schritte an Dovetta.',
};
