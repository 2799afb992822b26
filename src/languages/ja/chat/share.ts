/*
 * Supplies the Japanese texts for sharing into the app, including lost files.
 */
import type {TranslationTable} from '../../types';

export const share: TranslationTable['share'] = {
    shareToLedgerra: 'Ledgerra に共有',
    messageInputLabel: 'メッセージ',
    messageTooLong: 'このメッセージは長すぎます。短くしてください。',
    lostFile: 'ファイルがこのデバイスにありません。もう一度共有してください。',
};
