/*
 * Gives the Chinese label for switching on global reimbursements.
 */
import type {TranslationTable} from '../../types';

export const globalReimbursements: TranslationTable['globalReimbursements'] = {
    enable: '启用全球报销',
};
