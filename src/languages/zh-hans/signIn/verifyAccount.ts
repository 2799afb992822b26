/*
 * Simplified Chinese text asking the user to confirm an account with a code.
 */
import type {TranslationTable} from '../../types';

export const verifyAccount: TranslationTable['verifyAccount'] = {
    title: '确认您的账户',
    description: '在继续之前，请确认此账户属于您。',
    codeSent: ({login}) => `请输入我们发送到 ${login} 的验证码。验证码应会在一两分钟内送达。`,
};
