/*
 * Supplies the Simplified Chinese introductions at the top of chats, along with labels for the
 * message list. Each kind of room has its own text, built from the names passed in. Texts with
 * bold names or links go through the html tag, while the hint about the plus button has its verbs
 * joined by listVerbs.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/** Callers write them as "创建, 拆分, 或 支付". */
const listVerbs = (verbs: string) => `${verbs}`.replace(', 或 ', '或').replaceAll(', ', '、');

export const reportActionsView: TranslationTable['reportActionsView'] = {
    askDovetta: '有任何问题尽管问，Dovetta 随时为您提供帮助。',
    // Takes its values by position, name before link, although the link comes first in the markup.
    beginningOfArchivedRoom: (reportName, reportDetailsLink) =>
        html`<strong><a href="${reportDetailsLink}">${reportName}</a></strong> 已归档。您仍可阅读这里的所有内容。`,
    /** The names come as markup. */
    beginningOfChatHistory: (users) => `这是您与 ${users} 的聊天。`,
    beginningOfChatHistoryAdminRoom: (workspaceName) => html`只有 <strong>${workspaceName}</strong> 的管理员可以看到此房间。可在此讨论工作区的设置和管理。`,
    beginningOfChatHistoryAnnounceRoom: (workspaceName) => html`<strong>${workspaceName}</strong> 中的所有人都可以看到此房间。可在此发布大家都应该知道的消息。`,
    beginningOfChatHistoryDomainRoom: (domainRoom) => html`此房间面向 <strong>${domainRoom}</strong> 的所有成员。可在此向同事提问和分享技巧。`,
    // The payer comes before the receiver; swapping the arguments would still compile if both are
    // strings.
    beginningOfChatHistoryInvoiceRoom: (invoicePayer, invoiceReceiver) =>
        html`此房间用于 <strong>${invoicePayer}</strong> 与 <strong>${invoiceReceiver}</strong> 之间的发票。点击 + 按钮即可发送发票。`,
    beginningOfChatHistoryPolicyExpenseChat: (workspaceName, submitterDisplayName) =>
        html`<strong>${submitterDisplayName}</strong> 在此向 <strong>${workspaceName}</strong> 提交费用。`,
    beginningOfChatHistorySelfDM: '只有您可以看到此聊天。可用于记录备注、任务、草稿和提醒。',
    beginningOfChatHistorySystemDM: '欢迎使用 Ledgerra！我们会在这里帮助您快速上手。',
    beginningOfChatHistoryUserRoom: (reportName, reportDetailsLink) =>
        html`此房间用于讨论与 <strong><a href="${reportDetailsLink}">${reportName}</a></strong> 有关的一切。`,
    create: '创建',
    dovettaSupport: 'Dovetta 支持',
    iouTypes: {
        [CONST.IOU.TYPE.PAY]: '支付',
        [CONST.IOU.TYPE.SPLIT]: '拆分',
        [CONST.IOU.TYPE.TRACK]: '记录',
    },
    latestMessages: '最新消息',
    linkedMessageIsGone: '此链接指向的消息已不存在。',
    messages: '消息',
    newMessages: '新消息',
    sayHello: '打个招呼吧！',
    // The last separator is replaced before the others, since turning every comma into 、 first
    // would leave ", 或 " unmatched. So "创建, 拆分, 或 支付" becomes "创建、拆分或支付".
    usePlusButton: ({additionalText}) => `使用 + 按钮${listVerbs(additionalText)}费用。`,
    welcomeToRoom: ({roomName}) => `欢迎来到 ${roomName}！`,
    yourSpace: '您的空间',
};
