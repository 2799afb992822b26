/*
 * Supplies the Japanese prompt and label for choosing a year.
 */
import type {TranslationTable} from '../../types';

export const yearPickerPage: TranslationTable['yearPickerPage'] = {
    selectYear: '年を選択してください',
    year: '年',
};
