/**
 * The header of the list for merging expenses.
 */
export const transactionMerge = {
    listPage: {header: 'Merge expenses'},
};
