/*
 * Supplies the Simplified Chinese texts attached to single chat messages: their sending state,
 * suggested answers, receipt errors and reactions.
 */
import type {TranslationTable} from '../../types';

export const chatRows: TranslationTable['chatRows'] = {
    edited: '已编辑',
    waitingToBeSent: '等待发送',
    waitingToBeDeleted: '等待删除',
    openProfile: (name) => `${name} 的个人资料`,
    answers: {
        invite: '邀请他们',
        inviteToChat: '仅邀请聊天',
        inviteToSubmit: '邀请提交费用',
        doNothing: '不执行任何操作',
        createRoom: '创建房间',
        accept: '接受',
        decline: '拒绝',
        nothingForNow: '暂时不用',
    },
    dismissReceiptError: '忽略错误',
    dismissReceiptErrorPrompt: '收据尚未上传。如果忽略此错误，收据将被永久移除。',
    reactions: {
        add: '添加回应',
        reactWith: (emoji) => `用 ${emoji} 回应`,
        whoReacted: '回应的人',
        // The names arrive as one finished string, and the emoji name is put between colons, as in
        // :smile:.
        reactedWith: (names, emojiName) => `${names} 用 :${emojiName}: 做出了回应`,
        // Returns both plural forms, and the one form has its number written out.
        count: ({count}) => ({one: '1 个回应', other: `${count} 个回应`}),
    },
};
