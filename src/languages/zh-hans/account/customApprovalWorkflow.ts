/*
 * Simplified Chinese texts that send users with custom approval workflows to Ledgerra Classic.
 */
import type {TranslationTable} from '../../types';

export const customApprovalWorkflow: TranslationTable['customApprovalWorkflow'] = {
    title: '自定义审批流程',
    description: '您的公司在此工作区使用自定义审批流程。请在 Ledgerra Classic 中执行此操作。',
    goToLedgerraClassic: '切换到 Ledgerra 经典版',
};
