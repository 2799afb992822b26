/*
 * Supplies the Japanese notice that sends users of a custom approval workflow to Ledgerra Classic.
 */
import type {TranslationTable} from '../../types';

export const customApprovalWorkflow: TranslationTable['customApprovalWorkflow'] = {
    title: 'カスタム承認ワークフロー',
    description: 'このワークスペースには、会社独自のカスタム承認ワークフローがあります。この操作は Ledgerra Classic で行ってください。',
    goToLedgerraClassic: 'Ledgerra Classic に切り替える',
};
