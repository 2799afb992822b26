/*
 * Labels the Italian view of an expense and its report. Amounts and dates are inserted as
 * received, so they must be formatted beforehand.
 */
import type {TranslationTable} from '../../types';

export const expenseView: TranslationTable['expenseView'] = {
    converted: ({amount}) => `Convertito ${amount}`,
    deletedExpense: 'Spesa eliminata',
    emptyReport: 'Questo report non ha ancora spese.',
    fromTo: ({from, to}) => `Da ${from} a ${to}`,
    // The count arrives with the arguments, so the plural is a finished string and not a function.
    moreExpenses: ({count}) => ({one: '1 altra spesa', other: `Altre ${count} spese`}),
    nextExpense: 'Spesa successiva',
    nextExpenses: 'Spese successive',
    original: ({amount}) => `Originale ${amount}`,
    perPerson: ({amount}) => `${amount} a persona`,
    posted: ({date}) => `Contabilizzata il ${date}`,
    previousExpense: 'Spesa precedente',
    previousExpenses: 'Spese precedenti',
    report: 'Report',
    reversedTransaction: 'Transazione stornata',
    taxAmount: "Importo dell'imposta",
    // Shows the reader's own part, not the whole expense.
    yourSplit: ({amount}) => `La tua quota ${amount}`,
};
