/*
 * Names the workspace approval modes in Italian; three of the labels are written in capitals.
 */
import type {TranslationTable} from '../../types';

export const workspaceApprovalModes: TranslationTable['workspaceApprovalModes'] = {
    submitAndClose: 'Invia e chiudi',
    submitAndApprove: 'Invia e approva',
    advanced: 'AVANZATO',
    dynamicExternal: 'ESTERNO_DINAMICO',
    smartReport: 'SMARTREPORT',
    billcom: 'BILLCOM',
};
