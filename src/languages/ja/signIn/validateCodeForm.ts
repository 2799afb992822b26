/*
 * Words the entry of magic, two-factor and recovery codes, with errors for wrong or empty input.
 */
import type {TranslationTable} from '../../types';

export const validateCodeForm: TranslationTable['validateCodeForm'] = {
    error: {
        incorrectMagicCode: 'マジックコードが正しくないか、無効です。もう一度お試しいただくか、新しいコードをリクエストしてください。',
        pleaseFillMagicCode: 'マジックコードを入力してください。',
        pleaseFillTwoFactorAuth: '2要素認証コードを入力してください。',
    },
    magicCode: 'マジックコード',
    magicCodeNotReceived: 'マジックコードが届きませんか？',
    newCodeSent: '新しいマジックコードを送信しました！',
    // The text adds no unit, so timeRemaining has to arrive ready to read, for instance as 30秒.
    requestNewCode: ({timeRemaining}) => `${timeRemaining} 後に新しいコードをリクエストできます`,
    signIn: 'サインイン',
    twoFactorCode: '2要素認証コード',
    useRecoveryCode: 'リカバリーコードを使う',
    useTwoFactorCode: '2要素認証コードを使う',
    verify: '認証',
};
