/*
 * Spanish errors for the two-factor field, one for a wrong code and one for an empty field.
 */
import type {TranslationTable} from '../../types';

export const twoFactorAuthForm: TranslationTable['twoFactorAuthForm'] = {
    error: {
        incorrect2fa: 'Código de autenticación de dos factores incorrecto. Inténtalo de nuevo.',
        pleaseFillTwoFactorAuth: 'Introduce tu código de autenticación de dos factores.',
    },
};
