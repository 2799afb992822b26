/*
 * The French search placeholder for an industry classification code.
 */
import type {TranslationTable} from '../../types';

export const companyStep: TranslationTable['companyStep'] = {
    industryClassificationCodePlaceholder: 'Rechercher un code d’activité',
};
