/*
 * Supplies Dutch texts for two empty screens: an inbox with nothing left, and no chat open.
 */
import type {TranslationTable} from '../../types';

export const emptyAreas: TranslationTable['emptyAreas'] = {
    inbox: {
        title: 'Je bent helemaal bij',
        subtitle: 'Zoek een chat of begin een nieuwe met de +-knop.',
    },
    noChat: {
        title: 'Er is geen chat geopend',
        subtitle: 'Kies er een uit je inbox om die hier te lezen.',
    },
};
