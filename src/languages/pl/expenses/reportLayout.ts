/*
 * Holds the Polish texts for grouping the expenses of a report, including the names for groups
 * without a category or tag.
 */
import type {TranslationTable} from '../../types';

export const reportLayout: TranslationTable['reportLayout'] = {
    reportLayout: 'Układ raportu',
    groupByLabel: 'Grupuj według:',
    selectGroupByOption: 'Wybierz, jak grupować wydatki w raporcie',
    uncategorized: 'Bez kategorii',
    noTag: 'Brak tagu',
    // Inserts the group's name unchanged after "w".
    selectGroup: ({groupName}) => `Zaznacz wszystkie wydatki w ${groupName}`,
    groupBy: {
        category: 'Kategoria',
        tag: 'Tag',
    },
};
