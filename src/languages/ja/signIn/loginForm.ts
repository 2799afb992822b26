/*
 * Words the login field and its errors in Japanese.
 */
import type {TranslationTable} from '../../types';

export const loginForm: TranslationTable['loginForm'] = {
    cannotGetAccountDetails: 'アカウントの詳細を取得できませんでした。もう一度サインインしてください。',
    emailOrPhone: 'メールアドレスまたは電話番号',
    error: {
        invalidFormatEmailLogin: '入力されたメールアドレスは無効です。形式を修正して、もう一度お試しください。',
    },
    // The honorific さん is added here, so user should come without one.
    notYou: ({user}) => `${user} さんではありませんか？`,
};
