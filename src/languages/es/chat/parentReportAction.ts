/*
 * Gives the Spanish labels for deleted, hidden and reversed items as fixed strings that take no
 * arguments.
 */
import type {TranslationTable} from '../../types';

export const parentReportAction: TranslationTable['parentReportAction'] = {
    deletedExpense: 'Gasto eliminado',
    deletedMessage: 'Mensaje eliminado',
    deletedReport: 'Informe eliminado',
    deletedTask: 'Tarea eliminada',
    hiddenMessage: 'Mensaje oculto',
    reversedTransaction: 'Transacción anulada',
};
