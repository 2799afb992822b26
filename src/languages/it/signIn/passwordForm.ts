/*
 * Words two sign-in errors in Italian: a wrong two-factor code and a general fallback.
 */
import type {TranslationTable} from '../../types';

export const passwordForm: TranslationTable['passwordForm'] = {
    error: {
        fallback: 'Qualcosa è andato storto. Riprova più tardi.',
        incorrect2fa: 'Codice di autenticazione a due fattori errato. Riprova.',
    },
};
