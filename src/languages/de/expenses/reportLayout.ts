/*
 * Holds the German texts for grouping a report's expenses by category or tag, including headings
 * for expenses that have neither.
 */
import type {TranslationTable} from '../../types';

export const reportLayout: TranslationTable['reportLayout'] = {
    reportLayout: 'Berichtslayout',
    groupByLabel: 'Gruppieren nach:',
    selectGroupByOption: 'Wähle, wie die Ausgaben im Bericht gruppiert werden',
    uncategorized: 'Ohne Kategorie',
    noTag: 'Kein Tag',
    // The group name is inserted unchanged.
    selectGroup: ({groupName}) => `Alle Ausgaben in ${groupName} auswählen`,
    groupBy: {
        category: 'Kategorie',
        tag: 'Tag',
    },
};
