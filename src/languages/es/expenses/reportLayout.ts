/*
 * Supplies the Spanish labels for grouping a report's expenses by category or tag, including names
 * for expenses that have neither.
 */
import type {TranslationTable} from '../../types';

export const reportLayout: TranslationTable['reportLayout'] = {
    reportLayout: 'Diseño del informe',
    groupByLabel: 'Agrupar por:',
    selectGroupByOption: 'Selecciona cómo agrupar los gastos del informe',
    uncategorized: 'Sin categoría',
    noTag: 'Sin etiqueta',
    selectGroup: ({groupName}) => `Seleccionar todos los gastos de ${groupName}`,
    groupBy: {
        category: 'Categoría',
        tag: 'Etiqueta',
    },
};
