/*
 * German error text for a failed change of approver.
 */
import type {TranslationTable} from '../../types';

export const workflowsApproverPage: TranslationTable['workflowsApproverPage'] = {
    genericErrorMessage: 'Die genehmigende Person konnte nicht geändert werden. Bitte versuche es erneut oder frag Dovetta um Hilfe.',
};
