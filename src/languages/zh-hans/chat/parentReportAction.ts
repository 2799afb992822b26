/*
 * Supplies the Simplified Chinese placeholders for parent messages that were deleted, hidden or
 * reversed.
 */
import type {TranslationTable} from '../../types';

export const parentReportAction: TranslationTable['parentReportAction'] = {
    deletedExpense: '已删除的费用',
    deletedMessage: '已删除的消息',
    deletedReport: '已删除的报表',
    deletedTask: '已删除的任务',
    hiddenMessage: '已隐藏的消息',
    reversedTransaction: '已撤销的交易',
};
