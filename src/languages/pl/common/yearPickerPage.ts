/*
 * Labels the year picker in Polish.
 */
import type {TranslationTable} from '../../types';

export const yearPickerPage: TranslationTable['yearPickerPage'] = {
    selectYear: 'Wybierz rok',
    year: 'Rok',
};
