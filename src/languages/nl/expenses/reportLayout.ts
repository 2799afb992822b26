/*
 * Dutch texts for choosing whether a report groups its expenses by category or by tag.
 */
import type {TranslationTable} from '../../types';

export const reportLayout: TranslationTable['reportLayout'] = {
    reportLayout: 'Rapportindeling',
    groupByLabel: 'Groeperen op:',
    selectGroupByOption: 'Kies hoe uitgaven in rapporten worden gegroepeerd',
    uncategorized: 'Zonder categorie',
    noTag: 'Geen tag',
    // The name ends the sentence: "Reizen" gives "Selecteer alle uitgaven in Reizen".
    selectGroup: ({groupName}) => `Selecteer alle uitgaven in ${groupName}`,
    groupBy: {
        category: 'Categorie',
        tag: 'Tag',
    },
};
