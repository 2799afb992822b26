/*
 * Labels the switch that turns on global reimbursements.
 */
import type {TranslationTable} from '../../types';

export const globalReimbursements: TranslationTable['globalReimbursements'] = {
    enable: 'Ativar reembolsos globais',
};
