import type {TranslationTable} from '../../types';

export const expenseView: TranslationTable['expenseView'] = {
    converted: ({amount}) => `Converti : ${amount}`,
    deletedExpense: 'Dépense supprimée',
    emptyReport: 'Ce rapport ne contient pas encore de dépenses.',
    fromTo: ({from, to}) => `De ${from} à ${to}`,
    moreExpenses: ({count}) => ({one: `${count} autre dépense`, other: `${count} autres dépenses`}),
    nextExpense: 'Dépense suivante',
    nextExpenses: 'Dépenses suivantes',
    original: ({amount}) => `D’origine : ${amount}`,
    perPerson: ({amount}) => `${amount} par personne`,
    posted: ({date}) => `Comptabilisée le ${date}`,
    previousExpense: 'Dépense précédente',
    previousExpenses: 'Dépenses précédentes',
    report: 'Rapport',
    reversedTransaction: 'Transaction annulée',
    taxAmount: 'Montant de la taxe',
    yourSplit: ({amount}) => `Votre part : ${amount}`,
};
