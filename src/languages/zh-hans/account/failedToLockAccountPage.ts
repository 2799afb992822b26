/*
 * Simplified Chinese texts for a failed attempt to lock an account.
 */
import type {TranslationTable} from '../../types';

export const failedToLockAccountPage: TranslationTable['failedToLockAccountPage'] = {
    chatWithDovetta: '与 Dovetta 聊天',
    failedToLockAccount: '未能锁定账户',
    failedToLockAccountDescription: '我们无法锁定您的账户。请与 Dovetta 聊天以解决此问题。',
};
