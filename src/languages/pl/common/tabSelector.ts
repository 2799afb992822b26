/*
 * Names the tabs in Polish.
 */
import type {TranslationTable} from '../../types';

export const tabSelector: TranslationTable['tabSelector'] = {
    chat: 'Czat',
    gps: 'GPS',
    manual: 'Ręcznie',
    map: 'Mapa',
    room: 'Pokój',
    scan: 'Skan',
};
