/*
 * Texts for moving reports, choosing an approver and adding loose expenses to a report. Having no
 * such expenses has separate wording for online and offline, because a device without a connection
 * can speak only for what it holds.
 */
import type {TranslationTable} from '../../types';

export const reportChores: TranslationTable['reportChores'] = {
    chooseOtherWorkspace: '选择要将此报表移至的工作区。',
    noWorkspaceTitle: '没有可接收报表的工作区',
    noWorkspaceSubtitle: '加入工作区后，您就可以创建报表。',
    chooseOption: '请选择一个选项。',
    noApproverTitle: '没有其他人可以审批',
    noApproverSubtitle: '此工作区没有其他成员可以审批此报表。',
    addToReport: '加入报表',
    noUnreportedTitle: '没有未加入报表的费用',
    noUnreportedSubtitle: '您的所有费用都已加入报表。',
    noUnreportedOfflineTitle: '此设备上没有未加入报表的费用',
    unreportedFailedTitle: '无法加载您的费用',
    unreportedFailedSubtitle: '我们这边出了点问题。请重试。',
    createFailed: '无法创建此报表。请稍后重试。',
    moveFailed: '无法移动此报表。请稍后重试。',
    moreWhenOnline: '恢复联网后可能会有更多费用。',
};
