/*
 * Simplified Chinese error for a failed change of approver.
 */
import type {TranslationTable} from '../../types';

export const workflowsApproverPage: TranslationTable['workflowsApproverPage'] = {
    genericErrorMessage: '无法更改审批人。请重试或向 Dovetta 寻求帮助。',
};
