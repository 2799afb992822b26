/*
 * Holds the labels of the approval modes; the capitals in some of them are part of the text.
 */
import type {TranslationTable} from '../../types';

export const workspaceApprovalModes: TranslationTable['workspaceApprovalModes'] = {
    submitAndClose: 'Enviar e Fechar',
    submitAndApprove: 'Enviar e Aprovar',
    advanced: 'AVANÇADO',
    dynamicExternal: 'DINÂMICO_EXTERNO',
    smartReport: 'RELATÓRIO INTELIGENTE',
    billcom: 'BILLCOM',
};
