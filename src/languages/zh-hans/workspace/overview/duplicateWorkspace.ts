import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: '为您的新工作区命名',
    copyName: ({name}) => `${name}（副本）`,
    selectFeatures: '选择要复制的功能',
    whichFeatures: '您想将哪些功能复制到新工作区？',
    confirmDuplicate: '您要继续吗？',
    categories: '类别和自动分类规则',
    reimbursementAccount: '报销账户',
    welcomeNote: '请开始使用我的新工作区',
    delayedSubmission: '延迟提交',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) => `您即将创建并分享 ${newWorkspaceName} 给原工作区中的 ${totalMembers} 名成员。`,
    error: '复制您的新工作区时出错。请重试。',
};
