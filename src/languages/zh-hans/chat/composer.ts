/*
 * Supplies the Simplified Chinese texts for writing in a chat, including the reasons why a chat is
 * archived or closed to writing. The agent and typing texts describe activity while the user
 * waits.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const composer: TranslationTable['composer'] = {
    addAction: '添加到此聊天',
    adminsOnly: '只有管理员可以在此房间发送消息。',
    agent: {
        checkingDetails: '正在核对详细信息…',
        puttingTogether: '正在整理…',
        stillWorking: '仍在处理…',
        takingAMoment: '请稍候片刻…',
        thinking: 'Dovetta 正在思考…',
    },
    archived: {
        accountClosed: '由于账户已关闭，此聊天已归档。',
        accountMerged: '由于账户已合并到其他账户，此聊天已归档。',
        bookingEndDateHasPassed: '由于行程已结束，此聊天已归档。',
        default: '此聊天已归档。',
        invoiceReceiverPolicyDeleted: '由于接收发票的工作区已删除，此聊天已归档。',
        policyDeleted: '由于所属工作区已删除，此聊天已归档。',
        removedFromPolicy: '由于其成员已不在工作区中，此聊天已归档。',
    },
    collapse: '收起',
    editMessage: '编辑消息',
    expand: '展开',
    // Position is printed unchanged, so it must count from 1: label 费用, position 2 and total 5
    // give "费用，第 2 条建议，共 5 条".
    markedSuggestion: ({label, position, total}) => `${label}，第 ${position} 条建议，共 ${total} 条`,
    message: '消息',
    readOnly: '您可以阅读此聊天，但不能发送消息。',
    saveChanges: '保存更改',
    send: '发送',
    signInToWrite: '登录以加入对话。',
    suggestions: '建议',
    systemChat: ({link}) => html`此聊天仅用于通知。如有问题，请<a href="${link}">咨询 Dovetta</a>。`,
    typing: {isTyping: '正在输入…', several: '多人正在输入…', someone: '有人'},
    writeSomething: '写点什么…',
    // The limit is inserted as received, so any digit grouping has to be done beforehand.
    commentExceededMaxLength: ({formattedMaxLength}) => `评论最多 ${formattedMaxLength} 个字符。`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `任务标题最多 ${formattedMaxLength} 个字符。`,
};
