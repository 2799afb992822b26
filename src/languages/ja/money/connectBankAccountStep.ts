/*
 * Explains in Japanese how to prove ownership of a bank account by entering the amounts of three
 * small deposits, and suggests two-factor authentication.
 */
import type {TranslationTable} from '../../types';

export const connectBankAccountStep: TranslationTable['connectBankAccountStep'] = {
    connectBankAccount: '銀行口座を接続',
    description: '銀行口座に3回の少額入金を行いました。2営業日以内に届きます。',
    descriptionCTA: 'それぞれの金額を以下に入力してください（例：1.51）。',
    enable2FAText: 'サインインにメールのコード以外も必要にすると、銀行口座がより安全になります。2要素認証を設定してください。',
    enable2FATitle: 'アカウントを保護',
    // までに follows day directly, so day must be a finished date text.
    expectedBy: (day) => `${day}までに届く予定です。`,
    finishInChatMessage: '口座について銀行から質問があります。Dovetta が回答をお手伝いします。',
    secureYourAccount: 'アカウントを保護する',
    validateButtonText: '認証',
    validationInputLabel: '入金額',
    wrongAmounts: '3回の入金の金額と一致しません。明細書と照らし合わせてください。',
};
