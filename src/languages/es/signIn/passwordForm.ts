/*
 * Spanish errors for the password form: a wrong two-factor code, and a general one for other
 * failures.
 */
import type {TranslationTable} from '../../types';

export const passwordForm: TranslationTable['passwordForm'] = {
    error: {
        fallback: 'Algo ha ido mal. Inténtalo de nuevo más tarde.',
        incorrect2fa: 'Código de autenticación de dos factores incorrecto. Inténtalo de nuevo.',
    },
};
