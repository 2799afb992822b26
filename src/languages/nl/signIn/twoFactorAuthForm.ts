/*
 * Dutch errors for a two-factor code form, telling a wrong code apart from an empty field.
 */
import type {TranslationTable} from '../../types';

export const twoFactorAuthForm: TranslationTable['twoFactorAuthForm'] = {
    error: {
        incorrect2fa: 'Onjuiste code voor tweefactorauthenticatie. Probeer het opnieuw.',
        pleaseFillTwoFactorAuth: 'Voer je code voor tweefactorauthenticatie in.',
    },
};
