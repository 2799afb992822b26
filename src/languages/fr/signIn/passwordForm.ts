/*
 * Supplies the French errors of the password form, with a general fallback beside the two-factor
 * one.
 */
import type {TranslationTable} from '../../types';

export const passwordForm: TranslationTable['passwordForm'] = {
    error: {
        fallback: 'Un problème est survenu. Veuillez réessayer plus tard.',
        incorrect2fa: 'Code de double authentification incorrect. Veuillez réessayer.',
    },
};
