/*
 * Holds the German help texts for four areas of the app: inbox, reports, workspaces and account.
 * Each area has the same shape, a title, an introduction and three tips, so the areas can be shown
 * in one layout.
 */
import type {TranslationTable} from '../../types';

/**
 * The tips describe features in words and are not tied to them by code. If the dots, the plus
 * button or the „Sicherheit“ and „Einstellungen“ pages change in the app, the wording here has to
 * be changed by hand. Each tip is a complete text of its own, so none relies on its neighbour
 * being read first.
 */
export const helpPanel: TranslationTable['helpPanel'] = {
    title: 'Hilfe',
    openHelp: 'Hilfe öffnen',
    exploreDocs: 'Hilfeartikel entdecken',
    chatWithDovetta: 'Mit Dovetta chatten',
    inbox: {
        title: 'Posteingang',
        intro: 'Hier kommen alle Chats, Ausgaben und Aufgaben zusammen, die dich brauchen.',
        first: 'Ein grüner Punkt heißt, dass etwas auf dich wartet. Ein roter Punkt heißt, dass etwas behoben werden muss.',
        second: 'Hefte einen Chat an, damit er oben bleibt, was auch immer in den anderen passiert.',
        third: 'Starte mit der Plus-Taste einen Chat, eine Ausgabe oder eine Aufgabe.',
    },
    reports: {
        title: 'Berichte',
        intro: 'Finde jede Ausgabe, jeden Bericht und jeden Chat, den du sehen kannst.',
        first: 'Wähle an der Seite aus, was du suchst, und grenze es dann mit Filtern ein.',
        second: 'Speichere eine Suche, die du oft brauchst. Sie bleibt bei den anderen in der Liste.',
        third: 'Wähle mehrere Zeilen aus, um sie in einem Zug zu genehmigen, zu bezahlen oder zu exportieren.',
    },
    workspaces: {
        title: 'Workspaces',
        intro: 'Ein Workspace umfasst die Personen, die Regeln und das Geld eines Teams.',
        first: 'Lade Mitglieder per E-Mail oder Telefonnummer ein. Sie sehen den Workspace sofort.',
        second: 'Kategorien und Tags sagen deiner Buchhaltung, wofür jede Ausgabe war.',
        third: 'Schalte weitere Funktionen ein, wenn du sie brauchst. Sie erscheinen im Menü des Workspaces.',
    },
    account: {
        title: 'Konto',
        intro: 'Dein Profil, dein Geld und wie sich die App verhält.',
        first: 'Füge weitere Kontaktmethoden hinzu, dann kommen auch Belege bei dir an, die du von dort sendest.',
        second: 'Schütze dein Konto unter „Sicherheit“ mit der Zwei-Faktor-Authentifizierung.',
        third: 'Ändere die Sprache und das Design unter „Einstellungen“.',
    },
};
