/*
 * Dutch error for a failed change of approver, with a way to get help.
 */
import type {TranslationTable} from '../../types';

export const workflowsApproverPage: TranslationTable['workflowsApproverPage'] = {
    genericErrorMessage: 'De goedkeurder kon niet worden gewijzigd. Probeer het opnieuw of vraag Dovetta om hulp.',
};
