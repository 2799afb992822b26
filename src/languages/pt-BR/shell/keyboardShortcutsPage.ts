/*
 * Provides the Brazilian Portuguese texts for the list of keyboard shortcuts. Key names are kept
 * apart from the descriptions, which say what a shortcut does and not which keys trigger it.
 */
import type {TranslationTable} from '../../types';

export const keyboardShortcutsPage: TranslationTable['keyboardShortcutsPage'] = {
    title: 'Atalhos de teclado',
    subtitle: 'Estas teclas poupam alguns cliques:',
    keys: {ctrl: 'Ctrl', shift: 'Shift'},
    shortcuts: {
        openShortcutDialog: 'Abrir os atalhos de teclado',
        markAllMessagesAsRead: 'Marcar todas as mensagens como lidas',
        escape: 'Fechar janelas',
        search: 'Abrir a pesquisa',
        newChat: 'Novo chat',
        copy: 'Copiar comentário',
        openDebug: 'Abrir as preferências de teste',
    },
};
