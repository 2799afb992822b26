/*
 * Supplies the Japanese texts at the top of a conversation and around its messages. Each kind of
 * room has its own introduction, built from the names passed in, and the room names set in bold or
 * linked go through the html tag. The labels for expense types are keyed by the shared constants,
 * so they follow those values if they change.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const reportActionsView: TranslationTable['reportActionsView'] = {
    askDovetta: '何でもお気軽に Dovetta にお尋ねください。',
    // The link wraps the name only; the sentence goes on to say that the history stays readable.
    beginningOfArchivedRoom: (reportName, reportDetailsLink) =>
        html`<strong><a href="${reportDetailsLink}">${reportName}</a></strong> はアーカイブされています。これまでの内容は引き続き閲覧できます。`,
    /** The names come as markup. */
    beginningOfChatHistory: (users) => `${users} とのチャットです。`,
    beginningOfChatHistoryAdminRoom: (workspaceName) =>
        html`<strong>${workspaceName}</strong> の管理者だけが閲覧できるルームです。ワークスペースの設定や運営について話し合うのに使いましょう。`,
    beginningOfChatHistoryAnnounceRoom: (workspaceName) =>
        html`<strong>${workspaceName}</strong> の全員が閲覧できるルームです。全員に知らせたいお知らせに使いましょう。`,
    beginningOfChatHistoryDomainRoom: (domainRoom) =>
        html`<strong>${domainRoom}</strong> の全メンバーのためのルームです。同僚に質問したり、役立つ情報を共有したりするのに使いましょう。`,
    // Payer first, receiver second, in the arguments as in the text.
    beginningOfChatHistoryInvoiceRoom: (invoicePayer, invoiceReceiver) =>
        html`<strong>${invoicePayer}</strong> と <strong>${invoiceReceiver}</strong> の間の請求書のためのルームです。「+」ボタンを押して請求書を送信できます。`,
    // The workspace is the first argument but the submitter is named first in the text, so swapped
    // arguments would still give a fluent but wrong sentence.
    beginningOfChatHistoryPolicyExpenseChat: (workspaceName, submitterDisplayName) =>
        html`<strong>${submitterDisplayName}</strong> さんが <strong>${workspaceName}</strong> に経費を提出するチャットです。`,
    beginningOfChatHistorySelfDM: 'このチャットはあなただけが閲覧できます。メモ、タスク、下書き、リマインダーに使いましょう。',
    beginningOfChatHistorySystemDM: 'Ledgerra へようこそ！ここでは使い始めるためのお手伝いをします。',
    beginningOfChatHistoryUserRoom: (reportName, reportDetailsLink) =>
        html`<strong><a href="${reportDetailsLink}">${reportName}</a></strong> に関するあらゆる話題のためのルームです。`,
    create: '作成',
    dovettaSupport: 'Dovetta サポート',
    iouTypes: {
        [CONST.IOU.TYPE.PAY]: '支払い',
        [CONST.IOU.TYPE.SPLIT]: '分割',
        [CONST.IOU.TYPE.TRACK]: '記録',
    },
    latestMessages: '最新のメッセージ',
    linkedMessageIsGone: 'このリンク先のメッセージはもうありません。',
    messages: 'メッセージ',
    newMessages: '新着メッセージ',
    sayHello: '挨拶してみましょう！',
    // Needs a noun that fits before ができます: 分割 gives 経費の分割ができます.
    usePlusButton: ({additionalText}) => `「+」ボタンから、経費の${additionalText}ができます。`,
    welcomeToRoom: ({roomName}) => `${roomName} へようこそ！`,
    yourSpace: 'あなたのスペース',
};
