/*
 * Dutch labels for building, showing and saving search filters. Amounts and dates share the same
 * four comparison keys but word them differently, so a bound on a date reads as before or after
 * instead of less or more. Values are inserted as passed, so callers have to format them for
 * display first.
 */
import type {TranslationTable} from '../../types';

export const searchFilters: TranslationTable['searchFilters'] = {
    amounts: {
        // A strict bound leaves out the value itself: 50 gives "Meer dan 50" here, but "Minstens
        // 50" under gte.
        gt: ({value}) => `Meer dan ${value}`,
        gte: ({value}) => `Minstens ${value}`,
        lt: ({value}) => `Minder dan ${value}`,
        lte: ({value}) => `Hoogstens ${value}`,
    },
    cards: {
        closed: 'Gesloten kaarten',
        feeds: 'Kaartfeeds',
        single: 'Afzonderlijke kaarten',
    },
    columns: 'Kolommen',
    dates: {
        gt: ({value}) => `Na ${value}`,
        gte: ({value}) => `Op of na ${value}`,
        lt: ({value}) => `Vóór ${value}`,
        lte: ({value}) => `Op of vóór ${value}`,
    },
    expenseType: 'Soort uitgave',
    exporter: 'Exporteur',
    general: 'Algemeen',
    is: {
        pinned: 'Vastgemaakt',
        read: 'Gelezen',
        unread: 'Ongelezen',
    },
    modifiers: {
        After: 'Na',
        Before: 'Vóór',
        EqualTo: 'Gelijk aan',
        GreaterThan: 'Meer dan',
        LessThan: 'Minder dan',
        On: 'Op',
    },
    noReportFields: 'Geen van je werkruimtes heeft rapportvelden.',
    not: ({value}) => `Niet ${value}`,
    payer: 'Betaler',
    period: 'Periode',
    presets: {
        lastMonth: 'Vorige maand',
        lastStatement: 'Laatste overzicht',
        never: 'Nooit',
        thisMonth: 'Deze maand',
    },
    removeTyped: ({value}) => `Verwijderen: ${value}`,
    saveSearch: 'Zoekopdracht opslaan',
    saved: ({name}) => `Opgeslagen als “${name}”`,
    viewResults: 'Resultaten bekijken',
    // A number of 3 gives "Filters (3)". Zero is printed as well, so a label without a count has
    // to come from elsewhere.
    withCount: ({number}) => `Filters (${number})`,
    withdrawalType: {
        card: 'Ledgerra Card',
        reimbursement: 'Terugbetaling',
    },
};
