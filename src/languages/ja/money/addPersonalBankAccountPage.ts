/*
 * Words the adding of a personal bank account in Japanese, from choosing the country, bank and
 * account type to the message that reimbursements can now be received.
 */
import type {TranslationTable} from '../../types';

export const addPersonalBankAccountPage: TranslationTable['addPersonalBankAccountPage'] = {
    accountDetails: '口座の番号を入力してください',
    accountHolder: '誰の口座ですか？',
    accountType: 'どの種類の口座ですか？',
    bankInformation: 'どの銀行ですか？',
    chooseCountry: '別の国を選択',
    notSupported: 'この国の口座にはまだ対応していません。',
    whereIsYourBank: '銀行口座はどこにありますか？',
    successTitle: '個人の銀行口座を追加しました！',
    successMessage: 'おめでとうございます！銀行口座の設定が完了し、精算金を受け取れるようになりました。',
};
