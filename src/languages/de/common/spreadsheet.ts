/*
 * German texts for importing a spreadsheet, from choosing a file through matching columns to the
 * result. Errors about the content carry the row number, and often the offending text, so that
 * people can find the cell in their own file. Singular and plural are handled in two ways: some
 * entries return both forms for a choice made elsewhere, while the success messages compare the
 * count themselves.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Read once at load, because both multi-level tag texts link to the same article.
 */
const {MULTI_LEVEL_TAGS_ARTICLE_LINK} = CONST.IMPORT_SPREADSHEET;

export const spreadsheet: TranslationTable['spreadsheet'] = {
    // Returns both plural forms without choosing. The German locale groups thousands with a dot,
    // so 12500 rows read as "12.500 Zeilen".
    chooseColumns: () => ({
        one: 'Die Datei hat eine Zeile. Bitte prüfe, was in jeder Spalte steht.',
        other: (count) => `Die Datei hat ${count.toLocaleString('de')} Zeilen. Bitte prüfe, was in jeder Spalte steht.`,
    }),
    chooseSpreadsheet: '<muted-text>Wähle eine Datei mit einer Zeile pro Eintrag.</muted-text>',
    chooseSpreadsheetMultiLevelTag: html`<muted-text>Wähle eine Datei mit einer Spalte pro Ebene. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">So sollte sie aussehen</a>.</muted-text>`,
    columnName: ({name}) => `Spalte ${name}`,
    columns: {
        amount: 'Betrag',
        approvesTo: 'Weiterleitung an',
        destination: 'Reiseziel',
        enabled: 'Aktiviert',
        ignored: 'Diese Spalte ignorieren',
        submitsTo: 'Einreichung bei',
    },
    containsHeader: 'Die erste Zeile enthält die Titel',
    downloadCSV: 'CSV herunterladen',
    dragAndDrop: '<muted-text>Lege hier eine Datei mit einer Zeile pro Eintrag ab oder wähle sie unten aus.</muted-text>',
    dragAndDropMultiLevelTag: html`<muted-text>Lege hier eine Datei mit einer Spalte pro Ebene ab oder wähle sie unten aus. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">So sollte sie aussehen</a>.</muted-text>`,
    // Names the field as well as the row, since one row can have several mapped fields.
    emptyMappedField: ({fieldName, row}) => `Hoppla! Das Feld „${fieldName}“ ist in Zeile ${row} leer. Bitte fülle es aus und versuche es erneut.`,
    emptySheet: 'Das erste Blatt dieser Datei ist leer. Bitte wähle eine Datei, in der dort etwas steht.',
    encoding: 'Sehen Buchstaben falsch aus? Wähle, wo die Datei geschrieben wurde.',
    encodings: {central: 'Mitteleuropa', chinese: 'China', japanese: 'Japan', mac: 'Ältere Mac-Programme', western: 'Westeuropa, Amerika'},
    fieldNotMapped: ({fieldName}) => `Hoppla! Ein Pflichtfeld („${fieldName}“) ist keiner Spalte zugeordnet. Bitte prüfe das und versuche es erneut.`,
    formula: ({row}) =>
        `In Zeile ${row} steht eine Formel ohne Ergebnis. Bitte öffne die Datei in einem Tabellenprogramm, speichere sie dort und wähle sie noch einmal.`,
    import: 'Tabelle importieren',
    // Only exactly 1 takes the singular. Zero falls to the plural, giving "0 Kategorien wurden
    // hinzugefügt."
    importCategoriesSuccessfulDescription: ({categories}) =>
        categories === 1 ? '1 Kategorie wurde hinzugefügt.' : `${categories} Kategorien wurden hinzugefügt.`,
    importFailedDescription:
        'Bitte stelle sicher, dass alle Felder richtig ausgefüllt sind, und versuche es erneut. Wenn das Problem bestehen bleibt, wende dich an Dovetta.',
    importFailedTitle: 'Import fehlgeschlagen',
    importMultiLevelTagsSuccessfulDescription: 'Tags mit mehreren Ebenen wurden hinzugefügt.',
    importPerDiemRates: 'Tagespauschalen importieren',
    importPerDiemRatesSuccessfulDescription: ({rates}) =>
        rates === 1 ? '1 Tagespauschale wurde hinzugefügt.' : `${rates} Tagespauschalen wurden hinzugefügt.`,
    // Button text with the count in it; the singular writes its 1 out because that form receives
    // no count.
    importRows: () => ({one: '1 Zeile importieren', other: (count) => `${count.toLocaleString('de')} Zeilen importieren`}),
    importSpreadsheet: 'Tabelle importieren',
    importSpreadsheetLibraryError: 'Das Modul zum Lesen von Tabellen konnte nicht geladen werden. Bitte prüfe deine Internetverbindung und versuche es erneut.',
    importSuccessfulTitle: 'Import erfolgreich',
    importTagsSuccessfulDescription: ({tags}) => (tags === 1 ? '1 Tag wurde hinzugefügt.' : `${tags} Tags wurden hinzugefügt.`),
    invalidFileMessage: 'Wir können diese Datei nicht lesen. Bitte prüfe, ob es eine Tabelle mit Inhalt ist, und versuche es erneut.',
    // An unquoted decimal comma splits a cell in a comma-separated file: 28,50 becomes 28 and 50,
    // leaving the row one cell longer than the titles. Hence the advice about quotation marks.
    longRow: ({row}) => `Zeile ${row} hat mehr Zellen, als es Titel gibt. Bitte setze Beträge mit Komma in Anführungszeichen, wie "28,50".`,
    neededColumns: ({columns}) => `Nötige Spalten: ${columns}.`,
    // Repeats the cell's text as passed, with no number formatting, because it could not be read
    // as a number.
    noAmount: ({amount, row}) => `In Zeile ${row} steht „${amount}“ als Betrag, aber das ist keine Zahl. Bitte schreibe Beträge wie 12,50.`,
    noCurrency: ({currency, row}) => `In Zeile ${row} steht „${currency}“ als Währung. Bitte schreibe ihre drei Buchstaben, zum Beispiel EUR.`,
    noLogin: ({login, row}) => `In Zeile ${row} steht „${login}“. Das ist weder eine E-Mail-Adresse noch eine Telefonnummer mit Landesvorwahl.`,
    // The words in quotation marks are what people will type into their files, so changing them
    // changes what the import is given.
    noRole: ({role, row}) => `In Zeile ${row} steht „${role}“ als Rolle. Bitte schreibe „Admin“, „Prüfer“ oder „Mitglied“.`,
    noRows: 'Unter den Titeln steht nichts. Bitte wähle eine Datei mit weiteren Zeilen oder gib an, dass die erste Zeile keine Titel enthält.',
    noYesOrNo: ({row, value}) => `In Zeile ${row} steht „${value}“, wo der Eintrag ein- oder ausgeschaltet wird. Bitte schreibe „Ja“ oder „Nein“.`,
    // The currency named is the one in the reported row. The differing earlier one is mentioned
    // but not quoted, as its row is not passed in.
    severalCurrencies: ({currency, destination, row}) =>
        `In Zeile ${row} steht ${currency} für „${destination}“, weiter oben aber eine andere Währung. Bitte gib jedem Reiseziel nur eine Währung.`,
    singleFieldMultipleColumns: ({fieldName}) =>
        `Hoppla! Ein einzelnes Feld („${fieldName}“) ist mehreren Spalten zugeordnet. Bitte prüfe das und versuche es erneut.`,
    sizeNotMet: 'Diese Datei ist leer. Bitte wähle eine andere.',
    textNeeded: 'Tags mit mehreren Ebenen kommen aus einer Textdatei. Bitte speichere deine Tabelle als CSV und wähle diese Datei.',
    tooLarge: 'Diese Datei ist entpackt viel größer, als eine Liste sein muss. Bitte speichere nur ihr erstes Blatt und versuche es erneut.',
    // The limit is grouped like the row counts above, so 50000 prints as "50.000".
    tooManyRows: ({limit}) => `Diese Datei hat mehr als ${limit.toLocaleString('de')} Zeilen. Bitte teile sie auf mehrere Dateien auf.`,
    // Differs from noAmount: the text is numeric but has two readings. For instance, 1.234 can
    // mean one thousand two hundred thirty-four or a little over one. Two decimal places settle
    // which separator is which.
    unclearAmount: ({amount, row}) =>
        `In Zeile ${row} steht „${amount}“. Das können zwei verschiedene Beträge sein. Bitte schreibe ihn mit zwei Nachkommastellen, wie 1234,00.`,
    upload: 'Tabelle hochladen',
    // The count covers new members; both forms also state that existing members keep their roles
    // and get no invitation.
    importMemberConfirmation: () => ({
        one: 'Bitte bestätige unten die Angaben zu einem neuen Workspace-Mitglied, das mit diesem Upload hinzugefügt wird. Bestehende Mitglieder erhalten weder neue Rollen noch Einladungsnachrichten.',
        other: (count) =>
            `Bitte bestätige unten die Angaben zu den ${count} neuen Workspace-Mitgliedern, die mit diesem Upload hinzugefügt werden. Bestehende Mitglieder erhalten weder neue Rollen noch Einladungsnachrichten.`,
    }),
    // Picks one sentence from two counts. The order matters: the neither and both cases are
    // settled first, so the later branches deal with a single non-zero count.
    importMembersSuccessfulDescription: ({added, updated}) => {
        // Zero is falsy, so 0 and 0 end here instead of producing a sentence about no one.
        if (!added && !updated) {
            return 'Es wurden keine Mitglieder hinzugefügt oder aktualisiert.';
        }
        // Each count chooses its own noun: 2 added and 1 updated gives "2 Mitglieder hinzugefügt,
        // 1 Mitglied aktualisiert."
        if (added && updated) {
            return `${added} ${added > 1 ? 'Mitglieder' : 'Mitglied'} hinzugefügt, ${updated} ${updated > 1 ? 'Mitglieder' : 'Mitglied'} aktualisiert.`;
        }
        // Here added is known to be empty, so naming the updates alone loses nothing.
        if (updated) {
            return updated > 1 ? `${updated} Mitglieder wurden aktualisiert.` : '1 Mitglied wurde aktualisiert.';
        }
        // What remains is a non-zero added count with no updates; 1 takes the singular.
        return added > 1 ? `${added} Mitglieder wurden hinzugefügt.` : '1 Mitglied wurde hinzugefügt.';
    },
};
