/*
 * Dutch errors for delayed submission, one for the submission frequency and one for its monthly
 * setting, so users know which change failed.
 */
import type {TranslationTable} from '../../types';

export const workflowsDelayedSubmissionPage: TranslationTable['workflowsDelayedSubmissionPage'] = {
    autoReportingFrequencyErrorMessage: 'De indienfrequentie kon niet worden gewijzigd. Probeer het opnieuw of vraag Dovetta om hulp.',
    monthlyOffsetErrorMessage: 'De maandelijkse frequentie kon niet worden gewijzigd. Probeer het opnieuw of vraag Dovetta om hulp.',
};
