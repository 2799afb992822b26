/*
 * Gives a general sign-in error and one for a wrong two-factor code.
 */
import type {TranslationTable} from '../../types';

export const passwordForm: TranslationTable['passwordForm'] = {
    error: {
        fallback: '問題が発生しました。後でもう一度お試しください。',
        incorrect2fa: '2要素認証コードが正しくありません。もう一度お試しください。',
    },
};
