/*
 * Simplified Chinese text for an ended session, an expired link or too many attempts.
 */
import type {TranslationTable} from '../../types';

export const session: TranslationTable['session'] = {
    expired: '您的会话已结束。请重新登录以继续。',
    linkExpired: '此链接已过期',
    linkExpiredDescription: '它可能已被使用。请登录后继续。',
    signIn: '登录',
    tooManyAttempts: '尝试次数过多。请稍候再重新登录。',
};
