/*
 * Short tab names for the ways to start a chat or an expense.
 */
import type {TranslationTable} from '../../types';

export const tabSelector: TranslationTable['tabSelector'] = {
    chat: 'Chat',
    gps: 'GPS',
    manual: 'Manual',
    map: 'Mapa',
    room: 'Sala',
    scan: 'Escanear',
};
