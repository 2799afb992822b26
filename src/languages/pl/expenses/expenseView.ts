/*
 * Provides the Polish texts for looking at expenses and stepping between them. Amounts and dates
 * are inserted exactly as received, so callers format them first.
 */
import type {TranslationTable} from '../../types';

export const expenseView: TranslationTable['expenseView'] = {
    converted: ({amount}) => `Po przeliczeniu ${amount}`,
    deletedExpense: 'Usunięty wydatek',
    emptyReport: 'Ten raport nie zawiera jeszcze wydatków.',
    fromTo: ({from, to}) => `Od ${from} do ${to}`,
    // The count is already written into the strings: 3 belongs with "wydatki" in other, 5 with
    // "wydatków" in many.
    moreExpenses: ({count}) => ({one: 'Jeszcze 1 wydatek', other: `Jeszcze ${count} wydatki`, many: `Jeszcze ${count} wydatków`}),
    nextExpense: 'Następny wydatek',
    nextExpenses: 'Następne wydatki',
    original: ({amount}) => `Pierwotnie ${amount}`,
    perPerson: ({amount}) => `${amount} na osobę`,
    posted: ({date}) => `Zaksięgowano ${date}`,
    previousExpense: 'Poprzedni wydatek',
    previousExpenses: 'Poprzednie wydatki',
    report: 'Raport',
    reversedTransaction: 'Wycofana transakcja',
    taxAmount: 'Kwota podatku',
    yourSplit: ({amount}) => `Twój udział ${amount}`,
};
