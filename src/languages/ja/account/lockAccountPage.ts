/*
 * Supplies the Japanese wording for locking an account, including what locking stops, what stays
 * possible and what unlocking requires.
 */
import type {TranslationTable} from '../../types';

export const lockAccountPage: TranslationTable['lockAccountPage'] = {
    areYouSure: 'アカウントをロックしてもよろしいですか？',
    compromisedDescription:
        '何かおかしいと感じましたか？アカウントをロックすると、誰もこのアカウントで送金や支払いができなくなります。カードは停止され、新しい支払いは行われません。',
    lockAccount: 'アカウントをロック',
    onceLocked: '閲覧は引き続きできます。ロックを解除するには、当社のチームによる安全確認が必要です。',
    reportSuspiciousActivity: '不審なアクティビティを報告',
    unlockAccount: 'アカウントのロックを解除',
};
