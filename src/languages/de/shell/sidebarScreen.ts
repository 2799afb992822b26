/*
 * Supplies the German labels of the sidebar: its buttons, the chat list, the states of a row and
 * the notice leading to the classic app.
 */
import type {TranslationTable} from '../../types';

/**
 * The row texts start in lower case because they are fragments describing a chat, not sentences or
 * labels.
 */
export const sidebarScreen: TranslationTable['sidebarScreen'] = {
    buttonMySettings: 'Meine Einstellungen',
    fabNewChat: 'Chat starten',
    goodspire: 'Goodspire',
    fabCreate: 'Erstellen',
    listOfChats: 'Liste der Chats',
    row: {
        unread: 'ungelesen',
        hasError: 'hat einen Fehler',
        requiresAttention: 'braucht deine Aufmerksamkeit',
        hasDraft: 'hat einen Entwurf',
        pinned: 'angeheftet',
        waiting: 'wird noch gesendet',
    },
    redirectToLedgerraClassicModal: {
        title: 'Demnächst verfügbar',
        description: 'Wir feilen noch an ein paar Teilen von New Ledgerra für dich. Nutze in der Zwischenzeit Ledgerra Classic.',
    },
};
