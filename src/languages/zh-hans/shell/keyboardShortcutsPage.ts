/*
 * Simplified Chinese text for the keyboard shortcuts page. Key names stay in Latin letters, as
 * printed on keyboards, while the shortcut descriptions are translated.
 */
import type {TranslationTable} from '../../types';

export const keyboardShortcutsPage: TranslationTable['keyboardShortcutsPage'] = {
    title: '键盘快捷键',
    subtitle: '使用以下按键，减少点击次数：',
    keys: {ctrl: 'Ctrl', shift: 'Shift'},
    shortcuts: {
        openShortcutDialog: '打开键盘快捷键对话框',
        markAllMessagesAsRead: '将所有消息标记为已读',
        escape: '退出对话框',
        search: '打开搜索对话框',
        newChat: '打开新聊天页面',
        copy: '复制评论',
        openDebug: '打开测试偏好设置对话框',
    },
};
