import type {TranslationTable} from '../../types';

/** The pages on which an approval workflow is made and changed. */
export const workflowEditor: TranslationTable['workflowEditor'] = {
    createTitle: '新建审批流程',
    createSubtitle: '确认由谁审批以及审批顺序。',
    editTitle: '编辑审批流程',
    editSubtitle: '更改由谁审批以及审批顺序。',
    create: '添加流程',
    delete: '删除流程',
    deletePrompt: '其成员将恢复使用默认流程。已提交的报表仍由当前处理人处理。',
    expensesFromSubtitle: '哪些人的费用要使用此流程？',
    noMembers: '所有人都有自己的流程',
    noMembersSubtitle: '请打开相关成员的流程，并在那里更改。',
    approverSubtitle: '由谁审批他们的报表？',
    noApprovers: '没有可选的审批人',
    noApproversSubtitle: '请邀请更多人加入工作区，以便从中选择审批人。',
};
