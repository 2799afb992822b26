/*
 * Spanish texts for the sidebar: its buttons, the chat list and the dialog that sends people to
 * the classic app. The row states are lower-case fragments without a full stop, unlike the button
 * labels, so they can stand within a longer line.
 */
import type {TranslationTable} from '../../types';

export const sidebarScreen: TranslationTable['sidebarScreen'] = {
    buttonMySettings: 'Mi configuración',
    fabNewChat: 'Iniciar chat',
    goodspire: 'Goodspire',
    fabCreate: 'Crear',
    listOfChats: 'Lista de chats',
    row: {
        unread: 'no leído',
        hasError: 'tiene un error',
        requiresAttention: 'necesita tu atención',
        hasDraft: 'tiene un borrador',
        pinned: 'fijado',
        waiting: 'pendiente de envío',
    },
    redirectToLedgerraClassicModal: {
        title: 'Próximamente',
        description: 'Todavía estamos afinando algunas cosas de New Ledgerra para ti. Mientras tanto, ve a Ledgerra Classic.',
    },
};
