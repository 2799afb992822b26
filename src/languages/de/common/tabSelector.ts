/*
 * German labels for tabs, covering chats and ways to enter an expense.
 */
import type {TranslationTable} from '../../types';

export const tabSelector: TranslationTable['tabSelector'] = {
    chat: 'Chat',
    gps: 'GPS',
    manual: 'Manuell',
    map: 'Karte',
    room: 'Raum',
    scan: 'Scannen',
};
