/*
 * Polish wording for the default report title setting, with example formulas for the member to
 * copy. The two entries with a help link read its address from CONST once, as the module loads.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/**
 * Braces such as {report:id} in the examples stand in ordinary quoted strings, so they stay
 * literal formula text. Turning one into a template with a dollar sign would break it.
 */
export const reports: TranslationTable['workspace']['reports'] = {
    reportsCustomTitleExamples: 'Przykłady:',
    customReportNamesSubtitle: html`<muted-text>Twórz własne tytuły raportów za pomocą <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">formuł</a>.</muted-text>`,
    customNameTitle: 'Domyślny tytuł raportu',
    customNameDescription: html`Wybierz własną nazwę raportów wydatków za pomocą <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">formuł</a>.`,
    customNameInputLabel: 'Nazwa',
    customNameEmailPhoneExample: 'E-mail lub telefon członka: {report:submit:from}',
    customNameStartDateExample: 'Data rozpoczęcia raportu: {report:startdate}',
    customNameWorkspaceNameExample: 'Nazwa przestrzeni roboczej: {report:workspacename}',
    customNameReportIDExample: 'ID raportu: {report:id}',
    customNameTotalExample: 'Suma: {report:total}',
    preventMembersFromChangingCustomNamesTitle: 'Nie pozwalaj członkom zmieniać tych tytułów',
};
