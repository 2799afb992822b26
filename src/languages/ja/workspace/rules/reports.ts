import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** The titles that new reports of a workspace get. What stands in braces is computed and must stay as it is. */
export const reports: TranslationTable['workspace']['reports'] = {
    reportsCustomTitleExamples: '例:',
    customReportNamesSubtitle: html`<muted-text><a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">豊富な数式</a>を使って、レポートのタイトルをカスタマイズできます。</muted-text>`,
    customNameTitle: 'デフォルトのレポートタイトル',
    customNameDescription: html`<a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">高度な数式</a>を使って、経費レポートのカスタム名を設定できます。`,
    customNameInputLabel: '名前',
    customNameEmailPhoneExample: 'メンバーのメールアドレスまたは電話番号: {report:submit:from}',
    customNameStartDateExample: 'レポートの開始日: {report:startdate}',
    customNameWorkspaceNameExample: 'ワークスペース名: {report:workspacename}',
    customNameReportIDExample: 'レポート ID: {report:id}',
    customNameTotalExample: '合計: {report:total}',
    preventMembersFromChangingCustomNamesTitle: 'メンバーがこれらのタイトルを変更できないようにする',
};
