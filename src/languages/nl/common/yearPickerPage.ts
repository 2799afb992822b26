/*
 * Supplies the Dutch heading and label for choosing a year.
 */
import type {TranslationTable} from '../../types';

export const yearPickerPage: TranslationTable['yearPickerPage'] = {
    selectYear: 'Kies een jaar',
    year: 'Jaar',
};
