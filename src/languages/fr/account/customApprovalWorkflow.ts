/*
 * French texts saying that a workspace has a custom approval workflow and that the action must be
 * done in Ledgerra Classic.
 */
import type {TranslationTable} from '../../types';

export const customApprovalWorkflow: TranslationTable['customApprovalWorkflow'] = {
    title: 'Workflow d’approbation personnalisé',
    description: 'Votre entreprise utilise un workflow d’approbation personnalisé dans cet espace de travail. Effectuez cette action dans Ledgerra Classic.',
    goToLedgerraClassic: 'Passer à Ledgerra Classic',
};
