import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** The titles that new reports of a workspace get. What stands in braces is computed and must stay as it is. */
export const reports: TranslationTable['workspace']['reports'] = {
    reportsCustomTitleExamples: 'Exemplos:',
    customReportNamesSubtitle: html`<muted-text>Crie seus próprios títulos de relatório com <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">fórmulas</a>.</muted-text>`,
    customNameTitle: 'Título padrão do relatório',
    customNameDescription: html`Escolha um nome personalizado para relatórios de despesas com <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">fórmulas</a>.`,
    customNameInputLabel: 'Nome',
    customNameEmailPhoneExample: 'E-mail ou telefone do membro: {report:submit:from}',
    customNameStartDateExample: 'Data de início do relatório: {report:startdate}',
    customNameWorkspaceNameExample: 'Nome do workspace: {report:workspacename}',
    customNameReportIDExample: 'ID do relatório: {report:id}',
    customNameTotalExample: 'Total: {report:total}',
    preventMembersFromChangingCustomNamesTitle: 'Impedir que os membros alterem estes títulos',
};
