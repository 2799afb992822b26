/*
 * Supplies the French placeholders that stand for a parent message or item that was deleted,
 * hidden or reversed.
 */
import type {TranslationTable} from '../../types';

export const parentReportAction: TranslationTable['parentReportAction'] = {
    deletedExpense: 'Dépense supprimée',
    deletedMessage: 'Message supprimé',
    deletedReport: 'Rapport supprimé',
    deletedTask: 'Tâche supprimée',
    hiddenMessage: 'Message masqué',
    reversedTransaction: 'Transaction annulée',
};
