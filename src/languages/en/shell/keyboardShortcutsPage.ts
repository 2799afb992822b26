/**
 * Describes what the keyboard shortcuts do and names the modifier keys. The entries under
 * shortcuts hold descriptions without their key combinations, so those have to come from
 * elsewhere.
 */
export const keyboardShortcutsPage = {
    title: 'Keyboard shortcuts',
    subtitle: 'These keys save you a few clicks:',
    /** As they are printed on keyboards of the language. */
    keys: {ctrl: 'Ctrl', shift: 'Shift'},
    shortcuts: {
        openShortcutDialog: 'Opens the keyboard shortcuts dialog',
        markAllMessagesAsRead: 'Mark all messages as read',
        escape: 'Escape dialogs',
        search: 'Open search dialog',
        newChat: 'New chat screen',
        copy: 'Copy comment',
        openDebug: 'Open testing preferences dialog',
    },
};
