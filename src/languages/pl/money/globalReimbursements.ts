/*
 * Holds the single Polish label for turning on global reimbursements.
 */
import type {TranslationTable} from '../../types';

export const globalReimbursements: TranslationTable['globalReimbursements'] = {
    enable: 'Włącz zwroty globalne',
};
