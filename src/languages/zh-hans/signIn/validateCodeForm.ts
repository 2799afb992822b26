/*
 * Simplified Chinese text for entering an emailed or texted code, a two-factor code or a recovery
 * code.
 */
import type {TranslationTable} from '../../types';

export const validateCodeForm: TranslationTable['validateCodeForm'] = {
    error: {
        incorrectMagicCode: '验证码不正确或无效。请重试，或获取新的验证码。',
        pleaseFillMagicCode: '请输入您的验证码。',
        pleaseFillTwoFactorAuth: '请输入您的双重身份验证码。',
    },
    magicCode: '验证码',
    magicCodeNotReceived: '没有收到验证码？',
    newCodeSent: '新验证码已发送！',
    // Inserts timeRemaining unchanged, so the caller formats it: 00:30 gives 00:30 后可获取新的验证码.
    requestNewCode: ({timeRemaining}) => `${timeRemaining} 后可获取新的验证码`,
    signIn: '登录',
    twoFactorCode: '双重身份验证码',
    useRecoveryCode: '使用恢复代码',
    useTwoFactorCode: '使用双重身份验证码',
    verify: '验证',
};
