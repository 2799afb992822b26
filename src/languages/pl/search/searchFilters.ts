/*
 * Supplies the Polish labels for search filters. Amounts and dates share the same four comparison
 * keys but need different words, so each has its own set of functions.
 */
import type {TranslationTable} from '../../types';

export const searchFilters: TranslationTable['searchFilters'] = {
    amounts: {
        // Strict bound: 100 gives "Więcej niż 100", which leaves out 100 itself.
        gt: ({value}) => `Więcej niż ${value}`,
        // Inclusive bound, so the wording has to admit the value itself.
        gte: ({value}) => `Co najmniej ${value}`,
        lt: ({value}) => `Mniej niż ${value}`,
        lte: ({value}) => `Co najwyżej ${value}`,
    },
    cards: {
        closed: 'Zamknięte karty',
        feeds: 'Kanały kart',
        single: 'Pojedyncze karty',
    },
    columns: 'Kolumny',
    dates: {
        // Dates read as after and before where amounts read as more and less.
        gt: ({value}) => `Po ${value}`,
        gte: ({value}) => `Od ${value}`,
        lt: ({value}) => `Przed ${value}`,
        // "Do" includes the day named, in contrast to "Przed" for the strict bound.
        lte: ({value}) => `Do ${value}`,
    },
    expenseType: 'Typ wydatku',
    exporter: 'Eksportujący',
    general: 'Ogólne',
    is: {
        pinned: 'Przypięte',
        read: 'Przeczytane',
        unread: 'Nieprzeczytane',
    },
    modifiers: {
        After: 'Po',
        Before: 'Przed',
        EqualTo: 'Równe',
        GreaterThan: 'Większe niż',
        LessThan: 'Mniejsze niż',
        On: 'Dnia',
    },
    noReportFields: 'Żadna z Twoich przestrzeni roboczych nie ma pól raportu.',
    not: ({value}) => `Nie ${value}`,
    payer: 'Płatnik',
    period: 'Okres',
    presets: {
        lastMonth: 'Poprzedni miesiąc',
        lastStatement: 'Ostatni wyciąg',
        never: 'Nigdy',
        thisMonth: 'Ten miesiąc',
    },
    removeTyped: ({value}) => `Usuń: ${value}`,
    saveSearch: 'Zapisz wyszukiwanie',
    saved: ({name}) => `Zapisano jako „${name}”`,
    viewResults: 'Pokaż wyniki',
    // A number of 3 gives "Filtry (3)".
    withCount: ({number}) => `Filtry (${number})`,
    withdrawalType: {
        card: 'Karta Ledgerra',
        reimbursement: 'Zwrot kosztów',
    },
};
