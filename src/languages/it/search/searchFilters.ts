/*
 * Labels the search filters in Italian, from amounts, cards and dates to presets and saved
 * searches. The comparison labels are functions that put an already formatted value into a phrase,
 * and amounts and dates use the same four operator keys with different words.
 */
import type {TranslationTable} from '../../types';

export const searchFilters: TranslationTable['searchFilters'] = {
    amounts: {
        // The strict and the inclusive wording must stay apart: 100 itself is outside "Maggiore di
        // 100" but inside "Almeno 100".
        gt: ({value}) => `Maggiore di ${value}`,
        gte: ({value}) => `Almeno ${value}`,
        lt: ({value}) => `Minore di ${value}`,
        lte: ({value}) => `Al massimo ${value}`,
    },
    cards: {
        closed: 'Carte chiuse',
        feeds: 'Flussi di carte',
        single: 'Singole carte',
    },
    columns: 'Colonne',
    dates: {
        // For dates, "Dopo il" leaves out the named day, while "Dal" on the next line includes it;
        // lt and lte differ in the same way.
        gt: ({value}) => `Dopo il ${value}`,
        gte: ({value}) => `Dal ${value}`,
        lt: ({value}) => `Prima del ${value}`,
        lte: ({value}) => `Fino al ${value}`,
    },
    expenseType: 'Tipo di spesa',
    exporter: 'Esportatore',
    general: 'Generale',
    is: {
        pinned: 'Fissato',
        read: 'Letto',
        unread: 'Non letto',
    },
    modifiers: {
        After: 'Dopo',
        Before: 'Prima',
        EqualTo: 'Uguale a',
        GreaterThan: 'Maggiore di',
        LessThan: 'Minore di',
        On: 'Il giorno',
    },
    noReportFields: 'Nessuno dei tuoi workspace ha campi del report.',
    not: ({value}) => `Non ${value}`,
    payer: 'Pagatore',
    period: 'Periodo',
    presets: {
        lastMonth: 'Mese scorso',
        lastStatement: 'Ultimo estratto conto',
        never: 'Mai',
        thisMonth: 'Questo mese',
    },
    removeTyped: ({value}) => `Rimuovi: ${value}`,
    saveSearch: 'Salva ricerca',
    saved: ({name}) => `Salvata come “${name}”`,
    viewResults: 'Vedi risultati',
    // The number is shown even when it is 0, as "Filtri (0)".
    withCount: ({number}) => `Filtri (${number})`,
    withdrawalType: {
        card: 'Carta Ledgerra',
        reimbursement: 'Rimborso',
    },
};
