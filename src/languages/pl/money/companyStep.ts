/*
 * Gives the Polish placeholder for searching industry classification codes.
 */
import type {TranslationTable} from '../../types';

export const companyStep: TranslationTable['companyStep'] = {
    industryClassificationCodePlaceholder: 'Szukaj kodu klasyfikacji branży',
};
