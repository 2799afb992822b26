/*
 * German error texts for submission settings that couldn't be saved, one for the frequency and one
 * for the monthly date.
 */
import type {TranslationTable} from '../../types';

export const workflowsDelayedSubmissionPage: TranslationTable['workflowsDelayedSubmissionPage'] = {
    autoReportingFrequencyErrorMessage: 'Die Einreichungshäufigkeit konnte nicht geändert werden. Bitte versuche es erneut oder frag Dovetta um Hilfe.',
    monthlyOffsetErrorMessage: 'Der monatliche Termin konnte nicht geändert werden. Bitte versuche es erneut oder frag Dovetta um Hilfe.',
};
