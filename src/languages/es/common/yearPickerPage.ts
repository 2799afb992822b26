import type {TranslationTable} from '../../types';

export const yearPickerPage: TranslationTable['yearPickerPage'] = {
    selectYear: 'Selecciona un año',
    year: 'Año',
};
