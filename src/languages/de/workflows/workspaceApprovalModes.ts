/*
 * German names for the approval modes; the last three are written in capitals.
 */
import type {TranslationTable} from '../../types';

export const workspaceApprovalModes: TranslationTable['workspaceApprovalModes'] = {
    submitAndClose: 'Einreichen und abschließen',
    submitAndApprove: 'Einreichen und genehmigen',
    advanced: 'Erweitert',
    dynamicExternal: 'DYNAMISCH_EXTERN',
    smartReport: 'SMARTREPORT',
    billcom: 'BILLCOM',
};
