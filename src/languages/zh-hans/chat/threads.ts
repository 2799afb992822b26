/*
 * Supplies the Simplified Chinese texts that link a message to its thread and count replies.
 */
import type {TranslationTable} from '../../types';

export const threads: TranslationTable['threads'] = {
    from: '来自',
    in: '·',
    lastReply: (time) => `最后回复：${time}`,
    replies: '回复',
    replyCount: ({count}) => ({one: '1 条回复', other: `${count} 条回复`}),
    thread: '消息串',
};
