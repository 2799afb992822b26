/**
 * A smaller set of sidebar texts under the same export name as in the shell folder. It has no row
 * or fabCreate, so the import path matters.
 */
export const sidebarScreen = {
    buttonMySettings: 'My settings',
    fabNewChat: 'Start chat',
    goodspire: 'Goodspire',
    listOfChats: 'List of chats',
    redirectToLedgerraClassicModal: {
        title: 'Coming soon',
        description: "We're still fine-tuning a few more bits of New Ledgerra for you. In the meantime, head over to Ledgerra Classic.",
    },
};
