/*
 * Reports in Italian that the approver could not be changed.
 */
import type {TranslationTable} from '../../types';

export const workflowsApproverPage: TranslationTable['workflowsApproverPage'] = {
    genericErrorMessage: "Non è stato possibile cambiare l'approvatore. Riprova o chiedi aiuto a Dovetta.",
};
