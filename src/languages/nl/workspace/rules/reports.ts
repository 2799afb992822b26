import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** The titles that new reports of a workspace get. What stands in braces is computed and must stay as it is. */
export const reports: TranslationTable['workspace']['reports'] = {
    reportsCustomTitleExamples: 'Voorbeelden:',
    customReportNamesSubtitle: html`<muted-text>Maak je eigen rapporttitels met <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">formules</a>.</muted-text>`,
    customNameTitle: 'Standaardrapporttitel',
    customNameDescription: html`Kies een eigen naam voor onkostendeclaraties met <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">formules</a>.`,
    customNameInputLabel: 'Naam',
    customNameEmailPhoneExample: 'E-mailadres of telefoonnummer van lid: {report:submit:from}',
    customNameStartDateExample: 'Begindatum van rapport: {report:startdate}',
    customNameWorkspaceNameExample: 'Naam van werkruimte: {report:workspacename}',
    customNameReportIDExample: 'Rapport-ID: {report:id}',
    customNameTotalExample: 'Totaal: {report:total}',
    preventMembersFromChangingCustomNamesTitle: 'Voorkomen dat leden deze titels wijzigen',
};
