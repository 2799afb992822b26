/*
 * Holds the German placeholders for a parent entry whose own content is deleted, hidden or
 * reversed.
 */
import type {TranslationTable} from '../../types';

export const parentReportAction: TranslationTable['parentReportAction'] = {
    deletedExpense: 'Gelöschte Ausgabe',
    deletedMessage: 'Gelöschte Nachricht',
    deletedReport: 'Gelöschter Bericht',
    deletedTask: 'Gelöschte Aufgabe',
    hiddenMessage: 'Ausgeblendete Nachricht',
    reversedTransaction: 'Stornierte Transaktion',
};
