/*
 * Holds the Italian texts for entering an email or phone number, with the errors for a bad format
 * and for missing account details.
 */
import type {TranslationTable} from '../../types';

export const loginForm: TranslationTable['loginForm'] = {
    cannotGetAccountDetails: 'Non siamo riusciti a recuperare i dettagli del tuo account. Prova ad accedere di nuovo.',
    emailOrPhone: 'Email o numero di telefono',
    error: {
        invalidFormatEmailLogin: "L'email inserita non è valida. Correggi il formato e riprova.",
    },
    notYou: ({user}) => `Non sei ${user}?`,
};
