/*
 * Supplies the Polish text of the form that takes an e-mail or phone number, with its error
 * messages.
 */
import type {TranslationTable} from '../../types';

export const loginForm: TranslationTable['loginForm'] = {
    cannotGetAccountDetails: 'Nie udało się pobrać danych Twojego konta. Spróbuj zalogować się ponownie.',
    emailOrPhone: 'E-mail lub numer telefonu',
    error: {
        invalidFormatEmailLogin: 'Wprowadzony adres e-mail jest nieprawidłowy. Popraw format i spróbuj ponownie.',
    },
    // For the user "Anna" this gives "To nie Ty, Anna?".
    notYou: ({user}) => `To nie Ty, ${user}?`,
};
