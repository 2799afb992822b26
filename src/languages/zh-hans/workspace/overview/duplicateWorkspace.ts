/*
 * Gives the Chinese wording for copying a workspace: naming it, picking what to copy and
 * confirming. Each countable feature shows how much of it would be copied.
 */
import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: '为您的新工作区命名',
    copyName: ({name}) => `${name}（副本）`,
    currency: ({currency}) => `货币：${currency}`,
    selectFeatures: '选择要复制的功能',
    whichFeatures: '您想将哪些功能复制到新工作区？',
    confirmDuplicate: '您要继续吗？',
    // Chinese nouns don't change with number, so both forms are the same; they are kept as a pair
    // because callers get a one and an other form.
    members: ({count}) => ({one: `${count} 名成员`, other: `${count} 名成员`}),
    reportFields: ({count}) => ({one: `${count} 个报表字段`, other: `${count} 个报表字段`}),
    categories: ({count}) => ({one: `${count} 个类别和自动分类规则`, other: `${count} 个类别和自动分类规则`}),
    taxes: ({count}) => ({one: `${count} 项税费`, other: `${count} 项税费`}),
    rates: ({count}) => ({one: `${count} 项费率`, other: `${count} 项费率`}),
    perDiem: ({count}) => ({one: `${count} 项每日津贴`, other: `${count} 项每日津贴`}),
    // The rules arrive as one ready text, placed after the colon.
    rules: ({count, rules}) => ({
        one: `${count} 条工作区规则：${rules}`,
        other: `${count} 条工作区规则：${rules}`,
    }),
    reimbursementAccount: '报销账户',
    welcomeNote: '请开始使用我的新工作区',
    delayedSubmission: '延迟提交',
    // Missing fields become an empty name and 0 members, but the argument object itself is
    // required.
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) => `您即将创建并分享 ${newWorkspaceName} 给原工作区中的 ${totalMembers} 名成员。`,
    error: '复制您的新工作区时出错。请重试。',
};
