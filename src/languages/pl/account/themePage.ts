/*
 * Labels the theme choices in Polish, including the one that follows the device.
 */
import type {TranslationTable} from '../../types';

export const themePage: TranslationTable['themePage'] = {
    chooseTheme: 'Wybierz motyw lub pozwól zdecydować urządzeniu.',
    themes: {
        dark: 'Ciemny',
        light: 'Jasny',
        system: 'Użyj ustawień urządzenia',
    },
};
