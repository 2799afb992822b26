/*
 * Heading and field label for picking a year.
 */
import type {TranslationTable} from '../../types';

export const yearPickerPage: TranslationTable['yearPickerPage'] = {
    selectYear: 'Selecione um ano',
    year: 'Ano',
};
