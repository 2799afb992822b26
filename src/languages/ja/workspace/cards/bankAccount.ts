import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Setting up the bank account of a workspace. */
export const bankAccount: TranslationTable['workspace']['bankAccount'] = {
    accountDescriptionWithCards: 'この銀行口座は、会社カードの発行、経費の精算、請求書の入金、請求の支払いに使用されます。',
    allSet: '準備完了です！',
    almostDone: 'あと少しです…',
    areYouSure: 'よろしいですか？',
    chooseAnExisting: '経費の支払いに使う既存の銀行口座を選択するか、新しく追加してください。',
    clearProgress: 'やり直すと、これまでの進捗は消去されます。',
    connectBankAccountNote: '法人口座を接続してください。個人口座はワークスペースの支払いに使用できません。',
    continueWithSetup: 'セットアップを続ける',
    disconnectBankAccount: '銀行口座の接続を解除',
    disconnectYourBankAccount: (bankName) => html`<strong>${bankName}</strong> の銀行口座の接続を解除します。この口座の未完了の取引は引き続き処理されます。`,
    finishInChat: 'チャットで完了',
    letsFinishInChat: 'チャットで完了しましょう！',
    oneMoreThing: 'もう1つだけ！',
    startOver: 'やり直す',
    streamlinePayments: '支払いを効率化',
    updateCurrencyPrompt: 'ワークスペースの通貨が USD 以外に設定されています。続けるには、下で USD に変更してください。',
    updateDetails: '詳細を更新',
    updateToUSD: 'USD に変更',
    updateWorkspaceCurrency: 'ワークスペースの通貨を変更',
    workspaceCurrency: 'ワークスペースの通貨',
    workspaceCurrencyNotSupported: 'ワークスペースの通貨に対応していません',
    yesDisconnectMyBankAccount: 'はい、銀行口座の接続を解除します',
    yesStartOver: 'はい、やり直します',
    youAreAlmostDone: '銀行口座の設定はもうすぐ完了です。完了すると、会社カードの発行、経費の精算、請求書の入金、請求の支払いができるようになります。',
    yourWorkspace: html`ワークスペースの通貨には、まだ対応していません。<a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">対応通貨の一覧</a>をご覧ください。`,
};
