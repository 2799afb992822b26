/*
 * Gives two Brazilian Portuguese errors for the two-factor form: a wrong code and an empty one.
 */
import type {TranslationTable} from '../../types';

export const twoFactorAuthForm: TranslationTable['twoFactorAuthForm'] = {
    error: {
        incorrect2fa: 'Código de autenticação em duas etapas incorreto. Tente novamente.',
        pleaseFillTwoFactorAuth: 'Insira seu código de autenticação em duas etapas.',
    },
};
