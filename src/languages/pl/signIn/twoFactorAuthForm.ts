/*
 * Supplies the Polish errors of the two-factor form, keeping a wrong code apart from a missing
 * one.
 */
import type {TranslationTable} from '../../types';

export const twoFactorAuthForm: TranslationTable['twoFactorAuthForm'] = {
    error: {
        incorrect2fa: 'Nieprawidłowy kod uwierzytelniania dwuskładnikowego. Spróbuj ponownie.',
        pleaseFillTwoFactorAuth: 'Wprowadź kod uwierzytelniania dwuskładnikowego.',
    },
};
