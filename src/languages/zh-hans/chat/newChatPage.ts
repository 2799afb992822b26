/*
 * Supplies the Simplified Chinese labels for starting a group chat.
 */
import type {TranslationTable} from '../../types';

export const newChatPage: TranslationTable['newChatPage'] = {
    addToGroup: '添加到群组',
    startGroup: '发起群聊',
};
