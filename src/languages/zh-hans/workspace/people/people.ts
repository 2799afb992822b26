import type {TranslationTable} from '../../../types';

export const people: TranslationTable['workspace']['people'] = {
    genericFailureMessage: '从工作区中移除成员时出错，请重试',
    removeMembersPrompt: ({memberName}) => ({
        one: `您确定要移除 ${memberName} 吗？`,
        other: '您确定要移除这些成员吗？',
    }),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} 是此工作区中的审批人。当你停止与其共享此工作区时，我们会在审批流程中用工作区所有者 ${ownerName} 替换他们`,
    removeApproversPrompt: ({names, ownerName}) => `${names} 在此审批报表。工作区所有者 ${ownerName} 将接替他们。`,
    removeMembersTitle: () => ({one: '移除成员', other: '移除成员'}),
    findMember: '查找成员',
    removeWorkspaceMemberButtonTitle: '从工作区中移除',
    removeGroupMemberButtonTitle: '从群组中移除',
    removeRoomMemberButtonTitle: '从聊天中移除',
    removeMemberPrompt: ({memberName}) => `您确定要移除 ${memberName} 吗？`,
    removeCardsPrompt: '其 Ledgerra Card 将被停用，其他公司卡将取消分配。请让银行冻结后者。',
    removeWithOpenReportsPrompt: ({count, amount}) => ({
        one: `有 1 份金额为 ${amount} 的报表尚未批准或付款。`,
        other: `有 ${count} 份报表（共 ${amount}）尚未批准或付款。`,
    }),
    removeMemberTitle: '移除成员',
    transferOwner: '转移所有者',
    makeMember: () => ({one: '设为成员', other: '设为成员'}),
    makeAdmin: () => ({one: '设为管理员', other: '设为管理员'}),
    makeAuditor: () => ({one: '设为审计员', other: '设为审计员'}),
    selectAll: '全选',
    error: {
        genericAdd: '添加此工作区成员时出现问题',
        cannotRemove: '你无法移除自己或工作区所有者',
        join: '您无法加入该工作区。请让其中的成员邀请您。',
        genericRemove: '移除该工作区成员时出现问题',
    },
    addedWithPrimary: '部分成员已使用其主要登录名添加。',
    invitedBySecondaryLogin: ({secondaryLogin}) => `由次要登录账号 ${secondaryLogin} 添加。`,
    workspaceMembersCount: ({count}) => `工作区成员总数：${count}`,
    importMembers: '导入成员',
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `如果你将 ${approver} 从此工作区移除，我们会在审批工作流中用工作区所有者 ${workspaceOwner} 来替代他们。`,
    removeMemberPromptPendingApproval: ({memberName}) => `${memberName} 还有待审批的报销报告。请让他们先完成审批，或在将其从工作区中移除之前接管他们的报告。`,
    removeMemberPromptReimburser: ({memberName}) => `您无法将 ${memberName} 从此工作区移除。请先在“工作流 > 进行或跟踪付款”中设置新的报销人，然后再试一次。`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `如果您将此工作区中移除 ${memberName}，我们会将首选导出人替换为工作区所有者 ${workspaceOwner}。`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `如果您将此工作区中移除 ${memberName}，我们会将其技术联系人更改为工作区所有者 ${workspaceOwner}。`,
    /** Why somebody can be neither ticked nor removed. */
    staying: {
        self: '您',
        payer: '负责支付报表',
    },
    cards: '卡片',
    noMembers: '还没有成员',
    noMembersDescription: '邀请需要在此工作区报销费用的人。',
    roleDescription: {
        admin: '可以更改工作区、邀请他人并查看所有报表。',
        auditor: '可以查看所有报表，但不能更改。',
        user: '提交费用，并在流程指定时进行审批。',
    },
    cannotRemoveUserDueToReport: ({memberName}) => `${memberName} 还有一份待处理报表需要采取行动。请在将其从工作区移除之前，先让 TA 完成所需操作。`,
};
