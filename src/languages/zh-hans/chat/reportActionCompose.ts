/*
 * Supplies the Simplified Chinese labels for attachments, receipts and emoji beside the message
 * box, plus the other person's local time.
 */
import type {TranslationTable} from '../../types';

export const reportActionCompose: TranslationTable['reportActionCompose'] = {
    addAttachment: '添加附件',
    addReceipt: '添加收据',
    dropToAttach: '拖放以附加',
    replaceReceipt: '替换收据',
    edited: '（已编辑）',
    emoji: '表情符号',
    localTime: ({user, time}) => `${user} 当地时间为 ${time}`,
    sendAttachment: '发送附件',
};
