/*
 * Names in Italian the tabs for starting chats and expenses.
 */
import type {TranslationTable} from '../../types';

export const tabSelector: TranslationTable['tabSelector'] = {
    chat: 'Chat',
    gps: 'GPS',
    manual: 'Manuale',
    map: 'Mappa',
    room: 'Stanza',
    scan: 'Scansiona',
};
