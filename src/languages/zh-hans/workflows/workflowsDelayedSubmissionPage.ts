/*
 * Simplified Chinese errors for failed changes to the submission frequency and the monthly
 * submission date.
 */
import type {TranslationTable} from '../../types';

export const workflowsDelayedSubmissionPage: TranslationTable['workflowsDelayedSubmissionPage'] = {
    autoReportingFrequencyErrorMessage: '无法更改提交频率。请重试或向 Dovetta 寻求帮助。',
    monthlyOffsetErrorMessage: '无法更改每月提交日期。请重试或向 Dovetta 寻求帮助。',
};
