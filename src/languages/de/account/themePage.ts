/*
 * Holds the German texts for choosing a dark or light design or following the device.
 */
import type {TranslationTable} from '../../types';

export const themePage: TranslationTable['themePage'] = {
    chooseTheme: 'Wähle ein Design oder überlass es deinem Gerät.',
    themes: {
        dark: 'Dunkel',
        light: 'Hell',
        system: 'Geräteeinstellungen verwenden',
    },
};
