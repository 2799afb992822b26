/*
 * Spanish error for an approver that could not be changed, asking to try again later.
 */
import type {TranslationTable} from '../../types';

export const workflowsApproverPage: TranslationTable['workflowsApproverPage'] = {
    genericErrorMessage: 'No se ha podido cambiar el aprobador. Inténtalo de nuevo más tarde.',
};
