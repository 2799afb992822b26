/*
 * Names the administrator who pays approved reports and reports a failed change.
 */
import type {TranslationTable} from '../../types';

export const workflowsPayerPage: TranslationTable['workflowsPayerPage'] = {
    genericErrorMessage: '支払担当者を変更できませんでした。もう一度お試しください。',
    title: '支払担当者',
    subtitle: 'この管理者が、承認済みのレポートをワークスペースの銀行口座から支払います。',
};
