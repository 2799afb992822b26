/*
 * Supplies short Dutch tab labels, from chat and room to scanning.
 */
import type {TranslationTable} from '../../types';

export const tabSelector: TranslationTable['tabSelector'] = {
    chat: 'Chat',
    gps: 'Gps',
    manual: 'Handmatig',
    map: 'Kaart',
    room: 'Ruimte',
    scan: 'Scannen',
};
