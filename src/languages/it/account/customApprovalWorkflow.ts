/*
 * Holds the Italian notice for a workspace with a custom approval workflow, which sends the user
 * to Ledgerra Classic for the action.
 */
import type {TranslationTable} from '../../types';

export const customApprovalWorkflow: TranslationTable['customApprovalWorkflow'] = {
    title: 'Flusso di approvazione personalizzato',
    description: 'In questo workspace la tua azienda ha un flusso di approvazione personalizzato. Esegui questa azione in Ledgerra Classic.',
    goToLedgerraClassic: 'Passa a Ledgerra Classic',
};
