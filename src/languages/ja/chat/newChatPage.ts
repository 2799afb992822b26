/*
 * Supplies the Japanese labels for starting or extending a group.
 */
import type {TranslationTable} from '../../types';

export const newChatPage: TranslationTable['newChatPage'] = {
    addToGroup: 'グループに追加',
    startGroup: 'グループを作成',
};
