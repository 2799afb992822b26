/*
 * Supplies the Simplified Chinese texts for sharing into the app, including lost files.
 */
import type {TranslationTable} from '../../types';

export const share: TranslationTable['share'] = {
    shareToLedgerra: '分享到 Ledgerra',
    messageInputLabel: '消息',
    messageTooLong: '此消息太长。请缩短后重试。',
    lostFile: '该文件已不在此设备上。请重新分享。',
};
