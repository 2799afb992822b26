/*
 * French texts for splitting an expense into shares. The labels for a single share take its place
 * in the list, so each one can be told apart, and separate messages cover a receipt that is still
 * being read or could not be read.
 */
import type {TranslationTable} from '../../types';

export const splitExpense: TranslationTable['splitExpense'] = {
    add: 'Ajouter une part',
    amountOf: ({place}) => `Montant de la part ${place}`,
    datesExplanation: 'La dépense est divisée à parts égales, une par jour. Ces parts remplacent celles que vous avez maintenant.',
    edit: ({place}) => `Modifier la part ${place}`,
    makeEven: 'Diviser à parts égales',
    percentageOf: ({place}) => `Pourcentage de la part ${place}`,
    remove: 'Retirer la part',
    scanning: 'Le reçu est en cours de lecture. Vous pouvez attendre ou saisir les détails vous-même.',
    scanningForOthers: 'Le reçu est en cours de lecture. Les parts s’afficheront ensuite.',
    // An empty or missing merchant leaves the amount alone, without a dangling "chez".
    subtitle: ({amount, merchant}) => (merchant ? `${amount} chez ${merchant}` : amount),
    waitingForPayer: 'Le reçu n’a pas pu être lu. Les parts s’afficheront quand la personne qui a payé aura saisi les détails.',
};
