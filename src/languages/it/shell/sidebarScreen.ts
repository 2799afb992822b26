/*
 * Labels the sidebar in Italian, including its buttons, the states of a chat row and the modal
 * that redirects to the classic app. The row states are lower-case fragments, and "non letta" and
 * "fissata" are feminine to agree with "chat".
 */
import type {TranslationTable} from '../../types';

export const sidebarScreen: TranslationTable['sidebarScreen'] = {
    buttonMySettings: 'Le mie impostazioni',
    fabNewChat: 'Inizia chat',
    goodspire: 'Goodspire',
    fabCreate: 'Crea',
    listOfChats: 'Elenco delle chat',
    row: {
        unread: 'non letta',
        hasError: 'ha un errore',
        requiresAttention: 'richiede la tua attenzione',
        hasDraft: 'ha una bozza',
        pinned: 'fissata',
        waiting: "in attesa dell'invio",
    },
    redirectToLedgerraClassicModal: {
        title: 'In arrivo',
        description: 'Stiamo ancora perfezionando alcune parti di New Ledgerra per te. Nel frattempo, usa Ledgerra Classic.',
    },
};
