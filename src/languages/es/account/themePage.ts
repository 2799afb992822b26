/*
 * Names the dark, light and device-following themes in Spanish, with a prompt to choose.
 */
import type {TranslationTable} from '../../types';

export const themePage: TranslationTable['themePage'] = {
    chooseTheme: 'Elige un tema o deja que decida tu dispositivo.',
    themes: {
        dark: 'Oscuro',
        light: 'Claro',
        system: 'Según el dispositivo',
    },
};
