/*
 * Dutch labels for a sidebar with its create button and chat list. The row texts are lower-case
 * fragments, not sentences, so they read well when added to other text about a chat.
 */
import type {TranslationTable} from '../../types';

export const sidebarScreen: TranslationTable['sidebarScreen'] = {
    buttonMySettings: 'Mijn instellingen',
    fabNewChat: 'Chat starten',
    goodspire: 'Goodspire',
    fabCreate: 'Maken',
    listOfChats: 'Lijst met chats',
    row: {
        unread: 'ongelezen',
        hasError: 'heeft een fout',
        requiresAttention: 'heeft je aandacht nodig',
        hasDraft: 'heeft een concept',
        pinned: 'vastgemaakt',
        waiting: 'wacht op verzending',
    },
    redirectToLedgerraClassicModal: {
        title: 'Binnenkort beschikbaar',
        description: 'We werken voor jou nog aan een paar onderdelen van New Ledgerra. Ga intussen naar Ledgerra Classic.',
    },
};
