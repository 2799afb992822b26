/*
 * Explains in Japanese why a sign-in, a code or an account change was refused, often with the next
 * step. tooManyTries and tooManyWrongCodes open alike but differ in the remedy: an hour's wait for
 * the first, a new code for the second.
 */
import type {TranslationTable} from '../../types';

export const accessErrors: TranslationTable['accessErrors'] = {
    cannotAddContactMethod: 'この連絡方法は追加できません。これを使う別のアカウントをお持ちの場合は、「セキュリティ」で2つのアカウントを統合してください。',
    cannotBeCopilot: 'この人をコパイロットにすることはできません。',
    cannotUnlink: 'このログインの連携は解除できません。',
    codeExpired: 'このマジックコードは期限切れです。新しいコードをリクエストしてください。',
    loginTaken: 'このログインのアカウントはすでにあります。戻ってサインインしてください。',
    needsSingleSignOn: 'シングルサインオンでサインインしてください。',
    noLongerCopilot: 'この人はもうあなたのコパイロットではありません。',
    setUpElsewhere: '別のデバイスで設定をやり直したため、これらのコードは無効になりました。前の画面に戻って新しいコードを取得してください。',
    signInFailed: 'サインインできませんでした。もう一度お試しください。',
    tooManyTries: '間違ったコードが多すぎます。1時間後にもう一度お試しください。',
    tooManyWrongCodes: '間違ったコードが多すぎます。新しいコードをリクエストしてください。',
    unknownLogin: 'このログインのアカウントが見つかりませんでした。',
    wrongTwoFactorCode: '2要素認証コードが正しくありません。もう一度お試しください。',
};
