/*
 * Describes in Japanese what the keyboard shortcuts do. The key names Ctrl and Shift stay in Latin
 * letters, as they appear on Japanese keyboards.
 */
import type {TranslationTable} from '../../types';

export const keyboardShortcutsPage: TranslationTable['keyboardShortcutsPage'] = {
    title: 'キーボードショートカット',
    subtitle: '次のキーでクリックの手間を省けます：',
    keys: {ctrl: 'Ctrl', shift: 'Shift'},
    shortcuts: {
        openShortcutDialog: 'キーボードショートカットの一覧を開く',
        markAllMessagesAsRead: 'すべてのメッセージを既読にする',
        escape: 'ダイアログを閉じる',
        search: '検索を開く',
        newChat: '新しいチャット画面を開く',
        copy: 'コメントをコピー',
        openDebug: 'テスト設定を開く',
    },
};
