/*
 * Lists German names for the keyboard shortcuts and for the modifier keys.
 */
import type {TranslationTable} from '../../types';

/**
 * The entries under keys are what German keyboards call Ctrl and Shift; the shortcuts describe
 * effects and name no key combination.
 */
export const keyboardShortcutsPage: TranslationTable['keyboardShortcutsPage'] = {
    title: 'Tastenkürzel',
    subtitle: 'Diese Tasten sparen dir ein paar Klicks:',
    keys: {ctrl: 'Strg', shift: 'Umschalt'},
    shortcuts: {
        openShortcutDialog: 'Übersicht der Tastenkürzel öffnen',
        markAllMessagesAsRead: 'Alle Nachrichten als gelesen markieren',
        escape: 'Dialoge schließen',
        search: 'Suche öffnen',
        newChat: 'Neuer Chat',
        copy: 'Kommentar kopieren',
        openDebug: 'Testeinstellungen öffnen',
    },
};
