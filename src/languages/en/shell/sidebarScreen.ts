/**
 * Labels the sidebar, its buttons and its list of chats. The row texts start in lower case and
 * describe a chat's state, so they read as additions to a name rather than as sentences.
 */
export const sidebarScreen = {
    buttonMySettings: 'My settings',
    fabNewChat: 'Start chat',
    goodspire: 'Goodspire',
    fabCreate: 'Create',
    listOfChats: 'List of chats',
    row: {
        unread: 'unread',
        hasError: 'has an error',
        requiresAttention: 'needs your attention',
        hasDraft: 'has a draft',
        pinned: 'pinned',
        waiting: 'waiting to be sent',
    },
    redirectToLedgerraClassicModal: {
        title: 'Coming soon',
        description: "We're still fine-tuning a few more bits of New Ledgerra for you. In the meantime, head over to Ledgerra Classic.",
    },
};
