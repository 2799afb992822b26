/*
 * Supplies the Brazilian Portuguese labels for items that were deleted, hidden or reversed.
 */
import type {TranslationTable} from '../../types';

export const parentReportAction: TranslationTable['parentReportAction'] = {
    deletedExpense: 'Despesa excluída',
    deletedMessage: 'Mensagem excluída',
    deletedReport: 'Relatório excluído',
    deletedTask: 'Tarefa excluída',
    hiddenMessage: 'Mensagem oculta',
    reversedTransaction: 'Transação estornada',
};
