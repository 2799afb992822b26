/*
 * Holds the errors for two settings that can fail to save separately: how often reports are
 * submitted, and the monthly timing.
 */
import type {TranslationTable} from '../../types';

export const workflowsDelayedSubmissionPage: TranslationTable['workflowsDelayedSubmissionPage'] = {
    autoReportingFrequencyErrorMessage: 'Não foi possível alterar a frequência de envio. Tente novamente ou peça ajuda ao Dovetta.',
    monthlyOffsetErrorMessage: 'Não foi possível alterar a frequência mensal. Tente novamente ou peça ajuda ao Dovetta.',
};
