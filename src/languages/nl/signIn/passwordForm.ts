/*
 * Dutch errors for a password form: a general one and one for a wrong two-factor code.
 */
import type {TranslationTable} from '../../types';

export const passwordForm: TranslationTable['passwordForm'] = {
    error: {
        fallback: 'Er ging iets mis. Probeer het later opnieuw.',
        incorrect2fa: 'Onjuiste code voor tweefactorauthenticatie. Probeer het opnieuw.',
    },
};
