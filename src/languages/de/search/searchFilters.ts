/*
 * Names the search filters in German and turns chosen values into short phrases. Amounts and dates
 * share the same four comparison keys but need different words.
 */
import type {TranslationTable} from '../../types';

export const searchFilters: TranslationTable['searchFilters'] = {
    amounts: {
        // Strict bound: „Mehr als 10“ leaves out 10 itself.
        gt: ({value}) => `Mehr als ${value}`,
        // Inclusive bound: „Mindestens 10“ takes in 10.
        gte: ({value}) => `Mindestens ${value}`,
        lt: ({value}) => `Weniger als ${value}`,
        lte: ({value}) => `Höchstens ${value}`,
    },
    cards: {
        closed: 'Geschlossene Karten',
        feeds: 'Karten-Feeds',
        single: 'Einzelne Karten',
    },
    columns: 'Spalten',
    dates: {
        // Excludes the day itself, unlike „Ab“ in the next entry.
        gt: ({value}) => `Nach ${value}`,
        gte: ({value}) => `Ab ${value}`,
        lt: ({value}) => `Vor ${value}`,
        // „Bis“ includes the day named, which sets it apart from „Vor“.
        lte: ({value}) => `Bis ${value}`,
    },
    expenseType: 'Ausgabenart',
    exporter: 'Exportiert von',
    general: 'Allgemein',
    is: {
        pinned: 'Angeheftet',
        read: 'Gelesen',
        unread: 'Ungelesen',
    },
    modifiers: {
        After: 'Nach',
        Before: 'Vor',
        EqualTo: 'Gleich',
        GreaterThan: 'Mehr als',
        LessThan: 'Weniger als',
        On: 'Am',
    },
    noReportFields: 'Keiner deiner Workspaces hat Berichtsfelder.',
    // Goes before a finished phrase, whose capital letter is kept.
    not: ({value}) => `Nicht ${value}`,
    payer: 'Bezahlt von',
    period: 'Zeitraum',
    presets: {
        lastMonth: 'Letzter Monat',
        lastStatement: 'Letzte Abrechnung',
        never: 'Nie',
        thisMonth: 'Dieser Monat',
    },
    removeTyped: ({value}) => `Entfernen: ${value}`,
    saveSearch: 'Suche speichern',
    // The German quotation marks belong to the text, so the name comes without any.
    saved: ({name}) => `Gespeichert als „${name}“`,
    viewResults: 'Ergebnisse ansehen',
    // Zero is not special and would show as „Filter (0)“.
    withCount: ({number}) => `Filter (${number})`,
    withdrawalType: {
        card: 'Ledgerra Card',
        reimbursement: 'Erstattung',
    },
};
