/*
 * Spanish errors for the submission schedule. How often reports are sent and the monthly setting
 * fail separately, so each has its own message.
 */
import type {TranslationTable} from '../../types';

export const workflowsDelayedSubmissionPage: TranslationTable['workflowsDelayedSubmissionPage'] = {
    autoReportingFrequencyErrorMessage: 'No se ha podido cambiar la frecuencia de envío. Inténtalo de nuevo más tarde.',
    monthlyOffsetErrorMessage: 'No se ha podido cambiar la frecuencia mensual. Inténtalo de nuevo más tarde.',
};
