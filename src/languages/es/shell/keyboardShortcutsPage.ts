/*
 * Spanish texts for the list of keyboard shortcuts. Key names stand apart from the descriptions,
 * as Shift has its own Spanish name, Mayús, while Ctrl stays as it is. The descriptions begin with
 * a verb telling what the shortcut does.
 */
import type {TranslationTable} from '../../types';

export const keyboardShortcutsPage: TranslationTable['keyboardShortcutsPage'] = {
    title: 'Atajos de teclado',
    subtitle: 'Estas teclas te ahorran unos cuantos clics:',
    keys: {ctrl: 'Ctrl', shift: 'Mayús'},
    shortcuts: {
        openShortcutDialog: 'Abre el cuadro de atajos de teclado',
        markAllMessagesAsRead: 'Marca todos los mensajes como leídos',
        escape: 'Cierra los cuadros de diálogo',
        search: 'Abre la búsqueda',
        newChat: 'Abre la pantalla de nuevo chat',
        copy: 'Copia el comentario',
        openDebug: 'Abre las preferencias de prueba',
    },
};
