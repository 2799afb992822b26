/*
 * Simplified Chinese text for the login entry form, including its format error and the prompt to
 * switch user.
 */
import type {TranslationTable} from '../../types';

export const loginForm: TranslationTable['loginForm'] = {
    cannotGetAccountDetails: '无法获取您的账户信息。请重新登录。',
    emailOrPhone: '电子邮箱或电话号码',
    error: {
        invalidFormatEmailLogin: '输入的电子邮箱无效。请修正格式后重试。',
    },
    notYou: ({user}) => `不是 ${user}？`,
};
