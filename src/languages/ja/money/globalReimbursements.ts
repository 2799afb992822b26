/*
 * Labels the switch for reimbursements to other countries in Japanese.
 */
import type {TranslationTable} from '../../types';

export const globalReimbursements: TranslationTable['globalReimbursements'] = {
    enable: '海外への精算を有効にする',
};
