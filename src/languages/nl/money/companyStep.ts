/*
 * Dutch search hint for finding the code of an industry.
 */
import type {TranslationTable} from '../../types';

export const companyStep: TranslationTable['companyStep'] = {
    industryClassificationCodePlaceholder: 'Zoek de code van je branche',
};
