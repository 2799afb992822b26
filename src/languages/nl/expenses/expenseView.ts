/*
 * Holds Dutch labels for viewing an expense or report and stepping to its neighbours. Amounts and
 * dates arrive already formatted.
 */
import type {TranslationTable} from '../../types';

export const expenseView: TranslationTable['expenseView'] = {
    converted: ({amount}) => `Omgerekend ${amount}`,
    deletedExpense: 'Verwijderde uitgave',
    emptyReport: 'Dit rapport heeft nog geen uitgaven.',
    fromTo: ({from, to}) => `Van ${from} naar ${to}`,
    // The count is known at once, so both forms are finished strings here, not a plural function
    // that receives the number later.
    moreExpenses: ({count}) => ({one: 'Nog 1 uitgave', other: `Nog ${count} uitgaven`}),
    nextExpense: 'Volgende uitgave',
    nextExpenses: 'Volgende uitgaven',
    original: ({amount}) => `Oorspronkelijk ${amount}`,
    perPerson: ({amount}) => `${amount} per persoon`,
    posted: ({date}) => `Verwerkt op ${date}`,
    previousExpense: 'Vorige uitgave',
    previousExpenses: 'Vorige uitgaven',
    report: 'Rapport',
    reversedTransaction: 'Teruggedraaide transactie',
    taxAmount: 'Belastingbedrag',
    yourSplit: ({amount}) => `Jouw deel ${amount}`,
};
