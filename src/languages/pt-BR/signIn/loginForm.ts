/*
 * Contains the Brazilian Portuguese field label and error messages of the login form.
 */
import type {TranslationTable} from '../../types';

export const loginForm: TranslationTable['loginForm'] = {
    cannotGetAccountDetails: 'Não foi possível obter os dados da sua conta. Tente entrar novamente.',
    emailOrPhone: 'E-mail ou telefone',
    error: {
        invalidFormatEmailLogin: 'O e-mail inserido é inválido. Corrija o formato e tente novamente.',
    },
    // Asks whether the shown user is someone else, inserting the name unchanged.
    notYou: ({user}) => `Não é ${user}?`,
};
