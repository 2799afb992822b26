/*
 * Supplies the Brazilian Portuguese names of the dark, light and device-driven themes, with their
 * prompt.
 */
import type {TranslationTable} from '../../types';

export const themePage: TranslationTable['themePage'] = {
    chooseTheme: 'Escolha um tema ou deixe seu dispositivo decidir.',
    themes: {
        dark: 'Escuro',
        light: 'Claro',
        system: 'Usar configurações do dispositivo',
    },
};
