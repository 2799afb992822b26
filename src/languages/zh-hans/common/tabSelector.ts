/*
 * Names the tabs for chats and rooms and for the ways of entering an expense.
 */
import type {TranslationTable} from '../../types';

export const tabSelector: TranslationTable['tabSelector'] = {
    chat: '聊天',
    gps: 'GPS',
    manual: '手动',
    map: '地图',
    room: '房间',
    scan: '扫描',
};
