/*
 * Simplified Chinese texts for letting another member act in one's account and for switching
 * between accounts. Two functions turn a role from CONST into its short name and its explanation.
 * The rest are fixed texts or sentences built around a login.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const delegate: TranslationTable['delegate'] = {
    switchAccount: '切换账户：',
    offlineTitle: '您已离线',
    offlinePrompt: '恢复联网后，您即可切换账户。',
    copilotDelegatedAccess: 'Copilot：委托访问',
    copilotDelegatedAccessDescription: '允许其他成员访问您的账户。',
    addCopilot: '添加副驾驶',
    membersCanAccessYourAccount: '以下成员可以访问您的账户：',
    youCanAccessTheseAccounts: '您可以访问以下账户：',
    // The default `{}` lets this be called without an argument; destructuring undefined would
    // throw otherwise.
    role: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return '完整';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return '受限';
            // A missing or unknown role gives an empty text, so a new role stays unnamed until it
            // has a case here.
            default:
                return '';
        }
    },
    genericError: '糟糕，出了点问题。请重试。',
    onBehalfOfMessage: (delegator) => `代表 ${delegator}`,
    accessLevel: '访问级别',
    confirmCopilot: '请核对新副驾驶的详细信息。',
    accessLevelDescription: '选择副驾驶可以执行的操作。无论选择哪个级别，副驾驶都可以查看您的所有聊天和费用。',
    // Needs the same cases as `role`, or a role would show a name without an explanation.
    roleDescription: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return '允许其他成员代表你在你的账户中执行所有操作。包括聊天、提交、审批、付款、设置更新等。';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return '允许其他成员代表你在你的账户中执行大部分操作。不包括审批、付款、拒绝和保留。';
            default:
                return '';
        }
    },
    removeCopilot: '移除 Copilot',
    removeCopilotConfirmation: '您确定要移除这个副驾驶吗？',
    changeAccessLevel: '更改访问级别',
    makeSureItIsYou: '确认是您本人',
    // For adding a copilot; the next text is for changing an existing one's access.
    enterMagicCode: ({contactMethod}) => `请输入发送到 ${contactMethod} 的魔法验证码以添加副驾驶。验证码应会在一两分钟内送达。`,
    enterMagicCodeUpdate: ({contactMethod}) => `请输入发送到 ${contactMethod} 的验证码以更新您的 Copilot。`,
    notAllowed: '没那么快……',
    noAccessMessage: dedent(`
        作为协助者，你无权访问此页面。抱歉！
    `),
    // The owner's address is passed as a plain value, not in a record.
    notAllowedMessage: (accountOwnerEmail) =>
        html`作为${accountOwnerEmail}的<a href="${CONST.DELEGATE_ROLE_AUXORA_ARTICLE_LINK}">副驾</a>，你没有权限执行此操作。抱歉！`,
    accessEnded: (login: string) => `您已无法再访问 ${login} 的账户。您已回到自己的账户。`,
    copilotAccess: 'Copilot 访问权限',
};
