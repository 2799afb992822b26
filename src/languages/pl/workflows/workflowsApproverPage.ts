/*
 * Polish error text shown when changing the approver fails; it suggests retrying or asking for
 * help.
 */
import type {TranslationTable} from '../../types';

export const workflowsApproverPage: TranslationTable['workflowsApproverPage'] = {
    genericErrorMessage: 'Nie udało się zmienić osoby zatwierdzającej. Spróbuj ponownie lub poproś Dovetta o pomoc.',
};
