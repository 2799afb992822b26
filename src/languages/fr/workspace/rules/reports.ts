import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** The titles that new reports of a workspace get. What stands in braces is computed and must stay as it is. */
export const reports: TranslationTable['workspace']['reports'] = {
    reportsCustomTitleExamples: 'Exemples :',
    customReportNamesSubtitle: html`<muted-text>Créez vos propres titres de rapport avec des <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">formules avancées</a>.</muted-text>`,
    customNameTitle: 'Titre de rapport par défaut',
    customNameDescription: html`Choisissez un nom personnalisé pour les rapports avec des <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">formules avancées</a>.`,
    customNameInputLabel: 'Nom',
    customNameEmailPhoneExample: 'E-mail ou téléphone du membre : {report:submit:from}',
    customNameStartDateExample: 'Date de début du rapport : {report:startdate}',
    customNameWorkspaceNameExample: 'Nom de l’espace de travail : {report:workspacename}',
    customNameReportIDExample: 'ID du rapport : {report:id}',
    customNameTotalExample: 'Total : {report:total}.',
    preventMembersFromChangingCustomNamesTitle: 'Empêcher les membres de modifier ces titres',
};
