/**
 * Words the choice between an inbox with all chats and a focused one, stored under the keys
 * default and gsd. The notice spells out the menu path to this setting by hand, so renaming a menu
 * entry means editing it too.
 */
export const priorityModePage = {
    priorityMode: 'Priority mode',
    explainerText: 'Choose whether your inbox shows every chat, or only those that are waiting for you.',
    priorityModes: {
        default: {label: 'Most recent', description: 'All chats, the newest first'},
        gsd: {label: 'Focus', description: 'Only unread and pinned chats, by name'},
    },
    notice: {
        title: 'Welcome to focus mode',
        prompt: 'You have a lot of chats, so your inbox now shows only those that are unread, pinned or waiting for you. You can change this at any time under Account > Preferences > Priority mode.',
    },
};
