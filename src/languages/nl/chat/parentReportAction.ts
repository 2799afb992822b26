/*
 * Placeholder labels for a parent item that was deleted, hidden or reversed, with deletion worded
 * per kind of item.
 */
import type {TranslationTable} from '../../types';

export const parentReportAction: TranslationTable['parentReportAction'] = {
    deletedExpense: 'Verwijderde uitgave',
    deletedMessage: 'Verwijderd bericht',
    deletedReport: 'Verwijderd rapport',
    deletedTask: 'Verwijderde taak',
    hiddenMessage: 'Verborgen bericht',
    reversedTransaction: 'Teruggedraaide transactie',
};
