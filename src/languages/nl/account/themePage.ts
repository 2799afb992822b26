/*
 * Theme names keyed `dark`, `light` and `system`, with a prompt; `system` leaves the choice to the
 * device.
 */
import type {TranslationTable} from '../../types';

export const themePage: TranslationTable['themePage'] = {
    chooseTheme: 'Kies een thema, of laat je apparaat beslissen.',
    themes: {
        dark: 'Donker',
        light: 'Licht',
        system: 'Apparaatinstellingen gebruiken',
    },
};
