import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** The titles that new reports of a workspace get. What stands in braces is computed and must stay as it is. */
export const reports: TranslationTable['workspace']['reports'] = {
    reportsCustomTitleExamples: 'Ejemplos:',
    customReportNamesSubtitle: html`<muted-text>Personaliza los títulos de los informes con nuestras <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">amplias fórmulas</a>.</muted-text>`,
    customNameTitle: 'Título de informe predeterminado',
    customNameDescription: html`Elige un nombre personalizado para los informes de gastos con nuestras <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">fórmulas variadas</a>.`,
    customNameInputLabel: 'Nombre',
    customNameEmailPhoneExample: 'Correo electrónico o teléfono del miembro: {report:submit:from}',
    customNameStartDateExample: 'Fecha de inicio del informe: {report:startdate}',
    customNameWorkspaceNameExample: 'Nombre del espacio de trabajo: {report:workspacename}',
    customNameReportIDExample: 'ID del informe: {report:id}',
    customNameTotalExample: 'Total: {report:total}.',
    preventMembersFromChangingCustomNamesTitle: 'Evitar que los miembros cambien estos títulos',
};
