/*
 * Describes the keyboard shortcuts in Italian and names the modifier keys. Shift is translated as
 * "Maiusc", as on Italian keyboards, while Ctrl stays as it is; the descriptions leave out the key
 * combinations themselves.
 */
import type {TranslationTable} from '../../types';

export const keyboardShortcutsPage: TranslationTable['keyboardShortcutsPage'] = {
    title: 'Scorciatoie da tastiera',
    subtitle: 'Questi tasti ti fanno risparmiare qualche clic:',
    keys: {ctrl: 'Ctrl', shift: 'Maiusc'},
    shortcuts: {
        openShortcutDialog: 'Apri la finestra delle scorciatoie da tastiera',
        markAllMessagesAsRead: 'Segna tutti i messaggi come letti',
        escape: 'Chiudi le finestre di dialogo',
        search: 'Apri la finestra di ricerca',
        newChat: 'Apri una nuova chat',
        copy: 'Copia commento',
        openDebug: 'Apri la finestra delle preferenze di test',
    },
};
