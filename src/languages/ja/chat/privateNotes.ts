/*
 * Supplies the Japanese texts for private notes on a chat, including the save error.
 */
import type {TranslationTable} from '../../types';

export const privateNotes: TranslationTable['privateNotes'] = {
    title: 'プライベートメモ',
    explanation: 'このチャットに関するメモを残せます。閲覧できるのはあなただけです。',
    myNote: 'あなたのメモ',
    error: {
        genericFailureMessage: 'プライベートメモを保存できませんでした。',
    },
};
