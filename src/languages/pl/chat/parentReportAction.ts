/*
 * Names in Polish what stands in place of a deleted, hidden or reversed item.
 */
import type {TranslationTable} from '../../types';

export const parentReportAction: TranslationTable['parentReportAction'] = {
    deletedExpense: 'Usunięty wydatek',
    deletedMessage: 'Usunięta wiadomość',
    deletedReport: 'Usunięty raport',
    deletedTask: 'Usunięte zadanie',
    hiddenMessage: 'Ukryta wiadomość',
    reversedTransaction: 'Wycofana transakcja',
};
