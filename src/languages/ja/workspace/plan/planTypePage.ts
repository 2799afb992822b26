import type {TranslationTable} from '../../../types';

export const planTypePage: TranslationTable['workspace']['planTypePage'] = {
    planTypes: {
        team: {
            label: 'Tavrin',
            description: '業務を自動化したいチーム向けです。',
        },
        corporate: {
            label: 'Vorrant',
            description: '高度な要件がある組織向けです。',
        },
    },
    description: 'ご自身に合ったプランを選択してください。機能と料金の詳しい一覧は、こちらをご覧ください。',
    subscriptionLink: 'プランの種類と料金のヘルプページ',
    lockedPlanDescription: ({count, annualSubscriptionEndDate: date}) => ({
        one: `${date} に年間サブスクリプションが終了するまで、Vorrant プランのアクティブメンバー 1 人分を契約しています。${date} 以降は、自動更新をオフにすることで、従量課金制のサブスクリプションに切り替え、Tavrin プランにダウングレードできます。`,
        other: `年間サブスクリプションが${date}に終了するまで、Vorrantプランのアクティブメンバー${count}人分を契約しています。${date}以降は、自動更新をオフにすることで、従量課金制のサブスクリプションに切り替え、Tavrinプランにダウングレードできます。`,
    }),
    subscriptions: 'サブスクリプション',
    refused: 'プランを変更できませんでした。もう一度お試しください。',
};
