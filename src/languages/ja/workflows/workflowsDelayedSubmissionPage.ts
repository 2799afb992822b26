/*
 * Reports failures to change how often, or on which day of the month, reports are submitted.
 */
import type {TranslationTable} from '../../types';

export const workflowsDelayedSubmissionPage: TranslationTable['workflowsDelayedSubmissionPage'] = {
    autoReportingFrequencyErrorMessage: '提出頻度を変更できませんでした。もう一度お試しいただくか、Dovetta にご相談ください。',
    monthlyOffsetErrorMessage: '毎月の提出日を変更できませんでした。もう一度お試しいただくか、Dovetta にご相談ください。',
};
