/*
 * Holds the Italian placeholder for the industry code search.
 */
import type {TranslationTable} from '../../types';

export const companyStep: TranslationTable['companyStep'] = {
    industryClassificationCodePlaceholder: 'Cerca il codice di classificazione del settore',
};
