/*
 * French labels for grouping a report’s expenses by category or tag, including names for the
 * groups that have neither.
 */
import type {TranslationTable} from '../../types';

export const reportLayout: TranslationTable['reportLayout'] = {
    reportLayout: 'Présentation du rapport',
    groupByLabel: 'Regrouper par :',
    selectGroupByOption: 'Choisissez comment regrouper les dépenses du rapport',
    uncategorized: 'Sans catégorie',
    noTag: 'Sans tag',
    // The group name is inserted as given after "de", with no elision before a vowel.
    selectGroup: ({groupName}) => `Sélectionner toutes les dépenses de ${groupName}`,
    groupBy: {
        category: 'Catégorie',
        tag: 'Tag',
    },
};
