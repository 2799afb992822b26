/*
 * Holds the Polish wording for importing a spreadsheet, from choosing a file and matching columns
 * to reporting unreadable cells and announcing the result. Messages with values take a single
 * object. Three entries instead return plural forms, where `one` is fixed text and the other forms
 * receive the count. The summary of imported members has two counts, so it picks its wording with
 * its own branches.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Read once at load and shared by the two multi-level tag messages, so their links cannot drift
 * apart.
 */
const {MULTI_LEVEL_TAGS_ARTICLE_LINK} = CONST.IMPORT_SPREADSHEET;

export const spreadsheet: TranslationTable['spreadsheet'] = {
    // Polish needs two plural nouns here. `other` carries "wiersze", as after 2, 3 or 22, and
    // `many` carries "wierszy", as after 5, 12 or 21. Swapping them would break the grammar.
    chooseColumns: () => ({
        one: 'Plik ma jeden wiersz. Sprawdź, co zawierają poszczególne kolumny.',
        // The 'pl' locale groups digits with a no-break space from five digits up: 12345 becomes
        // "12 345", while 1234 stays "1234".
        other: (count) => `Plik ma ${count.toLocaleString('pl')} wiersze. Sprawdź, co zawierają poszczególne kolumny.`,
        many: (count) => `Plik ma ${count.toLocaleString('pl')} wierszy. Sprawdź, co zawierają poszczególne kolumny.`,
    }),
    chooseSpreadsheet: '<muted-text>Wybierz plik, w którym każda pozycja zajmuje jeden wiersz.</muted-text>',
    chooseSpreadsheetMultiLevelTag: html`<muted-text>Wybierz plik, w którym każdy poziom ma swoją kolumnę. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">Zobacz, jak powinien wyglądać</a>.</muted-text>`,
    columnName: ({name}) => `Kolumna ${name}`,
    columns: {
        amount: 'Kwota',
        approvesTo: 'Przekazuje po zatwierdzeniu do',
        destination: 'Miejsce docelowe',
        enabled: 'Włączone',
        ignored: 'Ignoruj tę kolumnę',
        submitsTo: 'Przesyła do',
    },
    containsHeader: 'Pierwszy wiersz zawiera nagłówki',
    downloadCSV: 'Pobierz CSV',
    dragAndDrop: '<muted-text>Upuść tutaj plik, w którym każda pozycja zajmuje jeden wiersz, lub wybierz go poniżej.</muted-text>',
    dragAndDropMultiLevelTag: html`<muted-text>Upuść tutaj plik, w którym każdy poziom ma swoją kolumnę, lub wybierz go poniżej. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">Zobacz, jak powinien wyglądać</a>.</muted-text>`,
    // The row number is printed as received, so the caller must pass the number the user sees in
    // the sheet.
    emptyMappedField: ({fieldName, row}) => `Ups! Pole „${fieldName}” jest puste w wierszu ${row}. Uzupełnij je i spróbuj ponownie.`,
    emptySheet: 'Pierwszy arkusz tego pliku jest pusty. Wybierz plik z treścią.',
    encoding: 'Niektóre litery wyglądają źle? Wybierz, gdzie zapisano plik.',
    encodings: {central: 'Europa Środkowa', chinese: 'Chiny', japanese: 'Japonia', mac: 'Starsze programy na Maca', western: 'Europa Zachodnia, Ameryka'},
    // Covers a required field with no column, the opposite case to singleFieldMultipleColumns,
    // where one field has several.
    fieldNotMapped: ({fieldName}) => `Ups! Wymagane pole („${fieldName}”) nie ma przypisanej kolumny. Sprawdź to i spróbuj ponownie.`,
    // Saving from a spreadsheet program stores the calculated result beside the formula, which is
    // why reopening and saving is suggested.
    formula: ({row}) => `Wiersz ${row} zawiera formułę bez wyniku. Otwórz plik w arkuszu kalkulacyjnym, zapisz go i wybierz ponownie.`,
    import: 'Importuj arkusz',
    // A value after a colon needs no agreement, so "Dodane kategorie: 1." and "Dodane kategorie:
    // 5." are both correct.
    importCategoriesSuccessfulDescription: ({categories}) => `Dodane kategorie: ${categories}.`,
    importFailedDescription:
        'Upewnij się, że wszystkie pola są poprawnie wypełnione, i spróbuj ponownie. Jeśli problem będzie się powtarzał, skontaktuj się z Dovetta.',
    importFailedTitle: 'Import nie powiódł się',
    importMultiLevelTagsSuccessfulDescription: 'Dodano tagi wielopoziomowe.',
    importPerDiemRates: 'Importuj stawki diet',
    importPerDiemRatesSuccessfulDescription: ({rates}) => `Dodane stawki diet: ${rates}.`,
    // The figure 1 can be written out in `one` because Polish uses that form for 1 alone; 21
    // belongs to `many`.
    importRows: () => ({
        one: 'Importuj 1 wiersz',
        other: (count) => `Importuj ${count.toLocaleString('pl')} wiersze`,
        many: (count) => `Importuj ${count.toLocaleString('pl')} wierszy`,
    }),
    importSpreadsheet: 'Importuj arkusz',
    importSpreadsheetLibraryError: 'Nie udało się załadować czytnika arkuszy. Sprawdź połączenie z internetem i spróbuj ponownie.',
    importSuccessfulTitle: 'Import zakończony pomyślnie',
    importTagsSuccessfulDescription: ({tags}) => `Dodane tagi: ${tags}.`,
    invalidFileMessage: 'Nie możemy odczytać tego pliku. Sprawdź, czy to arkusz z treścią, i spróbuj ponownie.',
    // In a comma-separated file an unquoted 28,50 splits into the cells 28 and 50, leaving the row
    // one cell longer than the header.
    longRow: ({row}) => `Wiersz ${row} ma więcej komórek, niż jest tytułów. Kwoty z przecinkiem wpisz w cudzysłowie, np. "28,50".`,
    neededColumns: ({columns}) => `Potrzebne kolumny: ${columns}.`,
    noAmount: ({amount, row}) => `Wiersz ${row} zawiera w polu kwoty „${amount}”, co nie jest liczbą. Zapisuj kwoty w postaci 12,50.`,
    noCurrency: ({currency, row}) => `Wiersz ${row} zawiera w polu waluty „${currency}”. Podaj jej trzyliterowy kod, np. EUR.`,
    noLogin: ({login, row}) => `Wiersz ${row} zawiera „${login}”. To nie jest adres e-mail ani numer telefonu z kodem kraju.`,
    // The quoted role names are what users are told to type, so changing them changes what ends up
    // in their files.
    noRole: ({role, row}) => `Wiersz ${row} zawiera rolę „${role}”. Wpisz „Administrator”, „Audytor” lub „Członek”.`,
    noRows: 'Pod nagłówkami niczego nie ma. Wybierz plik z danymi lub zaznacz, że pierwszy wiersz nie zawiera nagłówków.',
    noYesOrNo: ({row, value}) => `Wiersz ${row} zawiera „${value}” w miejscu, w którym pozycję się włącza lub wyłącza. Wpisz „Tak” lub „Nie”.`,
    // The currency printed is the one in this row; the differing one higher up is mentioned but
    // not shown.
    severalCurrencies: ({currency, destination, row}) =>
        `Wiersz ${row} zawiera ${currency} dla „${destination}”, a wyżej podano inną walutę. Podaj jedną walutę dla każdego miejsca docelowego.`,
    singleFieldMultipleColumns: ({fieldName}) => `Ups! Jedno pole („${fieldName}”) ma przypisanych kilka kolumn. Sprawdź to i spróbuj ponownie.`,
    sizeNotMet: 'Ten plik jest pusty. Wybierz inny.',
    textNeeded: 'Tagi wielopoziomowe pochodzą z pliku tekstowego. Zapisz arkusz jako CSV i wybierz ten plik.',
    tooLarge: 'Po rozpakowaniu ten plik jest znacznie większy, niż potrzeba dla listy. Zapisz tylko pierwszy arkusz i spróbuj ponownie.',
    // The limit stands without a noun, so it needs no plural form: 50000 prints as "50 000".
    tooManyRows: ({limit}) => `Liczba wierszy w tym pliku przekracza ${limit.toLocaleString('pl')}. Podziel go na kilka plików.`,
    // A text like 1,234 could be read as a thousand and more or as a little over one. Two digits
    // after the comma settle it.
    unclearAmount: ({amount, row}) =>
        `Wiersz ${row} zawiera „${amount}”, co może oznaczać dwie różne kwoty. Zapisz ją z dwoma miejscami po przecinku, na przykład 1234,00.`,
    upload: 'Prześlij arkusz',
    // No `many` form is needed, since after "dla" the words "nowych członków" suit 2 and 5 alike.
    importMemberConfirmation: () => ({
        one: 'Potwierdź poniższe szczegóły nowego członka przestrzeni roboczej, który zostanie dodany w ramach tego przesłania. Istniejący członkowie nie otrzymają żadnych aktualizacji ról ani wiadomości z zaproszeniami.',
        other: (count) =>
            `Potwierdź poniższe szczegóły dla ${count} nowych członków przestrzeni roboczej, którzy zostaną dodani w ramach tego przesyłania. Istniejący członkowie nie otrzymają żadnych aktualizacji ról ani wiadomości z zaproszeniem.`,
    }),
    // The order of the checks matters: once neither and both are ruled out, exactly one count is
    // left to report.
    importMembersSuccessfulDescription: ({added, updated}) => {
        // Zero counts as absent here, so an import that changed nothing gets its own sentence.
        if (!added && !updated) {
            return 'Nie dodano ani nie zaktualizowano żadnych członków.';
        }
        // With added 3 and updated 2 this gives "Dodano 3 członków, zaktualizowano 2 członków."
        if (added && updated) {
            return `Dodano ${added} ${added > 1 ? 'członków' : 'członek'}, zaktualizowano ${updated} ${updated > 1 ? 'członków' : 'członek'}.`;
        }
        if (updated) {
            return updated > 1 ? `Zaktualizowano ${updated} członków.` : 'Zaktualizowano 1 członka.';
        }
        // Reached only when members were added and none updated.
        return added > 1 ? `Dodano ${added} członków.` : 'Dodano 1 członka.';
    },
};
