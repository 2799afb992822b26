/*
 * Labels an expense and the report it sits in, including moves between neighbouring expenses.
 * Amounts and dates arrive as ready text.
 */
import type {TranslationTable} from '../../types';

export const expenseView: TranslationTable['expenseView'] = {
    converted: ({amount}) => `Convertido: ${amount}`,
    deletedExpense: 'Despesa excluída',
    emptyReport: 'Este relatório ainda não tem despesas.',
    fromTo: ({from, to}) => `De ${from} para ${to}`,
    // The count is taken by the outer function, so both forms are finished strings instead of
    // functions.
    moreExpenses: ({count}) => ({one: `Mais ${count} despesa`, other: `Mais ${count} despesas`}),
    nextExpense: 'Próxima despesa',
    nextExpenses: 'Próximas despesas',
    // Pairs with converted, which labels the same amount in another currency.
    original: ({amount}) => `Original: ${amount}`,
    perPerson: ({amount}) => `${amount} por pessoa`,
    posted: ({date}) => `Lançada em ${date}`,
    previousExpense: 'Despesa anterior',
    previousExpenses: 'Despesas anteriores',
    report: 'Relatório',
    reversedTransaction: 'Transação estornada',
    taxAmount: 'Valor do imposto',
    yourSplit: ({amount}) => `Sua parte: ${amount}`,
};
