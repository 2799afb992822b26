/*
 * Holds two Brazilian Portuguese errors, one general and one for a wrong two-factor code.
 */
import type {TranslationTable} from '../../types';

export const passwordForm: TranslationTable['passwordForm'] = {
    error: {
        fallback: 'Algo deu errado. Tente novamente mais tarde.',
        incorrect2fa: 'Código de autenticação em duas etapas incorreto. Tente novamente.',
    },
};
