/*
 * Contains the Brazilian Portuguese texts of the sidebar: buttons, the chat list label, row states
 * and a redirect dialog.
 */
import type {TranslationTable} from '../../types';

/**
 * The row states are lowercase fragments, unlike the capitalised labels around them, so they read
 * as descriptions of a row and not as standalone titles.
 */
export const sidebarScreen: TranslationTable['sidebarScreen'] = {
    buttonMySettings: 'Minhas configurações',
    fabNewChat: 'Iniciar chat',
    goodspire: 'Goodspire',
    fabCreate: 'Criar',
    listOfChats: 'Lista de chats',
    row: {
        unread: 'não lido',
        hasError: 'tem um erro',
        requiresAttention: 'precisa da sua atenção',
        hasDraft: 'tem um rascunho',
        pinned: 'fixado',
        waiting: 'aguardando envio',
    },
    redirectToLedgerraClassicModal: {
        title: 'Em breve',
        description: 'Ainda estamos ajustando alguns detalhes do New Ledgerra para você. Enquanto isso, vá para o Ledgerra Classic.',
    },
};
