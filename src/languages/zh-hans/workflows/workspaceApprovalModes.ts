/*
 * Simplified Chinese names of the approval modes; the BILLCOM label is left untranslated.
 */
import type {TranslationTable} from '../../types';

export const workspaceApprovalModes: TranslationTable['workspaceApprovalModes'] = {
    submitAndClose: '提交并关闭',
    submitAndApprove: '提交并批准',
    advanced: '高级',
    dynamicExternal: '动态_外部',
    smartReport: '智能报表',
    billcom: 'BILLCOM',
};
