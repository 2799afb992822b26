/*
 * Label and prompt for the page where a year is chosen.
 */
import type {TranslationTable} from '../../types';

export const yearPickerPage: TranslationTable['yearPickerPage'] = {
    selectYear: '请选择年份',
    year: '年份',
};
