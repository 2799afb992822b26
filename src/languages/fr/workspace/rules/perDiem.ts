/*
 * Holds the French texts for daily travel allowances, which are grouped by destination. The
 * wording treats currency and name as belonging to the destination, so changing either affects all
 * of its rates.
 */
import type {TranslationTable} from '../../../types';

export const perDiem: TranslationTable['workspace']['perDiem'] = {
    subtitle: 'Ce que vos membres reçoivent par jour de voyage, selon la destination.',
    amount: 'Montant',
    currencyOfDestination: 'C’est la devise de tous les taux de la destination.',
    defaultCategory: 'Catégorie par défaut',
    // Takes no count and returns both forms, so whoever calls it still has to pick 'one' or
    // 'other'. The distance rates differ: there the function receives the count and picks the form
    // itself.
    deletePrompt: () => ({one: 'Voulez-vous vraiment supprimer ce taux ?', other: 'Voulez-vous vraiment supprimer ces taux ?'}),
    deleteRates: () => ({one: 'Supprimer le taux', other: 'Supprimer les taux'}),
    destination: 'Destination',
    empty: 'Il n’y a pas encore de taux d’indemnité journalière',
    emptySubtitle: 'Importez une feuille de calcul avec les destinations et les montants de votre entreprise.',
    findRate: 'Rechercher une destination',
    nameOfDestination: 'Tous les taux de la destination prennent le nouveau nom.',
    subrate: 'Taux',
};
