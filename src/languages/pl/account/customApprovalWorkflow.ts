/*
 * Tells the user in Polish that a custom approval process means finishing the action in the
 * classic app.
 */
import type {TranslationTable} from '../../types';

export const customApprovalWorkflow: TranslationTable['customApprovalWorkflow'] = {
    title: 'Niestandardowy proces zatwierdzania',
    description: 'Twoja firma ma w tej przestrzeni roboczej niestandardowy proces zatwierdzania. Wykonaj tę czynność w Ledgerra Classic.',
    goToLedgerraClassic: 'Przełącz na Ledgerra Classic',
};
