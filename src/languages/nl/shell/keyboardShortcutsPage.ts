/*
 * Dutch texts for a list of keyboard shortcuts. The key names stand apart from the descriptions,
 * so a key combination can be put together from keys while shortcuts tells what it does.
 */
import type {TranslationTable} from '../../types';

export const keyboardShortcutsPage: TranslationTable['keyboardShortcutsPage'] = {
    title: 'Sneltoetsen',
    subtitle: 'Deze toetsen besparen je een paar klikken:',
    keys: {ctrl: 'Ctrl', shift: 'Shift'},
    shortcuts: {
        openShortcutDialog: 'Opent het venster met sneltoetsen',
        markAllMessagesAsRead: 'Alle berichten als gelezen markeren',
        escape: 'Vensters sluiten',
        search: 'Zoekvenster openen',
        newChat: 'Scherm voor nieuwe chat',
        copy: 'Opmerking kopiëren',
        openDebug: 'Venster met testvoorkeuren openen',
    },
};
