/*
 * Gives the Chinese placeholder for searching industry classification codes.
 */
import type {TranslationTable} from '../../types';

export const companyStep: TranslationTable['companyStep'] = {
    industryClassificationCodePlaceholder: '搜索行业分类代码',
};
