/*
 * Italian labels for grouping a report's expenses by category or tag, including names for expenses
 * that have neither.
 */
import type {TranslationTable} from '../../types';

export const reportLayout: TranslationTable['reportLayout'] = {
    reportLayout: 'Layout del report',
    groupByLabel: 'Raggruppa per:',
    selectGroupByOption: 'Scegli come raggruppare le spese del report',
    uncategorized: 'Senza categoria',
    noTag: 'Senza tag',
    // A groupName of "Viaggi" gives "Seleziona tutte le spese in Viaggi".
    selectGroup: ({groupName}) => `Seleziona tutte le spese in ${groupName}`,
    groupBy: {
        category: 'Categoria',
        tag: 'Tag',
    },
};
