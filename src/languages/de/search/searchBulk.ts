/*
 * Provides the German texts for acting on several search results at once: exporting, deleting,
 * paying and arranging columns.
 */
import type {TranslationTable} from '../../types';

export const searchBulk: TranslationTable['searchBulk'] = {
    offline: 'Dafür ist eine Verbindung nötig. Deine Auswahl bleibt erhalten, du kannst es also erneut versuchen, sobald du wieder online bist.',
    exportAllTitle: 'Alle passenden Einträge exportieren',
    exportAllPrompt: 'Das ist mehr, als hier heruntergeladen werden kann. Dovetta kann dir die Datei stattdessen in deinen Chat schicken.',
    exportAllConfirm: 'Datei schicken',
    // Both plural forms are built from the same count, and the choice between them is left to the
    // caller. With count 3, other asks about „diese 3 Ausgaben“; one needs no number.
    deleteConfirmation: ({count}) => ({
        one: 'Möchtest du diese Ausgabe wirklich löschen?',
        other: `Möchtest du diese ${count} Ausgaben wirklich löschen?`,
    }),
    payApart: {
        title: 'Bezahle diese nach Workspaces getrennt',
        prompt: 'Sie gehören zu verschiedenen Workspaces, und du hast noch nicht in jedem davon bezahlt. Wähle die Berichte eines Workspaces und die Zahlungsart aus. Danach kannst du sie alle zusammen bezahlen.',
    },
    payWays: {
        elsewhere: 'Als bezahlt markieren',
        businessAccount: 'Geschäftskonto',
        personalAccount: 'Privatkonto',
    },
    columns: {
        explanation: 'Wähle aus, was die Tabelle zeigt. Um eine Spalte zu verschieben, ziehe sie oder drücke Alt und eine Pfeiltaste.',
        reset: 'Auf übliche Spalten zurücksetzen',
        required: 'Immer angezeigt',
        avatar: 'Bild',
        // The position is printed as given, so it must count from 1: column „Datum“ at 2 of 5
        // gives „Datum ist jetzt Spalte 2 von 5“.
        moved: ({column, position, total}) => `${column} ist jetzt Spalte ${position} von ${total}`,
    },
};
