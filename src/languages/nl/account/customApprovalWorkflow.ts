/*
 * Supplies the Dutch notice that an action must be done in the classic app because of a custom
 * approval workflow.
 */
import type {TranslationTable} from '../../types';

export const customApprovalWorkflow: TranslationTable['customApprovalWorkflow'] = {
    title: 'Aangepaste goedkeuringsworkflow',
    description: 'Je bedrijf heeft een aangepaste goedkeuringsworkflow voor deze werkruimte. Voer deze actie uit in Ledgerra Classic.',
    goToLedgerraClassic: 'Overschakelen naar Ledgerra Classic',
};
