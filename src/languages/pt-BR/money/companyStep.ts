/*
 * Gives the placeholder for searching an industry classification code.
 */
import type {TranslationTable} from '../../types';

export const companyStep: TranslationTable['companyStep'] = {
    industryClassificationCodePlaceholder: 'Buscar código de classificação do setor',
};
