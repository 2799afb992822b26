/*
 * Supplies the Japanese titles and subtitles shown when the inbox is empty or no chat is open.
 */
import type {TranslationTable} from '../../types';

export const emptyAreas: TranslationTable['emptyAreas'] = {
    inbox: {
        title: 'すべて確認済みです',
        subtitle: '検索でチャットを探すか、「+」ボタンで新しいチャットを始めましょう。',
    },
    noChat: {
        title: 'チャットが開かれていません',
        subtitle: '受信トレイから選ぶと、ここに表示されます。',
    },
};
