/*
 * Welcomes users of the classic app to the new one in Japanese. The feature texts contain strong
 * tags, so they need a display that renders markup.
 */
import type {TranslationTable} from '../../types';

export const migratedUserWelcomeModal: TranslationTable['migratedUserWelcomeModal'] = {
    title: 'New Ledgerra へようこそ！',
    subtitle: 'Classic でおなじみの機能が、より速く、より会話しやすいアプリになりました：',
    confirmText: '始めましょう！',
    helpText: '2分間のデモを試す',
    features: {
        search: 'すべての経費、レポート、チャットが見つかる<strong>検索</strong>',
        dovetta: '24時間いつでも質問に答える <strong>Dovetta</strong>',
        chat: '経費ごとに疑問点をすばやく解決できる<strong>チャット</strong>',
    },
};
