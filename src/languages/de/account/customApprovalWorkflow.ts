/*
 * Holds the German notice telling the user to carry out an action in Ledgerra Classic because the
 * workspace has a custom approval workflow.
 */
import type {TranslationTable} from '../../types';

export const customApprovalWorkflow: TranslationTable['customApprovalWorkflow'] = {
    title: 'Benutzerdefinierter Genehmigungsworkflow',
    description: 'Dein Unternehmen hat für diesen Workspace einen benutzerdefinierten Genehmigungsworkflow. Bitte führe diese Aktion in Ledgerra Classic aus.',
    goToLedgerraClassic: 'Zu Ledgerra Classic wechseln',
};
