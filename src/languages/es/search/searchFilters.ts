/*
 * Spanish texts for the search filters: names of fields, states and preset periods, and small
 * functions that turn a chosen value into a readable phrase. Amounts and dates share the keys gt,
 * gte, lt and lte but need different words, so they are kept as two groups.
 */
import type {TranslationTable} from '../../types';

export const searchFilters: TranslationTable['searchFilters'] = {
    amounts: {
        // Strict bound: 50 reads "Más de 50", which leaves 50 out, whereas gte reads "Al menos 50"
        // and takes it in. lt and lte differ in the same way.
        gt: ({value}) => `Más de ${value}`,
        gte: ({value}) => `Al menos ${value}`,
        lt: ({value}) => `Menos de ${value}`,
        lte: ({value}) => `Como máximo ${value}`,
    },
    cards: {
        closed: 'Tarjetas cerradas',
        feeds: 'Fuentes de tarjetas',
        single: 'Tarjetas individuales',
    },
    columns: 'Columnas',
    dates: {
        // "del" already holds the article, so the value must be a date that can follow it
        // directly, as in "Después del 5 de mayo".
        gt: ({value}) => `Después del ${value}`,
        gte: ({value}) => `Desde el ${value}`,
        lt: ({value}) => `Antes del ${value}`,
        lte: ({value}) => `Hasta el ${value}`,
    },
    expenseType: 'Tipo de gasto',
    exporter: 'Exportador',
    general: 'General',
    is: {
        pinned: 'Fijado',
        read: 'Leído',
        unread: 'No leído',
    },
    modifiers: {
        After: 'Después de',
        Before: 'Antes de',
        EqualTo: 'Igual a',
        GreaterThan: 'Mayor que',
        LessThan: 'Menor que',
        On: 'El día',
    },
    noReportFields: 'Ninguno de tus espacios de trabajo tiene campos de informe.',
    not: ({value}) => `No ${value}`,
    payer: 'Pagador',
    period: 'Período',
    presets: {
        lastMonth: 'El mes pasado',
        lastStatement: 'Último extracto',
        never: 'Nunca',
        thisMonth: 'Este mes',
    },
    removeTyped: ({value}) => `Quitar: ${value}`,
    saveSearch: 'Guardar búsqueda',
    saved: ({name}) => `Guardada como “${name}”`,
    viewResults: 'Ver resultados',
    withCount: ({number}) => `Filtros (${number})`,
    withdrawalType: {
        card: 'Tarjeta Ledgerra',
        reimbursement: 'Reembolso',
    },
};
