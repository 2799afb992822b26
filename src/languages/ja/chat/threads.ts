/*
 * Supplies the Japanese texts for threads and their replies.
 */
import type {TranslationTable} from '../../types';

export const threads: TranslationTable['threads'] = {
    from: '元のチャット：',
    in: '・',
    lastReply: (time) => `最後の返信 ${time}`,
    replies: '返信',
    // A count of 4 gives 4件の返信.
    replyCount: ({count}) => ({one: '1件の返信', other: `${count}件の返信`}),
    thread: 'スレッド',
};
