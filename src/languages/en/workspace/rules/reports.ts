import {CONST} from '@/CONST';
import {html} from '../../../html';

/** The titles that new reports of a workspace get. What stands in braces is computed and must stay as it is. */
export const reports = {
    reportsCustomTitleExamples: 'Examples:',
    customReportNamesSubtitle: html`<muted-text>Make report titles of your own with <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">formulas</a>.</muted-text>`,
    customNameTitle: 'Default report title',
    customNameDescription: html`Choose a custom name for expense reports with <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">formulas</a>.`,
    customNameInputLabel: 'Name',
    customNameEmailPhoneExample: "Member's email or phone: {report:submit:from}",
    customNameStartDateExample: 'Report start date: {report:startdate}',
    customNameWorkspaceNameExample: 'Workspace name: {report:workspacename}',
    customNameReportIDExample: 'Report ID: {report:id}',
    customNameTotalExample: 'Total: {report:total}',
    preventMembersFromChangingCustomNamesTitle: 'Keep members from changing these titles',
};
