/*
 * Supplies the French error for an approver change that failed.
 */
import type {TranslationTable} from '../../types';

export const workflowsApproverPage: TranslationTable['workflowsApproverPage'] = {
    genericErrorMessage: 'L’approbateur n’a pas pu être modifié. Réessayez ou demandez de l’aide à Dovetta.',
};
