/*
 * Supplies the German wording for the naming of workspace reports: a subtitle, a title and
 * description, an input label and sample formulas. The two texts with a link go through the html
 * tag and take their address from CONST when the module loads.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/**
 * The annotation makes a missing or misspelt key a compile error. Parts such as {report:id} are
 * literal formula text, not template slots, so they stay untranslated.
 */
export const reports: TranslationTable['workspace']['reports'] = {
    reportsCustomTitleExamples: 'Beispiele:',
    customReportNamesSubtitle: html`<muted-text>Gestalte eigene Berichtstitel mit <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">Formeln</a>.</muted-text>`,
    customNameTitle: 'Standardtitel für Berichte',
    customNameDescription: html`Wähle mit <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">Formeln</a> einen eigenen Namen für Berichte.`,
    customNameInputLabel: 'Name',
    customNameEmailPhoneExample: 'E-Mail oder Telefon des Mitglieds: {report:submit:from}',
    customNameStartDateExample: 'Startdatum des Berichts: {report:startdate}',
    customNameWorkspaceNameExample: 'Workspace-Name: {report:workspacename}',
    customNameReportIDExample: 'Berichts-ID: {report:id}',
    customNameTotalExample: 'Gesamt: {report:total}',
    preventMembersFromChangingCustomNamesTitle: 'Mitglieder können diese Titel nicht ändern',
};
