/*
 * Simplified Chinese errors for the password form, with a general fallback.
 */
import type {TranslationTable} from '../../types';

export const passwordForm: TranslationTable['passwordForm'] = {
    error: {
        fallback: '出了点问题。请稍后重试。',
        incorrect2fa: '双重身份验证码不正确。请重试。',
    },
};
