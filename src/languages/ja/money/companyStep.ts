/*
 * Gives the Japanese placeholder for searching industry classification codes.
 */
import type {TranslationTable} from '../../types';

export const companyStep: TranslationTable['companyStep'] = {
    industryClassificationCodePlaceholder: '産業分類コードを検索',
};
