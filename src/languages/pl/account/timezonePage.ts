/*
 * Words the time zone settings in Polish, where automatic mode must be switched off before picking
 * another zone.
 */
import type {TranslationTable} from '../../types';

export const timezonePage: TranslationTable['timezonePage'] = {
    automatic: 'Ustaw automatycznie',
    automaticText: 'Zgodnie ze strefą czasową tego urządzenia.',
    isAutomatic: 'Strefa czasowa jest zgodna z urządzeniem. Wyłącz to, aby wybrać inną.',
    text: 'Inni widzą, która jest u Ciebie godzina.',
    timezone: 'Strefa czasowa',
};
