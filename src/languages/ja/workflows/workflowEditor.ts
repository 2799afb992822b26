import type {TranslationTable} from '../../types';

/** The pages on which an approval workflow is made and changed. */
export const workflowEditor: TranslationTable['workflowEditor'] = {
    createTitle: '新しい承認ワークフロー',
    createSubtitle: '誰がどの順序で承認するかを確認してください。',
    editTitle: '承認ワークフローを編集',
    editSubtitle: '誰がどの順序で承認するかを変更できます。',
    create: 'ワークフローを追加',
    delete: 'ワークフローを削除',
    deletePrompt: 'メンバーはデフォルトのワークフローに戻ります。すでに提出されたレポートは、現在の担当者のもとに残ります。',
    expensesFromSubtitle: 'このワークフローを誰の経費に適用しますか？',
    noMembers: '全員に個別のワークフローがあります',
    noMembersSubtitle: '対象の人のワークフローを開いて、そこで変更してください。',
    approverSubtitle: '誰がレポートを承認しますか？',
    noApprovers: '承認できる人がほかにいません',
    noApproversSubtitle: '承認者を選ぶには、ワークスペースにさらに人を招待してください。',
};
