/*
 * The single Spanish label for turning on global reimbursements.
 */
import type {TranslationTable} from '../../types';

export const globalReimbursements: TranslationTable['globalReimbursements'] = {
    enable: 'Activar los reembolsos globales',
};
