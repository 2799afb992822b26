/*
 * German texts for the login form, all fixed except the question that names the user.
 */
import type {TranslationTable} from '../../types';

export const loginForm: TranslationTable['loginForm'] = {
    cannotGetAccountDetails: 'Wir konnten deine Kontodaten nicht abrufen. Bitte versuche erneut, dich anzumelden.',
    emailOrPhone: 'E-Mail oder Telefonnummer',
    error: {
        invalidFormatEmailLogin: 'Die eingegebene E-Mail ist ungültig. Bitte korrigiere das Format und versuche es erneut.',
    },
    // `user` is inserted unchanged between "Nicht" and the question mark.
    notYou: ({user}) => `Nicht ${user}?`,
};
