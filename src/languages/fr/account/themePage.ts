/*
 * Supplies the French names of the dark, light and device-driven themes, plus the prompt.
 */
import type {TranslationTable} from '../../types';

export const themePage: TranslationTable['themePage'] = {
    chooseTheme: 'Choisissez un thème ou laissez votre appareil décider.',
    themes: {
        dark: 'Sombre',
        light: 'Clair',
        system: 'Comme sur l’appareil',
    },
};
