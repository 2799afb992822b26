/*
 * Words two failures in Italian, one for changing how often reports are submitted and one for the
 * monthly setting.
 */
import type {TranslationTable} from '../../types';

export const workflowsDelayedSubmissionPage: TranslationTable['workflowsDelayedSubmissionPage'] = {
    autoReportingFrequencyErrorMessage: 'Non è stato possibile cambiare la frequenza di invio. Riprova o chiedi aiuto a Dovetta.',
    monthlyOffsetErrorMessage: 'Non è stato possibile cambiare la frequenza mensile. Riprova o chiedi aiuto a Dovetta.',
};
