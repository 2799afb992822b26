/*
 * Supplies the French texts of the search filters. Amounts and dates share the keys gt, gte, lt
 * and lte but need different wording, so each group has its own four functions.
 */
import type {TranslationTable} from '../../types';

export const searchFilters: TranslationTable['searchFilters'] = {
    amounts: {
        // Strict bound: "Plus de 50" leaves 50 itself out.
        gt: ({value}) => `Plus de ${value}`,
        // Inclusive bound: "Au moins 50" takes 50 in.
        gte: ({value}) => `Au moins ${value}`,
        lt: ({value}) => `Moins de ${value}`,
        lte: ({value}) => `Au plus ${value}`,
    },
    cards: {
        closed: 'Cartes fermées',
        feeds: 'Flux de cartes',
        single: 'Cartes individuelles',
    },
    columns: 'Colonnes',
    dates: {
        // Strict, so the named day is excluded, whereas gte below starts on that day.
        gt: ({value}) => `Après le ${value}`,
        gte: ({value}) => `À partir du ${value}`,
        lt: ({value}) => `Avant le ${value}`,
        // Inclusive, so the named day still counts, unlike "Avant le" in lt.
        lte: ({value}) => `Jusqu’au ${value}`,
    },
    expenseType: 'Type de dépense',
    exporter: 'Exportateur',
    general: 'Général',
    is: {
        pinned: 'Épinglé',
        read: 'Lu',
        unread: 'Non lu',
    },
    modifiers: {
        After: 'Après',
        Before: 'Avant',
        EqualTo: 'Égal à',
        GreaterThan: 'Supérieur à',
        LessThan: 'Inférieur à',
        On: 'Le',
    },
    noReportFields: 'Aucun de vos espaces de travail n’a de champs de rapport.',
    // Negates by putting "Pas" before a finished label.
    not: ({value}) => `Pas ${value}`,
    payer: 'Payeur',
    period: 'Période',
    presets: {
        lastMonth: 'Le mois dernier',
        lastStatement: 'Dernier relevé',
        never: 'Jamais',
        thisMonth: 'Ce mois-ci',
    },
    removeTyped: ({value}) => `Retirer : ${value}`,
    saveSearch: 'Enregistrer la recherche',
    saved: ({name}) => `Enregistré sous « ${name} »`,
    viewResults: 'Voir les résultats',
    // The number is shown even when it is 0, as "Filtres (0)".
    withCount: ({number}) => `Filtres (${number})`,
    withdrawalType: {
        card: 'Carte Ledgerra',
        reimbursement: 'Remboursement',
    },
};
