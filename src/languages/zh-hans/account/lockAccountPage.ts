/*
 * Simplified Chinese texts for locking an account, explaining what stops and what unlocking
 * requires.
 */
import type {TranslationTable} from '../../types';

export const lockAccountPage: TranslationTable['lockAccountPage'] = {
    areYouSure: '您确定要锁定账户吗？',
    compromisedDescription: '发现异常？锁定账户后，任何人都无法用它汇款或消费：卡片会被冻结，也不会发出新的付款。',
    lockAccount: '锁定账户',
    onceLocked: '您仍可查看所有内容。要解锁账户，需要由我们的团队先确认其安全。',
    reportSuspiciousActivity: '举报可疑活动',
    unlockAccount: '解锁账户',
};
