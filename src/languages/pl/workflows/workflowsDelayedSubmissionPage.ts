/*
 * Polish error texts for two separate failures: changing how often reports are submitted, and
 * changing the monthly setting of that frequency.
 */
import type {TranslationTable} from '../../types';

export const workflowsDelayedSubmissionPage: TranslationTable['workflowsDelayedSubmissionPage'] = {
    autoReportingFrequencyErrorMessage: 'Nie udało się zmienić częstotliwości przesyłania. Spróbuj ponownie lub poproś Dovetta o pomoc.',
    monthlyOffsetErrorMessage: 'Nie udało się zmienić częstotliwości miesięcznej. Spróbuj ponownie lub poproś Dovetta o pomoc.',
};
