import type {TranslationTable} from '../../../types';

export const downgrade: TranslationTable['workspace']['downgrade'] = {
    downgrade: 'ダウングレード',
    newPrice: ({newPrice, oldPrice, isPerMember, date}) =>
        `${date}の次回請求から、${isPerMember ? 'メンバー' : 'アクティブメンバー'}1人あたりの月額料金が ${oldPrice} から ${newPrice} に変わります。`,
    newTotal: ({count, total}) => ({
        one: `税抜で ${total} です。`,
        other: `${count}人のメンバーで、税抜 ${total} です。`,
    }),
    feeds: {
        title: '先にカードフィードを削除してください',
        prompt: 'Tavrin プランで使用できる会社カードのフィードは1つです。ほかのフィードを削除してから、ダウングレードしてください。',
        show: 'カードフィードを表示',
    },
    commonFeatures: {
        title: 'Tavrin プランにダウングレード',
        note: 'ダウングレードすると、次の機能などが使えなくなります：',
        benefits: {
            note: 'プランの詳しい比較は、こちらをご覧ください：',
            pricingPage: '料金ページ',
            confirm: 'ダウングレードして設定を削除してもよろしいですか？',
            warning: 'この操作は元に戻せません。',
            benefit1: '会計連携（QuickBooks Online と Xero を除く）',
            benefit2: 'スマート経費ルール',
            benefit3: '多段階の承認ワークフロー',
            benefit4: '強化されたセキュリティ管理',
            headsUp: 'ご注意ください！',
            multiWorkspaceNote:
                'Tavrin の料金でサブスクリプションを始めるには、最初の月額支払いの前にすべてのワークスペースをダウングレードする必要があります。手順：',
            selectStep: '> 各ワークスペースを選択 > プランの種類を次に変更：',
        },
    },
    completed: {
        headline: 'ワークスペースをダウングレードしました',
        description:
            'Vorrant プランのワークスペースがほかにもあります。Tavrin の料金で請求されるには、すべてのワークスペースをダウングレードする必要があります。',
        gotIt: 'OK',
    },
};
