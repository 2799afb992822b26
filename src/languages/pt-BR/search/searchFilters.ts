/*
 * Contains the Brazilian Portuguese labels for search filters, their comparison phrases, date
 * presets and saved searches. Entries that wrap a value are functions returning plain strings, and
 * they insert the value exactly as given.
 */
import type {TranslationTable} from '../../types';

export const searchFilters: TranslationTable['searchFilters'] = {
    amounts: {
        // Amounts and dates share the same four comparison keys but need different Portuguese
        // wording, so the two sets can't be merged.
        gt: ({value}) => `Maior que ${value}`,
        gte: ({value}) => `No mínimo ${value}`,
        lt: ({value}) => `Menor que ${value}`,
        lte: ({value}) => `No máximo ${value}`,
    },
    cards: {
        closed: 'Cartões encerrados',
        feeds: 'Feeds de cartões',
        single: 'Cartões individuais',
    },
    columns: 'Colunas',
    dates: {
        gt: ({value}) => `Depois de ${value}`,
        // Inclusive bound: the named day counts, whereas gt above excludes it.
        gte: ({value}) => `A partir de ${value}`,
        lt: ({value}) => `Antes de ${value}`,
        // Also inclusive, in contrast to "Antes de" for lt.
        lte: ({value}) => `Até ${value}`,
    },
    expenseType: 'Tipo de despesa',
    exporter: 'Exportador',
    general: 'Geral',
    is: {
        pinned: 'Fixado',
        read: 'Lido',
        unread: 'Não lido',
    },
    modifiers: {
        After: 'Depois de',
        Before: 'Antes de',
        EqualTo: 'Igual a',
        GreaterThan: 'Maior que',
        LessThan: 'Menor que',
        On: 'Em',
    },
    noReportFields: 'Nenhum dos seus workspaces tem campos de relatório.',
    // Puts the exclusion word before a value that is already readable text.
    not: ({value}) => `Exceto ${value}`,
    payer: 'Pagador',
    period: 'Período',
    presets: {
        lastMonth: 'Mês passado',
        lastStatement: 'Última fatura',
        never: 'Nunca',
        thisMonth: 'Este mês',
    },
    removeTyped: ({value}) => `Remover: ${value}`,
    saveSearch: 'Salvar pesquisa',
    saved: ({name}) => `Salva como “${name}”`,
    viewResults: 'Ver resultados',
    withCount: ({number}) => `Filtros (${number})`,
    withdrawalType: {
        card: 'Cartão Ledgerra',
        reimbursement: 'Reembolso',
    },
};
