/*
 * Dutch texts for the form that takes an e-mail address or phone number.
 */
import type {TranslationTable} from '../../types';

export const loginForm: TranslationTable['loginForm'] = {
    cannotGetAccountDetails: 'We konden je accountgegevens niet ophalen. Probeer opnieuw in te loggen.',
    emailOrPhone: 'E-mailadres of telefoonnummer',
    error: {
        invalidFormatEmailLogin: 'Het ingevoerde e-mailadres is ongeldig. Verbeter het en probeer het opnieuw.',
    },
    // Lets a user reject a remembered identity; the name is inserted as passed, followed by a
    // question mark.
    notYou: ({user}) => `Niet ${user}?`,
};
