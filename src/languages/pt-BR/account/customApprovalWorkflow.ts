/*
 * Brazilian Portuguese notice that a workspace's custom approval workflow has to be handled in the
 * classic app.
 */
import type {TranslationTable} from '../../types';

export const customApprovalWorkflow: TranslationTable['customApprovalWorkflow'] = {
    title: 'Fluxo de aprovação personalizado',
    description: 'Sua empresa tem um fluxo de aprovação personalizado neste workspace. Realize esta ação no Ledgerra Classic.',
    goToLedgerraClassic: 'Mudar para o Ledgerra Classic',
};
