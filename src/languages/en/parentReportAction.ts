/**
 * Stands in for content that was deleted, hidden or reversed.
 */
export const parentReportAction = {
    deletedExpense: 'Deleted expense',
    deletedMessage: 'Deleted message',
    deletedReport: 'Deleted report',
    hiddenMessage: 'Hidden message',
    reversedTransaction: 'Reversed transaction',
};
