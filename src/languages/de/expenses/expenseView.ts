/*
 * Supplies the German labels for viewing an expense or report; amounts and dates arrive as display
 * text and are inserted unchanged.
 */
import type {TranslationTable} from '../../types';

export const expenseView: TranslationTable['expenseView'] = {
    converted: ({amount}) => `Umgerechnet ${amount}`,
    deletedExpense: 'Gelöschte Ausgabe',
    emptyReport: 'Dieser Bericht enthält noch keine Ausgaben.',
    fromTo: ({from, to}) => `Von ${from} an ${to}`,
    // Both forms are built at once, with the count already written into other. A count of 3 gives
    // '3 weitere Ausgaben', while one has its 1 fixed in the text.
    moreExpenses: ({count}) => ({one: '1 weitere Ausgabe', other: `${count} weitere Ausgaben`}),
    nextExpense: 'Nächste Ausgabe',
    nextExpenses: 'Nächste Ausgaben',
    original: ({amount}) => `Ursprünglich ${amount}`,
    perPerson: ({amount}) => `${amount} pro Person`,
    posted: ({date}) => `Gebucht am ${date}`,
    previousExpense: 'Vorherige Ausgabe',
    previousExpenses: 'Vorherige Ausgaben',
    report: 'Bericht',
    reversedTransaction: 'Stornierte Transaktion',
    taxAmount: 'Steuerbetrag',
    yourSplit: ({amount}) => `Dein Anteil ${amount}`,
};
