/*
 * Reports that the approver could not be changed.
 */
import type {TranslationTable} from '../../types';

export const workflowsApproverPage: TranslationTable['workflowsApproverPage'] = {
    genericErrorMessage: '承認者を変更できませんでした。もう一度お試しいただくか、Dovetta にご相談ください。',
};
