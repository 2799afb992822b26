/*
 * German texts for picking a year from a list.
 */
import type {TranslationTable} from '../../types';

export const yearPickerPage: TranslationTable['yearPickerPage'] = {
    selectYear: 'Bitte wähle ein Jahr aus',
    year: 'Jahr',
};
