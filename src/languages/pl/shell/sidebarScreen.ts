/*
 * Supplies the Polish text for the sidebar: its buttons, the chat list and a notice about features
 * still to come. The row states are lower-case fragments, not sentences, so they can be joined to
 * other words when a row is described.
 */
import type {TranslationTable} from '../../types';

export const sidebarScreen: TranslationTable['sidebarScreen'] = {
    buttonMySettings: 'Moje ustawienia',
    fabNewChat: 'Rozpocznij czat',
    goodspire: 'Goodspire',
    fabCreate: 'Utwórz',
    listOfChats: 'Lista czatów',
    row: {
        unread: 'nieprzeczytane',
        hasError: 'zawiera błąd',
        requiresAttention: 'wymaga Twojej uwagi',
        hasDraft: 'zawiera wersję roboczą',
        pinned: 'przypięte',
        waiting: 'czeka na wysłanie',
    },
    redirectToLedgerraClassicModal: {
        title: 'Już wkrótce',
        description: 'Dopracowujemy jeszcze dla Ciebie kilka elementów New Ledgerra. W międzyczasie skorzystaj z Ledgerra Classic.',
    },
};
