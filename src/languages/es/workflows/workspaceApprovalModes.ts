/*
 * Spanish names of the approval modes. Two read as ordinary phrases; the others are written in
 * capitals, some with an underscore.
 */
import type {TranslationTable} from '../../types';

export const workspaceApprovalModes: TranslationTable['workspaceApprovalModes'] = {
    submitAndClose: 'Enviar y cerrar',
    submitAndApprove: 'Enviar y aprobar',
    advanced: 'AVANZADO',
    dynamicExternal: 'DINÁMICO_EXTERNO',
    smartReport: 'INFORME_INTELIGENTE',
    billcom: 'BILLCOM',
};
