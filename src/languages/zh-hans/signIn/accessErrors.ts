/*
 * Simplified Chinese messages for failed sign-in, contact method, copilot and two-factor actions.
 * The entries are fixed strings without parameters, and most tell the user what to do next, such
 * as requesting a fresh code.
 */
import type {TranslationTable} from '../../types';

export const accessErrors: TranslationTable['accessErrors'] = {
    cannotAddContactMethod: '无法添加此联系方式。如果您有另一个使用它的账户，请在“安全”中合并这两个账户。',
    cannotBeCopilot: '此人无法成为您的副驾驶。',
    cannotUnlink: '无法取消关联此登录名。',
    codeExpired: '此验证码已过期。请重新获取。',
    loginTaken: '此登录名已有账户。请返回并登录。',
    needsSingleSignOn: '请使用单点登录。',
    noLongerCopilot: '此人已不再是您的副驾驶。',
    setUpElsewhere: '您已在另一台设备上重新开始设置，这些代码已失效。请返回以获取新代码。',
    signInFailed: '登录失败。请重试。',
    tooManyTries: '错误次数过多。请一小时后重试。',
    tooManyWrongCodes: '错误次数过多。请重新获取验证码。',
    unknownLogin: '未找到使用此登录名的账户。',
    wrongTwoFactorCode: '双重身份验证码不正确。请重试。',
};
