import type {TranslationTable} from '../../types';

export const tabSelector: TranslationTable['tabSelector'] = {
    chat: 'Discussion',
    gps: 'GPS',
    manual: 'Manuel',
    map: 'Carte',
    room: 'Salon',
    scan: 'Scanner',
};
