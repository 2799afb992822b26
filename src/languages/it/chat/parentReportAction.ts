/*
 * Italian placeholders for a parent message that was deleted or hidden, or whose transaction was
 * reversed.
 */
import type {TranslationTable} from '../../types';

export const parentReportAction: TranslationTable['parentReportAction'] = {
    deletedExpense: 'Spesa eliminata',
    deletedMessage: 'Messaggio eliminato',
    deletedReport: 'Report eliminato',
    deletedTask: 'Attività eliminata',
    hiddenMessage: 'Messaggio nascosto',
    reversedTransaction: 'Transazione stornata',
};
