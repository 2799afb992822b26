/*
 * Supplies the Polish text of the keyboard shortcut list. The key names are kept as they are
 * printed on a keyboard, while the descriptions beside them are translated.
 */
import type {TranslationTable} from '../../types';

export const keyboardShortcutsPage: TranslationTable['keyboardShortcutsPage'] = {
    title: 'Skróty klawiszowe',
    subtitle: 'Te klawisze oszczędzą Ci kilku kliknięć:',
    keys: {ctrl: 'Ctrl', shift: 'Shift'},
    shortcuts: {
        openShortcutDialog: 'Otwiera okno skrótów klawiszowych',
        markAllMessagesAsRead: 'Oznacz wszystkie wiadomości jako przeczytane',
        escape: 'Zamknij okna dialogowe',
        search: 'Otwórz okno wyszukiwania',
        newChat: 'Ekran nowego czatu',
        copy: 'Kopiuj komentarz',
        openDebug: 'Otwórz okno preferencji testowych',
    },
};
