/*
 * Holds the error for a failed change of approver, suggesting a retry or help from Dovetta.
 */
import type {TranslationTable} from '../../types';

export const workflowsApproverPage: TranslationTable['workflowsApproverPage'] = {
    genericErrorMessage: 'Não foi possível alterar o aprovador. Tente novamente ou peça ajuda ao Dovetta.',
};
