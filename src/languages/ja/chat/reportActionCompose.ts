/*
 * Supplies the Japanese texts for the message box, covering attachments, receipts and emojis.
 */
import type {TranslationTable} from '../../types';

export const reportActionCompose: TranslationTable['reportActionCompose'] = {
    addAttachment: '添付ファイルを追加',
    addReceipt: '領収書を追加',
    dropToAttach: 'ドロップして添付',
    replaceReceipt: '領収書を置き換え',
    edited: '（編集済み）',
    emoji: '絵文字',
    // The time is printed as passed, already formatted.
    localTime: ({user, time}) => `${user} さんの現地時間は ${time} です`,
    sendAttachment: '添付ファイルを送信',
};
