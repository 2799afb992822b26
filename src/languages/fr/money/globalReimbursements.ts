/*
 * Holds the French label that turns on international reimbursements.
 */
import type {TranslationTable} from '../../types';

export const globalReimbursements: TranslationTable['globalReimbursements'] = {
    enable: 'Activer les remboursements internationaux',
};
