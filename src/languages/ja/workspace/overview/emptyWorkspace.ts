import type {TranslationTable} from '../../../types';

export const emptyWorkspace: TranslationTable['workspace']['emptyWorkspace'] = {
    title: 'ワークスペースがありません',
    subtitle: '領収書の管理、経費の精算、出張の手配、請求書の送信などができます。',
    createAWorkspaceCTA: '始める',
    features: {
        trackAndCollect: '領収書を記録して集める',
        reimbursements: '従業員に精算する',
        companyCards: '会社カードを管理する',
    },
    notFound: 'ワークスペースが見つかりません',
    description: 'ルームは、複数の人と話し合ったり一緒に作業したりするのに最適な場所です。共同作業を始めるには、ワークスペースを作成するか、参加してください',
};
