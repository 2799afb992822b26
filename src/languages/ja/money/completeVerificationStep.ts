/*
 * Words the final statements a user confirms in Japanese before a bank account is verified, with
 * an error for each. The description announces three small deposits that follow.
 */
import type {TranslationTable} from '../../types';

export const completeVerificationStep: TranslationTable['completeVerificationStep'] = {
    certifyTrueAndAccurate: '提供した情報が真実かつ正確であることを証明します',
    certifyTrueAndAccurateError: '情報が真実かつ正確であることを証明してください。',
    completeVerification: '認証を完了',
    confirmAgreements: '以下の同意事項を確認してください。',
    confirmAgreementsDescription: 'その後、銀行口座に3回の少額入金があります。それを使って、ご自身の口座であることを確認します。',
    isAuthorizedToUseBankAccount: '私は、事業用の支出のためにこの法人口座を使用する権限を持っています',
    isAuthorizedToUseBankAccountError: '法人口座を運用する権限を持つ役員である必要があります。',
};
