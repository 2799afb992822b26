/*
 * German errors for the two-factor form, one for a wrong code and one for an empty field.
 */
import type {TranslationTable} from '../../types';

export const twoFactorAuthForm: TranslationTable['twoFactorAuthForm'] = {
    error: {
        incorrect2fa: 'Falscher Code für die Zwei-Faktor-Authentifizierung. Bitte versuche es erneut.',
        pleaseFillTwoFactorAuth: 'Bitte gib deinen Code für die Zwei-Faktor-Authentifizierung ein.',
    },
};
