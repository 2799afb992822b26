/*
 * Italian texts for choosing a dark or light theme, or following the device setting.
 */
import type {TranslationTable} from '../../types';

export const themePage: TranslationTable['themePage'] = {
    chooseTheme: 'Scegli un tema, o lascia decidere al dispositivo.',
    themes: {
        dark: 'Scuro',
        light: 'Chiaro',
        system: 'Usa impostazioni del dispositivo',
    },
};
