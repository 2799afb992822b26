/*
 * Supplies the Japanese placeholder texts for a parent item that was deleted, hidden or reversed.
 */
import type {TranslationTable} from '../../types';

export const parentReportAction: TranslationTable['parentReportAction'] = {
    deletedExpense: '削除された経費',
    deletedMessage: '削除されたメッセージ',
    deletedReport: '削除されたレポート',
    deletedTask: '削除されたタスク',
    hiddenMessage: '非表示のメッセージ',
    reversedTransaction: '取り消された取引',
};
