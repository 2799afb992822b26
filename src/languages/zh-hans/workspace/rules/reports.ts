import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** The titles that new reports of a workspace get. What stands in braces is computed and must stay as it is. */
export const reports: TranslationTable['workspace']['reports'] = {
    reportsCustomTitleExamples: '示例：',
    customReportNamesSubtitle: html`<muted-text>使用<a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">公式</a>自定义报表标题。</muted-text>`,
    customNameTitle: '默认报表标题',
    customNameDescription: html`使用<a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">公式</a>为报销报表选择自定义名称。`,
    customNameInputLabel: '名称',
    customNameEmailPhoneExample: '成员的电子邮箱或电话号码：{report:submit:from}',
    customNameStartDateExample: '报表开始日期：{report:startdate}',
    customNameWorkspaceNameExample: '工作区名称：{report:workspacename}',
    customNameReportIDExample: '报表 ID：{report:id}',
    customNameTotalExample: '总计：{report:total}',
    preventMembersFromChangingCustomNamesTitle: '禁止成员更改这些标题',
};
