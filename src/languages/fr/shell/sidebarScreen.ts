/*
 * Supplies the French texts of the sidebar: its buttons, the chat list and a modal that redirects
 * to Ledgerra Classic.
 */
import type {TranslationTable} from '../../types';

/**
 * The row texts are lower-case fragments such as "contient un brouillon", worded to follow other
 * words and not to stand alone.
 */
export const sidebarScreen: TranslationTable['sidebarScreen'] = {
    buttonMySettings: 'Mes paramètres',
    fabNewChat: 'Commencer une discussion',
    goodspire: 'Goodspire',
    fabCreate: 'Créer',
    listOfChats: 'Liste des discussions',
    row: {
        unread: 'non lu',
        hasError: 'contient une erreur',
        requiresAttention: 'demande votre attention',
        hasDraft: 'contient un brouillon',
        pinned: 'épinglé',
        waiting: 'en attente d’envoi',
    },
    redirectToLedgerraClassicModal: {
        title: 'Bientôt disponible',
        description: 'Nous peaufinons encore quelques détails de New Ledgerra pour vous. En attendant, rendez-vous dans Ledgerra Classic.',
    },
};
