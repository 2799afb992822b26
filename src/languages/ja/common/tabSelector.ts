/*
 * Supplies the Japanese tab names for chats and expense entry methods.
 */
import type {TranslationTable} from '../../types';

export const tabSelector: TranslationTable['tabSelector'] = {
    chat: 'チャット',
    gps: 'GPS',
    manual: '手動',
    map: '地図',
    room: 'ルーム',
    scan: 'スキャン',
};
