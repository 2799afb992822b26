/*
 * Lets the user group a report's expenses by category or tag, with headings for those that have
 * neither.
 */
import type {TranslationTable} from '../../types';

export const reportLayout: TranslationTable['reportLayout'] = {
    reportLayout: 'Layout do relatório',
    groupByLabel: 'Agrupar por:',
    selectGroupByOption: 'Selecione como agrupar as despesas do relatório',
    uncategorized: 'Não categorizado',
    noTag: 'Sem tag',
    // Takes the heading as shown, so it can also name the "Sem tag" group.
    selectGroup: ({groupName}) => `Selecionar todas as despesas em ${groupName}`,
    groupBy: {
        category: 'Categoria',
        tag: 'Tag',
    },
};
