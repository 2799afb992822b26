/*
 * Supplies the Dutch label for the language setting.
 */
import type {TranslationTable} from '../../types';

export const languagePage: TranslationTable['languagePage'] = {
    language: 'Taal',
};
