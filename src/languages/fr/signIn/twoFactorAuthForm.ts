/*
 * Supplies the French errors of the two-factor form. The incorrect2fa wording matches the one in
 * passwordForm.
 */
import type {TranslationTable} from '../../types';

export const twoFactorAuthForm: TranslationTable['twoFactorAuthForm'] = {
    error: {
        incorrect2fa: 'Code de double authentification incorrect. Veuillez réessayer.',
        pleaseFillTwoFactorAuth: 'Veuillez saisir votre code de double authentification.',
    },
};
