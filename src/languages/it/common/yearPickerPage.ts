/*
 * Labels the choice of a year in Italian.
 */
import type {TranslationTable} from '../../types';

export const yearPickerPage: TranslationTable['yearPickerPage'] = {
    selectYear: 'Seleziona un anno',
    year: 'Anno',
};
