/*
 * Separates a wrong two-factor code from one left empty.
 */
import type {TranslationTable} from '../../types';

export const twoFactorAuthForm: TranslationTable['twoFactorAuthForm'] = {
    error: {
        incorrect2fa: '2要素認証コードが正しくありません。もう一度お試しください。',
        pleaseFillTwoFactorAuth: '2要素認証コードを入力してください。',
    },
};
