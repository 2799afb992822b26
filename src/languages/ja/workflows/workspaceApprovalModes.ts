/*
 * Labels the approval modes of a workspace, from submit-and-close to more elaborate schemes.
 */
import type {TranslationTable} from '../../types';

export const workspaceApprovalModes: TranslationTable['workspaceApprovalModes'] = {
    submitAndClose: '提出してクローズ',
    submitAndApprove: '提出して承認',
    advanced: '高度',
    dynamicExternal: '動的_外部',
    smartReport: 'スマートレポート',
    billcom: 'BILLCOM',
};
