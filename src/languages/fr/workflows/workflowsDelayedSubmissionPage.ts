/*
 * Supplies the French errors for submission settings, kept apart so the user knows whether the
 * frequency or the monthly setting failed.
 */
import type {TranslationTable} from '../../types';

export const workflowsDelayedSubmissionPage: TranslationTable['workflowsDelayedSubmissionPage'] = {
    autoReportingFrequencyErrorMessage: 'La fréquence d’envoi n’a pas pu être modifiée. Réessayez ou demandez de l’aide à Dovetta.',
    monthlyOffsetErrorMessage: 'La fréquence mensuelle n’a pas pu être modifiée. Réessayez ou demandez de l’aide à Dovetta.',
};
