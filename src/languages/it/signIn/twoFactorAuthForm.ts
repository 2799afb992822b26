/*
 * Words the two errors of the two-factor form in Italian: a wrong code and an empty field.
 */
import type {TranslationTable} from '../../types';

export const twoFactorAuthForm: TranslationTable['twoFactorAuthForm'] = {
    error: {
        incorrect2fa: 'Codice di autenticazione a due fattori errato. Riprova.',
        pleaseFillTwoFactorAuth: 'Inserisci il tuo codice di autenticazione a due fattori.',
    },
};
