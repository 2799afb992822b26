/*
 * Simplified Chinese errors for two-factor entry, separating an empty field from a wrong code.
 */
import type {TranslationTable} from '../../types';

export const twoFactorAuthForm: TranslationTable['twoFactorAuthForm'] = {
    error: {
        incorrect2fa: '双重身份验证码不正确。请重试。',
        pleaseFillTwoFactorAuth: '请输入您的双重身份验证码。',
    },
};
