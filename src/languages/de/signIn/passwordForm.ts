/*
 * German error texts for the password form: a general fallback and one for a wrong two-factor
 * code.
 */
import type {TranslationTable} from '../../types';

export const passwordForm: TranslationTable['passwordForm'] = {
    error: {
        fallback: 'Etwas ist schiefgelaufen. Bitte versuche es später erneut.',
        incorrect2fa: 'Falscher Code für die Zwei-Faktor-Authentifizierung. Bitte versuche es erneut.',
    },
};
