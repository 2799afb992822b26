/*
 * Supplies the Polish wording for acting on many selected search results: exporting, deleting,
 * paying and arranging the columns. Two entries are functions, because their sentences depend on a
 * count or on a column's new place.
 */
import type {TranslationTable} from '../../types';

export const searchBulk: TranslationTable['searchBulk'] = {
    offline: 'Wymaga to połączenia. Zaznaczenie pozostaje, więc możesz spróbować ponownie, gdy wrócisz do trybu online.',
    exportAllTitle: 'Eksportuj wszystkie pasujące pozycje',
    exportAllPrompt: 'To więcej, niż można tu pobrać. Dovetta może zamiast tego wysłać Ci plik na czacie.',
    exportAllConfirm: 'Wyślij mi plik',
    // Returns the plural forms together and leaves the choice to the caller. The singular omits
    // the number; with a count of 5 the many form ends in "te 5 wydatków".
    deleteConfirmation: ({count}) => ({
        one: 'Czy na pewno chcesz usunąć ten wydatek?',
        other: `Czy na pewno chcesz usunąć te ${count} wydatki?`,
        many: `Czy na pewno chcesz usunąć te ${count} wydatków?`,
    }),
    payApart: {
        title: 'Opłać je osobno dla każdej przestrzeni roboczej',
        prompt: 'Należą do różnych przestrzeni roboczych, a nie w każdej z nich była już jakaś płatność. Zaznacz raporty jednej przestrzeni roboczej i wybierz sposób płatności. Potem możesz opłacić wszystkie razem.',
    },
    payWays: {
        elsewhere: 'Oznacz jako opłacone',
        businessAccount: 'Firmowe konto bankowe',
        personalAccount: 'Konto osobiste',
    },
    columns: {
        explanation: 'Wybierz, co pokazuje tabela. Aby przenieść kolumnę, przeciągnij ją lub naciśnij Alt i klawisz strzałki.',
        reset: 'Przywróć domyślne kolumny',
        required: 'Zawsze widoczne',
        avatar: 'Zdjęcie',
        // Position is printed as given, so it must count from one: column "Data", position 2,
        // total 7 gives "Data to teraz kolumna 2 z 7".
        moved: ({column, position, total}) => `${column} to teraz kolumna ${position} z ${total}`,
    },
};
