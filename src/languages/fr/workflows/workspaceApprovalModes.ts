/*
 * Supplies the French names of the approval modes. The first two are in sentence case, the others
 * in capitals.
 */
import type {TranslationTable} from '../../types';

export const workspaceApprovalModes: TranslationTable['workspaceApprovalModes'] = {
    submitAndClose: 'Soumettre et clôturer',
    submitAndApprove: 'Soumettre et approuver',
    advanced: 'AVANCÉ',
    dynamicExternal: 'EXTERNE DYNAMIQUE',
    smartReport: 'RAPPORT INTELLIGENT',
    billcom: 'BILLCOM',
};
