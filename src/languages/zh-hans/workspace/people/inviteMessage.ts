import type {TranslationTable} from '../../../types';

export const inviteMessage: TranslationTable['workspace']['inviteMessage'] = {
    joinRequest: ({user, workspaceName}) => `${user} 申请加入 ${workspaceName}`,
    title: '邀请',
    invited: () => ({one: '受邀者', other: (count) => `${count} 人`}),
    /** Begins the message that each of them gets. */
    heading: ({inviterName, workspaceName}) => `${inviterName} 邀请您加入 ${workspaceName}`,
    message: '消息',
    messageHint: '每位受邀者都会在自己的费用聊天中看到此消息。',
    send: '发送邀请',
    nobody: '未选择任何人',
    nobodyDescription: '请返回并选择要邀请的人。',
    chooseSomebody: '选择成员',
};
