import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

export const changeOwner: TranslationTable['workspace']['changeOwner'] = {
    changeOwnerPageTitle: 'オーナーを変更',
    addPaymentCardTitle: 'オーナー権限を引き継ぐには支払いカードを入力してください',
    addPaymentCardButtonText: '規約に同意して支払いカードを追加',
    addPaymentCardReadAndAcceptText: `<muted-text-micro>カードを追加するには、<a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">利用規約</a>と<a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">プライバシーポリシー</a>を読んで同意してください。</muted-text-micro>`,
    addPaymentCardPciCompliant: 'PCI-DSS 準拠',
    addPaymentCardBankLevelEncrypt: '銀行レベルの暗号化',
    addPaymentCardRedundant: '冗長化されたインフラ',
    addPaymentCardLearnMore: `<muted-text>当社の<a href="${CONST.PERSONAL_DATA_PROTECTION_INFO_URL}">セキュリティ</a>について詳しく見る。</muted-text>`,
    amountOwedTitle: '未払い残高',
    amountOwedButtonText: 'OK',
    amountOwedText: 'このアカウントには、前月以前の未払い残高があります。\n\n残高を支払い、このワークスペースの請求を引き継ぎますか？',
    ownerOwesAmountTitle: '未払い残高',
    ownerOwesAmountButtonText: '残高を引き継ぐ',
    ownerOwesAmountText: ({email, amount}) =>
        `このワークスペースを所有するアカウント（${email}）には、前月以前の未払い残高があります。\n\nこのワークスペースの請求を引き継ぐために、この金額（${amount}）を引き継ぎますか？支払いカードにすぐに請求されます。`,
    subscriptionTitle: '年間サブスクリプションを引き継ぐ',
    subscriptionButtonText: 'サブスクリプションを引き継ぐ',
    subscriptionText: (usersCount, finalCount) =>
        `このワークスペースを引き継ぐと、その年間サブスクリプションが現在のサブスクリプションに統合されます。サブスクリプションの人数が ${usersCount} 人増え、合計 ${finalCount} 人になります。続けますか？`,
    duplicateSubscriptionTitle: 'サブスクリプション重複のお知らせ',
    duplicateSubscriptionButtonText: '続ける',
    duplicateSubscriptionText: (email = '', workspaceName = '') =>
        [
            `${email} さんのワークスペースの請求を引き継ごうとしているようですが、そのためには、まずすべてのワークスペースの管理者になる必要があります。`,
            `ワークスペース ${workspaceName} の請求だけを引き継ぐ場合は、「続ける」をクリックしてください。`,
            'サブスクリプション全体の請求を引き継ぐ場合は、先にすべてのワークスペースの管理者として追加してもらってから、請求を引き継いでください。',
        ].join('\n\n'),
    hasFailedSettlementsTitle: 'オーナー権限を引き継げません',
    hasFailedSettlementsButtonText: 'OK',
    hasFailedSettlementsText: (email = '') =>
        `${email} さんに期限を過ぎた Ledgerra Card の決済があるため、請求を引き継げません。問題を解決するため、${CONST.EMAIL.DOVETTA} まで連絡するよう依頼してください。解決後に、このワークスペースの請求を引き継げます。`,
    failedToClearBalanceTitle: '残高の支払いに失敗しました',
    failedToClearBalanceButtonText: 'OK',
    failedToClearBalanceText: '残高を支払えませんでした。後でもう一度お試しください。',
    beginTitle: ({workspaceName}) => `${workspaceName} を引き継ぐ`,
    beginText: 'あなたがオーナーになり、今後はあなたの支払いカードに請求されます。',
    confirmCardTitle: 'カードを確認',
    confirmCardText: '新しいカードで支払うには、銀行での確認が必要です。確認が済んだら、ここから続けてください。',
    confirmCardButtonText: '確認しました',
    tryAgain: '再試行',
    successTitle: '引き継ぎが完了しました！',
    successDescription: 'あなたはこのワークスペースのオーナーになりました。',
    errorTitle: 'オーナーを変更できませんでした',
    errorDescription:
        '<muted-text><centered-text>このワークスペースのオーナーの変更中に問題が発生しました。もう一度お試しいただくか、<dovetta-link>Dovetta までお問い合わせください</dovetta-link>。</centered-text></muted-text>',
};
