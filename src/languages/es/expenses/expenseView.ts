import type {TranslationTable} from '../../types';

export const expenseView: TranslationTable['expenseView'] = {
    converted: ({amount}) => `Convertido: ${amount}`,
    deletedExpense: 'Gasto eliminado',
    emptyReport: 'Este informe todavía no tiene gastos.',
    fromTo: ({from, to}) => `De ${from} a ${to}`,
    moreExpenses: ({count}) => ({one: '1 gasto más', other: `${count} gastos más`}),
    nextExpense: 'Gasto siguiente',
    nextExpenses: 'Gastos siguientes',
    original: ({amount}) => `Original: ${amount}`,
    perPerson: ({amount}) => `${amount} por persona`,
    posted: ({date}) => `Contabilizado: ${date}`,
    previousExpense: 'Gasto anterior',
    previousExpenses: 'Gastos anteriores',
    report: 'Informe',
    reversedTransaction: 'Transacción anulada',
    taxAmount: 'Importe del impuesto',
    yourSplit: ({amount}) => `Tu parte: ${amount}`,
};
