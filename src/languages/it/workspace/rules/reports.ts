import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** The titles that new reports of a workspace get. What stands in braces is computed and must stay as it is. */
export const reports: TranslationTable['workspace']['reports'] = {
    reportsCustomTitleExamples: 'Esempi:',
    customReportNamesSubtitle: html`<muted-text>Personalizza i titoli dei report con le <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">formule</a>.</muted-text>`,
    customNameTitle: 'Titolo predefinito del report',
    customNameDescription: html`Scegli un nome personalizzato per le note spese con le <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">formule</a>.`,
    customNameInputLabel: 'Nome',
    customNameEmailPhoneExample: 'Email o telefono del membro: {report:submit:from}',
    customNameStartDateExample: 'Data di inizio del report: {report:startdate}',
    customNameWorkspaceNameExample: 'Nome del workspace: {report:workspacename}',
    customNameReportIDExample: 'ID report: {report:id}',
    customNameTotalExample: 'Totale: {report:total}',
    preventMembersFromChangingCustomNamesTitle: 'Impedisci ai membri di cambiare questi titoli',
};
