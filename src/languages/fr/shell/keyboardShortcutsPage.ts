/*
 * Supplies the French texts of the keyboard shortcuts page. The subtitle ends in a colon, so the
 * list must follow it, and shift is "Maj", the name on French keyboards.
 */
import type {TranslationTable} from '../../types';

export const keyboardShortcutsPage: TranslationTable['keyboardShortcutsPage'] = {
    title: 'Raccourcis clavier',
    subtitle: 'Ces touches vous épargnent quelques clics :',
    keys: {ctrl: 'Ctrl', shift: 'Maj'},
    shortcuts: {
        openShortcutDialog: 'Ouvrir les raccourcis clavier',
        markAllMessagesAsRead: 'Marquer tous les messages comme lus',
        escape: 'Fermer les boîtes de dialogue',
        search: 'Ouvrir la recherche',
        newChat: 'Nouvelle discussion',
        copy: 'Copier le commentaire',
        openDebug: 'Ouvrir les préférences de test',
    },
};
